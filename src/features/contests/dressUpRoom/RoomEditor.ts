import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import type { PointerInput, Sprite, XY } from '../../../platform';
import {
  type DressUpRoomPartRow,
  type RoomPartTypeId,
  DRESS_UP_ROOM_PART_TYPE as TYPE,
} from '../../../tables/dress-up-room';
import { local2local } from '../../../ui/helper/places';
import { registerTouchEventSafe } from '../../../ui/helper/taps';
import { findNewPlace } from './newPlaces';
import { RoomItem } from './RoomItem';
import { type RoomNodes, RoomPicture } from './RoomPicture';
import type { RoomDesign } from './saved';

/** Parts cannot be dragged closer than this to the top and bottom edge of the visible area. */
const MARGIN = { top: 20, bottom: 200 };
const SCALE_STEP = 0.1;
/** How much larger than the selected part the light behind it is. */
const GLOW = 0.5;
/** How far the buttons are below the selected part, and how close they may come to the edges of the screen. */
const BUTTONS = { below: 20, side: 150, top: 30, bottom: 420 };
/** What is heard when a part is placed: paper is unrolled, something is hung on a nail, furniture is pushed. */
const SOUNDS: Readonly<Record<RoomPartTypeId, SoundId>> = {
  [TYPE.WALL]: 'fx_page',
  [TYPE.FLOOR]: 'fx_page',
  [TYPE.WALL_HANGINGS]: 'toy_click',
  [TYPE.FURNITURE]: 'fx_drawer',
};

interface EditorNodes extends RoomNodes {
  /** The light behind the selected part. */
  readonly imageLight: Sprite;
  /** The buttons of the selected part, and the bar that contains them. */
  readonly nodeOperation: Sprite;
  readonly bottomNode2: Sprite;
}

/** Furnishing the room: parts are placed, selected, dragged, mirrored, scaled and removed. */
export class RoomEditor {
  /** The room as it would be saved now. */
  room: RoomPicture;
  private selected: RoomItem | null = null;
  /** The last place of the finger in the room; null while there is none. */
  private finger: XY | null = null;

  /** `changed` runs when parts were added or removed. */
  constructor(
    private readonly nodes: EditorNodes,
    private readonly changed: Done,
  ) {
    this.room = new RoomPicture(nodes);
    this.refreshOperation();
  }

  open(design: RoomDesign) {
    const { bg } = this.nodes;
    this.room.show(design);
    registerTouchEventSafe(
      bg,
      this,
      (input) => this.press(input),
      (input) => this.move(input),
      () => this.touch(null),
    );
  }
  /** Stops listening to touches. The caller decides what happens to `room`. */
  close() {
    this.touch(null);
    this.nodes.bg.offCaller(this);
    this.select(null);
  }

  // The parts in the room.

  isUsed(partId: string) {
    return this.room.items.some((item) => item.partId === partId);
  }
  countOf(type: string) {
    return this.room.partItems.filter(({ row }) => row.type === type).length;
  }
  place(row: Readonly<DressUpRoomPartRow>) {
    const { room } = this;
    const { bg, nodeWall, nodeFloor } = this.nodes;
    const item = bg.addChild(new RoomItem(row));
    item.stand(() => this.refreshOperation());
    mgrSound.playSound(SOUNDS[row.type]);
    this.select(null);
    switch (row.type) {
      case TYPE.WALL:
        room.wallItem?.destroy();
        room.wallItem = item.putAt(0, nodeWall.y);
        break;
      case TYPE.FLOOR:
        room.floorItem?.destroy();
        room.floorItem = item.putAt(0, nodeFloor.y);
        break;
      case TYPE.WALL_HANGINGS:
      case TYPE.FURNITURE: {
        const { x, y } = findNewPlace(row.type, this.areaOf(row), room.partItems);
        room.partItems.push(item.putAt(x, y));
        this.select(item);
        break;
      }
    }
    this.changed();
  }

  // Touches.

  /**
   * A finger touches the room or leaves it. Until it leaves, the tools and lists ignore it, because it may move over
   * them.
   */
  private touch(finger: XY | null) {
    this.finger = finger;
    this.nodes.bottomNode2.mouseEnabled = finger ? false : null;
  }
  private press({ stageX: x, stageY: y }: PointerInput) {
    const finger = this.nodes.bg.globalToLocal({ x, y });
    this.touch(finger);
    const touched = this.room.partItems.filter((item) => item.getBounds().contains(finger.x, finger.y));
    // Selects the part in front: the one lowest on the screen, and the last of several.
    this.select(touched.reduce<RoomItem | null>((front, item) => (front && front.y > item.y ? front : item), null));
  }
  private move({ stageX: x, stageY: y }: PointerInput) {
    const { selected, finger } = this;
    if (!finger || !selected) return;
    const now = this.nodes.bg.globalToLocal({ x, y });
    this.finger = now;
    const place = this.clamp({ x: selected.x + now.x - finger.x, y: selected.y + now.y - finger.y }, selected);
    selected.putAt(place.x, place.y);
    this.refreshOperation();
  }
  /** The wall or the floor, where parts of this type belong. */
  private areaOf({ type }: Readonly<DressUpRoomPartRow>): Sprite {
    return type === TYPE.WALL_HANGINGS ? this.nodes.nodeWall : this.nodes.nodeFloor;
  }
  /** Keeps a part on the wall or the floor, and inside the visible area. */
  private clamp({ x, y }: XY, { row }: RoomItem): XY {
    const { bg } = this.nodes;
    const area = this.areaOf(row);
    const middle = bg.height / 2;
    const half = _G.canvasFitHeight / 2;
    const inArea = Mathf.clamp(y, area.y, area.y + area.height);
    return {
      x: Mathf.clamp(x, area.x - area.width / 2, area.x + area.width / 2),
      y: Mathf.clamp(inArea, middle - half + MARGIN.top, middle + half - MARGIN.bottom),
    };
  }

  // The selected part.

  select(item: RoomItem | null) {
    this.selected = item;
    this.refreshOperation();
  }
  delete() {
    const { selected, room } = this;
    if (!selected) return;
    room.partItems = room.partItems.filter((item) => item !== selected);
    this.select(null);
    selected.destroy();
    this.changed();
  }
  /** Mirrors the part without moving it. */
  flip() {
    const { selected } = this;
    if (!selected) return;
    selected.scaleX *= -1;
    selected.pivotX = selected.width - selected.pivotX;
    this.refreshOperation();
  }
  /** Makes the part one step larger or smaller, within the limits of its row. */
  scale(direction: 1 | -1) {
    const { selected } = this;
    if (!selected) return;
    const size = Mathf.clamp(selected.scaleY + direction * SCALE_STEP, ...selected.row.scaleRange);
    selected.scaleX = Math.sign(selected.scaleX) * size;
    selected.scaleY = size;
    this.refreshOperation();
  }

  /** Moves the light and the buttons to the selected part. */
  private refreshOperation() {
    const { selected } = this;
    const { bg, imageLight, nodeOperation, bottomNode2 } = this.nodes;
    imageLight.visible = selected !== null;
    nodeOperation.visible = selected !== null;
    if (!selected) return;
    const { x, y, width, height } = selected.getBounds();
    const glow = Mathf.getFitScale(imageLight.width, imageLight.height, width, height) + GLOW;
    Object.assign(imageLight, { x: x + width / 2, y: y + height / 2, scaleX: glow, scaleY: glow });
    imageLight.zOrder = selected.zOrder - 0.01;
    const foot = local2local(bg, bottomNode2, { x: x + width / 2, y: y + height });
    const side = _G.canvasFitWidth / 2 - BUTTONS.side;
    nodeOperation.x = Mathf.clamp(foot.x, -side, side);
    nodeOperation.y = Mathf.clamp(foot.y + BUTTONS.below, BUTTONS.top - _G.canvasFitHeight, -BUTTONS.bottom);
  }
}
