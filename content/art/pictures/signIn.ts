/** The garden of the daily sign-in: the flower bed, the stems, and the blossoms with the presents. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { around } from '../arranged';
import { edged, pale, shaded, softShadow, star4 } from '../motifs';
import { MIDDLE, type Picture, W } from '../picture';
import { bush, cloud, flowerBank, lightSpots, rainbow, sparkles, sunGlow } from '../scenes/nature';
import { at, box, disc, down, filled, group, line, moved, onBothSides, oval, path, ring, round, times } from '../svg';

const FOLDER = 'res/ui/sign';
const H = 700;
/** The top edge of the soil, where the stems start. */
const SOIL = 618;

const fence = (x: number) =>
  path(`M${x},520 v-96 q17,-30 34,0 v96Z`, {
    fill: down('#ffffff', '#f1e6fb'),
    stroke: '#d9c6ee',
    'stroke-width': 2.5,
  });

const clod = (x: number, y: number, size: number) =>
  oval(x, y, size, size * 0.55, { fill: down('#d9a27c', '#b97a5c'), opacity: 0.7 });

function garden(): string {
  const roll = dice(23);
  return (
    filled(W, H, down('#9fd2ff', '#c9e4ff', '#ffe9f4', '#fff6dd')) +
    sunGlow(MIDDLE, 270, 330) +
    rainbow(MIDDLE, 470, 330, 22, 0.7) +
    cloud(120, 120, 92) +
    cloud(650, 84, 104) +
    cloud(560, 236, 60, 0.7) +
    cloud(190, 260, 54, 0.7) +
    path(`M0,440 Q180,340 400,420 T${W},400 V${H} H0Z`, { fill: down('#c3f2cf', '#97e0b4') }) +
    bush(36, 440, 150) +
    bush(W - 30, 430, 170) +
    bush(250, 470, 80, ['#c9f5d2', '#97dfb6']) +
    bush(530, 466, 90, ['#c9f5d2', '#97dfb6']) +
    box(0, 452, W, 16, 8, { fill: '#fff', stroke: '#d9c6ee', 'stroke-width': 2 }) +
    times(17, (index) => fence(index * 46 - 6)) +
    path(`M0,512 Q${MIDDLE},488 ${W},512 V${H} H0Z`, { fill: down('#b6efc4', '#86d8a6') }) +
    times(40, () => oval(roll() * W, 530 + roll() * 70, 3, 9, { fill: '#6cc892', opacity: 0.5 })) +
    path(
      `M0,${SOIL + 8} Q60,${SOIL - 12} 140,${SOIL} T300,${SOIL - 4} T470,${SOIL} T640,${SOIL - 4} T${W},${SOIL} V${H} H0Z`,
      { fill: down('#c98d6b', '#a9684f'), stroke: '#fff', 'stroke-width': 4, 'stroke-opacity': 0.5 },
    ) +
    times(26, () => clod(roll() * W, SOIL + 14 + roll() * 30, 6 + roll() * 10)) +
    flowerBank(31, -20, W + 20, H - 6, 58) +
    group({ opacity: 0.8 }, lightSpots(11, 14, W, 420)) +
    sparkles(5, 26, W, 470, 10) +
    filled(W, 8, '#fff') +
    box(0, H - 8, W, 8, 0, { fill: '#fff' })
  );
}

const stem = () =>
  line('M15,6 V92', '#2f9a6d', 13) + line('M15,6 V92', '#7fdf9f', 8) + line('M13,8 V90', '#d2ffd8', 2.5);

/** The two leaves at the foot of each stem. */
const leaves = () =>
  moved(
    50,
    46,
    onBothSides(
      path('M0,0 C6,-30 28,-42 46,-38 C44,-14 24,2 0,0Z', {
        fill: down('#a8f0b4', '#55c288'),
        stroke: '#2f9a6d',
        'stroke-width': 3,
        'stroke-linejoin': 'round',
      }) + line('M6,-5 Q22,-22 38,-31', '#e1ffe2', 2.5),
    ),
  );

const SIZE = 136;
const PETAL = 'M0,-8 C-26,-20 -27,-56 -12,-62 C-6,-65 6,-65 12,-62 C27,-56 26,-20 0,-8Z';

/** A blossom with space for a present. The open one has a second ring of petals and light. */
function blossom(tone: Tone, isOpen: boolean): string {
  const petals = (scale: number, turn: number, fill: string) =>
    at(0, 0, scale, turn, around(0, 0, 9, path(PETAL, { fill, stroke: tone.line, 'stroke-width': 3 / scale })));
  return moved(
    SIZE / 2,
    SIZE / 2,
    disc(0, 4, 58, softShadow(0.3, 4, tone.line)),
    isOpen ? petals(1, 20, pale(tone)) : '',
    petals(isOpen ? 0.9 : 0.84, 0, shaded(tone)),
    disc(0, 0, 41, {
      fill: round(['#ffffff', '#fffbe9', isOpen ? '#fff0b8' : '#f1e8fa']),
      ...edged(tone, 3),
    }),
    ring(0, 0, 36, isOpen ? tones.gold.main : '#fff', 3, { 'stroke-dasharray': '1 8', 'stroke-linecap': 'round' }),
    isOpen ? star4(-42, -44, 26) + star4(48, -34, 20) + star4(40, 46, 18) : '',
  );
}

/** Lace along the top edge of the garden; turned over, it runs along the bottom edge. */
const lace = () =>
  times(W / 32, (index) => disc(16 + index * 32, 24, 16, { fill: '#fff' })) +
  box(0, 22, W, 14, 0, { fill: '#fff' }) +
  times(W / 32, (index) => disc(16 + index * 32, 20, 4.5, { fill: tones.pink.light })) +
  path(`M0,31 H${W}`, { stroke: tones.pink.main, 'stroke-width': 2.5, 'stroke-dasharray': '10 6' });

const OPEN: readonly Tone[] = [tones.pink, tones.gold, tones.rose, tones.sky, tones.lilac];
const CLOSED: Tone = { light: '#fdfbff', main: '#e9ddfa', deep: '#d3c2f0', line: '#a78fd0' };
const blossomPicture = (name: string, tone: Tone, isOpen: boolean): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: SIZE,
  height: SIZE,
  draw: () => blossom(tone, isOpen),
});

export default [
  { path: `${FOLDER}/garden.jpg`, width: W, height: H, draw: garden },
  { path: `${FOLDER}/lace.png`, width: W, height: 36, draw: lace },
  { path: `${FOLDER}/stem.png`, width: 30, height: 98, grid: [16, 0, 16, 0], draw: stem },
  { path: `${FOLDER}/leaves.png`, width: 100, height: 50, draw: leaves },
  ...OPEN.map((tone, index) => blossomPicture(`open${index}`, tone, true)),
  blossomPicture('closed', CLOSED, false),
] satisfies Picture[];
