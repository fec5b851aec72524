import type { Done } from '../../../contracts/shared';
import { Sprite } from '../../../platform';
import { type DressUpRoomPartRow, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../../tables/dress-up-room';
import type { RoomPart } from './saved';

const BEHIND_ALL = -100;
const PAPERS: readonly string[] = [TYPE.WALL, TYPE.FLOOR];

/** A part in the room. Parts that are lower on the screen are drawn in front. */
export class RoomItem extends Sprite {
  readonly partId: string;

  constructor(readonly row: Readonly<DressUpRoomPartRow>) {
    super();
    this.partId = row.id;
  }

  /**
   * Shows a new part, which stands on its anchor. `shown` runs when its picture is loaded, and so its size is known.
   */
  stand(shown: Done) {
    const [anchorX, anchorY] = this.row.anchor;
    this.loadImage(this.row.texture, () => {
      this.pivotX = this.width * anchorX;
      this.pivotY = this.height * anchorY;
      shown();
    });
  }

  get isPaper() {
    return PAPERS.includes(this.row.type);
  }
  /** Moves the part's pivot to a place in the room. A wallpaper or floor always starts at the left edge of the room. */
  putAt(x: number, y: number) {
    this.pos(this.isPaper ? 0 : x, y);
    this.zOrder = this.isPaper ? BEHIND_ALL : y;
    return this;
  }

  /** Shows the part as it was saved. */
  restore({ pivot, pos, scale }: Partial<RoomPart>) {
    this.loadImage(this.row.texture);
    this.pivotX = pivot?.x ?? 0;
    this.pivotY = pivot?.y ?? 0;
    this.scaleX = scale?.x || 1;
    this.scaleY = scale?.y || 1;
    return this.putAt(pos?.x ?? 0, pos?.y ?? 0);
  }
  save(): RoomPart {
    const { partId, pivotX, pivotY, x, y, scaleX, scaleY } = this;
    return { partId, pivot: { x: pivotX, y: pivotY }, pos: { x, y }, scale: { x: scaleX, y: scaleY } };
  }
}
