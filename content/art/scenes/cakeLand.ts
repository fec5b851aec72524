/** The land in whose sky the cake towers grow. */
import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { box, down, oval, path, times } from '../svg';
import { castle, cloud, dice, haze, sparkles } from './nature';
import { cupcake, layerCake, lollipop } from './sweets';

export const CAKE_SKY = { width: screen.maxWidth, height: screen.maxHeight + 350 } as const;
const { width: W, height: H } = CAKE_SKY;
const { pink, lilac, mint, peach, sky, gold } = tones;

/** A hill of icing along the ground. */
const hill = (y: number, rise: number, from: string, to: string) =>
  path(`M0,${y} Q${W * 0.26},${y - rise} ${W * 0.52},${y - rise * 0.3} T${W},${y - rise * 0.5} V${H} H0Z`, {
    fill: down(from, to),
  });

function land(colours: { skies: readonly string[]; hills: readonly (readonly [string, string])[]; clouds: number }) {
  const roll = dice(11);
  const [far, middle, near] = colours.hills;
  return (
    box(0, 0, W, H, 0, { fill: down(...colours.skies) }) +
    sparkles(5, 40, W, H * 0.7) +
    times(9, (index) => cloud(roll() * W, 90 + index * 118, 70 + roll() * 70, colours.clouds)) +
    hill(H - 400, 90, ...far!) +
    castle(150, H - 400, 200, lilac, 0.7) +
    castle(640, H - 384, 150, pink, 0.6) +
    haze(W, H - 440, 120) +
    hill(H - 300, 110, ...middle!) +
    layerCake(600, H - 300, 150, 74, peach) +
    layerCake(600, H - 374, 110, 62, pink) +
    lollipop(92, H - 250, 190, mint, -6) +
    lollipop(690, H - 226, 150, sky, 8) +
    hill(H - 180, 80, ...near!) +
    cupcake(190, H - 120, 130, pink) +
    cupcake(560, H - 96, 150, lilac) +
    lollipop(390, H - 100, 130, gold, 4) +
    times(26, (index) => {
      const tone = [pink, mint, sky, gold][index % 4]!;
      return oval(roll() * W, H - 20 - roll() * 130, 7, 4, { fill: tone.main, opacity: 0.8 });
    })
  );
}

export const cakeDay = () =>
  land({
    skies: ['#9fc8ff', '#bcd6ff', '#e2d3fb', '#ffd9ea', '#fff0e2'],
    hills: [
      ['#e6dcff', '#d5c8fb'],
      ['#ffe3f0', '#ffc9e1'],
      ['#fffaf0', '#ffe9d2'],
    ],
    clouds: 0.8,
  });
export const cakeNight = () =>
  land({
    skies: ['#5a4bb0', '#7a62c9', '#a67fd8', '#d79ae0', '#f6bfe0'],
    hills: [
      ['#9a83dc', '#8a71cf'],
      ['#c79ae6', '#b385da'],
      ['#efd0f4', '#dcb3ea'],
    ],
    clouds: 0.35,
  });
