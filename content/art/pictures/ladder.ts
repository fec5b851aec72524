/** The ladder of dress-up duels: "res/ui/pnl_pvp", its backdrops, its honours and the heads of the opponents. */
import { type Tone, type ToneName, tones } from '../../kit/theme/color';
import { honourSigns, honourTasks } from '../../ladder/honours';
import type { Mood } from '../../people/moods';
import { drawPortrait, type Recipe } from '../../people/person';
import { around, inCircle, onOval } from '../arranged';
import { emoji } from '../items/emoji';
import { type Drawing, stuck } from '../items/sticker';
import { letters } from '../letters';
import { bow, crown, edged, eyeLights, flower, heart, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { duelSky, herWall, myWall, PORTRAIT_WALL, rivalMirror, stairs } from '../scenes/ladder';
import {
  across,
  at,
  box,
  contour,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  scaled,
} from '../svg';
import { drawnPortrait } from './clients';

const { pink, gold, lilac, rose, sky, mint, pearl, peach } = tones;
const inFolder = (name: string) => `res/ui/pnl_pvp/${name}.png`;

// The matches.

const MIRROR = { width: 106, height: 138, x: 53, y: 51, r: 29 };

const litLamp = (x: number, y: number) =>
  disc(x, y, 10, { fill: round(['#fff6c8/.9', '#ffe79a/0']) }) + disc(x, y, 4, { fill: '#fffbe0' });
const darkLamp = (x: number, y: number) => disc(x, y, 4, { fill: '#fff', opacity: 0.7 });
/** A vanity mirror on a plate with the number of the match. */
function mirror(name: string, frame: Tone, glass: readonly string[], isLit: boolean): Picture {
  const { width, height, x, y, r } = MIRROR;
  return {
    path: inFolder(name),
    width,
    height,
    draw: () =>
      box(5, 20, width - 10, height - 24, 20, softShadow(0.25, 3, lilac.line)) +
      box(5, 14, width - 10, height - 22, 20, {
        fill: down('#ffffff', frame.light),
        stroke: frame.main,
        'stroke-width': 3,
      }) +
      disc(x, y, r + 6, rimmed(frame, 2)) +
      disc(x, y, r, { fill: down(...glass), stroke: '#fff', 'stroke-width': 3 }) +
      path(`M${x - 20},${y + 5} L${x + 3},${y - 22} L${x + 11},${y - 19} L${x - 16},${y + 14}Z`, {
        fill: '#fff',
        opacity: 0.5,
      }) +
      onOval(x, y, r + 3, r + 3, 8, isLit ? litLamp : darkLamp, 0.5) +
      bow(x, 12, 30, isLit ? rose : lilac),
  };
}

const SMILE = { width: 58, height: 56 };
/** Moves a face to the middle of its mirror. */
const inMirror = (face: string) => at(6, -4, 0.8, 0, face);
const faceLine = (d: string) => line(d, '#8e3f78', 3.4);
/** The result of a match: a star that laughs, or a drop that is a little sad. */
const smileys: readonly Picture[] = [
  {
    path: inFolder('face_win'),
    ...SMILE,
    draw: () =>
      inMirror(
        star(29, 28, 58, rimmed(gold, 5)) +
          faceLine('M18,27 q4,-6 8,0 M32,27 q4,-6 8,0') +
          path('M21,33 q8,10 16,0Z', {
            fill: rose.main,
            stroke: '#8e3f78',
            'stroke-width': 2.4,
            'stroke-linejoin': 'round',
          }) +
          each([15, 43], (x) => oval(x, 33, 4, 2.6, { fill: rose.main, opacity: 0.6 })) +
          star4(50, 9, 15),
      ),
  },
  {
    path: inFolder('face_lose'),
    ...SMILE,
    draw: () =>
      inMirror(
        oval(29, 29, 24, 23, rimmed(sky, 2.5)) +
          eyeLights(20, 17, 20, 0.8) +
          each([21, 37], (x) => oval(x, 28, 2.8, 3.6, { fill: '#5d3a70' })) +
          faceLine('M23,39 q6,-6 12,0') +
          path('M43,31 q7,9 0,13 q-7,-4 0,-13Z', { fill: '#eaf5ff', stroke: sky.line, 'stroke-width': 1.8 }),
      ),
  },
];

/** The lamp over the next match. It hangs from its top edge, and its light shines on the mirror. */
const lamp: Picture = {
  path: inFolder('light'),
  width: 96,
  height: 84,
  draw: () =>
    path('M40,28 H56 L92,82 H4Z', { fill: down('#fff3b8/.85', '#fff3b8/0') }) +
    box(45, 0, 6, 10, 2, { fill: gold.deep }) +
    path('M34,28 Q34,8 48,8 Q62,8 62,28Z', rimmed(pink, 2.4)) +
    oval(48, 29, 15, 5, { fill: '#fffbe0', stroke: gold.main, 'stroke-width': 2 }) +
    star4(66, 12, 14),
};

// The ranks.

const BADGE = 84;
const ranks: readonly (readonly [sign: string, ring: ToneName, cloth: ToneName])[] = [
  ['区', 'mint', 'mint'],
  ['市', 'sky', 'sky'],
  ['省', 'lilac', 'lilac'],
  ['国', 'pink', 'rose'],
  ['世', 'gold', 'peach'],
];
/** A medal with the sign of its rank. The higher the rank, the more splendid. */
function medal(rank: number, ring: Tone, cloth: Tone, sign: string): string {
  const knob = disc(0, -29, 7, { fill: ring.main, ...edged(ring, 1.6) });
  return (
    around(42, 46, 10 + rank * 2, knob) +
    disc(42, 46, 30, { fill: shaded(ring), stroke: '#fff', 'stroke-width': 2.5 }) +
    disc(42, 46, 22, { fill: shaded(cloth) }) +
    letters(sign, 42, 56, 28, cloth) +
    (rank > 2 ? crown(42, 13, 22 + rank * 4) : star(42, 14, 20 + rank * 3, rimmed(gold, 8)))
  );
}
const badges = ranks.flatMap(([sign, ring, cloth], rank): Picture[] => [
  {
    path: inFolder(`rank_${rank}`),
    width: BADGE,
    height: BADGE,
    draw: () => medal(rank, tones[ring], tones[cloth], sign),
  },
  {
    path: inFolder(`rank_${rank}_off`),
    width: BADGE,
    height: BADGE,
    draw: () =>
      group(
        { opacity: 0.8 },
        medal(rank, { ...pearl, main: '#e4d9f3' }, { ...pearl, main: '#d9cbee', deep: '#c5b3e2' }, sign),
      ),
  },
]);

// Mottoes.

const motto = (name: string, tone: Tone, ground: readonly string[]): Picture => ({
  path: inFolder(name),
  width: 200,
  height: 76,
  grid: [0, 60, 0, 60],
  draw: () =>
    box(4, 7, 192, 66, 30, softShadow(0.25, 2.5, lilac.line)) +
    box(3, 3, 194, 66, 30, { fill: down(...ground), stroke: tone.main, 'stroke-width': 4 }) +
    box(9, 9, 182, 54, 25, contour('#fff', 2.5, { opacity: 0.9 })) +
    heart(31, 38, 25, rimmed(tone, 7), -10) +
    heart(169, 38, 25, rimmed(tone, 7), 10),
});

// The duel.

/** The shape of a portrait. The edge between the two leans to the right. */
const SIDE = { width: 312, height: 588, lean: 40, border: 10 };
function sideShape(inset: number): string {
  const { width, height, lean } = SIDE;
  const left = inset;
  const top = inset;
  const right = width - inset;
  const bottom = height - inset;
  const round = 26;
  return (
    `M${left + round},${top} H${right - 12} Q${right},${top} ${right - 1},${top + 12} ` +
    `L${right - lean + 1},${bottom - 12} Q${right - lean},${bottom} ${right - lean - 12},${bottom} ` +
    `H${left + round} Q${left},${bottom} ${left},${bottom - round} V${top + round} Q${left},${top} ${left + round},${top}Z`
  );
}
/** The right side is the left one, turned around. */
const turned = (isRight: boolean, drawing: string) =>
  isRight ? group({ transform: `rotate(180 ${SIDE.width / 2} ${SIDE.height / 2})` }, drawing) : drawing;
const side = (name: string, isRight: boolean, tone: Tone): Picture[] => [
  {
    path: inFolder(`frame_${name}`),
    width: SIDE.width,
    height: SIDE.height,
    draw: () =>
      turned(
        isRight,
        path(sideShape(1), { fill: '#fff' }) +
          path(sideShape(4), { fill: shaded(tone) }) +
          path(sideShape(SIDE.border), { fill: tone.light }),
      ),
  },
  {
    path: inFolder(`mask_${name}`),
    width: SIDE.width,
    height: SIDE.height,
    draw: () => turned(isRight, path(sideShape(SIDE.border), { fill: '#fff' })),
  },
];

const crystal: Picture = {
  path: inFolder('icon_shuijing'),
  width: 96,
  height: 96,
  draw: () => stuck(emoji('gem-stone', { turn: 70 }), 48, 46, 75),
};

/** The window through which the suit of the ladder is seen. */
const suitMask: Picture = {
  path: inFolder('suit_mask'),
  width: 200,
  height: 270,
  draw: () => box(0, 0, 200, 270, 30, { fill: '#fff' }),
};

// The honours: a rosette with a sign, more splendid for the later ones.

const HONOUR_TONES: readonly Tone[] = [mint, sky, lilac, pink, peach, rose];
const HONOUR_SIZE = 116;

function rosette(tone: Tone, sign: Drawing, order: number): string {
  const ribbon = path('M-8,18 L-30,58 L-14,53 L-7,66 L8,24Z', rimmed(tone, 2));
  return moved(
    HONOUR_SIZE / 2,
    HONOUR_SIZE / 2 - 6,
    onBothSides(ribbon),
    inCircle(14, () => path('M-11,-30 Q0,-56 11,-30Z', rimmed(tone, 1.8))),
    disc(0, 0, 36, rimmed(gold, 2)),
    disc(0, 0, 30, { fill: round(['#ffffff', '#fffaf0', tone.light]) }),
    scaled(0.42, sign()),
    order >= honourSigns.length / 2 ? flower(-30, -30, 26) + flower(30, -30, 26) : '',
  );
}
const honours = honourTasks.map(
  ({ quest }, order): Picture => ({
    path: quest.icon!,
    width: HONOUR_SIZE,
    height: HONOUR_SIZE,
    draw: () => rosette(HONOUR_TONES[order % HONOUR_TONES.length]!, emoji(honourSigns[order]!), order),
  }),
);

// The opponents.

// biome-ignore format: one child a line
const opponents: readonly (readonly [ground: ToneName, mood: Mood, looks: Omit<Recipe, 'kind'>])[] = [
  ['sky', 'winking', { hair: ['ponytail', 'blonde'], fringe: 'swept', eyes: ['almond', 'teal'], outfit: ['sailor', 'navy', 'gold'], wears: ['starClip'] }],
  ['pink', 'laughing', { skin: 'golden', hair: ['buns', 'cherry'], eyes: ['round', 'amber'], outfit: ['hanfu', 'rose', 'gold'], wears: ['blossom'] }],
  ['mint', 'glad', { skin: 'brown', hair: ['wavy', 'midnight'], eyes: ['gentle', 'green'], outfit: ['petals', 'mint', 'gold'], wears: ['earrings'] }],
  ['lilac', 'calm', { hair: ['long', 'silver'], fringe: 'full', eyes: ['almond', 'violet'], outfit: ['starlight', 'plum', 'gold'], wears: ['tiara'] }],
  ['gold', 'dazzled', { skin: 'rosy', hair: ['twintails', 'ginger'], eyes: ['round', 'blue'], outfit: ['gown', 'sky', 'pink'], wears: ['bow', 'freckles'] }],
];

/** One of the satin ribbons on which the board of honours hangs. It stretches to any length. */
const hangingRibbon: Picture = {
  path: inFolder('ribbon'),
  width: 16,
  height: 16,
  draw: () => filled(16, 16, across(pink.line, pink.main, '#fff', pink.main, pink.line)),
};

export default [
  hangingRibbon,
  { path: 'res/ui/bg/ladder.jpg', ...FULL_SCREEN, draw: stairs },
  { path: 'res/ui/bg/rival.jpg', ...FULL_SCREEN, draw: rivalMirror },
  { path: 'res/ui/bg/duel.jpg', ...FULL_SCREEN, draw: duelSky },
  { path: 'res/ui/bg/pvp_over1.jpg', ...PORTRAIT_WALL, draw: herWall, in3D: true },
  { path: 'res/ui/bg/pvp_over2.jpg', ...PORTRAIT_WALL, draw: myWall, in3D: true },
  mirror('stage_on', pink, ['#fff6fb', '#ffe0ef', '#ffc9e1'], true),
  mirror('stage_off', { ...lilac, main: '#d3c4f6', deep: '#b9a7ea' }, ['#f6f1ff', '#e6dcfb', '#d3c6f4'], false),
  ...smileys,
  lamp,
  ...badges,
  motto('text_bg_off', gold, ['#fffdf0', '#fff0b8', '#ffdf84']),
  motto('art_03', pink, ['#ffffff', '#fff3f9', '#ffe3f0']),
  ...side('left', false, sky),
  ...side('right', true, pink),
  crystal,
  suitMask,
  ...honours,
  ...opponents.map(([ground, mood, looks], index) =>
    drawnPortrait(`res/ui/pnl_contract/role${index}.png`, ground, () => drawPortrait({ kind: 'girl', ...looks }, mood)),
  ),
] satisfies Picture[];
