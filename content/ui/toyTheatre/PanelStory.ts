/** The toy theatre: the toys are between its first picture and the rest, and the things to hand out are below. */
import {
  backButton,
  backdrop,
  box,
  button,
  called,
  group,
  hidden,
  image,
  middle,
  middleRow,
  panel,
  pressable,
  rays,
  ribbon,
  root,
  sprite,
} from '../../kit';

const FOLDER = 'res/ui/pnl_story';
const MENU = { width: 556, height: 196 };
/**
 * Four items and three gaps take 4 * 122 + 3 * 11 = 521, which fits the menu's 556.
 */
const ITEM = 122;
const PICTURE = 104;

/**
 * All items use the same two names for their children, so code has to look them up within
 * buttonItem1 to buttonItem4. The highlight comes first and starts hidden; the picture, inset by 9
 * at the sides, lies over it.
 */
const item = (number: number) =>
  pressable(
    panel('card', { name: `buttonItem${number}`, width: ITEM, height: ITEM }, [
      called('spriteActive', hidden(panel('card_on', { width: ITEM, height: ITEM }))),
      called('spritePart', sprite(PICTURE, PICTURE, { x: (ITEM - PICTURE) / 2, y: (ITEM - PICTURE) / 2 - 2 })),
    ]),
  );

/**
 * The menu and the two final buttons share the bottom of the screen, and neither starts hidden, so
 * code has to choose which one is seen. The items are beside the menu panel and not in it, so
 * their y is derived from its height: -196 + 38 = -158, which is 50 below its top.
 */
export default root([
  backdrop(`${FOLDER}/stage.jpg`),
  group({ centerX: 0, centerY: -250 }, [
    box({ name: 'spriteSuc', width: 2, height: 2, ...middle }, [
      rays({ width: 620, height: 620 }),
      image(`${FOLDER}/friends.png`, middle),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    group({ name: 'bottomNode' }, [
      panel('dialog', { name: 'menuBg', ...MENU, x: -MENU.width / 2, y: -MENU.height - 12 }, [
        ribbon('选择物品', { width: 280, y: -38 }),
      ]),
      middleRow({ name: 'itemNode', gap: 11, y: -MENU.height + 38 }, [1, 2, 3, 4].map(item)),
    ]),
    group({ name: 'boxBtns' }, [
      button('返回', { name: 'buttonBack', tone: 'lilac', size: 'large', width: 210, x: -128, y: -96 }),
      button('再来一次', { name: 'buttonAgain', size: 'large', width: 250, x: 122, y: -96, flag: 'spriteAdFlag' }),
    ]),
  ]),
  backButton({ slider: 'topLeftNode' }),
]);
