/**
 * The dream test: magic circles, places and things, the prints of the balloons, and the lotus in which a character
 * waits.
 */
import {
  circlePicture,
  dreams,
  placePicture,
  printOrder,
  printPicture,
  thingPicture,
  things,
} from '../../dreams/dreams';
import { prints } from '../../dreams/prints';
import { type Tone, tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { inCircle } from '../arranged';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { letters } from '../letters';
import { eyeLights, rimmed, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { dreamPlaces, PLACE } from '../scenes/dreamPlaces';
import { dreamSky } from '../scenes/dreamSky';
import { cloud, sparkles } from '../scenes/nature';
import { photo } from '../services/pieces';
import {
  at,
  box,
  clipped,
  contour,
  disc,
  down,
  effect,
  group,
  line,
  moved,
  oval,
  path,
  ring,
  round,
  times,
} from '../svg';

const FOLDER = 'res/ui/pnl_dream_test';
const { gold, lilac, mint, pink, rose, sky } = tones;

// The magic circles.

const CIRCLE = 188;
/** Colour, the sign that turns in its middle, and the number of its points. */
const circles: readonly (readonly [tone: Tone, sign: string, points: number])[] = [
  [lilac, 'crescent-moon', 5],
  [gold, 'hourglass-not-done', 6],
  [pink, 'artist-palette', 8],
  [sky, 'snowflake', 6],
  [mint, 'herb', 5],
  [rose, 'mantelpiece-clock', 8],
  [gold, 'framed-picture', 7],
  [sky, 'gem-stone', 8],
];

/** A star drawn with one line, which skips some of its points. */
function starLine(points: number, radius: number): string {
  const skip = points === 6 ? 2 : Math.floor((points - 1) / 2);
  const place = (i: number) => {
    const angle = (i / points) * TURN;
    return `${Math.sin(angle) * radius},${-Math.cos(angle) * radius}`;
  };
  const from = (first: number) => `M${times(points, (i) => `${i ? 'L' : ''}${place(first + i * skip)} `)}Z`;
  return points === 6 ? from(0) + from(1) : from(0);
}
function magicCircle([{ light, main, deep, line }, sign, points]: (typeof circles)[number]): string {
  return moved(
    CIRCLE / 2,
    CIRCLE / 2,
    disc(0, 0, 92, { fill: round([`${main}/.9`, `${main}/.75`, `${main}/0`]) }),
    disc(0, 0, 80, { fill: round([light, main, deep]), stroke: line, 'stroke-width': 3 }),
    ring(0, 0, 77, '#fff', 4),
    ring(0, 0, 67, '#fff', 2),
    ring(0, 0, 72, '#fff', 5, { 'stroke-dasharray': '2 9' }),
    path(starLine(points, 66), contour('#fff', 2.6, { opacity: 0.85 })),
    disc(0, 0, 40, { fill: round(['#ffffff', '#ffffff/.85', `${light}/.9`]), stroke: '#fff', 'stroke-width': 3 }),
    inCircle(points, () => star4(0, -72, 20)),
    stuck(emoji(sign), 0, 0, 62),
  );
}

// The places.

const place = (id: number): Picture => ({
  path: placePicture(id),
  ...PLACE,
  draw: () => {
    const { width, height } = PLACE;
    return (
      clipped(box(3, 3, width - 6, height - 6, 22), dreamPlaces[id]!()) +
      box(3, 3, width - 6, height - 6, 22, contour('#fff', 6))
    );
  },
});

// The result.

/** A flower of ice, seen slightly from above. Its front petals are in front of the character who waits in it. */
const LOTUS = { width: 440, height: 170 };
const petal = (x: number, y: number, size: number, turn: number, { light, main }: Tone) =>
  at(
    x,
    y,
    size / 100,
    turn,
    path('M0,0 C-44,-26 -38,-78 0,-108 C38,-78 44,-26 0,0Z', {
      fill: down('#ffffff/.95', `${light}/.9`, `${main}/.95`),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    line('M0,-12 V-84 M0,-40 L-17,-62 M0,-40 L17,-62', '#fff', 3, { opacity: 0.8 }),
  );
const lotus = (tone: Tone) => {
  const middle = LOTUS.width / 2;
  const petals = (count: number, spread: number, size: number, y: number) =>
    times(count, (i) => {
      const share = i / (count - 1) - 0.5;
      return petal(middle + share * 130, y, size, share * spread, tone);
    });
  return (
    oval(middle, 140, 190, 26, { fill: round([`${tone.main}/.7`, `${tone.main}/0`]) }) +
    petals(6, 172, 124, 132) +
    petals(5, 120, 106, 146) +
    petals(4, 76, 78, 156) +
    star4(70, 60, 26) +
    star4(372, 44, 32) +
    star4(330, 100, 18)
  );
};

/** A character who cannot be recognised yet: a figure of mist with a question mark in it. */
const FIGURE = { width: 366, height: 524 };
const mist = () =>
  effect(
    'mist',
    (id) =>
      `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
      '<feGaussianBlur in="SourceAlpha" stdDeviation="9" result="far"/>' +
      '<feFlood flood-color="#ffffff"/><feComposite in2="far" operator="in" result="shine"/>' +
      `<feFlood flood-color="${lilac.deep}"/><feComposite in2="SourceAlpha" operator="in" result="body"/>` +
      '<feMerge><feMergeNode in="shine"/><feMergeNode in="body"/></feMerge></filter>',
  );
const shadow = () =>
  group(
    { filter: mist() },
    photo('content/taken/res/icon/character/1.png', 20, 24, FIGURE.width - 40, FIGURE.height - 44),
  ) +
  sparkles(21, 14, FIGURE.width - 120, FIGURE.height - 160, 60) +
  letters('?', FIGURE.width / 2, 300, 130, lilac);

/** The gate of sleep that slides over the screen: a cloud that carries the moon. */
const GATE = { width: 360, height: 300 };
const gate = () =>
  moved(
    GATE.width / 2,
    130,
    disc(0, 0, 128, { fill: round(['#fff6cf/.9', '#fff6cf/.3', '#fff6cf/0']) }),
    path('M22,-96 A92,92 0 1 0 86,48 A80,80 0 0 1 22,-96Z', {
      fill: down('#fffdea', gold.light, gold.main),
      stroke: '#fff',
      'stroke-width': 7,
    }),
    line('M-58,-6 q12,12 24,0 M-36,28 q11,9 21,-2', gold.line, 5),
    oval(-64, 20, 11, 7, { fill: pink.main, opacity: 0.6 }),
    star(54, -34, 62, { fill: down('#fff', pink.light, pink.main), stroke: '#fff', 'stroke-width': 9 }, 12),
    eyeLights(40, -44, 16),
    cloud(-80, 118, 74, 1),
    cloud(60, 124, 92, 1),
    star4(-120, -70, 34),
    star4(126, 44, 28),
  );

/** A mark of progress: a star that is still a hole, or shines. */
const mark = (name: string, draw: () => string): Picture => ({
  path: `${FOLDER}/${name}.png`,
  width: 44,
  height: 44,
  draw,
});

export default [
  ...circles.map(
    (circle, index): Picture => ({
      path: circlePicture(index + 1),
      width: CIRCLE,
      height: CIRCLE,
      draw: () => magicCircle(circle),
    }),
  ),
  ...dreams.flatMap(({ places }) => places.map(({ id }) => place(id))),
  ...things.map(({ icon }, index) => sticker(thingPicture(index + 1), emoji(icon), 150)),
  ...printOrder.map((name) => sticker(printPicture(name), prints[name].draw, 120)),
  { path: `${FOLDER}/lotus.png`, ...LOTUS, draw: () => lotus(sky) },
  { path: `${FOLDER}/lotus_rose.png`, ...LOTUS, draw: () => lotus(pink) },
  { path: `${FOLDER}/shadow.png`, ...FIGURE, draw: shadow },
  { path: `${FOLDER}/gate.png`, ...GATE, draw: gate },
  mark('mark_off', () => star(22, 23, 38, { fill: '#ffffff', opacity: 0.45, stroke: '#fff', 'stroke-width': 8 })),
  mark('mark_on', () => star(22, 23, 42, { fill: '#fff' }) + star(22, 23, 36, rimmed(gold, 6))),
  { path: 'res/ui/bg/dream_bg.jpg', ...FULL_SCREEN, draw: dreamSky },
] satisfies Picture[];
