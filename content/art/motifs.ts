/** Small forms that are used everywhere; each is drawn around 0, 0 in a box of 100. */
import { palette, type Shades, type Tone, tones } from '../kit/theme/color';
import {
  type Attributes,
  at,
  blur,
  box,
  contour,
  disc,
  down,
  each,
  line,
  onBothSides,
  oval,
  path,
  round,
  times,
} from './svg';

/** A fill in a tone, lit from above: the whole tone, only its light half, or only its dark half. */
export const shaded = (tone: Shades) => down(tone.light, tone.main, tone.deep);
export const pale = (tone: Shades) => down(tone.light, tone.main);
export const rich = (tone: Shades) => down(tone.main, tone.deep);

/** The fill of a ball in a tone, lit from the top left. */
export const glossy = (tone: Shades) => round([tone.light, tone.main, tone.deep], 0.35, 0.3, 0.8);

/** A line around a shape, in the dark of the tone. Its corners are round. */
export const edged = (tone: Tone, width = 2) => ({
  stroke: tone.line,
  'stroke-width': width,
  'stroke-linejoin': 'round',
});
export const rimmed = (tone: Tone, width?: number) => ({ fill: shaded(tone), ...edged(tone, width) });
/** The fill of what lies below a thing as its soft shadow. */
export const softShadow = (opacity: number, deviation: number, color: string = palette.shadow) => ({
  fill: color,
  opacity,
  filter: blur(deviation),
});

export const star4 = (x: number, y: number, size: number, fill = '#fff', opacity = 1) =>
  path('M0,-50 C5,-14 14,-5 50,0 C14,5 5,14 0,50 C-5,14 -14,5 -50,0 C-14,-5 -5,-14 0,-50Z', {
    transform: `translate(${x} ${y}) scale(${size / 100})`,
    fill,
    opacity,
  });

export const STAR5 =
  'M0,-47 C5,-47 9,-40 14,-28 C17,-21 19,-19 27,-18 C40,-17 48,-15 49,-10 C50,-5 44,1 35,9 C29,14 28,17 30,25 C33,38 34,46 29,49 C25,52 17,47 6,40 C1,37 -1,37 -6,40 C-17,47 -25,52 -29,49 C-34,46 -33,38 -30,25 C-28,17 -29,14 -35,9 C-44,1 -50,-5 -49,-10 C-48,-15 -40,-17 -27,-18 C-19,-19 -17,-21 -14,-28 C-9,-40 -5,-47 0,-47Z';
export const HEART =
  'M0,40 C-12,30 -46,8 -46,-16 C-46,-34 -33,-42 -22,-42 C-11,-42 -3,-35 0,-27 C3,-35 11,-42 22,-42 C33,-42 46,-34 46,-16 C46,8 12,30 0,40Z';

export const star = (x: number, y: number, size: number, attributes: Attributes, turn = 0) =>
  at(x, y, size / 100, turn, path(STAR5, attributes));
export const heart = (x: number, y: number, size: number, attributes: Attributes, turn = 0) =>
  at(x, y, size / 100, turn, path(HEART, attributes));

/** The two lights that every shiny thing has, as in the doll's eyes: a large one and a dot below it. */
export const eyeLights = (x: number, y: number, size: number, opacity = 0.9) =>
  at(x, y, size / 100, -28, oval(0, 0, 30, 17, { fill: '#fff', opacity }), disc(-44, 12, 8, { fill: '#fff', opacity }));

/** The cream flower of the doll's dress. */
export function flower(
  x: number,
  y: number,
  size: number,
  turn = 0,
  petal: Tone = { light: '#fffdf2', main: '#fff3c9', deep: '#ffe08e', line: '#c98a4a' },
): string {
  const leaf = 'M0,-6 C-20,-16 -24,-44 -8,-47 C-4,-48 -2,-44 0,-42 C2,-44 4,-48 8,-47 C24,-44 20,-16 0,-6Z';
  const leaves = times(5, (index) =>
    path(leaf, { transform: `rotate(${index * 72})`, fill: pale(petal), stroke: petal.line, 'stroke-width': 3 }),
  );
  return at(
    x,
    y,
    size / 100,
    turn,
    leaves,
    disc(0, 0, 12, {
      fill: glossy(tones.gold),
      ...edged(tones.gold, 2.5),
    }),
  );
}

export function bow(x: number, y: number, size: number, tone: Tone = tones.pink, turn = 0): string {
  const wing = 'M0,-4 C-14,-26 -40,-34 -48,-24 C-54,-14 -54,14 -47,22 C-38,31 -13,20 0,4Z';
  const tail = 'M-4,4 C-10,20 -20,32 -30,44 L-16,42 L-10,50 C-4,36 2,20 4,6Z';
  const outline = edged(tone, 3.5);
  const gleam = contour('#fff', 4, { 'stroke-linecap': 'round', opacity: 0.7 });
  const half =
    path(tail, { fill: tone.deep, ...outline }) +
    path(wing, { fill: shaded(tone), ...outline }) +
    path('M-10,-4 C-20,-10 -30,-12 -38,-9', gleam);
  return at(x, y, size / 100, turn, onBothSides(half), box(-11, -12, 22, 24, 9, { fill: pale(tone), ...outline }));
}

export function crown(x: number, y: number, size: number, gold: Tone = tones.gold): string {
  const outline = edged(gold, 3.5);
  const body = path('M-38,30 L-46,-12 L-22,6 L0,-28 L22,6 L46,-12 L38,30 C20,36 -20,36 -38,30Z', {
    fill: shaded(gold),
    ...outline,
  });
  const ball = { fill: glossy(gold), ...outline };
  const balls = disc(-46, -16, 8, ball) + disc(0, -34, 8, ball) + disc(46, -16, 8, ball);
  const gems =
    heart(0, 14, 24, { fill: tones.rose.main, stroke: tones.rose.line, 'stroke-width': 8 }) +
    each([-23, 23], (cx) => oval(cx, 18, 5.5, 6.5, { fill: tones.sky.main, ...edged(tones.sky, 2.5) }));
  return at(x, y, size / 100, 0, body, balls, gems, line('M-34,-2 L-31,18', '#fff', 5, { opacity: 0.75 }));
}
