/** A character of the fate test, and the six bottles that lead to her: known, available for an ad, or locked. */
import { box, button, image, kit, list, panel, plate, sizeOf, sprite } from '../../kit';
import bottleItem from './medicineBottleItem';

/**
 * The row of bottles. Six of them, each 58 wide, take 348 of the 352, so a wider bottle needs a
 * wider row here.
 */
const ANSWER = { width: 352, height: 72, x: 126, y: 62 };

/**
 * The three state boxes are all built visible in the same place, so code must leave just one of
 * them on. The button and the lock are centred at 302, which is the middle of the row of bottles:
 * 126 + 352 / 2.
 */
export default box({ width: 492, height: 154 }, [
  panel('row', { width: 484, height: 142, x: 4, y: 4 }, [
    sprite(100, 100, { name: 'imageRole', x: 14, y: 20 }),
    sprite(198, 47, { name: 'imageAnswerTitle', x: 203, y: 10 }),
    box({ name: 'boxTestYes', width: 484, height: 142 }, [
      list('listAnswer', ANSWER.width, {
        cell: sizeOf(bottleItem),
        vertical: false,
        x: ANSWER.x,
        y: ANSWER.y,
      }),
      plate('card_gold', '已遇见', 90, 38, { name: 'spriteTested', x: 384, y: 12, fontSize: 18 }),
    ]),
    box({ name: 'boxTestAd', width: 484, height: 142 }, [
      button('查看密码', { name: 'buttonAdAnswer', tone: 'gold', width: 200, x: 302, y: 96, flag: true }),
    ]),
    box({ name: 'boxTestNo', width: 484, height: 142 }, [
      image(kit('card_lock'), { width: 60, height: 60, x: 272, y: 66 }),
    ]),
  ]),
]);
