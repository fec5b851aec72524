/** What the doll's room keeps in the save record. */
import { type Saved, saveKeys, sideItem } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const point = () => shape.entry({ x: shape.number(), y: shape.number() });
const partId = () => shape.optional(shape.nullable(shape.text()));

/** A room that the player has furnished. */
const room = () =>
  shape.entry({
    wallPartId: partId(),
    floorPartId: partId(),
    /** Hangings and furniture, in the order in which they were placed. */
    partDatas: shape.listOf(
      shape.entry({
        partId: shape.text(),
        /** In pixels of the part's picture. */
        pivot: point(),
        /** The place of the pivot, in pixels of the room's background. */
        pos: point(),
        /** A negative x means mirrored. */
        scale: point(),
      }),
    ),
  });

export const SAVED = saveKeys({
  /** The unlocked parts. Missing before the first start. */
  DRESS_UP_ROOM_PART_IDS: shape.optional(shape.marks()),
  /** The album: at most three rooms, the oldest first. */
  DRESS_UP_ROOM_DATAS: shape.listOf(room()),
  /** The current room. Missing before the player has furnished one. */
  CUR_DRESS_UP_ROOM_DATA: shape.optional(room()),
});

export type RoomDesign = NonNullable<Saved<typeof SAVED.CUR_DRESS_UP_ROOM_DATA>>;
export type RoomPart = NonNullable<RoomDesign['partDatas']>[number];

/** The unsaved room that the player is furnishing, with the parts that ads have lent her for it. */
export const ROOM_DRAFT = sideItem(
  'draft_dress_up_room',
  shape.nullable(shape.entry({ design: room(), lent: shape.listOf(shape.text()) })),
);
