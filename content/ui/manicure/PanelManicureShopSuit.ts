/** The suits of the nail shop, in two tabs. */
import { box, called, hidden, list, paper, pressable, ribbon, sizeOf, tabFace } from '../../kit';
import suitItem from '../../prefab/manicure/ManicureShopSuitItem';

const WIDTH = 548;
const TAB = { width: 200, height: 64 };

const tab = (words: string, name: string, x: number) =>
  pressable(
    box({ name, ...TAB, x, y: 92 }, [
      tabFace(words, 'lilac', TAB.width),
      called('focus', hidden(tabFace(words, 'pink', TAB.width))),
    ]),
  );

export default paper({ width: WIDTH, height: 850, close: 'buttonClose' }, [
  ribbon('美甲套装', { y: -30, width: 340 }),
  tab('甜美系列', 'buttonType1', WIDTH / 2 - 108),
  tab('魔法系列', 'buttonType2', WIDTH / 2 + 108),
  list('scrollView', 680, { cell: sizeOf(suitItem), columns: 2, x: (WIDTH - 492) / 2, y: 136 }),
]);
