/*
 * Lays out the room where a garment is made step by step. The wishes are at the top left, the two
 * brushes at the top right, and the lists to pick from along the bottom, with a large touch area
 * behind them all. The wishes and the lists follow the same order: model, colour, print, hanging.
 * Several nodes share one spot, such as the four lists or the two buttons at the lower right, so
 * the current step has to decide which of them is visible.
 */
import {
  atEdge,
  backdrop,
  box,
  button,
  group,
  holding,
  image,
  list,
  middle,
  otherGamesPlace,
  panel,
  pictureBox,
  pressable,
  ribbon,
  root,
  roundButton,
  row,
  screen,
  sheet,
  sprite,
  TICK,
} from '../../kit';

const FOLDER = 'res/ui/pnl_diy_operation_main';
const LIST = { width: screen.width, height: 170 };

/**
 * The names of the box and the picture for each wish. The order sets both the place in the row and
 * the number in the names of the marks.
 */
const wishes = [
  ['loaderModel', 'spriteModel'],
  ['loaderColor', 'spriteColor'],
  ['loaderPrint', 'spritePrint'],
  ['loaderHanging', 'spriteHanging'],
] as const;
/**
 * One small card with a wish. The number counts from 0, so the first has `imageGou0` and
 * `imageX0`.
 */
const wish = ([loader, picture]: (typeof wishes)[number], i: number) => {
  // Shared by the tick and the cross, which lie on each other in the lower right corner. Neither
  // starts hidden here.
  const mark = { x: 57, y: 58, width: 34, height: 34, ...middle };
  return box({ name: loader, width: 74, height: 76 }, [
    panel('card', { x: 2, y: 2, width: 70, height: 70 }),
    sprite(58, 58, { name: picture, x: 8, y: 7 }),
    image(TICK, { name: `imageGou${i}`, ...mark }),
    image(`${FOLDER}/missed.png`, { name: `imageX${i}`, ...mark }),
  ]);
};

/** What the customer wishes for. The wish for the current step is shown large below. */
const preview = group({ name: 'comDiyPreview' }, [
  panel('card_pink', { x: 92, y: 6, width: 416, height: 96 }, [
    panel('card', { x: 6, y: 6, width: 82, height: 82 }),
    sprite(72, 72, { name: 'spriteRoleIcon', x: 11, y: 10 }),
    row({ name: 'layoutPreview', x: 98, y: 8, gap: 4, live: true }, wishes.map(wish)),
  ]),
  panel('card', { x: 10, y: 108, width: 112, height: 116 }, [sprite(94, 94, { name: 'spritePart', x: 9, y: 9 })]),
  group({ name: 'pointPreview', x: 66, y: 166 }),
]);

/**
 * A strip with one list that runs sideways. The four strips get no place of their own, so they
 * cover each other.
 */
const frame = (name: string, listName: string) =>
  box({ name, ...LIST }, [
    sheet(LIST.height),
    list(listName, LIST.width - 16, { cell: { width: 112, height: 128 }, vertical: false, isSpread: true, y: 26 }),
  ]);

/**
 * A button made of a picture with a sign on top. Its x is negative because its group hangs on the
 * right edge.
 */
const brush = (name: string, sign: string, y: number) =>
  pressable(
    holding(pictureBox(84, 84, { name, x: -54, y, skin: `${FOLDER}/art06.png` }), [
      image(`${FOLDER}/${sign}.png`, { x: 42, y: 40, width: 66, height: 66, ...middle }),
    ]),
    1.1,
  );

/**
 * The touch area stops 200 above the bottom edge, so it stays clear of the lists, which are 170
 * high. `buttonNext` and `buttonSummit` have the same place and size and must take turns.
 */
export default root([
  backdrop('res/ui/bg/tailor_bg.jpg', { name: 'imageBg' }),
  box({
    name: 'comTouch',
    width: screen.width,
    height: 760,
    left: 0,
    right: 0,
    top: 0,
    bottom: 200,
    mouseEnabled: true,
  }),
  group({ centerX: 0, centerY: -40 }, [group({ name: 'pointEffectBegin' }), group({ name: 'pointEffectBg' })]),
  group({ name: 'nodeTitle', centerX: 0, top: 58 }, [
    ribbon('为自己的仙子制作服装', { centerX: 20, y: -39, width: 400 }),
  ]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    preview,
    roundButton('back', { name: 'btnBack', x: 48, y: 52 }),
    otherGamesPlace({ x: 4, y: 250 }),
  ]),
  atEdge('topRightNode', { right: 0, top: 0 }, [brush('buttonSoft', 'spray', 172), brush('buttonHard', 'fill', 270)]),
  // The lists are in front of the petals that fall through the room, so this group is separate from the others.
  group({ name: 'bottomNode', centerX: 0, bottom: 0 }, [
    group({ x: -288, y: -LIST.height }, [
      frame('comModelList', 'listModels'),
      frame('comColorList', 'listColors'),
      frame('comPrintList', 'listPrints'),
      frame('comHangingList', 'listHangings'),
    ]),
  ]),
  group({ right: 0, bottom: 0 }, [
    box({ name: 'comOperation', x: -84, y: -400, width: 140, height: 266, ...middle, mouseEnabled: true }),
    button('下一步', { name: 'buttonNext', x: -92, y: -250, width: 164 }),
    button('完 成', { name: 'buttonSummit', x: -92, y: -250, width: 164, tone: 'gold' }),
  ]),
]);
