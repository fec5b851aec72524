/** Loading screens and splash: "res/ui/pnl_loading". */
import { type Tone, tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { own } from '../items/own';
import { sticker } from '../items/sticker';
import { digits, letters, words } from '../letters';
import { bow, crown, flower, heart, rimmed, shaded, softShadow, star4 } from '../motifs';
import { H, type Picture, W } from '../picture';
import { posterFile } from '../posters';
import { garden } from '../scenes/scenes';
import { box, each, oval, path, ring, times } from '../svg';

const loading = (name: string, width: number, height: number, draw: () => string): Picture => ({
  path: `res/ui/pnl_loading/${name}`,
  width,
  height,
  draw,
});

/** The game's title. The channel may choose one of twelve; they differ in colour. */
const logo = (name: string, first: Tone, second: Tone) =>
  loading(name, 470, 230, () =>
    [
      path('M30,170 C120,120 350,120 440,170 L452,206 C350,160 120,160 18,206Z', rimmed(tones.gold, 3)),
      letters('仙', 78, 150, 104, first, -8),
      letters('子', 182, 134, 104, second, -3),
      letters('小', 288, 134, 104, first, 3),
      letters('屋', 392, 150, 104, second, 8),
      crown(235, 34, 72),
      flower(38, 190, 54, 10),
      flower(434, 190, 54, 30),
      bow(235, 186, 74, tones.rose),
      star4(20, 60, 34),
      star4(450, 52, 42),
      star4(130, 28, 24),
      star4(338, 24, 22),
    ].join(''),
  );
const { pink, lilac, sky, mint, rose, peach } = tones;
const logoTones: readonly (readonly [Tone, Tone])[] = [
  [pink, lilac],
  [rose, pink],
  [sky, lilac],
  [mint, sky],
  [peach, rose],
  [lilac, sky],
  [pink, sky],
  [rose, lilac],
  [peach, pink],
  [mint, lilac],
  [sky, pink],
  [lilac, rose],
];

/** A wreath of hearts that get larger towards the place of the lipstick; it turns to the right. */
const wreath = loading('img.png', 200, 200, () => {
  const count = 14;
  const hearts = times(count, (i) => {
    const part = (i + 1) / count;
    const angle = part * TURN - Math.PI / 2;
    const fill = shaded(pink);
    const x = 100 + 80 * Math.cos(angle);
    const y = 100 + 80 * Math.sin(angle);
    return heart(x, y, 14 + 20 * part, { fill, stroke: '#fff', 'stroke-width': 16, opacity: 0.25 + 0.75 * part });
  });
  return [
    ring(100, 100, 80, lilac.main, 22, { opacity: 0.3 }),
    ring(100, 100, 80, '#fff', 12, { opacity: 0.7 }),
    hearts,
  ].join('');
});

/** The age that the game is meant for. */
const ageBadge = loading('tip_age.png', 84, 104, () =>
  [
    box(5, 8, 74, 92, 16, softShadow(0.35, 3)),
    box(4, 4, 76, 92, 16, { fill: shaded(mint), stroke: '#fff', 'stroke-width': 4 }),
    digits('8+', 42, 54, 50, { fill: '#fff', stroke: mint.line, 'stroke-width': 7, 'paint-order': 'stroke' }),
    box(10, 66, 64, 24, 10, { fill: '#fff' }),
    words('适龄提示', 42, 84, 15, mint.line, 'middle'),
  ].join(''),
);

const hint = loading('art_01.png', 380, 84, () =>
  [letters('点击屏幕开始', 190, 56, 44, pink), star4(20, 42, 30), star4(360, 42, 30)].join(''),
);
const superStar = loading('art1.png', 300, 110, () =>
  [
    letters('超级明星', 150, 76, 58, tones.gold, -3),
    each(
      [
        [22, 26, 34],
        [282, 30, 40],
        [262, 94, 22],
        [34, 92, 20],
      ],
      ([x, y, size]) => star4(x, y, size, tones.gold.light),
    ),
  ].join(''),
);

/** The doll herself, on a soft shadow. */
const fairy = (name: string, index: number, height: number): Picture => {
  // An even width keeps the doll on whole pixels when she is centred.
  const width = 2 * Math.round(height * 0.36);
  const shadow = softShadow(0.3, 4);
  return {
    ...loading(name, width, height, () => oval(width / 2, height * 0.965, width * 0.3, height * 0.025, shadow)),
    paste: [{ file: posterFile(index), x: width * 0.02, y: height * 0.02, width: width * 0.96 }],
  };
};

export default [
  ...logoTones.map(([first, second], i) => logo(`logo${i || ''}.png`, first, second)),
  wreath,
  sticker('res/ui/pnl_loading/img2.png', own('lipstick', 'rose'), 84),
  ageBadge,
  hint,
  superStar,
  ...[0, 1, 2].flatMap((i) => [fairy(`role${i}.png`, i, 560), fairy(`load${i}.png`, i, 240)]),
  { ...loading('loadin_bg1.jpg', W, H, garden), isSoft: true },
] satisfies Picture[];
