/**
 * The pictures that effects are built from. White ones take the colour of the effect; sheets contain a row of equal
 * tiles.
 */
import { type Shades, type Tone, tones } from '../../kit/theme/color';
import { inCircle } from '../arranged';
import { hand } from '../hand';
import { drawn } from '../items/drawn';
import { eyeLights, flower, HEART, heart, pale, STAR5, shaded, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, contour, disc, down, each, group, line, oval, path, ring, round, scaled } from '../svg';

const TILE = 64;
const { pink, lilac, gold, mint, sky, rose } = tones;

/**
 * A sheet of drawings around 0, 0 in boxes of 100, side by side. They stay away from the edges, so that no neighbour is
 * visible there.
 */
const sheet = (name: string, drawings: readonly string[]): Picture => ({
  path: `res/effect/${name}.png`,
  width: TILE * drawings.length,
  height: TILE,
  in3D: true,
  draw: () => each(drawings, (drawing, i) => at((i + 0.5) * TILE, TILE / 2, 0.52, 0, drawing)),
});
/** One drawing around 0, 0 in a box of 100. */
export const single = (name: string, size: number, drawing: string): Picture => ({
  path: `res/effect/${name}.png`,
  width: size,
  height: size,
  in3D: true,
  draw: () => at(size / 2, size / 2, size / 100, 0, drawing),
});

/** A shape with a white border, so that it is visible on every background. */
const candy = (shape: string, tone: Tone) =>
  path(shape, { fill: '#fff', stroke: '#fff', 'stroke-width': 15, 'stroke-linejoin': 'round' }) +
  path(shape, { fill: shaded(tone), stroke: tone.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
  eyeLights(-14, -16, 24);

const PETAL = 'M0,44 C-34,26 -40,-14 -16,-40 C-8,-46 -4,-38 0,-32 C4,-38 8,-46 16,-40 C40,-14 34,26 0,44Z';
const petal = (tone: Shades) =>
  path(PETAL, { fill: pale(tone) }) + line('M0,36 C-4,14 -3,-8 0,-24', '#fff', 4, { opacity: 0.6 });

const strip = (tone: Tone) => box(-15, -42, 30, 84, 5, { fill: shaded(tone) });
const curl = (tone: Tone) => line('M-22,-42 C26,-34 26,-12 -4,-6 C-32,0 -28,26 22,40', tone.main, 15);

const note =
  line('M-8,28 V-34 L34,-42 V18', '#fff', 11) +
  oval(-20, 29, 16, 12, { fill: '#fff' }) +
  oval(22, 19, 16, 12, { fill: '#fff' });

const twig = 'M0,0 V-40 M-13,-39 L0,-26 L13,-39 M-11,-23 L0,-12 L11,-23';
const snowflake = inCircle(6, () => line(twig, '#ffffff', 12) + line(twig, '#8fd3fb', 5));

const leaf =
  path('M-40,30 C-40,-16 -6,-42 42,-40 C42,6 12,42 -26,34 L-40,44Z', {
    fill: down('#ffffff', mint.light, mint.main),
    stroke: mint.deep,
    'stroke-width': 5,
    'stroke-linejoin': 'round',
  }) + line('M-34,38 C-16,14 4,-6 26,-24', mint.deep, 4);

/** A heart cut like a diamond. */
const gem = (name: string, { light, main, deep, line }: Tone) =>
  single(
    name,
    128,
    scaled(
      0.95,
      path(HEART, { fill: '#fff', stroke: '#fff', 'stroke-width': 10, 'stroke-linejoin': 'round' }),
      path(HEART, { fill: down(light, main, deep), stroke: line, 'stroke-width': 3 }),
      path('M-22,-14 L0,-8 L22,-14 L12,10 L0,36 L-12,10Z', { fill: '#fff', opacity: 0.28 }),
      path(
        'M-42,-16 L-22,-14 L-22,-40 M0,-26 L0,-8 M42,-16 L22,-14 L22,-40 M-12,10 L-32,14 M12,10 L32,14',
        contour('#fff', 2.5, { opacity: 0.55 }),
      ),
      eyeLights(-24, -22, 26),
    ),
  );

/** A coin that spins: each tile shows it at another moment. */
const spinningCoins = [1, 0.72, 0.3, 0.86].map((width) => {
  const edge = oval(0, 0, 47 * width, 47, { fill: gold.line });
  return edge + group({ transform: `scale(${width} 1)` }, drawn.coin());
});

export default [
  sheet('coins', spinningCoins),
  sheet(
    'stars',
    [pink, gold, lilac, sky].map((tone) => candy(STAR5, tone)),
  ),
  sheet(
    'hearts',
    [pink, rose, lilac, pink].map((tone) => candy(HEART, tone)),
  ),
  sheet('petals', [pink, { light: '#fff6fb', main: '#ffd3e6', deep: '#ffb3d6' }, lilac, pink].map(petal)),
  sheet('confetti', [
    strip(pink),
    curl(gold),
    strip(sky),
    curl(lilac),
    strip(gold),
    curl(mint),
    strip(lilac),
    curl(pink),
  ]),
  single('sparkle', 96, disc(0, 0, 34, { fill: round(['#fff/.75', '#fff/.18', '#fff/0']) }) + star4(0, 0, 94)),
  // A trail stretches it from left to right. It extends beyond both ends, so that they have no edge.
  single('ribbon', 64, box(-60, -48, 120, 96, 0, { fill: down('#fff/0', '#fff/.8', '#fff', '#fff/.8', '#fff/0') })),
  single('glow', 96, disc(0, 0, 49, { fill: round(['#fff', '#fff/.55', '#fff/.16', '#fff/0']) })),
  single('ring', 128, ring(0, 0, 40, '#fff', 14, { opacity: 0.3 }) + ring(0, 0, 40, '#fff', 5)),
  single(
    'rays',
    256,
    inCircle(12, (i) =>
      path(`M0,0 L${i % 2 ? -5 : -8},-49 L${i % 2 ? 5 : 8},-49Z`, {
        fill: round(['#fff/.9', '#fff/.5', '#fff/0'], 0.5, 1, 1),
      }),
    ),
  ),
  single(
    'drop',
    64,
    path('M0,-44 C16,-16 28,0 28,16 A28,28 0 0 1 -28,16 C-28,0 -16,-16 0,-44Z', {
      fill: down('#ffffff', '#d8efff', '#9fd2ff'),
    }) + eyeLights(-9, 12, 26),
  ),
  single(
    'bubble',
    96,
    disc(0, 0, 44, { fill: round(['#fff/.05', '#fff/.12', '#ffd9f2/.5', '#fff/.95']) }) +
      eyeLights(-18, -20, 40) +
      oval(20, 22, 7, 5, { fill: '#fff', opacity: 0.7 }),
  ),
  single(
    'flame',
    64,
    path('M0,46 C-30,44 -34,14 -18,-6 C-14,2 -8,4 -6,-2 C-10,-22 0,-38 10,-48 C8,-28 34,-10 32,14 C31,34 18,45 0,46Z', {
      fill: '#fff',
    }),
  ),
  gem('gem_fire', { ...rose, light: '#ffe9a8' }),
  gem('gem_water', sky),
  single('note', 64, scaled(0.9, note)),
  single('heart', 64, heart(0, 2, 92, { fill: '#fff' })),
  single('star', 64, star(0, 0, 92, { fill: '#fff' })),
  single('snowflake', 96, snowflake),
  single('leaf', 64, leaf),
  single('bolt', 96, candy('M10,-46 L-30,8 L-6,8 L-14,46 L30,-12 L6,-12 L22,-46Z', gold)),
  single('flower', 128, flower(0, 0, 98, 0, { light: '#ffffff', main: '#fff0f8', deep: '#ffd3e8', line: '#d998c4' })),
  single('hand', 128, hand()),
] satisfies Picture[];
