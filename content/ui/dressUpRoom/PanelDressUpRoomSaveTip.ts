/** The furnished room, once more, before it is saved. */
import { button, dialog, label, panel } from '../../kit';
import { framedRoom } from './roomPicture';

/**
 * Shows the room as a framed photo between a title and the two answers. The card is derived from
 * the photo's size: 348 + 2 * 14 = 376 wide and 468 high.
 */
const PHOTO = { width: 348, height: 440 };
/**
 * Also the photo's offset inside the card, so the rim stays equal on all sides.
 */
const FRAME = 14;

export default dialog({
  title: '提示',
  body: [
    panel('card', { width: PHOTO.width + 2 * FRAME, height: PHOTO.height + 2 * FRAME }, [
      framedRoom(PHOTO.width, PHOTO.height, { x: FRAME, y: FRAME }),
    ]),
    label('这么好看的设计，保存到相册吧！', 'body', 420, { height: 40 }),
  ],
  buttons: [
    button('取 消', { name: 'buttonCancel', tone: 'lilac', width: 180 }),
    button('确 定', { name: 'buttonSure', width: 180 }),
  ],
});
