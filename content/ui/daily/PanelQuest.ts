/** Today's quests, below the two girls whose suits can be won. The list has room for all six of them. */
import {
  asWideAsText,
  backButton,
  backdrop,
  box,
  button,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  list,
  middle,
  middleRow,
  panel,
  plate,
  pressable,
  progress,
  ribbon,
  root,
  screen,
  sizeOf,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import questItem from '../../prefab/daily/QuestItemDaily';

/** The characters who wear the two suits. */
const GIRLS = { mermaid: 13, bride: 11 };
const HALF = screen.width / 2;
/** The balcony's floor on which the girls stand, from the top edge of the smallest screen. */
const FLOOR = 386;
const girl = (name: keyof typeof GIRLS, x: number, title: string): ViewNode =>
  group({ name, x, y: FLOOR }, [
    image(largeFigureOf(GIRLS[name]), { x: -112, y: -314, width: 224, height: 320 }),
    plate('pill', title, 138, 42, { x: -69, y: -4, fontSize: 22 }),
  ]);

/** A label that is as wide as its number, so that both stay in the middle. */
const number = (name: string) => asWideAsText(label('0', 'count', 60, { name, height: 30 }), 60);

export default root([
  backdrop('res/ui/daily_quest/balcony.jpg', { name: 'bg' }),
  box({ width: screen.width, height: screen.height, centerX: 0, centerY: 0 }, [
    ribbon('每日任务', { y: 12, width: 300 }),
    girl('mermaid', HALF - 168, '水之芮荞'),
    girl('bride', HALF + 168, '契约婉筠'),
    group({ name: 'itemNode', x: HALF, y: 236 }),
    image(kit('shine'), { x: HALF, y: 236, width: 200, height: 186, ...middle }),
    pressable(
      box({ name: 'buttonGift', width: 136, height: 136, x: HALF, y: 240 }, [
        image(icon('gift'), { width: 136, height: 136 }),
        hidden(image(kit('red_dot'), { name: 'giftTip', x: 116, y: 18, ...middle })),
      ]),
      1.1,
    ),
    box({ name: 'nodeProgress', width: 172, height: 34, x: HALF - 86, y: 322 }, [
      progress(172, 'gold', { name: 'barMaskProgress', height: 34 }),
      middleRow({ name: 'layoutProgress', gap: 0, x: 86, y: 2 }, [
        number('labelProgressLeft'),
        number('labelProgressRight'),
      ]),
    ]),
    panel('dialog', { width: 552, height: 560, x: 12, y: 440 }, [
      group({ name: 'spriteLabelParent', x: 276, y: 22 }),
      list('listQuest', 468, { cell: sizeOf(questItem), x: 18, y: 54 }),
    ]),
    hidden(button('一键完成', { name: 'buttonAdAll', size: 'small', sign: 'video', x: HALF, y: 996, width: 190 })),
  ]),
  backButton({ y: 52 }),
]);
