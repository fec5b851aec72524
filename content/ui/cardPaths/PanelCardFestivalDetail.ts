/** Explains how sky lanterns are won. */
import { button, column, dialog, icon, image, label, panel } from '../../kit';

const WIDTH = 420;
/**
 * Across its 420 a row holds the picture (12 to 96), the words (100 to 268) and the button (344 is
 * its middle, so 282 to 406). Longer words would run into the button.
 */
const step = (picture: string, words: string, wayName: string) =>
  panel('row', { width: WIDTH, height: 112 }, [
    image(picture, { x: 12, y: 14, width: 84, height: 84 }),
    label(words, 'name', 168, { x: 100, y: 36, height: 40, fontSize: 21 }),
    button('前往', { name: wayName, size: 'small', x: 344, y: 56, width: 124 }),
  ]);

/**
 * There is no button at the foot: the player leaves by closing the dialog or by one of the two
 * ways.
 */
export default dialog({
  title: '孔明灯会',
  close: 'buttonClose',
  body: [
    image('res/icon/festival_drop_item.png', { width: 130, height: 130 }),
    label('完成抽卡、节日关卡得孔明灯，就能领取节日卡', 'body', WIDTH, { wordWrap: true, height: 76 }),
    column({ name: 'nodeGet', gap: 16 }, [
      step(icon('way_lanterns'), '完成节日关卡', 'buttonStageFestival'),
      step(icon('battle'), '抽卡得节日奖励', 'buttonCardDraw'),
    ]),
  ],
});
