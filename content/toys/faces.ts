/**
 * The faces of the toys: printed eyes and mouths, of which a clip shows one each, and the signs that float beside them.
 */
import { heart, star4 } from '../art/motifs';
import { at, disc, down, each, line, moved, oval, path, round, scaled, times } from '../art/svg';
import type { Drawing } from '../models/file/pictures';
import { Swatches } from '../models/file/Swatches';

/**
 * Draws the faces, the signs and the toys' shadow as SVG strings and lays them out in one picture.
 * The three lists of names drive the rest: they size the swatches of `printed`, key the drawings,
 * and name the bones that rig.ts makes for the prints. Mouths and signs are drawn around 0, 0 and
 * moved to the middle of their swatches at the end, while `pair` places the eyes itself. The lists
 * are spread into the same objects, so a name must not occur in two of them, nor be `shadow`.
 */
export const eyes = ['open', 'shut', 'joy', 'wide', 'love', 'dizzy', 'tight', 'sly'] as const;
export const mouths = ['smile', 'laugh', 'oh', 'wavy', 'chew', 'tongue'] as const;
export const emotes = ['heart', 'note', 'drop', 'bang', 'stink', 'bubbles', 'sparkle', 'question'] as const;
export type Eyes = (typeof eyes)[number];
export type Mouth = (typeof mouths)[number];
export type Emote = (typeof emotes)[number];

const INK = '#4c2f6b';
const BLUSH = '#ff8fb0';
interface Size {
  readonly width: number;
  readonly height: number;
}
/** The size in pixels of a pair of eyes with its cheeks, of a mouth, and of a sign. */
const PAIR = { width: 320, height: 150 };
/**
 * The proportions must match the sheet that figure.ts prints it on, or the mouth looks stretched:
 * 120 by 100 is 1.2, and so, nearly, is 0.1 by 0.083 metres.
 */
const MOUTH = { width: 120, height: 100 };
const SIGN = { width: 140, height: 140 };
/** The middle of an eye, from the middle of the pair. */
const ASIDE = 88;

export const FACE_PICTURE = 'res/texture/prop/toy_faces.webp';
const sizes = <Name extends string>(names: readonly Name[], { width, height }: Size) =>
  Object.fromEntries(names.map((name) => [name, [width, height]])) as Record<Name, [number, number]>;
export const printed = new Swatches({
  ...sizes(eyes, PAIR),
  ...sizes(mouths, MOUTH),
  ...sizes(emotes, SIGN),
  shadow: [100, 100],
});

const stroke = (d: string, width = 11, color = INK) => line(d, color, width);

/** A line with a white rim. */
const rimmed = (d: string, width: number, color: string, rim: number) =>
  stroke(d, width + 2 * rim, '#fff') + stroke(d, width, color);

/**
 * The highlights come after the dark oval because later shapes cover earlier ones. In `wide`, a
 * size of 0.86 shrinks that oval to about 23 by 31, which leaves a white rim inside 42 by 48.
 */
const shining = (size = 1) =>
  scaled(
    size,
    oval(0, 0, 27, 36, { fill: down(INK, INK, '#8a5fc0') }),
    oval(-8, -14, 10, 12, { fill: '#fff' }),
    oval(10, 14, 5, 6, { fill: '#fff', opacity: 0.9 }),
  );
const swirl = () => {
  // A spiral of 40 points, 0.4 radians apart, makes about two and a half turns. The last point is
  // 2 + 39 * 0.78 = 32.4 from the middle, and half the line's width of 7 brings that to 35.9, just
  // inside the disc of 38.
  const way = times(40, (i) => {
    const angle = i * 0.4;
    const far = 2 + i * 0.78;
    return `${i ? 'L' : 'M'}${(Math.cos(angle) * far).toFixed(1)},${(Math.sin(angle) * far).toFixed(1)}`;
  });
  return disc(0, 0, 38, { fill: '#fff', opacity: 0.75 }) + stroke(way, 7, '#6f55c9');
};
/** Both eyes; `side` is 1 for the one on the right of the picture. */
const pair = (eye: (side: 1 | -1) => string, cheeks = 0.55) =>
  moved(
    PAIR.width / 2,
    PAIR.height / 2 - 10,
    each(
      [-1, 1],
      (side) => oval(side * 128, 50, 26, 15, { fill: BLUSH, opacity: cheeks }) + moved(side * ASIDE, 0, eye(side)),
    ),
  );

/**
 * These are already in the coordinates of their swatch, so they must not go through `centred` as
 * well. Only `tight` uses the side: its angles point at each other, > on the left and < on the
 * right.
 */
const EYES: Record<Eyes, string> = {
  open: pair(() => shining()),
  shut: pair(() => stroke('M-26,4 Q0,18 26,4')),
  joy: pair(() => stroke('M-26,10 Q0,-28 26,10', 12), 0.8),
  wide: pair(() => oval(0, 0, 42, 48, { fill: '#fff' }) + shining(0.86)),
  love: pair(() => heart(0, 0, 74, { fill: '#ff4f86' }), 0.9),
  dizzy: pair(swirl, 0.9),
  tight: pair((side) => stroke(side < 0 ? 'M-20,-20 L18,2 L-20,22' : 'M20,-20 L-18,2 L20,22', 12), 0.8),
  sly: pair(() => shining(0.9) + stroke('M-30,-12 H30', 10)),
};

const MOUTHS: Record<Mouth, string> = {
  smile: stroke('M-24,-8 Q-12,12 0,-4 Q12,12 24,-8', 9),
  laugh:
    path('M-34,-20 Q0,-10 34,-20 Q30,32 0,32 Q-30,32 -34,-20Z', { fill: '#a83a5c' }) +
    oval(0, 20, 18, 9, { fill: '#ff9cb0' }),
  oh: oval(0, 0, 17, 22, { fill: '#a83a5c' }) + oval(0, 11, 11.22, 9.24, { fill: '#ff9cb0' }),
  wavy: stroke('M-36,4 Q-24,-14 -12,4 T12,4 T36,4', 9),
  chew: oval(-4, 2, 26, 17, { fill: '#a83a5c' }) + stroke('M-26,2 H22', 7, '#fff'),
  tongue: stroke('M-28,-10 Q0,8 28,-10', 9) + path('M0,-4 Q26,-6 22,20 Q12,36 2,18Z', { fill: '#ff7f9c' }),
};

/**
 * With this paint order the fill covers the inner half of the outline, so a width of 9 shows as a
 * rim of 4.5 and the shape keeps its full size.
 */
const white = { stroke: '#fff', 'stroke-width': 9, 'stroke-linejoin': 'round', 'paint-order': 'stroke' };
const bubble = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    0,
    disc(0, 0, 20, { fill: round(['#ffffff/.35', '#bfe9ff/.7', '#7cc4ff']), stroke: '#fff', 'stroke-width': 3 }),
    oval(-7, -8, 5, 4, { fill: '#fff' }),
  );
/**
 * Pieces are painted in order. In `note` the white stem comes first and the violet one last, over
 * the heads. The dot of `bang` ends its arc 0.1 beside the start, because SVG leaves out an arc
 * whose two ends are the same.
 */
const EMOTES: Record<Emote, string> = {
  heart: heart(0, 0, 104, { fill: '#fff' }) + heart(0, 0, 84, { fill: '#ff5c8e' }),
  note:
    path('M-22,38 V-34 L32,-46 V26', { ...white, fill: 'none', 'stroke-width': 22 }) +
    oval(-32, 38, 19, 14, { ...white, fill: '#8f6be8' }) +
    oval(22, 26, 19, 14, { ...white, fill: '#8f6be8' }) +
    stroke('M-17,36 V-32 L36,-44 V24', 9, '#8f6be8'),
  drop: path('M0,-46 C14,-16 32,2 32,20 A32,32 0 0 1 -32,20 C-32,2 -14,-16 0,-46Z', {
    ...white,
    fill: down('#c9efff', '#55b4f5'),
  }),
  bang: path('M-13,-50 H13 L7,14 H-7Z M0,24 a12,12 0 1 0 .1,0Z', { ...white, fill: '#ff9b2f' }),
  stink: each([-34, 0, 34], (x) => rimmed(`M${x},44 q-16,-20 0,-40 t0,-40`, 9, '#9fc44a', 3.5)),
  bubbles: bubble(-20, 26, 1.2) + bubble(22, 2, 0.9) + bubble(-8, -34, 1.1),
  sparkle: star4(0, 0, 58) + star4(0, 0, 46, '#ffd040') + star4(38, -38, 20, '#ffd040'),
  question:
    rimmed('M-22,-22 Q-20,-48 4,-46 Q30,-42 24,-18 Q18,-2 2,6 V16', 14, '#4f9be8', 5) +
    disc(2, 42, 16, { fill: '#fff' }) +
    disc(2, 42, 9, { fill: '#4f9be8' }),
};

/**
 * Moves a mouth by 60, 50 and a sign by 70, 70, so the smile that starts at -24, -8 ends up
 * starting at 36, 42.
 */
const centred = <Name extends string>({ width, height }: Size, drawings: Readonly<Record<Name, string>>) =>
  Object.fromEntries(
    Object.entries<string>(drawings).map(([name, drawing]) => [name, moved(width / 2, height / 2, drawing)]),
  ) as Record<Name, string>;

export const facesDrawing: Drawing = printed.drawLayer(
  {
    ...EYES,
    ...centred(MOUTH, MOUTHS),
    ...centred(SIGN, EMOTES),
    shadow: disc(50, 50, 46, { fill: round(['#5a3a90/.5', '#5a3a90/.4', '#5a3a90/0']) }),
  },
  1024,
);
