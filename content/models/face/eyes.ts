/** Drawings around the doll's eyes. Each eye is drawn around its own middle; x points to the ear. */
import type { Point } from '../../../src/tables/types';
import {
  across,
  box,
  clipped,
  contour,
  disc,
  down,
  downFrom,
  each,
  effect,
  group,
  moved,
  oval,
  path,
  round,
  times,
} from '../../art/svg';
import { SKIN } from '../doll/bodySkin';
import { mix, seeded, TURN } from '../shape/numbers';
import { facePicture } from './layers';

const EYE_X = 200;
const EYE_Y = 398;
const SIZE = 1.094;

/** Draws something for each eye; `side` is 1 for the doll's left eye, and -1 for the right one, which is mirrored. */
export const both = (draw: (side: 1 | -1) => string, x = EYE_X, y = EYE_Y, turn = -3.5, size = SIZE) =>
  each([1, -1], (side) =>
    group({ transform: `translate(${side * x} ${-y}) scale(${side * size} ${size}) rotate(${turn})` }, draw(side)),
  );

const OPENING = 'M-100,34 C-96,-40 -52,-98 8,-100 C66,-102 104,-58 108,-6 C104,48 62,92 6,93 C-46,93 -88,74 -100,34Z';

export const white = facePicture(
  'white',
  both(
    () =>
      path(OPENING, { fill: '#fffdfd' }) +
      clipped(
        path(OPENING),
        path(
          'M-110,40 C-96,-40 -52,-98 8,-100 C66,-102 104,-58 112,0 L112,20 C90,-30 50,-60 4,-60 C-50,-58 -84,-20 -100,60Z',
          { fill: '#b09ad0', opacity: 0.62 },
        ),
        path(OPENING, contour('#f2c4cf', 8, { opacity: 0.5 })),
      ),
  ),
);

export interface EyeColors {
  readonly top: string;
  readonly middle: string;
  readonly low: string;
  readonly glow: string;
  readonly ring: string;
  readonly pupil: string;
}
export type Pupil = 'round' | 'heart' | 'star' | 'flower' | 'cat' | 'crystal';

const STAR4 = 'M0,-15 C1.5,-4 4,-1.5 14,0 C4,1.5 1.5,4 0,15 C-1.5,4 -4,1.5 -14,0 C-4,-1.5 -1.5,-4 0,-15Z';
const pupils: Record<Pupil, (fill: string, light: string) => string> = {
  round: (fill) => oval(0, -4, 31, 40, { fill }),
  heart: (fill) =>
    path('M0,52 C-66,8 -62,-46 -28,-48 C-11,-49 0,-36 0,-25 C0,-36 11,-49 28,-48 C62,-46 66,8 0,52Z', { fill }),
  star: (fill) =>
    path('M0,-55 L15.8,-21.8 L52.3,-17 L25.7,8.3 L32.3,44.5 L0,27 L-32.3,44.5 L-25.7,8.3 L-52.3,-17 L-15.8,-21.8Z', {
      fill,
      stroke: fill,
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }),
  flower: (fill, light) =>
    each([0, 72, 144, 216, 288], (turn) => oval(0, -30, 19, 24, { fill, transform: `rotate(${turn})` })) +
    disc(0, 0, 12, { fill: light }),
  cat: (fill) => path('M0,-74 C26,-40 26,34 0,70 C-26,34 -26,-40 0,-74Z', { fill }),
  crystal: (fill, light) =>
    path('M-28,-40 H28 L52,-10 L0,54 L-52,-10Z', {
      fill: light,
      stroke: fill,
      'stroke-width': 9,
      'stroke-linejoin': 'round',
    }) +
    path('M-52,-10 H-17 L-28,-40Z M17,-10 H52 L0,54Z', { fill, opacity: 0.55 }) +
    path('M28,-40 L52,-10 H17Z M-17,-10 H17 L0,54Z', { fill, opacity: 0.25 }),
};

/** The coloured part, cut off by the top and bottom lids. */
export function iris(colors: EyeColors, pupil: Pupil) {
  const { top, middle, low, glow, ring } = colors;
  const isRound = pupil === 'round';
  const rx = 84;
  const ry = 98;
  const rays = times(40, (i) => {
    const angle = (i / 40) * TURN;
    const from = 0.52 + 0.08 * Math.sin(i * 2.7);
    const end = (far: number) =>
      `${(Math.cos(angle) * rx * far).toFixed(1)},${(Math.sin(angle) * ry * far).toFixed(1)}`;
    const opacity = Math.sin(angle) > 0 ? 0.35 : 0.12;
    return path(`M${end(from)} L${end(0.9)}`, { stroke: glow, 'stroke-width': 2 + (i % 3), opacity });
  });
  // The lights stay on the same side of the picture in both eyes.
  const light = (side: number, lx: number, ly: number, a: number, b: number, turn: number, opacity = 1) =>
    oval(0, 0, a, b, { transform: `translate(${lx * side} ${ly}) rotate(${turn * side})`, fill: '#fff', opacity });
  const body = (side: number) =>
    oval(0, 0, rx, ry, { fill: down(top, middle, low) }) +
    rays +
    oval(0, 52, 62, 44, { fill: round([glow, `${glow}/.7`, `${glow}/0`]) }) +
    pupils[pupil](down(colors.pupil, colors.pupil, `${colors.pupil}/${isRound ? 0.55 : 0.85}`), glow) +
    path('M-62,28 C-46,90 46,90 62,28 C40,66 -40,66 -62,28Z', { fill: '#fff', opacity: 0.5 }) +
    // Light falls through it from above, so its lower edge glows.
    oval(0, 0, rx - 3, ry - 3, contour(down(ring, ring, `${ring}/.45`), 8)) +
    path('M-104,-105 H126 V-19 C76,-53 -44,-53 -98,9Z', { fill: ring, opacity: 0.45 }) +
    (isRound
      ? path(STAR4, { transform: `translate(${34 * side} -28) scale(1.15)`, fill: '#fff', opacity: 0.85 }) +
        light(side, -27, -38, 28, 33, -18) +
        light(side, 32, 38, 14, 17, -10, 0.95) +
        light(side, -40, 10, 7, 8, 0, 0.85) +
        light(side, 10, 62, 5, 5, 0, 0.7)
      : // Around a pupil with a form of its own, so that it stays visible.
        light(side, -47, -55, 16, 22, 38) + light(side, 48, 48, 11, 14, 40, 0.95) + light(side, 58, 26, 5, 6, 0, 0.8));
  return facePicture(
    'iris',
    both((side) => clipped(path(OPENING), moved(-6, -5, body(side)))),
  );
}

/**
 * The lashes of a shut eye, from the inner to the outer corner, as a curve of four points; the lid bulges above them.
 */
interface ShutLid {
  readonly lashes: readonly [Point, Point, Point, Point];
  readonly bulge: number;
}
const shutLid: ShutLid = {
  lashes: [
    [-100, 22],
    [-60, 62],
    [50, 68],
    [112, 14],
  ],
  bulge: 104,
};
const joyLid: ShutLid = {
  lashes: [
    [-96, 40],
    [-62, -30],
    [62, -36],
    [106, 32],
  ],
  bulge: 74,
};

const SHUT_LASHES = 9;

/** A place on the lashes of a shut eye, from the inner to the outer corner. */
function onLashes(lashes: ShutLid['lashes'], along: number): Point {
  const rest = 1 - along;
  const shares = [rest ** 3, 3 * rest ** 2 * along, 3 * rest * along ** 2, along ** 3];
  const on = (axis: 0 | 1) => lashes.reduce((sum, point, i) => sum + point[axis] * shares[i]!, 0);
  return [on(0), on(1)];
}

type Spike = readonly [x: number, y: number, wayX: number, wayY: number, width: number];
export interface LashStyle {
  readonly color?: string;
  readonly length?: number;
  /** How far the line continues beyond the outer corner. */
  readonly wing?: number;
  /** Top lashes: the place on the lid, and the direction in which they grow. */
  readonly spikes?: readonly Spike[];
  readonly lower?: readonly Spike[];
  /** A stroke at the outer corner that points up, also when the eye is shut. */
  readonly flick?: Spike;
  /** An ornament at the outer corner. */
  readonly jewel?: 'star' | 'drop' | 'petal';
}
const usualSpikes: readonly Spike[] = [
  [98, -46, 44, -34, 9],
  [80, -76, 36, -42, 9],
  [54, -98, 24, -40, 8],
  [106, -16, 40, -16, 8],
];
const usualLower: readonly Spike[] = [
  [84, 62, 20, 18, 4],
  [62, 82, 14, 20, 4],
];
const jewels = {
  star: (fill: string) =>
    path(STAR4, { transform: 'translate(132 44) scale(1.5)', fill }) +
    path(STAR4, { transform: 'translate(112 78) scale(.9)', fill }),
  drop: (fill: string) =>
    path('M126,30 C142,56 142,74 126,76 C110,74 110,56 126,30Z', { fill, stroke: '#fff', 'stroke-width': 4 }),
  petal: (fill: string) =>
    each([0, 72, 144, 216, 288], (turn) =>
      oval(0, -11, 7, 10, { fill, transform: `translate(136 34) rotate(${turn})` }),
    ) + disc(136, 34, 5, { fill: '#fff6c0' }),
};

/** A spike that bends up. */
function lash([x, y, wayX, wayY, width]: Spike, fill: string): string {
  const far = Math.hypot(wayX, wayY);
  const nx = (-wayY / far) * width;
  const ny = (wayX / far) * width;
  const mx = x + wayX * 0.55 - wayY * 0.16;
  const my = y + wayY * 0.55 + wayX * 0.1;
  const point = (px: number, py: number) => `${px.toFixed(1)},${py.toFixed(1)}`;
  return path(
    `M${point(x - nx, y - ny)} Q${point(mx - nx * 0.5, my - ny * 0.5)} ${point(x + wayX, y + wayY)} ` +
      `Q${point(mx + nx * 0.6, my + ny * 0.6)} ${point(x + nx, y + ny)}Z`,
    { fill },
  );
}

/** The colour of lashes at the inner corner. */
const INNER_LASHES = '#8a4a52';

/** The lashes in three states: open, shut, and shut with joy. */
export function lashes(style: LashStyle) {
  const { color = '#3a1b2b', length = 1, wing = 1, spikes = usualSpikes, lower = usualLower, flick, jewel } = style;
  const fill = across(INNER_LASHES, color, color, color);
  const spike = ([x, y, wayX, wayY, width]: Spike) => lash([x, y, wayX * length, wayY * length, width], color);
  const line = (d: string) => path(d, { fill, stroke: color, 'stroke-width': 7, 'stroke-linejoin': 'round' });
  const open = () =>
    path(
      `M-105,42 C-104,-38 -58,-106 8,-112 C70,-117 110,-70 ${118 + 8 * wing},${-22 - 10 * wing} C112,-14 108,-6 104,4 ` +
        'C100,-44 66,-90 8,-88 C-50,-86 -90,-30 -100,34 C-102,40 -106,44 -108,42Z',
      { fill },
    ) +
    each([...spikes, ...(flick ? [flick] : [])], spike) +
    path('M-52,86 C-20,100 30,102 62,78 C86,58 100,36 106,6 C108,40 92,70 66,86 C34,106 -18,106 -52,86Z', {
      fill: INNER_LASHES,
      opacity: 0.85,
    }) +
    each(lower, spike) +
    path('M-78,-84 C-40,-128 14,-140 58,-128', contour(INNER_LASHES, 5, { 'stroke-linecap': 'round', opacity: 0.55 })) +
    (jewel ? jewels[jewel](color) : '');
  const closed = (lid: string, lashes: string, jewelY: number) =>
    line(lid) +
    lashes +
    (flick ? spike([102, 21, flick[2], flick[3] * 0.7, flick[4] * 0.45]) : '') +
    (jewel ? moved(0, jewelY, jewels[jewel](color)) : '');
  /** Lashes that lie on the cheek, from corner to corner. They are longest where the style has its longest ones. */
  const lowered = times(SHUT_LASHES, (i) => {
    const along = mix(0.07, 0.97, i / (SHUT_LASHES - 1));
    const [x, y] = onLashes(shutLid.lashes, along);
    const near = Math.max(
      ...spikes.map(([at, , wayX, wayY]) => Math.hypot(wayX, wayY) * Math.exp(-(((at - x) / 26) ** 2))),
    );
    const far = 38 + 0.42 * near;
    const angle = mix(-0.5, 1.15, along);
    return spike([x, y, Math.sin(angle) * far, Math.cos(angle) * far, 5.5]);
  });
  const raised = each(spikes, ([x, , wayX, wayY, width]) => {
    const [, y] = onLashes(joyLid.lashes, Math.min(0.97, (x + 100) / 208));
    return spike([x, y, wayX, wayY * 0.55, width]);
  });
  const shut = () => closed('M-100,22 C-60,64 50,72 112,14 C62,62 -50,54 -100,22Z', lowered, 28);
  const joy = () => closed('M-96,44 C-62,-34 62,-40 106,34 C56,-20 -48,-16 -96,44Z', raised, 0);
  return facePicture('lashes', both(open), both(shut), both(joy));
}

const blurred = (deviation: number) =>
  effect(
    `blur${deviation}`,
    (id) =>
      `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${deviation}"/></filter>`,
  );
const LID = 'M-106,36 C-120,-60 -60,-150 20,-152 C96,-150 150,-96 140,-40 C132,0 100,40 60,52 C10,64 -60,60 -106,36Z';

const BELOW_EYE = 'M-70,84 C-30,118 60,122 124,40 C120,88 70,128 6,128 C-40,126 -66,110 -70,84Z';

/** On an open eye the colour is above the lashes, and fades towards them. */
const fadesDown = effect(
  'lidFade',
  (id) =>
    `<mask id="${id}" maskUnits="userSpaceOnUse" x="-230" y="-220" width="460" height="460">` +
    `${box(-230, -220, 460, 460, 0, { fill: downFrom(-118, 20, '#fff', '#fff/.4', '#fff/.12') })}</mask>`,
);

/** A small star of any size. */
function spark([x, y]: Point, fill: string, random: () => number): string {
  const size = 0.22 + random() * random() * 0.7;
  return path(STAR4, {
    transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${size.toFixed(2)})`,
    fill,
    opacity: 0.7 + random() * 0.3,
  });
}
/** Glitter over the lids. */
function glitter(color: string): string {
  const random = seeded(9);
  return times(34, () => {
    const angle = (0.08 + random() * 0.84) * Math.PI;
    const far = 118 + random() * 48;
    return spark([4 - Math.cos(angle) * far, -5 - Math.sin(angle) * far * 0.98], color, random);
  });
}

export interface EyeShadowStyle {
  /** The colours from the inner to the outer corner. */
  readonly colors: readonly string[];
  /** Where the colour is. */
  readonly form: 'lid' | 'wing' | 'halo' | 'crease' | 'under' | 'cloud';
  readonly glitter?: string;
}

/** The opacity of eye shadow. */
const OPACITY = 0.8;

/** The colour on a closed lid: darkest at the lashes, whichever way they bend. */
function downLid({ lashes, bulge }: ShutLid, style: EyeShadowStyle): string {
  const { colors, form, glitter: sparkle } = style;
  const fill = across(...colors);
  /** A place on the lid: `along` from corner to corner, `up` from the lashes to the crease. */
  const placeOn = (along: number, up: number): Point => {
    const [x, y] = onLashes(lashes, along);
    return [x, y - up * bulge * Math.sqrt(Math.sin(Math.PI * along))];
  };
  const edge = (up: number) =>
    Array.from({ length: 13 }, (_, i) => {
      const [x, y] = placeOn(i / 12, up);
      return `${x.toFixed(1)},${y.toFixed(1)}`;
    });
  const band = (low: number, high: number, share: number, softness = 8) =>
    path(`M${[...edge(low), ...edge(high).reverse()].join(' L')}Z`, {
      fill,
      opacity: OPACITY * share,
      filter: blurred(softness),
    });
  const lid = (share = 1) => band(0, 1, 0.55 * share) + band(0, 0.55, 0.6 * share);
  const spot = (along: number, up: number, rx: number, ry: number, attributes: Record<string, string | number>) =>
    oval(...placeOn(along, up), rx, ry, { filter: blurred(9), ...attributes });
  const [inner, middle, outer, [tipX, tipY]] = lashes;
  const forms = {
    lid,
    // The lid continues into the wing, so that there is no line between the two.
    wing: () => downLid({ lashes: [inner, middle, outer, [tipX + 50, tipY - 44]], bulge }, { colors, form: 'lid' }),
    halo: () => lid() + spot(0.5, 0.5, 34, 20, { fill: '#fff', opacity: 0.6 }),
    crease: () => lid(0.6) + band(0.72, 1.12, 0.9, 5),
    under: lid,
    cloud: () =>
      lid(0.5) +
      each([0.12, 0.32, 0.52, 0.72, 0.9], (along) => {
        const color = colors[Math.min(Math.floor(along * colors.length), colors.length - 1)]!;
        return spot(along, 0.7, 36, 28, { fill: color, opacity: OPACITY * 0.8 });
      }),
  };
  const random = seeded(9);
  const sparkles = sparkle
    ? times(22, () => spark(placeOn(0.08 + random() * 0.84, 0.15 + random() * 0.95), sparkle, random))
    : '';
  return forms[form]() + sparkles;
}

/** Eye shadow in three states, like the lashes: whatever is on the lid must move down with it. */
export function eyeShadow(style: EyeShadowStyle) {
  const { colors, form, glitter: sparkle } = style;
  const fill = across(...colors);
  const soft = { fill, opacity: OPACITY, filter: blurred(9) };
  const forms = {
    lid: () => path(LID, soft),
    wing: () =>
      path(
        'M-104,30 C-110,-50 -50,-132 24,-136 C90,-134 150,-112 196,-92 C176,-50 140,0 92,34 C40,52 -50,52 -104,30Z',
        soft,
      ),
    halo: () =>
      path(LID, { ...soft, opacity: OPACITY * 0.9 }) +
      oval(10, -112, 44, 26, { fill: '#fff', opacity: 0.65, filter: blurred(9) }),
    crease: () =>
      path(
        'M-104,20 C-116,-70 -50,-158 30,-158 C110,-154 156,-90 136,-22 C120,-80 80,-122 14,-122 C-40,-120 -84,-76 -104,20Z',
        {
          ...soft,
          filter: blurred(5),
        },
      ) + path(LID, { ...soft, opacity: OPACITY * 0.45 }),
    under: () => path(LID, { ...soft, opacity: OPACITY * 0.8 }),
    cloud: () => each([-70, -20, 34, 88, 124], (x, i) => oval(x, -84 - 26 * Math.sin(i * 0.8) + i * 8, 50, 42, soft)),
  };
  const below = form === 'under' ? path(BELOW_EYE, { fill, opacity: OPACITY * 0.5, filter: blurred(6) }) : '';
  const open = group({ mask: fadesDown }, forms[form]()) + below + (sparkle ? glitter(sparkle) : '');
  const lowered = (lid: ShutLid) => both(() => downLid(lid, style));
  return facePicture(
    'eyeShadow',
    both(() => open),
    lowered(shutLid),
    lowered(joyLid),
  );
}

export type BrowForm = 'soft' | 'straight' | 'arched' | 'thin' | 'round' | 'feather' | 'short';
const brows: Record<BrowForm, string> = {
  soft: 'M-74,10 C-40,-22 20,-36 84,-6 C30,-20 -30,-8 -70,22 C-78,24 -80,16 -74,10Z',
  straight: 'M-76,-4 C-40,-14 30,-20 86,2 C30,2 -30,10 -72,16 C-80,14 -82,0 -76,-4Z',
  arched:
    'M-76,18 C-46,-8 -6,-36 36,-36 C60,-32 80,-14 92,12 C70,-8 50,-18 32,-18 C0,-16 -40,8 -68,30 C-78,32 -82,24 -76,18Z',
  thin: 'M-72,10 C-36,-20 24,-32 82,-2 C28,-20 -30,-10 -68,16 C-72,18 -76,14 -72,10Z',
  round: 'M-70,18 C-46,-30 40,-40 82,8 C78,14 72,12 68,8 C36,-16 -24,-10 -56,24 C-64,30 -74,26 -70,18Z',
  feather:
    'M-78,16 C-54,-14 0,-34 66,-30 C54,-27 46,-24 38,-20 C56,-22 72,-18 88,-10 C74,-12 62,-12 52,-10 C68,-8 82,-2 94,8 ' +
    'C50,-6 -20,0 -62,26 C-74,30 -84,24 -78,16Z',
  short: 'M-56,8 C-46,-18 -6,-26 58,2 C62,5 60,10 54,9 C18,0 -14,8 -38,22 C-52,28 -62,20 -56,8Z',
};
/** Brows with lower inner ends look cross. */
const KIND_TURN = 9;
export const brow = (form: BrowForm, color: string, turn = KIND_TURN) =>
  facePicture(
    'brows',
    both(() => path(brows[form], { fill: color }), 206, 592, turn),
  );

/** The doll's skin, with the light and the shadow of the nose. */
export const faceSkin = facePicture(
  'skin',
  box(-480, -960, 960, 960, 0, { fill: SKIN }) +
    oval(0, -262, 9.6, 4.8, { fill: '#f0a694', opacity: 0.75 }) +
    oval(-3, -292, 7.7, 10.6, { fill: '#fff', opacity: 0.55 }),
);
