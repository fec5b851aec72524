/** A suit on the doll, who stands left of the middle. Beside her is a card about one part, below her are all parts. */
import {
  backButton,
  box,
  button,
  feature,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  middleRow,
  panel,
  pressable,
  progress,
  redDot,
  ribbon,
  root,
  roundButton,
  row,
  sprite,
  stars,
  tones,
} from '../../kit';
import { partsBelow, sky, touchArea } from './stage';

const CARD = 236;
/**
 * Half of 236 is 118. It centres the award card, the buttons in the foot and the stars in one
 * column.
 */
const MIDDLE = CARD / 2;

/**
 * Its x and y are half of its own 236 by 92, because a pressable is placed by its middle, while
 * the info card below is placed by its corner. The rewarded stamp starts hidden and is centred
 * too: 58 + 120 / 2 = 118. It comes after the progress bar so that it lies over it.
 */
const award = pressable(
  panel('card_gold', { name: 'buttonAward', width: CARD, height: 92, x: MIDDLE, y: 46 }, [
    label('套装奖励', 'name', 110, { x: 14, y: 10, fontSize: 24 }),
    image(icon('diamond'), { x: 130, y: 6, width: 42, height: 42 }),
    label('*0', 'name', 52, { name: 'awardCount', x: 172, y: 10, fontSize: 24, align: 'left' }),
    box({ name: 'spriteProgress', width: CARD, height: 30, y: 50 }, [
      progress(204, 'pink', { name: 'barMask', countName: 'labelSuitTitle', x: 16, height: 28 }),
    ]),
    hidden(image('res/ui/pnl_suit/rewarded.png', { name: 'spriteRewarded', x: 58, y: 32, width: 120, height: 77 })),
    redDot(CARD - 8, 8),
  ]),
  1.04,
);

/**
 * The same value is used three times in one row, so it must not carry a name or a position. Three
 * hearts and two gaps take 3 * 36 + 2 * 8 = 124, and that is why their row starts at MIDDLE - 62.
 */
const heart = image(icon('heart'), { width: 36, height: 36 });
/**
 * The shared place of the buttons at the foot of the info card, in that card's coordinates. A
 * button outside the card has to add INFO_Y to the y.
 */
const inFoot = { width: 204, x: MIDDLE, y: 322 };
/**
 * The award card ends at 92, so this leaves a gap of 14. It also moves the buy button, which is
 * not a child of the info card.
 */
const INFO_Y = 106;
/**
 * The right tag mirrors the left one: 236 - 44 + 32 = 224, which is 12 from the edge. The
 * description ends at 226, just above the well at 236, so a taller text needs everything below it
 * moved. Both buttons start hidden in the same place, and code must not show them together.
 */
const info = panel('card', { name: 'nodeInfo', width: CARD, height: 366, y: INFO_Y }, [
  label('', 'name', CARD - 24, { name: 'labelPartName', x: 12, y: 12, height: 38 }),
  stars('layoutStar', 26, { x: MIDDLE, y: 54 }),
  sprite(32, 32, { name: 'tag1', x: 12, y: 50 }),
  sprite(32, 32, { name: 'tag2', x: CARD - 44, y: 50 }),
  label('', 'body', CARD - 32, { name: 'labelDesc', x: 16, y: 92, height: 134, fontSize: 20, wordWrap: true }),
  panel('well', { x: 16, y: 236, width: CARD - 32, height: 40 }),
  // Code shows one of these two.
  label('', 'name', CARD - 44, { name: 'getLabel', x: 22, y: 238, height: 36, fontSize: 21 }),
  hidden(label('已拥有', 'name', CARD - 44, { name: 'labelTipSuit', x: 22, y: 238, height: 36, fontSize: 23 })),
  // The buttons cover these hearts until the player has the part.
  row({ gap: 8, x: MIDDLE - 62, y: 302 }, [heart, heart, heart]),
  hidden(button('立即前往', { name: 'buttonGo', ...inFoot })),
  hidden(button('免费获取', { name: 'buttonAd', sign: 'video', signName: 'spriteAdFlag', ...inFoot })),
]);

const onMint = { fontSize: 28, strokeColor: tones.mint.line };
/**
 * It has no position of its own. The group around it puts it at 118, 106 + 322 = 428, exactly over
 * the foot of the info card.
 */
const buy = hidden(
  pressable(
    box({ name: 'buttonBuy', width: 204, height: 70 }, [
      image(kit('btn_mint_normal'), { width: 204 }),
      label('购买', 'button', 80, { x: 14, y: 12, ...onMint }),
      middleRow({ name: 'costLayout2', gap: 2, x: 142, y: 10 }, [
        sprite(42, 42, { name: 'costIcon' }),
        label('000', 'button', 60, { name: 'costCount', height: 42, ...onMint }),
      ]),
    ]),
  ),
);

/**
 * The order matters: the touch area spans the whole page, so it has to come before the cards,
 * arrows and buttons, or it would lie over them and take their touches. The column of cards starts
 * 42 right of the middle and is 236 wide, so it ends at 278.
 */
export default root([
  sky,
  touchArea(290),
  group({ centerX: 42, centerY: -326 }, [info, award, group({ x: MIDDLE, y: INFO_Y + inFoot.y }, [buy])]),
  group({ left: 0, bottom: 0 }, [
    sprite(72, 72, { name: 'gameIcon', x: 12, y: -480 }),
    hidden(feature('suit', '抽套装', { name: 'buttonSuitLottery', x: 48, y: -350, dot: true })),
  ]),
  partsBelow({ width: 100, height: 130 }, 2),
  group({ centerX: 0, top: 128 }, [
    group({ name: 'nodeSuitName' }, [ribbon('', { textName: 'labelSuitName', width: 330, y: -39 })]),
    roundButton('left', { name: 'buttonPre1', x: -204 }),
    roundButton('right', { name: 'buttonNext1', x: 204 }),
  ]),
  backButton({ y: 52, slider: 'topLeftNode' }),
  group({ name: 'spriteBar', right: 324, top: 20 }),
]);
