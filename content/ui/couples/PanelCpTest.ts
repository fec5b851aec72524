/**
 * The partner test. The player's character is behind these nodes, with a heart beside her that three symbols fill. Code
 * moves the nodes in from outside; the heart stops at x 220 from the middle.
 */
import {
  asBar,
  backButton,
  backdrop,
  box,
  button,
  called,
  field,
  group,
  hidden,
  image,
  kit,
  label,
  middle,
  panel,
  pressable,
  priced,
  root,
  sprite,
  tappable,
  type ViewNode,
} from '../../kit';

const picture = (name: string) => `res/ui/pnl_cp_test/${name}.png`;
const HEART = { width: 130, height: 130, ...middle };
const BOX = { width: 540, height: 262 };
const CARD = 152;
const FRAMES = ['card_pink', 'card_sky', 'card_gold'] as const;

/** A thing to choose. Code loads its picture. */
const choice = (name: string, size: number, frame: (typeof FRAMES)[number], x: number): ViewNode =>
  pressable(
    panel(frame, { name, width: size, height: size, x }, [
      called('icon', sprite(size - 28, size - 28, { x: 14, y: 10 })),
    ]),
    1.06,
  );
const symbols = (row: 0 | 1 | 2) =>
  hidden(
    group(
      { name: `nodeItem${row}`, x: BOX.width / 2, y: 164 },
      [0, 1, 2].map((place) => choice(`button${3 * row + place}`, CARD, FRAMES[row], (place - 1) * 168)),
    ),
  );
const acts = hidden(
  group({ name: 'nodeAnimations', x: BOX.width / 2, y: 164 }, [
    ...[0, 1, 2, 3, 4].map((place) => choice(`buttonAnim${place}`, 96, 'card_gold', (place - 2) * 102)),
    image(kit('card_ring'), { name: 'nodeSelected', width: 96, height: 96, ...middle }),
  ]),
);

const offered = { size: 'large', width: 230 } as const;

export default root([
  backdrop('res/ui/bg/partner_bg.jpg', { name: 'bg' }),
  group({ centerX: 0, centerY: 0 }, [
    group({ name: 'nodeBar', x: 220, y: -180 }, [
      image(picture('bar_glass'), HEART),
      asBar(image(picture('bar_full'), { name: 'barMask', ...HEART }), 'vertical'),
    ]),
    // The tutorial points here before the heart has arrived.
    tappable(box({ name: 'buttonGuide', ...HEART, x: 220, y: -180 })),
  ]),
  group({ centerX: 0, bottom: 40 }, [
    panel('dialog', { name: 'nodeSelectBox', ...BOX, ...middle, y: -BOX.height / 2 }, [
      label('', 'name', BOX.width - 50, { name: 'labelTips', x: 25, y: 26, height: 44, fontSize: 22 }),
      symbols(0),
      symbols(1),
      symbols(2),
      acts,
    ]),
    group({ name: 'nodeBtns', y: -100 }, [
      hidden(priced('开始互动', 100, { name: 'buttonCost', ...offered })),
      hidden(button('放 弃', { name: 'buttonCancel', tone: 'lilac', ...offered, width: 180 })),
      hidden(button('开始互动', { name: 'buttonOk', ...offered, flag: true })),
    ]),
  ]),
  backButton({ y: 52, slider: 'topLeftNode' }),
  // For developers.
  group({ centerX: 0, centerY: -330 }, [
    hidden(field('labelDebugInputNpcId', 'npc', 130, { x: -210 })),
    hidden(field('labelDebugInputAnimIdx', 'act', 130, { x: -70 })),
    hidden(button('看一看', { name: 'buttonDebugCp', size: 'small', x: 150, y: 30 })),
  ]),
]);
