import { Sprite } from '../../../../platform';
import type { HouseScene } from '../../../../tables/types';
import { local2local } from '../../../../ui/helper/places';
import { HouseCenter } from '../../scene/HouseCenter';

const CORNER = 30;

/** The rounded window in which a screen shows a puzzle. It has one scene at a time. */
export class StageWindow {
  private house: HouseCenter | null = null;

  /** `frame` covers the area of the scene, and `center` is in its middle. */
  constructor(
    private readonly center: Sprite,
    frame: Sprite,
  ) {
    const start = local2local(frame, center);
    const end = local2local(frame, center, { x: frame.width, y: frame.height });
    const shape = new Sprite();
    shape.graphics.drawRoundRect(start.x, start.y, end.x - start.x, end.y - start.y, CORNER, '#ffffff');
    center.mask = shape;
  }

  /** Whether there is a scene. There is none while another screen uses it. */
  get isOpen() {
    return this.house !== null;
  }
  /** Builds the scene in its first state. */
  open(houseId: HouseScene) {
    this.close();
    this.house = HouseCenter.create(houseId);
    this.center.addChild(this.house.root);
    this.house.loadHouse();
  }
  /** Only one scene can be open in the whole game. Before another screen builds one, this one must be closed. */
  close() {
    this.house?.dispose();
    this.house = null;
  }
  /** Runs at the end of the screen. */
  dispose() {
    this.close();
  }
}
