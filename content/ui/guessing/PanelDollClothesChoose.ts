/** The guessing game. The doll stands on the rug; a client speaks above her, and boxes pop up below her. */
import {
  backButton,
  backdrop,
  button,
  group,
  hidden,
  icon,
  image,
  label,
  middle,
  middleRow,
  panel,
  ribbon,
  root,
  roundButton,
  sprite,
  toEdges,
  type ViewNode,
} from '../../kit';
import { headOf } from '../../models/wardrobe/characters';
import { chipBox, chipSlot } from '../chips/chipOffer';

/**
 * The slots of the start board and the box of the success board both use this chip, so the two
 * boards cannot show different ones.
 */
const CHIP = 'new_zhuoyun_chip';
/** The contract index of the fairy who can be won here. */
const FAIRY = 33;

const START = { width: 540, height: 168 };
/**
 * Each number is the end of a node's name and also sets the slot's place in the row. The start
 * board gets `spriteChip11` to `spriteChip14`, the success board `spriteChip21` to `spriteChip24`.
 */
const PLACES = [1, 2, 3, 4];
/**
 * With gaps of 6, four slots take 4 * 62 + 3 * 6 = 266, from x 22 to 288. The start button begins
 * at 416 - 103 = 313, so there is little room for larger slots.
 */
const SLOT = 62;
/**
 * The places count from 1, hence the subtraction: place 3 is at 22 + 2 * 68 = 158.
 */
const slots = PLACES.map((place) =>
  chipSlot(CHIP, `spriteChip1${place}`, SLOT, { x: 22 + (place - 1) * (SLOT + 6), y: 66 }),
);
/**
 * The free button and the one with the video share this place exactly, so showing one means hiding
 * the other.
 */
const START_BUTTON = { width: 206, x: 416, y: 98 };

/**
 * The contents of this board are beside it in the group, not inside it, so their x counts from the
 * middle: the words run from -106 to 204, within the half width of 250.
 */
const SUCCESS = { width: 500, height: 396 };
/**
 * Here the contents are inside the panel and count from its left edge, which is why they use
 * `FAIL.width / 2` as the middle.
 */
const FAIL = { width: 460, height: 300 };
/**
 * Two buttons fit in the board's 460, for example 170 + 18 + 200 = 388. All three in one line
 * would need 606, so one of them has to be hidden when the board is shown.
 */
const failButtons: ViewNode = middleRow({ x: FAIL.width / 2, y: 198, gap: 18 }, [
  button('退出', { name: 'buttonClose1', tone: 'lilac', width: 170 }),
  button('重玩', { name: 'buttonRestart', width: 200 }),
  button('恢复2次', { name: 'buttonRestartAd', sign: 'video', width: 200 }),
]);

/**
 * At first only the start board is visible; the game and both results wait hidden. The results
 * come last, so they are in front of the game. `labelCount` and `labelCount1` show the same number
 * of free games on two boards, and both need the current value.
 */
export default root([
  backdrop('res/ui/bg/tailor_bg.jpg', { name: 'bg' }),
  group({ centerX: 0, centerY: 0 }, [sprite(380, 700, { name: 'touchNode', x: -190, y: -350 })]),
  backButton(),

  group({ name: 'nodeStart', centerX: 0, bottom: 0 }, [
    panel('dialog', { ...START, centerX: 0, bottom: 16 }, [
      label('猜中她的心愿，收集信任！', 'note', 290, { x: 12, y: 26, fontSize: 21 }),
      ...slots,
      button('开始', { name: 'buttonStart', size: 'large', ...START_BUTTON }),
      hidden(button('恢复2次', { name: 'buttonStartAd', size: 'large', sign: 'video', ...START_BUTTON })),
      middleRow({ x: START_BUTTON.x, y: 18, gap: 2 }, [
        label('今日免费次数：', 'note', 142, { height: 30, fontSize: 20 }),
        label('2', 'note', 24, { name: 'labelCount', height: 30, fontSize: 22 }),
      ]),
    ]),
  ]),

  hidden(
    // The back button and the doll are behind it.
    group({ name: 'nodeGame', ...toEdges, touchThrough: true }, [
      group({ centerX: 0, top: 0 }, [
        group({ name: 'spriteRoleParent', x: -140, y: 86 }, [
          image('res/icon_head/guess1.png', { name: 'spriteRole', width: 132, height: 132, ...middle }),
        ]),
        group({ name: 'spriteTalk', x: -74, y: 82 }, [
          image('res/ui/guessing/bubble.png', { width: 340, height: 112, y: -56 }),
          label('', 'body', 236, { name: 'labelTalk', x: 24, y: -50, height: 94, fontSize: 23, wordWrap: true }),
          image('res/ui/guessing/sun.png', { name: 'spriteHint', x: 295, width: 72, height: 72, ...middle }),
        ]),
      ]),
      // Below the doll's cheeks, which fill the screen while she tries stickers on.
      group({ left: 0, centerY: 210 }, [roundButton('left', { name: 'buttonPre', x: 58, scale: 1.2 })]),
      group({ right: 0, centerY: 210 }, [roundButton('right', { name: 'buttonNext', x: -58, scale: 1.2 })]),
      group({ centerX: 0, bottom: 0 }, [
        button('下一步', { name: 'buttonStep', size: 'large', width: 260, y: -76 }),
        hidden(button('完成', { name: 'buttonFinish', size: 'large', width: 260, y: -76 })),
      ]),
    ]),
  ),

  group({ centerX: 0, centerY: 60 }, [
    hidden(
      group({ name: 'nodeSuc', y: 10 }, [
        panel('dialog', { ...SUCCESS, centerX: 0 }),
        image(headOf(FAIRY), { x: -172, y: 76, width: 112, height: 112, ...middle }),
        label('你很厉害嘛，可以获取我的信任。', 'body', 310, {
          name: 'labelSuc',
          x: -106,
          y: 34,
          height: 84,
          wordWrap: true,
        }),
        group({ y: 76 }, chipBox({ chip: CHIP, places: PLACES.map((place) => `spriteChip2${place}`), call: '召唤' })),
      ]),
    ),
    hidden(
      group({ name: 'nodeFail', y: 150 }, [
        panel('dialog_lilac', { ...FAIL, centerX: 0, centerY: 0 }, [
          ribbon('差一点点', { tone: 'lilac', width: 320, y: -34 }),
          image(icon('heart'), { ...middle, x: FAIL.width / 2, y: 92, width: 84, height: 84 }),
          middleRow({ x: FAIL.width / 2, y: 142, gap: 2 }, [
            label('今日免费次数：', 'note', 150, { height: 32, fontSize: 21 }),
            label('2', 'note', 24, { name: 'labelCount1', height: 32, fontSize: 23 }),
          ]),
          failButtons,
        ]),
      ]),
    ),
  ]),
]);
