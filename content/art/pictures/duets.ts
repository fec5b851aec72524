/** Dance-with-me: the ballroom of the new year, the icons of its dances, and what is thrown there. */
import { together, togetherIcon, togetherNames } from '../../dances/together';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { letters } from '../letters';
import { edged, pale, shaded, softShadow } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { newYearBall } from '../scenes/newYearBall';
import { at, disc, down, group, line, oval, path } from '../svg';
import { newBadge } from './flags';

const { gold, lilac, rose } = tones;

const ingot = () =>
  group(
    edged(gold, 3),
    oval(0, -6, 24, 22, { fill: down('#fffbe0', gold.light, gold.main) }),
    path('M-46,-18 C-34,-6 -20,0 0,0 C20,0 34,-6 46,-18 C46,14 28,30 0,30 C-28,30 -46,14 -46,-18Z', {
      fill: shaded(gold),
    }),
  ) + line('M-34,2 C-28,14 -18,20 -8,21', '#fff', 5);

const TILE = 96;
const thrown = (name: string, drawing: string): Picture => ({
  path: `res/effect/${name}.png`,
  width: TILE,
  height: TILE,
  in3D: true,
  draw: () => at(TILE / 2, TILE / 2, TILE / 110, 0, drawing),
});

const FOLDER = 'res/ui/pnl_dance_with_me';
/** The name of the feature, between two things. */
const title = (file: string, tone: Tone, left: string, right: string): Picture => ({
  path: `${FOLDER}/${file}.png`,
  width: 320,
  height: 92,
  draw: () =>
    letters('与我共舞', 160, 64, 56, tone) + stuck(emoji(left), 30, 50, 50, -14) + stuck(emoji(right), 290, 50, 50, 14),
});

const bubble = () =>
  path(
    'M40,6 H188 A32,32 0 0 1 220,38 V92 A32,32 0 0 1 188,124 H70 Q52,142 18,146 Q34,132 34,121 A32,32 0 0 1 8,92 V38 A32,32 0 0 1 40,6Z',
    { fill: palette.paper, stroke: rose.main, 'stroke-width': 4, 'stroke-linejoin': 'round' },
  );

const prize = () =>
  disc(42, 45, 38, softShadow(0.35, 2, rose.line)) +
  disc(42, 41, 39, { fill: '#fff' }) +
  disc(42, 41, 35, { fill: pale(gold), stroke: gold.deep, 'stroke-width': 2 });

export default [
  title('title', lilac, 'rose', 'musical-notes'),
  title('title_new', rose, 'red-paper-lantern', 'firecracker'),
  newBadge(`${FOLDER}/new.png`),
  { path: `${FOLDER}/bubble.png`, width: 228, height: 152, draw: bubble },
  { path: `${FOLDER}/prize.png`, width: 84, height: 84, draw: prize },
  {
    path: `${FOLDER}/bg.jpg`,
    ...FULL_SCREEN,
    draw: newYearBall,
  },
  ...togetherNames.map((name) => sticker(togetherIcon(name), emoji(together[name].icon))),
  thrown('envelope', emoji('red-envelope')()),
  thrown('ingot', ingot()),
] satisfies Picture[];
