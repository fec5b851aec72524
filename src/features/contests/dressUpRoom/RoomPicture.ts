import type { ResLoader } from '../../../core/load/ResLoader';
import { db } from '../../../data/tables/db';
import { Rectangle, type Sprite } from '../../../platform';
import type { FieldsOf } from '../../../ui/base/withNodes';
import { mgrDressUpRoom } from './mgrDressUpRoom';
import type { RoomItem } from './RoomItem';
import type { RoomDesign } from './saved';

/** The room's background in a view, with the areas of its wall and its floor. */
export interface RoomNodes {
  readonly bg: Sprite;
  readonly nodeWall: Sprite;
  readonly nodeFloor: Sprite;
}

/** The nodes of a room's photo in a view. */
export const PHOTO_NODES = {
  cc_bg2: 'Sprite',
  cc_nodeWall: 'Sprite',
  cc_nodeFloor: 'Sprite',
  cc_spriteMask: 'Sprite',
} as const;

/**
 * The picture of a furnished room: on the main screen, in the editor, in the album and before saving. Their backgrounds
 * have the same size, but different scales.
 */
export class RoomPicture {
  wallItem: RoomItem | null = null;
  floorItem: RoomItem | null = null;
  /** Hangings and furniture, in the order in which they were placed. */
  partItems: RoomItem[] = [];

  /** Adds the pictures of a room to the files that a panel waits for. */
  static addPreloadRes({ wallPartId, floorPartId, partDatas }: RoomDesign, loader: ResLoader) {
    const ids = [wallPartId, floorPartId, ...partDatas.map(({ partId }) => partId)];
    loader.addImage(...ids.map((id) => db.get_dress_up_room_part_db(id)?.texture));
  }
  /** Creates a photo of a room, which is cut off at the edges of its frame. */
  static inFrame({ bg2: bg, nodeWall, nodeFloor, spriteMask: frame }: FieldsOf<typeof PHOTO_NODES>) {
    frame.scrollRect = new Rectangle(0, 0, frame.width, frame.height);
    return new RoomPicture({ bg, nodeWall, nodeFloor });
  }

  constructor(private readonly nodes: RoomNodes) {}

  show({ wallPartId, floorPartId, partDatas }: RoomDesign) {
    this.clear();
    const { bg, nodeWall, nodeFloor } = this.nodes;
    const paper = (partId: string | null | undefined, { y }: Sprite) =>
      partId ? mgrDressUpRoom.createPartItem({ partId, pos: { x: 0, y } }, bg) : null;
    this.wallItem = paper(wallPartId, nodeWall);
    this.floorItem = paper(floorPartId, nodeFloor);
    this.partItems = partDatas.flatMap((part) => mgrDressUpRoom.createPartItem(part, bg) ?? []);
  }
  get items(): readonly RoomItem[] {
    return [this.wallItem, this.floorItem, ...this.partItems].filter((item) => item !== null);
  }
  set visible(visible: boolean) {
    for (const item of this.items) item.visible = visible;
  }
  /** Whether all pictures are loaded. Before that, the foot of a new part is not known. */
  get isComplete() {
    return this.partItems.every(({ width }) => width > 0);
  }
  /** The room as it is saved. A part whose picture is missing is left out. */
  get design(): RoomDesign {
    return {
      wallPartId: this.wallItem?.partId ?? null,
      floorPartId: this.floorItem?.partId ?? null,
      partDatas: this.partItems.filter(({ width }) => width > 0).map((item) => item.save()),
    };
  }
  clear() {
    for (const item of this.items) item.destroy();
    this.wallItem = null;
    this.floorItem = null;
    this.partItems = [];
  }
}
