/** The head and everything that shows a mood. It is drawn around the middle of the head: the chin is at y 57. */
import type { Point } from '../../src/tables/types';
import { edged, heart, star4 } from '../art/motifs';
import { at, disc, down, downFrom, group, mirrored, moved, oval, path, round, times } from '../art/svg';
import { mix, type Tone } from '../kit/theme/color';
import { along, both, curve, fill, inside, line, pointsOf, soft, stroke, symmetric, textOf } from './pen';

export const FACE = symmetric('M0,-66 C36,-66 61,-48 61,-10 C61,4 62,17 57,29 C50,46 24,57 0,57');
/**
 * The inner edge, at x 55 to 56, lies within FACE. head paints the ears before the face, which
 * hides that edge.
 */
const EAR = 'M56,8 C64,0 72,6 70,16 C69,25 62,30 55,28Z';

/** The middle of the right eye. */
export const EYE: Point = [28.5, 15];
export const MOUTH: Point = [0, 41];
/**
 * Applied by openEye alone; closed lids are drawn at their own size.
 */
const EYE_SIZE = 1.06;

/** The top lid of the right eye, from the nose outwards, and how many lashes it has. */
export const eyeShapes = {
  round: { lid: '-16,0 -11,-12.5 1,-17.5 12,-13.5 18,-2', lashes: 3 },
  almond: { lid: '-16,3 -10,-10 2,-15 13,-13.5 19,-7', lashes: 3 },
  gentle: { lid: '-16,-3 -10,-13.5 1,-15.5 12,-10.5 18.5,2', lashes: 2 },
  bright: { lid: '-15,-2 -10,-12.5 1,-15.5 11,-13.5 17.5,-4', lashes: 0 },
  calm: { lid: '-15,-2 -9,-10 2,-12 11,-11 18,-5', lashes: 0 },
} as const;

export interface FaceLook {
  readonly skin: Tone;
  readonly hair: Tone;
  readonly iris: Tone;
  /**
   * Closed eyes have lids of their own and take just the number of lashes from it.
   */
  readonly eyeShape: keyof typeof eyeShapes;
  /**
   * Leaves out the hatching, the eye shadow and the lower lip, pales the cheeks, thins the lid
   * line and thickens the brows. The number of lashes depends on eyeShape instead.
   */
  readonly isBoy: boolean;
}

/** `shade` is the shape of the hair in front of the forehead. */
export function head({ skin }: FaceLook, shade: string): string {
  const ear =
    fill(EAR, skin.main) + fill('M60,12 C65,8 67,14 64,21 L59,23Z', skin.deep, 0.8) + line(EAR, skin.line, 1.3);
  // The hair's shape is moved 5 down before it is filled, so that its shadow shows below the
  // fringe once hair covers the rest. The outline comes last, over the edge of the shadow.
  return (
    both(ear) +
    fill(FACE, round([skin.light, skin.light, skin.main, mix(skin.main, skin.deep, 0.5)], 0.5, 0.58, 0.66)) +
    inside(FACE, moved(0, 5, fill(shade, skin.deep, 0.75))) +
    line(FACE, skin.line)
  );
}

/** Cheeks and nose. */
export function cheeks({ skin, isBoy }: FaceLook): string {
  const glow = oval(38, 36, 15, 9, {
    fill: round(['#ff7f9f/.62', '#ff8fa8/.4', '#ff9db0/0']),
    opacity: isBoy ? 0.6 : 1,
  });
  const hatching = times(3, (index) => line(`M${35 + index * 4},34.5 l-1.6,3.6`, '#f8708f', 0.9, { opacity: 0.5 }));
  const nose = oval(0.5, 31, 1.5, 1, { fill: skin.line, opacity: 0.6 }) + oval(-0.3, 28.6, 1.3, 1, { fill: '#fff' });
  // The glow is mirrored, but the hatching is shifted by 76, twice the cheek's x of 38, so that
  // its strokes lean the same way on both sides.
  return both(glow) + (isBoy ? '' : hatching + moved(-76, 0, hatching)) + nose;
}

const lashColor = ({ hair }: FaceLook) => mix(hair.line, '#3c1838', 0.72);

interface Gaze {
  /** How far down the lid has come at a distance from the middle of the eye. */
  readonly lidAt?: (x: number) => number;
  readonly irisSize?: number;
  /**
   * Stars replace the usual lights, while tears are added to them and also put water along the
   * lower lid.
   */
  readonly lights?: 'stars' | 'tears';
}

function iris({ iris: tone }: FaceLook, { lights }: Gaze): string {
  const rays = times(7, (index) =>
    at(0, 1, 1, (index - 3) * 21, line('M0,9.5 V13.5', tone.light, 0.8, { opacity: 0.7 })),
  );
  const white = { fill: '#fff' };
  const shine =
    lights === 'stars'
      ? star4(0, 0, 23, '#fff6b8') + star4(0, 0, 14) + star4(7, 9, 7) + disc(-7, -7, 2.2, white)
      : at(-5, -5.5, 1, -25, oval(0, 0, 5, 4.4, white)) +
        disc(6.2, 7, 2.2, white) +
        disc(-7.5, 3, 1.1, white) +
        star4(5.5, -4, 5, '#fff', 0.9);
  const tears = oval(-2, 10, 4, 2.2, white) + disc(5, -6, 2.6, white);
  return (
    oval(0, 1, 13, 15.8, {
      fill: down(tone.line, tone.deep, tone.main, tone.main),
      ...edged(tone, 1.2),
    }) +
    oval(0, 10, 10.5, 6.5, { fill: round([tone.light, `${tone.light}/.75`, `${tone.light}/0`]) }) +
    rays +
    oval(0, 0, 6.2, 7.8, { fill: down(mix(tone.line, '#2a1240', 0.5), tone.line, tone.deep) }) +
    shine +
    (lights === 'tears' ? tears : '')
  );
}

/** Lashes that grow from the outer part of a lid: upwards for 1, downwards for -1. */
function lashes(look: FaceLook, lid: readonly Point[], direction: 1 | -1): string {
  return times(eyeShapes[look.eyeShape].lashes, (index) => {
    // The roots sit at 0.95, 0.8 and 0.65 of the lid, from the outer corner inwards. A count of 0
    // draws none.
    const [x, y] = along(lid, 0.95 - index * 0.15);
    const lash = stroke('-1,0 3.5,0 7.5,-2.6', 3.2 - index * 0.3, { belly: 0.1, root: 1, blunt: 1.3 });
    // SVG applies this from right to left: the lash is turned by -8, -30 or -52, then flipped for
    // direction -1, and last moved to its root. Moving it first would let the turn swing it away
    // from the lid.
    const transform = `translate(${x} ${y}) scale(1 ${direction}) rotate(${-8 - index * 22})`;
    return group({ transform }, fill(lash, lashColor(look)));
  });
}

/** The lights of both eyes are on the same side, so the left eye is not simply the mirrored right one. */
function openEye(look: FaceLook, gaze: Gaze, side: 1 | -1): string {
  // -99 lies above all the lids, so without lidAt the eye shape keeps its own points.
  const { lidAt = () => -99, irisSize = 1, lights } = gaze;
  // y grows downwards, so max picks the lower of eye shape and gaze. For half on a round eye the
  // top point 1,-17.5 drops to about -4.5, while the corner 18,-2 stays, as the gaze is at -2.01
  // there.
  const lid = pointsOf(eyeShapes[look.eyeShape].lid).map(([x, y]): Point => [x, Math.max(y, lidAt(x))]);
  const lidLine = textOf(lid);
  // The lower edge returns to the lid's first point after the gaze has moved it, so the white
  // closes without a step.
  const shape = `M${curve(lidLine)} C18.5,10 12,17 1,17 C-9,17 -15.5,12 ${textOf(lid.slice(0, 1))}Z`;
  const ink = lashColor(look);
  // Mirrored here and again by the group that is returned, so for side -1 the two cancel out: a
  // light at x -5 goes to 5 and back to the left. Outline and lashes are mirrored once.
  const eyeball = group({ transform: `scale(${side * irisSize} ${irisSize})` }, iris(look, gaze));
  const water = fill('M-16,11 Q-8,8.5 0,12 T18,9 V20 H-16Z', '#bfeaff', 0.8);
  const eyeShadow = soft(1.6, moved(1.5, -3.2, fill(stroke(lidLine, 7), mix(look.iris.main, '#ff8fb8', 0.7), 0.45)));
  const eye =
    (look.isBoy ? '' : eyeShadow) +
    fill(shape, '#fff') +
    inside(
      shape,
      eyeball,
      line(`M${curve(lidLine)}`, '#5a3a9a', 9, { opacity: 0.2 }),
      lights === 'tears' ? water : '',
    ) +
    fill(stroke('-8,16 1,17.4 10,15.2 15.5,10', 1.3), mix(ink, look.skin.line, 0.5)) +
    fill(stroke(lidLine, look.isBoy ? 3.6 : 4.6, { belly: 0.62, root: 0.1, blunt: 4 }), ink) +
    moved(0, -5, fill(stroke(textOf(lid.slice(1, 4)), 1), look.skin.line, 0.7)) +
    lashes(look, lid, 1);
  return group({ transform: `scale(${side * EYE_SIZE} ${EYE_SIZE})` }, eye);
}

function closedEye(look: FaceLook, lid: string, direction: 1 | -1): string {
  return (
    fill(stroke(lid, 4, { belly: 0.6, root: 0.25, blunt: 4 }), lashColor(look)) + lashes(look, pointsOf(lid), direction)
  );
}

/**
 * The lid formulas take x with the nose at about -16. There cross gives -3.2, against -15.5 at 18,
 * so the lid is low at the nose; wet slopes the other way, from -16.5 to -8.
 */
const GAZES = {
  open: {},
  wide: { irisSize: 0.76 },
  half: { lidAt: (x) => -4.5 + (x * x) / 130 },
  cross: { lidAt: (x) => -9 - x * 0.36 },
  wet: { lidAt: (x) => -12.5 + x * 0.25, lights: 'tears' },
  starry: { lights: 'stars' },
} as const satisfies Record<string, Gaze>;

const CLOSED_EYES = {
  shut: (look) => closedEye(look, '-15,4 -8,9 1,10.5 10,8.5 16,3.5', -1),
  smiling: (look) => closedEye(look, '-14,7 -8,-1 1,-4 10,-1 16,6', 1),
  squeezed: (look) => line('M13,-7 Q2,-2 -11,5 Q2,6 14,11', lashColor(look), 3.6),
} as const satisfies Record<string, (look: FaceLook) => string>;

export type Eye = keyof typeof GAZES | keyof typeof CLOSED_EYES;
/**
 * Narrows the type for both branches in eye: once it fails, kind can be nothing but a key of
 * CLOSED_EYES. The two tables must not share a name, or the open eye would win.
 */
export const isOpen = (eye: Eye): eye is keyof typeof GAZES => eye in GAZES;

/** One eye around its own middle: the right one for side 1, the left one for -1. */
export function eye(look: FaceLook, kind: Eye, side: 1 | -1): string {
  if (isOpen(kind)) return openEye(look, GAZES[kind], side);
  return side === 1 ? CLOSED_EYES[kind](look) : mirrored(CLOSED_EYES[kind](look));
}

/**
 * Given in the coordinates of the head, unlike the eyes, and from the nose outwards. cross rises
 * from -4 to -15, while worried is highest at the nose.
 */
const BROWS = {
  calm: '17,-12 28,-15.5 41,-12.5',
  raised: '17,-16 28,-21 41,-17',
  worried: '15,-18 26,-13 40,-10.5',
  cross: '13,-4 26,-10 40,-15',
} as const;
export type Brows = keyof typeof BROWS;

/** Brows shine through the fringe. */
export const brows = ({ hair, isBoy }: FaceLook, kind: Brows) =>
  both(fill(stroke(BROWS[kind], isBoy ? 3.4 : 2.3, { belly: 0.3, root: 0.5 }), hair.line, 0.8));

const LIP = '#c2506a';
/**
 * The tongue's centre is 5 below tongueY and it reaches 6 up, so its top is at tongueY - 1. Tongue
 * and teeth may be wider than the opening, as they are drawn inside shape.
 */
function openMouth(shape: string, tongueY: number, hasTeeth = false): string {
  const tongue = oval(0, tongueY + 5, 7.5, 6, { fill: '#ff93a6' });
  const teeth = hasTeeth ? path('M-12,-6 H12 V-1.2 Q0,1.2 -12,-1.2Z', { fill: '#fff' }) : '';
  return fill(shape, down('#b13558', '#e05a78')) + inside(shape, tongue, teeth) + line(shape, '#b2445f', 1.1);
}
const closedMouth = (through: string) => fill(stroke(through, 2, { root: 0.5, blunt: 6 }), LIP);
const lowerLip = (y: number) =>
  oval(0, y, 4.6, 2.6, { fill: round(['#ff8aa2', '#ff8aa2/.7', '#ff8aa2/0']) }) +
  oval(-1, y, 1.2, 0.6, { fill: '#fff', opacity: 0.8 });

/**
 * Drawn around 0,0, so a caller has to move them to MOUTH. Only smile and pout read the look.
 */
const MOUTHS = {
  smile: ({ isBoy }) => (isBoy ? '' : lowerLip(4)) + closedMouth('-7.5,-1.5 -4,1.4 0,2.2 4,1.4 7.5,-1.5'),
  smirk: () => closedMouth('-6,1.5 -1,2.2 4,0.8 8,-2.8'),
  pout: ({ isBoy }) => (isBoy ? '' : lowerLip(3.6)) + closedMouth('-6,3.5 -3,1 0,0.3 3,1 6,3.5'),
  wavy: () => line('M-8,2.5 q2,-3.5 4,-1 t4,0 t4,0 t4,1', LIP, 1.6),
  munch: () => line('M-7,0 q3,4.5 7,0.5 q4,4 7,-0.5', LIP, 1.6),
  ajar: () => openMouth(symmetric('M0,-0.8 Q4,-0.8 5.8,-1.6 C6,3 3,5.2 0,5.2'), 2),
  grin: () => openMouth(symmetric('M0,-1.8 Q6,-1.8 9,-3.2 C9.6,4 5,9.4 0,9.4'), 3.5, true),
  round: () => openMouth(symmetric('M0,-3 C3,-3 4.8,0 4.8,3 C4.8,6.6 2.6,8.6 0,8.6'), 4),
  wail: () => openMouth(symmetric('M0,-3.5 C6,-3.5 10,1 10,6.5 C10,10 5,8 0,8'), 3, true),
  // The tongue comes first, so that the lip line runs over its flat upper edge.
  tongue: () => openMouth('M-4,2 V6 C-4,12 5,12 5,6 V2Z', 1.5) + line('M-8,3 q4,-3 8,-1.2 t8,0.6', LIP, 1.7),
} as const satisfies Record<string, (look: FaceLook) => string>;
export type Mouth = keyof typeof MOUTHS;
export const mouth = (look: FaceLook, kind: Mouth) => MOUTHS[kind](look);

const DROP = 'M0,-8 C3,-3 6,0 6,3.5 C6,7 3,9 0,9 C-3,9 -6,7 -6,3.5 C-6,0 -3,-3 0,-8Z';
export const drop = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    size,
    turn,
    fill(DROP, down('#e6f7ff', '#8fd0ff')),
    line(DROP, '#5a9be8', 1),
    oval(-2, 3, 1.3, 2, { fill: '#fff' }),
  );

/** What a mood draws over the cheeks. */
export const FLUSHES = {
  tears: () =>
    both(
      fill(
        'M25,23 Q33,22 40,25 C43,33 44,40 42,45 Q36,51 29,52 C29,42 28,32 25,23Z',
        downFrom(22, 52, '#9fdcff', '#c9eeff/.6'),
      ),
      line('M32,27 Q35,35 35,43', '#fff', 1.6),
      drop(56, 22, 0.62, -115),
    ),
  // Not mirrored, so a single tear hangs on the right cheek.
  tear: () => drop(43, 35, 0.62, -8),
  blush: () =>
    both(
      oval(37, 35, 18, 11, { fill: round(['#ff5f8a/.65', '#ff6f93/.4', '#ff6f93/0']) }),
      heart(41, 35, 7, { fill: '#fff', opacity: 0.85 }),
    ),
} as const;
export type Flush = keyof typeof FLUSHES;
