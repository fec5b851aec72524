/**
 * One customer's order. The card opens above the gift box that the doll holds, and the parts on offer rise below it.
 */
import {
  atEdge,
  box,
  button,
  change,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  list,
  mask,
  middleRow,
  panel,
  root,
  row,
  sheet,
  sprite,
} from '../../kit';

const CARD = { x: -270, width: 540 };
const HEART = 42;
const CELL = { width: 102, height: 128 };
/** The height of the sheet with the parts. */
const OFFERS = 300;

const info = group({ name: 'infoNode', x: CARD.x, y: 84 }, [
  image(kit('doily'), { x: 8, y: 6, width: 140, height: 140 }),
  sprite(112, 112, { name: 'head', x: 22, y: 16 }),
  label('', 'name', 180, { name: 'name', x: 156, y: 14, height: 36, align: 'left' }),
  panel('pill', { x: 356, y: 12, width: 164, height: 42 }, [
    label('预算', 'note', 50, { x: 12, y: 7, fontSize: 20 }),
    image(icon('coin'), { x: 64, y: 3, width: 36, height: 36 }),
    label('', 'count', 56, { name: 'moneyCount', x: 100, y: 3, height: 36, fontSize: 28 }),
  ]),
  label('', 'body', 364, { name: 'desc', x: 156, y: 58, height: 82, wordWrap: true, fontSize: 24, align: 'left' }),
]);

/** The earned hearts cover the pale ones, from the first one on. */
const hearts = (name?: string) =>
  row(
    { name, live: true, gap: 4, x: -89, y: 146 },
    Array(5).fill(image(icon('heart'), { width: HEART, height: HEART })),
  );
const wishes = group({ name: 'slotNode', y: 254 }, [
  middleRow({ name: 'layout', gap: 22, y: 14 }, []),
  label('完美度', 'name', 90, { x: -196, y: 146, height: HEART }),
  change(hearts(), { alpha: 0.22 }),
  hearts('hearts'),
]);

const another = { width: 176, sign: 'video' } as const;
const buttons = [
  atEdge('changeNode', { left: 0, centerY: 30 }, [
    hidden(button('换一位', { ...another, name: 'buttonAdvChange', x: 96 })),
    hidden(button('换一位', { ...another, name: 'buttonAdvChangeHeadline', x: 96 })),
  ]),
  atEdge('okNode', { right: 0, centerY: 30 }, [button('好 了', { name: 'buttonOk', width: 176, x: -96 })]),
];

const offers = atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
  box({ x: CARD.x, y: -OFFERS, width: CARD.width, height: OFFERS }, [
    sheet(OFFERS),
    list('partList', CARD.width, { cell: CELL, columns: 2, vertical: false, isSpread: true, y: 26 }),
    hidden(label('当前分类暂无部件', 'body', CARD.width, { name: 'labelNone', y: 134 })),
  ]),
]);

export default root([
  mask(),
  group({ centerX: 0, top: 0 }, [
    panel('dialog', { name: 'topCard', ...CARD, y: 84, height: 154 }),
    panel('dialog', { name: 'bottomCard', ...CARD, y: 246, height: 220 }),
    info,
    wishes,
  ]),
  ...buttons,
  offers,
]);
