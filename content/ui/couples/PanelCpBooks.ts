/** The books of partners and of pairs. Code finds each entry of a page by the id of its row. */
import {
  box,
  called,
  hidden,
  image,
  kit,
  label,
  mask,
  middle,
  panel,
  ribbon,
  root,
  roundButton,
  row,
  scroll,
  sprite,
  tab,
  tabs,
  type ViewNode,
} from '../../kit';

const PAPER = { width: 540, height: 800 };
const PAGE = { width: 480, height: 640 };
const PICTURE = 212;

/** An entry of a page; there are two side by side. */
function entry(id: number, rowHeight: number, pictureHeight: number): ViewNode {
  const card = { width: 228, height: rowHeight - 14 };
  return called(
    `${id}`,
    panel(
      id % 4 === 0 || id % 4 === 3 ? 'card_pink' : 'card_sky',
      { ...card, x: (id % 2) * (PAGE.width / 2) + 6, y: Math.floor(id / 2) * rowHeight + 6 },
      [
        called('icon', sprite(PICTURE, pictureHeight, { x: (card.width - PICTURE) / 2, y: 4 })),
        called(
          'nameBg',
          panel('pill', { width: card.width - 20, height: 40, x: 10, y: card.height - 48 }, [
            called('name', label('', 'name', card.width - 36, { x: 8, y: 4, height: 32, fontSize: 20 })),
          ]),
        ),
        called('lock', image(kit('card_lock'), { width: 56, height: 56, x: card.width - 62, y: 8 })),
      ],
    ),
  );
}
const page = (kind: 'Npc' | 'Cp', count: number, rowHeight: number, pictureHeight: number) =>
  scroll(
    `list${kind}`,
    PAGE.width,
    PAGE.height,
    box(
      { name: `content${kind}`, width: PAGE.width, height: Math.ceil(count / 2) * rowHeight },
      Array.from({ length: count }, (_, id) => entry(id, rowHeight, pictureHeight)),
    ),
    { x: (PAPER.width - PAGE.width) / 2, y: 128 },
  );

export default root([
  mask(),
  panel('dialog_lilac', { ...PAPER, name: 'bg', ...middle, centerX: 0, centerY: 10 }, [
    ribbon('拍档图鉴', { tone: 'lilac', top: -30 }),
    tabs(
      row({ gap: 16, x: 74, y: 62 }, [
        tab('我的拍档', 188, { name: 'toggleNpc', isChecked: true }),
        tab('认证拍档', 188, { name: 'toggleCp' }),
      ]),
    ),
    page('Npc', 10, 229, 176),
    hidden(page('Cp', 5, 355, 290)),
    roundButton('close', { name: 'buttonClose', x: PAPER.width - 22, y: 10 }),
  ]),
]);
