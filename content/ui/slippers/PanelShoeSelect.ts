/**
 * The shoemaker's room. The shoe grows on the stool, the choices are below, and the princess, whose portrait hangs
 * above, stands behind the curtain. Everything around the stool is tied to the middle of the screen, like the figure.
 */
import {
  backButton,
  backdrop,
  button,
  called,
  group,
  hidden,
  holding,
  image,
  label,
  middle,
  middleRow,
  otherGamesPlace,
  panel,
  priced,
  root,
  sprite,
} from '../../kit';

/**
 * The icon is 16 smaller than this, which leaves 8 on its left and right.
 */
const DISH = 126;
/**
 * The shelf, the row of dishes and the info line are all placed by this height, so they move
 * together when it changes. The payment panel takes only the width.
 */
const SHELF = { width: 564, height: 172 };
const INFO = { width: 450, height: 50 };
const HEAD = 150;
const CARD = { width: 490, height: 596 };

/**
 * The pattern for the dishes in layoutShoe, which starts empty. This one is hidden inside choices.
 */
const dish = holding(image('res/ui/pnl_shoe/dish.png', { name: 'templetePartItem', ...middle }), [
  called('icon', sprite(DISH - 16, DISH - 16, { x: 8, y: 4 })),
]);

/**
 * The y values count from the bottom edge of the screen, upwards being negative. The shelf reaches
 * from -180 to -8, and the row is centred on it at -172 / 2 - 8 = -94. The info line is at -172 -
 * 74 = -246 and its panel 4 higher, so it ends at -200, 20 above the shelf.
 */
const choices = group({ name: 'nodeSelect' }, [
  group({ name: 'nodeLayout' }, [
    panel('dialog', { ...SHELF, centerX: 0, bottom: 8 }),
    middleRow({ name: 'layoutShoe', gap: 6, y: -SHELF.height / 2 - 8 }, []),
  ]),
  group({ name: 'nodeInfo', x: -INFO.width / 2, y: -SHELF.height - 74 }, [panel('pill', { ...INFO, y: -4 })]),
  hidden(dish),
]);

/**
 * Its panel reaches from -218 to -8 and would cover the shelf of choices, so the two groups are
 * steps to be shown in turn.
 */
const payment = group({ name: 'nodeTry' }, [
  panel('dialog', { width: SHELF.width, height: 210, centerX: 0, y: -218 }),
  label('选好了，来看看结果是否正确吧！', 'body', 500, { x: -250, y: -198, height: 40 }),
  group({ y: -90 }, [
    middleRow({ name: 'layoutBtns', gap: 16, y: -36 }, [
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 140 }),
      priced('试穿水晶鞋', 100, { name: 'buttonTry', size: 'large', width: 240 }),
      button('免费试穿', { name: 'buttonAdvTry', size: 'large', sign: 'video', signName: 'spriteAdFlag', width: 240 }),
    ]),
  ]),
]);

/** Code puts the princess's own shoe in the left half. */
const herShoe = panel('dialog', { name: 'nodeFailTip', ...CARD, ...middle, centerX: 0, centerY: 0 }, [
  image('res/ui/pnl_shoe/speech.png', { x: 30, y: 36, width: CARD.width - 60, height: 168 }),
  label('我的鞋子是这个样子才对！这次你找错了，不能获得奖励哦！', 'body', CARD.width - 110, {
    name: 'textOkTip',
    x: 55,
    y: 46,
    height: 126,
    wordWrap: true,
  }),
  sprite(HEAD, HEAD, { name: 'spriteOkHead', x: 312, y: 214 }),
  button('确定', { name: 'buttonFailConfirm', size: 'large', width: 220, x: CARD.width / 2, y: CARD.height - 66 }),
]);

/**
 * Later children are drawn over earlier ones, so the order matters here. The curtain follows
 * anchorCenter and can cover what is put there, while choices and payment stay in front of the
 * curtain. The card herShoe covers the verdict, and the back button remains above that card.
 */
export default root([
  backdrop('res/ui/bg/shoemaker.jpg'),
  image('res/ui/pnl_shoe/stool.png', { name: 'spriteStage', centerX: 0, centerY: 238 }),
  group({ name: 'anchorCenter', centerX: 0, centerY: 0 }),
  group({ name: 'nodeCurtain', centerX: 0, centerY: 0 }),
  group({ centerX: 0, top: 64 }, [sprite(HEAD, HEAD, { name: 'roleHead', x: -HEAD / 2 })]),
  group({ centerX: 0, bottom: 0 }, [choices, payment]),
  group({ name: 'nodeVerdict', centerX: 0, centerY: -60 }),
  herShoe,
  backButton({ y: 58 }),
  group({ right: 0, top: 0 }, [
    button('提 示', { name: 'buttonTips', tone: 'gold', size: 'small', width: 120, x: -76, y: 60, flag: true }),
  ]),
  otherGamesPlace({ left: 0, centerY: -60 }),
]);
