/** The places where three of the pets wait for the player: a cave of ice, an amber garden, a meadow at dusk. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { heart, pale } from '../motifs';
import { backdrop, FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { bush, castle, cloud, flowerBank, lightSpots, sparkles, starDust, sunGlow } from '../scenes/nature';
import { at, blur, box, disc, down, each, group, line, oval, path, round, times } from '../svg';

const { gold, lilac, peach, pink, sky } = tones;
const white = { stroke: '#fff', 'stroke-linejoin': 'round' };

const crystal = (x: number, y: number, width: number, height: number, tone: Tone, turn: number) =>
  at(
    x,
    y,
    1,
    turn,
    path(
      `M${-width / 2},0 L${-width * 0.42},${-height * 0.72} L0,${-height} L${width * 0.42},${-height * 0.7} L${width / 2},0Z`,
      { ...white, fill: down('#fff', tone.light, tone.main), 'stroke-width': 3 },
    ),
    path(
      `M0,${-height} L${width * 0.12},${-height * 0.6} L${width * 0.08},0 H${width / 2} L${width * 0.42},${-height * 0.7}Z`,
      { fill: tone.deep, opacity: 0.25 },
    ),
  );
const crystals = (seed: number, from: number, to: number, y: number, size: number, up = true) => {
  const roll = dice(seed);
  const step = size * 0.42;
  return times(Math.ceil((to - from) / step), (i) => {
    const height = size * (0.7 + roll() * 0.9);
    const turn = (roll() - 0.5) * 24 + (up ? 0 : 180);
    return crystal(from + i * step, y + roll() * 20, size * 0.42, height, roll() > 0.5 ? sky : lilac, turn);
  });
};

function cave(): string {
  const opening = `M40,${H} C-40,760 60,230 ${MIDDLE},200 C${W - 60},230 ${W + 40},760 ${W - 40},${H}Z`;
  return (
    backdrop('#6f7fdc', '#88a4ee', '#a9cbf8') +
    lightSpots(5, 22, W, H) +
    path(opening, { fill: '#fff', opacity: 0.28, filter: blur(16) }) +
    path(opening, { fill: down('#8fb4f6', '#c6e2ff', '#f2f8ff'), ...white, 'stroke-width': 5 }) +
    sunGlow(MIDDLE, 560, 420) +
    group({ opacity: 0.6, filter: blur(1.5) }, crystals(7, 110, W - 90, 860, 150)) +
    oval(MIDDLE, 960, 420, 130, { fill: round(['#ffffff', '#eaf4ff', '#d5e6fd/0']) }) +
    crystals(11, -20, W + 20, -14, 170, false) +
    crystals(3, -40, 130, H + 40, 380) +
    crystals(9, W - 130, W + 50, H + 40, 380) +
    box(0, H - 240, W, 240, 0, { fill: down('#fff/0', '#f4f8ff/.7') }) +
    sparkles(21, 50, W, 1000, 60)
  );
}

const amberDrop = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 100,
    0,
    path('M0,-52 C10,-26 34,-6 34,20 A34,34 0 0 1 -34,20 C-34,-6 -10,-26 0,-52Z', {
      fill: round(['#fff3c4', '#ffcf63', '#f79a3c'], 0.4, 0.5, 0.7),
      ...white,
      'stroke-width': 4,
    }),
    oval(-12, 10, 7, 14, { fill: '#fff', opacity: 0.8 }),
  );
function amberGarden(): string {
  const roll = dice(5);
  const vine = (x: number, length: number) =>
    line(`M${x},-10 q${(roll() - 0.5) * 40},${length / 2} 0,${length}`, '#f6c27e', 5) +
    amberDrop(x, length + 26, 46 + roll() * 26);
  return (
    backdrop('#ffd08e', '#ffdfa8', '#fff0cc', '#ffe2d0') +
    sunGlow(MIDDLE, 520, 520) +
    lightSpots(9, 24, W, 1000) +
    cloud(110, 420, 96, 0.6) +
    cloud(660, 360, 84, 0.6) +
    group({ opacity: 0.65 }, castle(110, 850, 190, peach), castle(650, 850, 160, gold)) +
    path(`M0,860 Q${MIDDLE},780 ${W},860 V${H} H0Z`, { fill: down('#fbe7a2', '#ffd9a4') }) +
    bush(60, 880, 110, ['#ffe9a8', '#f9c978']) +
    bush(710, 880, 120, ['#ffe9a8', '#f9c978']) +
    oval(MIDDLE, 960, 330, 76, { fill: round(['#fffbe8', '#fff2c4', '#ffe6ae/0']) }) +
    times(7, (i) => vine(60 + i * 108, 90 + roll() * 150)) +
    flowerBank(17, -10, 190, 1230, 88) +
    flowerBank(23, 580, W + 10, 1230, 88) +
    sparkles(31, 44, W, 1000, 40)
  );
}

function dusk(): string {
  const hill = (y: number, height: number, colors: string[]) =>
    path(`M0,${y} Q${W * 0.25},${y - height} ${W * 0.55},${y - height * 0.3} T${W},${y - height * 0.5} V${H} H0Z`, {
      fill: down(...colors),
    });
  return (
    backdrop('#6f6fda', '#a58bea', '#eba9dc', '#ffc7b8', '#ffe2b6') +
    starDust(3, 40, W, 460) +
    sunGlow(500, 700, 380) +
    disc(500, 700, 88, { fill: down('#fff8d8', '#ffdf9a') }) +
    each(['#9ff0dc', '#ffb4dc', '#c9b2ff'], (color, i) =>
      line(
        `M-20,${330 + i * 74} C${W * 0.3},${250 + i * 70} ${W * 0.6},${430 + i * 60} ${W + 20},${290 + i * 74}`,
        color,
        40,
        { opacity: 0.3, filter: blur(14) },
      ),
    ) +
    cloud(130, 620, 96, 0.7) +
    cloud(670, 520, 84, 0.65) +
    group({ opacity: 0.6 }, castle(130, 800, 150, lilac)) +
    hill(830, 90, ['#cdb4f2', '#b79bea']) +
    hill(930, 70, ['#e3c4f5', '#caa8ee']) +
    oval(MIDDLE, 1000, 340, 80, { fill: round(['#fff2fb', '#f5d9f7', '#e3c4f5/0']) }) +
    flowerBank(31, -10, 190, 1226, 84) +
    flowerBank(37, 580, W + 10, 1226, 84) +
    sparkles(13, 46, W, 900, 40)
  );
}

/** A ball of magic in a bubble of ice. Four of them wake the bear. */
const ball: Picture = {
  path: 'res/ui/pnl_pet/ball.png',
  width: 96,
  height: 96,
  draw: () =>
    disc(48, 48, 44, { fill: round(['#ffffff/.2', '#d9ecff/.55', '#8fc0ff']), ...white, 'stroke-width': 3 }) +
    heart(48, 51, 46, { fill: pale(pink), ...white, 'stroke-width': 7 }) +
    oval(33, 27, 12, 7, { fill: '#fff', opacity: 0.95, transform: 'rotate(-32 33 27)' }),
};

const home = (name: string, draw: () => string): Picture => ({
  path: `res/ui/pnl_pet/${name}.jpg`,
  ...FULL_SCREEN,
  isSoft: true,
  draw,
});
export default [ball, home('cave', cave), home('amber', amberGarden), home('dusk', dusk)] satisfies Picture[];
