/** The shop: the light in the doll's hand with the words of praise, and the places for parts. */
import { type Tone, tones } from '../../kit/theme/color';
import { onOval } from '../arranged';
import { letters } from '../letters';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { spark } from '../resultWords';
import { type Attributes, at, box, disc, each, line, path, ring, round } from '../svg';
import { roundButton } from './buttons';

const { pink, gold, lilac, mint, rose } = tones;
const pathOf = (name: string) => `res/ui/pnl_inside/${name}.png`;

/** A palm print of light between two rings of stars. */
const light: Picture = {
  path: pathOf('light'),
  width: 120,
  height: 120,
  draw: () =>
    disc(60, 60, 59, { fill: round(['#fff', '#fff0a8/.95', '#ffc93f/.85', '#ff86c0/.55', '#ff86c0/0']) }) +
    ring(60, 60, 42, pink.deep, 9, { opacity: 0.55 }) +
    ring(60, 60, 42, '#fff', 5) +
    onOval(60, 60, 49, 49, 6, (x, y, i) => star4(x, y, i % 2 ? 18 : 26)) +
    at(60, 62, 0.42, 0, hand()),
};
/** An open hand, palm forwards. */
function hand(): string {
  const finger = (x: number, length: number, turn: number) =>
    box(x - 9, -length, 18, length, 9, {
      transform: `rotate(${turn})`,
      fill: '#fff',
      stroke: gold.deep,
      'stroke-width': 5,
    });
  return (
    finger(-22, 56, -13) +
    finger(-8, 66, -4) +
    finger(8, 64, 5) +
    finger(21, 52, 14) +
    finger(24, 44, 58) +
    path('M-32,-22 C-34,18 -18,38 2,38 C24,38 34,18 32,-18 C12,-34 -14,-34 -32,-22Z', { fill: '#fff' }) +
    line('M-32,-22 C-34,18 -18,38 2,38 C24,38 34,18 32,-18', gold.deep, 5)
  );
}

const SPARKS: readonly [x: number, y: number, size: number][] = [
  [34, 26, 40],
  [228, 34, 34],
  [214, 98, 26],
  [52, 100, 24],
];
const praise = (index: number, words: string, tone: Tone, stars: number): Picture => ({
  path: pathOf(`text${index}`),
  width: 260,
  height: 120,
  draw: () => letters(words, 130, 78, 56, tone, -5) + each(SPARKS.slice(0, stars), (place) => spark(...place)),
});

/** A place for a part. */
const place = (file: string, paper: string, look: Attributes): Picture => ({
  path: file,
  width: 120,
  height: 120,
  draw: () =>
    box(3, 3, 114, 114, 24, { fill: paper }) +
    box(6, 6, 108, 108, 21, { stroke: pink.main, 'stroke-width': 4, ...look }),
});

export default [
  light,
  praise(0, '差一点', lilac, 0),
  praise(1, '不错哦', mint, 2),
  praise(2, '完美！', pink, 4),
  // The first one is still waiting for its part.
  place('res/ui/pnl_order/art_07.png', '#fff2f8', {
    fill: 'none',
    'stroke-dasharray': '11 9',
    'stroke-linecap': 'round',
  }),
  place(pathOf('item_bg'), '#fff', { fill: round(['#fff', '#fff4fa', '#ffdfee']) }),
  { ...roundButton('close', rose), path: 'res/ui/btns/btn_close.png' },
] satisfies Picture[];
