/** The nursery: the cradle and its keeper at the back, the babies on the rug, and characters who want a baby. */
import { NEAR } from '../../art/scenes/nursery';
import { cradleAt, picture } from '../../babies/views';
import {
  adFlag,
  atEdge,
  backButton,
  backdrop,
  box,
  button,
  buttonFace,
  called,
  digits,
  feature,
  group,
  holding,
  image,
  label,
  middle,
  middleRow,
  panel,
  plate,
  progress,
  root,
  screen,
  withScript,
} from '../../kit';
import { giftBag } from '../gifts/giftBag';

/**
 * The pictures are children of the backdrop, so they stay on their spot of it when it is moved or
 * enlarged. The near picture and the cradle take their place from the same cradleAt, which keeps
 * them aligned. The scale of 1 / NEAR undoes the larger size at which the near picture is drawn; a
 * change of NEAR alone therefore needs that picture to be drawn anew.
 */
const scene = holding(backdrop('res/ui/pnl_make_baby/bg.jpg', { name: 'bg', ...middle }), [
  // The same place once more, sharp enough for a camera that is close.
  image(picture('near'), { ...middle, ...cradleAt, scale: 1 / NEAR }),
  image(picture('cradle'), { name: 'nodeZYQ', ...middle, ...cradleAt, width: 132, height: 148 }),
]);

/**
 * As wide as the screen, because the x of a place counts from the left edge of the floor.
 */
const FLOOR = { width: screen.width, height: 400 };
/** The places of the babies: in gaps, so that no bubble hides a face. On tall screens the last four are lower. */
const PLACES = [
  [216, 96],
  [360, 96],
  [504, 96],
  [144, 206],
  [288, 206],
  [432, 206],
  [72, 314],
  [216, 314],
  [360, 314],
  [504, 314],
];
/**
 * The group around the floor has its origin in the middle of the screen, so the floor starts half
 * its width to the left. A baby's place is named by its index, pos0 to pos9, so the order of
 * PLACES matters: pos3 is the first of the second row, at 144, 206.
 */
const floor = box(
  { name: 'nodeFloor', ...FLOOR, x: -FLOOR.width / 2, y: 4 },
  PLACES.map(([x, y], index) => called(`pos${index}`, group({ x, y }))),
);

/**
 * The speech bubble is a child of the keeper's node and so goes wherever that node goes. It ends
 * at -336 + 84 = -252, which leaves the space below it for the figure.
 */
const host = group({ name: 'nodeSpine', x: 120, y: -10 }, [
  plate('card', '不同的仙力能够制作出不同的魔法玩偶！', 228, 84, {
    x: -104,
    y: -336,
    style: 'body',
    fontSize: 20,
    wordWrap: true,
  }),
]);

/** Six seats: those with odd numbers on the left. */
const seats = group(
  { name: 'nodeSeats' },
  [1, 2, 3, 4, 5, 6].map((seat) =>
    group({ name: `nodeSeat${seat}`, x: seat % 2 ? -150 : 150, y: -74 + Math.floor((seat - 1) / 2) * 208 }),
  ),
);
/**
 * The card starts at minus half its size, -220 and -42, so that the group's own x and y are its
 * middle.
 */
const choice = group({ name: 'nodeChangeRole', x: 44, y: -448 }, [
  panel('card_pink', { width: 440, height: 84, x: -220, y: -42 }, [
    label('选择谁来制作玩偶？', 'name', 264, { x: 18, y: 22, height: 36 }),
    button('换人', { name: 'buttonChangeRole', size: 'small', width: 128, x: 362, y: 40 }),
  ]),
]);

/**
 * The two dialogs have the same x and y, as they belong to different moments: the first while the
 * time runs, the second when the result is ready. The first ends at 216 + 168 = 384, above the row
 * of buttons at 402. The second reaches 452 and takes the place of that row too.
 */
const making = group({ name: 'nodeMaking' }, [
  panel('dialog', { name: 'nodeProgress', width: 440, height: 168, x: -220, y: 216 }, [
    label('仙力融合中……', 'name', 380, { x: 30, y: 28, height: 40 }),
    progress(360, 'pink', { name: 'barMaskMaking', countName: 'labelMakingTime', x: 40, y: 82, height: 46, value: 1 }),
  ]),
  panel('dialog', { name: 'nodeMakeSure', width: 440, height: 236, x: -220, y: 216 }, [
    label('仙力融合成功，\n看看你制作出的玩偶吧！', 'body', 380, { x: 30, y: 34, height: 84, wordWrap: true }),
    button('融合结果', { name: 'buttonMakeSure', width: 220, x: 220, y: 166 }),
  ]),
  middleRow({ name: 'layoutBtnTime', gap: 20, y: 402 }, [
    // Each tap counts, however fast.
    withScript(buttonFace('点击-1秒', { name: 'buttonReduceTime', size: 'large', width: 230 }), 'UIButton', {
      zoomScale: 1.08,
      clickDelta: 0.05,
    }),
    button('-200秒', { name: 'buttonFinishAd', tone: 'gold', size: 'large', width: 200, flag: true }),
  ]),
  digits('', 'tips1', 300, { name: 'labelReduceCount', x: -150, y: 336, fontSize: 58 }),
]);

/**
 * Later nodes are drawn over earlier ones: the babies on the floor come in front of the keeper,
 * and the dialogs of the making come last in the middle group. That group keeps its origin in the
 * middle of the screen, while the buttons hang on the edges, so a taller screen only adds space
 * between them. At the bottom, negative y goes up from the edge. The particles and the gift share
 * y 90, so that the effects surround the box.
 */
export default root([
  scene,
  group({ centerX: 0, centerY: 0 }, [
    giftBag(1, -246, -236),
    giftBag(2, 250, -134),
    host,
    floor,
    seats,
    group({ name: 'nodeRole1', x: -176, y: 176 }),
    group({ name: 'nodeRole2', x: 176, y: 176 }),
    group({ name: 'nodeParticle1', y: 90 }),
    group({ name: 'nodeParticle2', y: 90 }),
    group({ name: 'nodeParticle3', y: 90 }),
    image(picture('gift'), { name: 'nodeBox', y: 90, ...middle }),
    choice,
    making,
  ]),
  group({ centerX: 0, bottom: 0 }, [button('开始制作', { name: 'buttonStart', size: 'large', width: 214, y: -66 })]),
  backButton({ slider: 'nodeLeftTop' }),
  atEdge('nodeLeftBottom', { left: 0, bottom: 0 }, [
    feature('baby_feed', '喂食', { name: 'buttonEat', x: 48, y: -62 }),
    feature('baby_dress', '装扮', { name: 'buttonWear', x: 132, y: -62 }),
  ]),
  atEdge('nodeRightBottom', { right: 0, bottom: 0 }, [
    feature('baby_book', '图鉴', { name: 'buttonBook', x: -48, y: -62 }),
    holding(feature('baby_hint', '提示', { name: 'buttonColorEgg', x: -132, y: -62 }), [
      adFlag(36, { name: 'spriteAdFlagColorEgg', x: 50, y: -8 }),
    ]),
  ]),
]);
