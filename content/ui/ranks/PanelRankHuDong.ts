/** The champion on her stage. The lists and the large tip open over the bottom edge. */
import {
  backButton,
  beyond,
  box,
  group,
  hidden,
  holding,
  icon,
  image,
  kit,
  label,
  list,
  middle,
  panel,
  pressable,
  ribbon,
  root,
  sizeOf,
  swinging,
  tappable,
} from '../../kit';
import partItem from '../../prefab/wardrobe/HuDongPartItem';
import { hall } from './podium';

/** The bar that opens the list of phrases. */
const inputBar = tappable(
  panel('input', { name: 'buttonInput', width: 300, height: 60, ...middle, x: -12, y: -36 }, [
    label('喜欢就说出来……', 'name', 220, { x: 22, y: 10, height: 40, align: 'left', fontSize: 23 }),
    image('res/ui/rank/arrow.png', { name: 'inputArrow', x: 266, y: 30, ...middle }),
  ]),
);

const gift = pressable(
  box({ name: 'buttonGift', width: 92, height: 92, x: 218, y: -50 }, [
    image(icon('gift'), { width: 92, height: 92 }),
    hidden(
      box({ name: 'giftTip', width: 100, height: 32, ...middle, x: 46, y: 88 }, [
        image(kit('flag_pink'), { width: 100, height: 32 }),
        label('领取礼物', 'buttonSmall', 92, { x: 4, y: 1, height: 28, fontSize: 18 }),
      ]),
    ),
    hidden(image(kit('red_dot'), { name: 'awardTip', x: 82, y: 12, ...middle })),
  ]),
);

const see = pressable(
  box({ name: 'buttonSee', width: 84, height: 84, x: -220, y: -46 }, [
    image(icon('suit'), { width: 84, height: 84 }),
    label('看穿搭', 'caption', 96, { x: -6, y: 68, height: 26 }),
  ]),
);

const phrases = hidden(
  panel('card_sky', { name: 'inputOption', width: 308, height: 236, ...middle, x: -12 }, [
    list('reuseScrollInput', 208, { x: 14, y: 12, cell: { width: 280, height: 45 } }),
  ]),
);
const parts = hidden(
  panel('card_pink', { name: 'partList', width: 556, height: 186, ...middle, y: -190 }, [
    list('reuseScrollParts', 532, { x: 12, y: 11, cell: sizeOf(partItem), vertical: false }),
  ]),
);
const invitation = hidden(
  box({ name: 'giftTip2', width: 330, height: 74, ...middle, x: 110, y: -142 }, [
    image('res/ui/rank/invitation.png'),
    label('送出200份礼物，点击领取', 'name', 306, { x: 12, y: 10, height: 40, fontSize: 22 }),
  ]),
);

/** A beam from above that swings back and forth. */
const beam = (x: number, from: number, to: number) =>
  swinging(
    image('res/ui/rank/spotlight.png', { x, y: -60, anchorX: 0.5, rotation: from, scale: 4 }),
    5,
    'rotation',
    to,
    'EaseInOut',
  );

export default root([
  // The doll and her stage come between the first node and the second.
  holding(hall, [beam(154, -26, -4), beam(614, 26, 4)]),
  image('res/ui/rank/garland.png', { centerX: 0, top: -beyond }),
  group({ name: 'topNode', centerX: 0, top: 0 }, [
    ribbon('卫冕冠军', { tone: 'gold', y: 12, width: 280 }),
    panel('pill', { x: -74, y: 88, width: 148, height: 46 }, [
      image(kit('star_on'), { x: 4, y: 2, width: 40, height: 40 }),
      label('', 'count', 92, { name: 'scoreLabel', x: 46, y: 6, height: 34 }),
    ]),
  ]),
  backButton({ name: 'btnClose', y: 48 }),
  group({ centerX: 0, bottom: 26 }, [invitation, phrases, parts, see, inputBar, gift]),
]);
