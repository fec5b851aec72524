import { Mathf } from '../../core/tools/Mathf';
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { mgrColorEggs } from '../../hub/eggs/mgrColorEggs';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Camera, PointerInput, Sprite } from '../../platform';
import { Curve } from '../../render/tools/Curve';
import { EGGS_TYPE } from '../../tables/progress';
import { screenToRay } from '../../ui/helper/places';
import type { RoomBath } from '../scenes/RoomBath';
import { EggButterfly } from './EggButterfly';

/** Metres by which a touch may miss the butterfly. */
const REACH = 0.05;

/** A hidden colour egg: a butterfly circles the doll, and a player who touches it solves the egg. */
export class ButterflyEgg {
  /** Releases the butterfly if its egg is open and the room has a path for it. It reacts to touches on `screen`. */
  static checkColorEggs(room: RoomBath, screen: Sprite): ButterflyEgg | null {
    if (!mgrColorEggs.isEnable(COLOR_EGGS_QUEST.CLICK_BUTTERFLY)) return null;
    const points = room.butteryCurve.children.map(({ transform }) => transform);
    if (points.length === 0) return null;
    const butterfly = new EggButterfly(new Curve(points));
    butterfly.setParent(room.scene.root);
    return new ButterflyEgg(butterfly, room.camera, screen);
  }

  private constructor(
    readonly butterfly: EggButterfly,
    private readonly camera: Camera,
    screen: Sprite,
  ) {
    screen.on('mousedown', this, this.tryCatch);
  }

  private tryCatch({ stageX, stageY }: PointerInput) {
    const { butterfly } = this;
    if (!butterfly.callable || butterfly.isDead) return;
    const { origin, direction } = screenToRay({ x: stageX, y: stageY }, this.camera);
    if (Mathf.point2Ray(origin, direction, butterfly.transform.position) > REACH) return;
    butterfly.kill(() => mgrAlert.alertColorEggTip(EGGS_TYPE.CLASS));
    models.mGoal.commit('EGG_CLICK_BUTTERFLY');
  }

  dispose() {
    this.butterfly.dispose();
  }
}
