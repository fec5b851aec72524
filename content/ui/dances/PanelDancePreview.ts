/** The hall of the magic ball. Its host stands between the corners, and two cards lead to what is new. */

import { dancePicture, moodPicture, soloDances } from '../../dances/dances';
import { box, feature, group, image, label, middle, panel, ribbon, root, roundButton, type ViewNode } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

const HOST = 9;
const picture = (name: string) => `res/ui/pnl_dance/${name}.png`;
const CARD = { width: 264, height: 300 };
const [newest] = soloDances;

/** A card with a round picture, over words that code writes in two colours. */
const card = (name: string, text: string, frame: 'card_pink' | 'card_sky', x: number, shown: readonly ViewNode[]) =>
  panel(frame, { name, ...CARD, ...middle, x, y: -176 }, [
    box({ width: 188, height: 188, x: 38, y: 22 }, [image(picture('dance_frame')), ...shown]),
    panel('pill', { width: 232, height: 48, x: 16, y: 228 }, [group({ name: text, x: 116, y: 9 })]),
  ]);

export default root([
  image('res/ui/pnl_dance/bg.jpg', { ...middle, centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: -90 }, [
    group({ name: 'nodeNpc' }, [
      group({ name: 'nodeNpcEffect', y: 20 }),
      image(largeFigureOf(HOST), { width: 420, height: 600, x: -210, y: -290 }),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    card('buttonToDanceDraw', 'nodeDanceText', 'card_pink', -140, [
      image(moodPicture(newest!.mood), { x: 10, y: 10 }),
      image(dancePicture(newest!), { x: 29, y: 29, width: 130, height: 130 }),
    ]),
    card('buttonToShoe', 'nodeRoleText', 'card_sky', 140, [
      image(moodPicture('water'), { x: 10, y: 10 }),
      image(picture('new_role'), { x: 10, y: 10 }),
    ]),
  ]),
  group({ centerX: 0, top: 0 }, [
    group({ name: 'topCenterNode' }, [ribbon('神秘舞会', { width: 300, x: -150, y: 26 })]),
  ]),
  group({ left: 0, top: 0 }, [
    group({ name: 'topLeftNode' }, [
      roundButton('back', { name: 'buttonClose', x: 48, y: 62 }),
      feature('dance', '新舞步', { name: 'buttonDancePre', x: 56, y: 168, size: 80 }),
      panel('pill', { width: 104, height: 34, x: 6, y: 218 }, [
        label('', 'name', 96, { name: 'labelNewDance', x: 4, y: 2, height: 30, fontSize: 19 }),
      ]),
      group({ name: 'gridNode', x: 56, y: 320 }),
    ]),
  ]),
  group({ right: 0, top: 0 }, [
    group({ name: 'topRightNode' }, [
      feature('role', '热门角色', { name: 'buttonPastRole', x: -56, y: 78, size: 80 }),
      feature('shoe', '彩 蛋', { name: 'buttonColorEgg', x: -56, y: 188, size: 80 }),
    ]),
  ]),
]);
