/** The album of the doll's room: a large photo above the small ones. */
import { button, label, list, panel, paper, ribbon, sizeOf } from '../../kit';
import photoItem from '../../prefab/dressUpRoom/DressUpRoomPhotoItem';
import { framedRoom } from './roomPicture';

const PAPER = { width: 520, height: 900 };
const PHOTO = { width: 372, height: 490 };
/**
 * The rim of the card around the photo: the card is 404 by 522 and starts at x 58, so the photo
 * itself starts at 74.
 */
const FRAME = 16;

/**
 * `labelEmpty` comes before the framed room, so a photo shown there covers it. The card ends at y
 * 584, 12 above the list, and the list of 444 at x 38 is centred on the paper.
 */
export default paper({ ...PAPER, close: 'buttonClose' }, [
  ribbon('相 册', { width: 300, y: -28 }),
  panel(
    'card',
    {
      width: PHOTO.width + 2 * FRAME,
      height: PHOTO.height + 2 * FRAME,
      x: (PAPER.width - PHOTO.width) / 2 - FRAME,
      y: 62,
    },
    [
      label('还没有保存的小屋照片', 'name', PHOTO.width - 20, {
        name: 'labelEmpty',
        x: FRAME + 10,
        y: 230,
        height: 60,
        fontSize: 24,
      }),
      framedRoom(PHOTO.width, PHOTO.height, { x: FRAME, y: FRAME }),
    ],
  ),
  list('listPhoto', 444, { cell: sizeOf(photoItem), vertical: false, x: 38, y: 596 }),
  button('使 用', { name: 'buttonSure', width: 220, x: PAPER.width / 2, y: 838 }),
]);
