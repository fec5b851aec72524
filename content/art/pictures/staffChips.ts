/** Two staves that are won in four chips: the shape of the whole, and each chip at its place in it. */
import { type ToneName, tones } from '../../kit/theme/color';
import { drawn } from '../items/drawn';
import { stickerFilter } from '../items/sticker';
import type { Picture } from '../picture';
import { at, effect, group } from '../svg';

const SIZE = 260;
const HALF = 60;
const corners = [
  [-HALF, -HALF],
  [0, -HALF],
  [-HALF, 0],
  [0, 0],
] as const;

const cut = ([x, y]: readonly [x: number, y: number]) =>
  effect(`chip${x},${y}`, (id) => `<clipPath id="${id}"><path d="M${x},${y}h${HALF}v${HALF}h${-HALF}z"/></clipPath>`);

const picture = (name: string, draw: () => string): Picture => ({
  path: `res/ui/pnl_class_room/reward/icon_${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () => at(SIZE / 2, SIZE / 2, SIZE / 128, 0, draw()),
});

/** The pictures of one staff. The list names the whole staff first, then its chips. */
const staff = ([whole, ...chips]: readonly string[], main: ToneName, accent: ToneName): Picture[] => {
  const wand = () => drawn.wand(tones[main], tones[accent]);
  return [
    picture(whole!, () => group({ opacity: 0.28 }, group({ filter: stickerFilter() }, wand()))),
    ...chips.map((name, place) =>
      picture(name, () => group({ filter: stickerFilter() }, group({ 'clip-path': cut(corners[place]!) }, wand()))),
    ),
  ];
};

export default [
  ...staff(['06', '09', '10', '08', '07'], 'gold', 'lilac'),
  ...staff(['01', '04', '05', '03', '02'], 'mint', 'sky'),
];
