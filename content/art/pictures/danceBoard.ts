/** The pad of the magic circle, its pens, and what is thrown to the dancers. */
import { dancePicture, type Mood, moodPicture, moods, soloDances } from '../../dances/dances';
import { penPicture, pens } from '../../dances/pens';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { dice, TURN } from '../../models/shape/numbers';
import { roleOf } from '../../models/wardrobe/characters';
import { namesOf } from '../../pipeline/namesOf';
import { headFile } from '../girls';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, sticker, stuck } from '../items/sticker';
import { eyeLights, rimmed, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { across, at, box, disc, down, each, line, oval, path, ring, round, times } from '../svg';

const FOLDER = 'res/ui/pnl_dance';
const { gold, pink, lilac, sky, rose } = tones;

const PAD = 436;
const EDGE = 14;
const THIRD = (PAD - 2 * EDGE) / 3;

/** A tablet of night sky in a golden frame. `marks` are below its small stars. */
function tablet(width: number, height: number, marks = ''): string {
  const roll = dice(41);
  const right = width - EDGE;
  const bottom = height - EDGE;
  return (
    box(2, 2, width - 4, height - 4, 40, rimmed(gold, 3)) +
    box(EDGE - 3, EDGE - 3, right - EDGE + 6, bottom - EDGE + 6, 30, {
      fill: down('#42308f', '#5b43ad', '#7c55bd'),
      stroke: '#fff3c4',
      'stroke-width': 3,
    }) +
    oval(width / 2, height / 2, width * 0.39, height * 0.39, { fill: round(['#ffd9f4/.3', '#ffd9f4/0']) }) +
    marks +
    times(46, () => {
      const x = EDGE + 12 + roll() * (right - EDGE - 24);
      const y = EDGE + 12 + roll() * (bottom - EDGE - 24);
      const size = 1 + roll() * 2;
      return disc(x, y, size, { fill: '#fff', opacity: 0.3 + roll() * 0.4 });
    }) +
    each([EDGE + 4, right - 4], (x) => each([EDGE + 4, bottom - 4], (y) => at(x, y, 0.34, 0, drawn.star(gold))))
  );
}
/** The pad is one sheet to draw on. Dots and stars show its nine cells, because each belongs to a dance. */
function sheetOfNine(): string {
  const folds = [1, 2].map((fold) => {
    const place = EDGE + fold * THIRD;
    const end = PAD - EDGE - 12;
    return line(`M${place},${EDGE + 12} V${end} M${EDGE + 12},${place} H${end}`, '#fff', 3, {
      'stroke-dasharray': '0 12',
      opacity: 0.3,
    });
  });
  const star = (index: number) =>
    star4(EDGE + ((index % 3) + 0.5) * THIRD, EDGE + (Math.floor(index / 3) + 0.5) * THIRD, 26, '#fff', 0.3);
  return folds.join('') + times(9, star);
}

const CIRCLE = 316;
/** A magic circle that a star has begun to draw. Its dots ask for a finger that goes on. */
function begunCircle(): string {
  const place = (share: number, radius = 130) => {
    const angle = (share - 0.42) * TURN;
    return [CIRCLE / 2 + radius * Math.cos(angle), CIRCLE / 2 + radius * Math.sin(angle)] as const;
  };
  const begun = 0.26;
  const trail = `M${place(0)} A130,130 0 0 1 ${place(begun, 138)} L${place(begun, 122)} A130,130 0 0 0 ${place(0)}Z`;
  const dots = 25;
  const way = times(dots, (dot) => {
    const [x, y] = place(begun + ((dot + 1) * (1 - begun)) / (dots + 1));
    return disc(x, y, 4, { fill: '#fff', opacity: 0.5 });
  });
  const [x, y] = place(begun);
  return (
    path(trail, { fill: across('#fff/0', '#fff/.75') }) +
    way +
    disc(x, y, 30, { fill: round(['#fff/.7', '#ffd9f4/.3', '#ffd9f4/0']) }) +
    star4(x, y, 54)
  );
}

/** A drop of magic colour. */
const orb = ({ light, main, deep, line }: Tone) =>
  disc(32, 35, 27, softShadow(0.35, 2.5, line)) +
  disc(32, 32, 28, { fill: '#fff' }) +
  disc(32, 32, 25, { fill: round([light, main, deep], 0.4, 0.32, 0.72), stroke: line, 'stroke-width': 2 }) +
  eyeLights(25, 23, 20);

/** A round candy with a thing on it. */
const candy = (name: string, tone: Tone, thing: Drawing): Picture => ({
  path: `${FOLDER}/cheer_${name}.png`,
  width: 92,
  height: 92,
  draw: () =>
    disc(46, 50, 40, softShadow(0.35, 3, tone.line)) +
    disc(46, 46, 42, { fill: '#fff' }) +
    disc(46, 46, 38, rimmed(tone, 2.5)) +
    path('M16,36 A32,32 0 0 1 76,36 A40,26 0 0 0 16,36Z', { fill: '#fff', opacity: 0.45 }) +
    stuck(thing, 46, 47, 50),
});

const NEW_ROLE = 13;
/** A window with a round top. */
const archOf = (width: number, height: number) =>
  `M2,${height - 24} V${width / 2} A${width / 2 - 2},${width / 2 - 2} 0 0 1 ${width - 2},${width / 2} V${height - 24} ` +
  `Q${width - 2},${height - 2} ${width - 24},${height - 2} H24 Q2,${height - 2} 2,${height - 24}Z`;

/** One of these is behind the picture of a dance: a little stage with its light. */
function stageOf(mood: Mood): string {
  const [light, main, deep] = moods[mood];
  const roll = dice(mood.length * 7);
  const half = 84;
  return (
    disc(half, half, 83, { fill: down(light, main, deep) }) +
    path('M84,-10 L24,150 H144Z', { fill: down('#fff/.75', '#fff/0') }) +
    oval(half, 128, 58, 15, { fill: '#fff', opacity: 0.45 }) +
    times(11, () => {
      const angle = roll() * TURN;
      const away = 44 + roll() * 30;
      return star4(half + away * Math.cos(angle), half + away * Math.sin(angle), 8 + roll() * 12, '#fff', 0.85);
    })
  );
}

export default [
  ...soloDances.map((dance) => sticker(dancePicture(dance), emoji(dance.icon), 118)),
  ...namesOf(moods).map(
    (mood): Picture => ({ path: moodPicture(mood), width: 168, height: 168, draw: () => stageOf(mood) }),
  ),
  { path: `${FOLDER}/pad.png`, width: PAD, height: PAD, draw: () => tablet(PAD, PAD, sheetOfNine()) },
  { path: `${FOLDER}/begun_circle.png`, width: CIRCLE, height: CIRCLE, draw: begunCircle },
  { path: `${FOLDER}/result.png`, width: 520, height: 262, draw: () => tablet(520, 262) },
  ...pens.map(
    ({ tone }, index): Picture => ({ path: penPicture(index), width: 64, height: 64, draw: () => orb(tone) }),
  ),
  {
    path: `${FOLDER}/pen_chosen.png`,
    width: 76,
    height: 76,
    draw: () => ring(38, 38, 33, '#fff', 8) + ring(38, 38, 33, gold.deep, 4) + at(60, 58, 0.3, 12, drawn.star(gold)),
  },
  {
    path: `${FOLDER}/dance_frame.png`,
    width: 188,
    height: 188,
    draw: () =>
      disc(94, 98, 86, softShadow(0.4, 5, lilac.line)) +
      disc(94, 94, 91, { fill: '#fff' }) +
      disc(94, 94, 87, rimmed(gold, 2)),
  },
  candy('stars', gold, () => drawn.star(gold)),
  candy('hearts', rose, () => drawn.heart(rose)),
  candy('flowers', pink, emoji('bouquet')),
  candy('envelope', rose, emoji('red-envelope')),
  candy('firework', sky, emoji('fireworks')),
  {
    path: `${FOLDER}/bubble.png`,
    width: 262,
    height: 156,
    draw: () =>
      path(
        'M38,6 H194 A32,32 0 0 1 226,38 V74 Q244,88 257,86 Q246,100 226,102 V112 A32,32 0 0 1 194,144 H38 A32,32 0 0 1 6,112 V38 A32,32 0 0 1 38,6Z',
        { fill: palette.paper, stroke: lilac.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' },
      ) + star4(30, 26, 22, gold.main),
  },
  // The circle that the answer shows in its cell.
  {
    path: `${FOLDER}/circle.png`,
    width: 66,
    height: 66,
    draw: () =>
      disc(33, 33, 31, { fill: round(['#fff/.55', '#ffd9f4/.25', '#ffd9f4/0']) }) +
      ring(33, 33, 22, '#fff', 10) +
      ring(33, 33, 22, pink.deep, 6) +
      star4(54, 14, 22, gold.light),
  },
  // The newest character, as far as she is visible through her round window.
  {
    path: `${FOLDER}/new_role.png`,
    width: 168,
    height: 168,
    draw: () => '',
    paste: [{ file: headFile(roleOf(NEW_ROLE)), x: 6, y: 4, width: 156 }],
  },
  {
    path: `${FOLDER}/window_edge.png`,
    width: 356,
    height: 436,
    draw: () =>
      path(archOf(356, 436), rimmed(gold, 3)) +
      line(archOf(356, 436), '#fff', 4, { transform: 'translate(10 10) scale(.944)' }),
  },
  {
    path: `${FOLDER}/window.png`,
    width: 320,
    height: 400,
    draw: () => {
      const roll = dice(5);
      return (
        path(archOf(320, 400), { fill: down('#6a55c4', '#a58af0', '#ffc3e6') }) +
        times(26, () => star4(20 + roll() * 280, 40 + roll() * 300, 8 + roll() * 18, '#fff', 0.4 + roll() * 0.5))
      );
    },
  },
  {
    path: `${FOLDER}/recording.png`,
    width: 20,
    height: 20,
    draw: () => disc(10, 10, 9, { fill: '#ffd4dd' }) + disc(10, 10, 6, { fill: palette.alert }),
  },
] satisfies Picture[];
