/** The table for homework: a checked cloth with pencils and stickers around the edge. */
import { type Tone, tones } from '../../kit/theme/color';
import { edged, flower, heart, pale, softShadow, star } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, blur, box, down, oval, path, round, times } from '../svg';

const { pink, gold, mint, sky, lilac, rose } = tones;

const pencil = (x: number, y: number, turn: number, { light, main, deep, line }: Tone) =>
  at(
    x,
    y,
    1,
    turn,
    box(-12, 4, 26, 156, 8, softShadow(0.2, 5, '#7a4bb0')),
    path('M-13,-50 L0,-84 L13,-50Z', { fill: '#ffe9cf', stroke: line, 'stroke-width': 2 }),
    path('M-5,-71 L0,-84 L5,-71Z', { fill: deep }),
    box(-13, -50, 26, 118, 2, { fill: down(light, main), stroke: line, 'stroke-width': 2 }),
    box(-5, -50, 10, 118, 0, { fill: '#fff', opacity: 0.35 }),
    box(-14, 66, 28, 14, 3, { fill: down('#fff', gold.main), ...edged(gold) }),
    box(-13, 80, 26, 18, 8, { fill: pale(rose), ...edged(rose) }),
  );

export function homeworkTable(): string {
  const stripe = 64;
  const across = times(Math.ceil(H / stripe / 2), (i) =>
    box(0, i * 2 * stripe, W, stripe, 0, { fill: pink.main, opacity: 0.16 }),
  );
  const along = times(Math.ceil(W / stripe / 2), (i) =>
    box(i * 2 * stripe, 0, stripe, H, 0, { fill: lilac.main, opacity: 0.16 }),
  );
  const centre = H / 2;
  return (
    backdrop('#fff3fa', '#ffe6f2', '#efe4ff') +
    across +
    along +
    oval(MIDDLE, centre, 330, 520, { fill: round(['#fff/.7', '#fff/0']), filter: blur(10) }) +
    pencil(56, centre - 300, 22, sky) +
    pencil(W - 60, centre - 360, -20, mint) +
    pencil(W - 44, centre + 330, 16, gold) +
    star(48, centre + 250, 46, { fill: gold.light, stroke: gold.main, 'stroke-width': 6 }, -12) +
    heart(W - 40, centre + 480, 44, { fill: pink.light, stroke: pink.main, 'stroke-width': 6 }, 14) +
    flower(52, centre + 440, 62, 10, mint) +
    flower(W - 46, centre - 540, 56, 0, pink) +
    heart(60, centre - 560, 40, { fill: lilac.light, stroke: lilac.main, 'stroke-width': 6 }, -16)
  );
}
