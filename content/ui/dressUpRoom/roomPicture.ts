/** The picture of a furnished room in views: its background, with the areas of wall and floor. */
import { ROOM } from '../../furniture/room';
import { box, type Extra, holding, image, screen, type ViewNode } from '../../kit';

/** The lists and the screen must agree on where a wall is. */
const AREA = { x: ROOM.width / 2, width: screen.maxWidth, anchorX: 0.5 };

/** Code adds the parts of the room as children. */
export function roomPicture(name: 'bg' | 'bg2', extra: Extra, over: readonly ViewNode[] = []): ViewNode {
  const { width, height, ground } = ROOM;
  return holding(image('res/ui/pnl_dress_up_room/bare.png', { name, width, height, ...extra }), [
    box({ name: 'nodeWall', height: ground, ...AREA }),
    box({ name: 'nodeFloor', y: ground, height: height - ground, ...AREA }),
    ...over,
  ]);
}

/** What a photo shows of a room: the part with the furniture, without most of the empty floor in front of it. */
const PHOTO = { width: 700, middle: 610 };

/** A room in a frame of this size. */
export function framedRoom(width: number, height: number, extra: Extra): ViewNode {
  const scale = width / PHOTO.width;
  return box({ name: 'spriteMask', width, height, ...extra }, [
    roomPicture('bg2', { scale, x: (width - ROOM.width * scale) / 2, y: height / 2 - PHOTO.middle * scale }),
  ]);
}
