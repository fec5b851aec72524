/** The head of the lucky cat and the faces that it makes, drawn about the middle of the head. */
import { pale, rich, star } from '../../art/motifs';
import { at, disc, down, downFrom, oval, path, round } from '../../art/svg';
import { both, fill, inside, line, soft, stroke, symmetric } from '../../people/pen';
import { apricot, fur, INK, mauve, OUTLINE, pad } from './colors';

/**
 * Only the right half is listed, from 0,-86 at the top to the chin at 0,80; symmetric supplies the
 * left. The notch at 116,29 between the points 131,20 and 128,45 makes two tufts of fur on the
 * cheek.
 */
const HEAD = symmetric(
  'M0,-86 C62,-86 106,-66 119,-24 C122,-10 123,6 131,20 C127,26 121,29 116,29 C119,37 123,42 128,45 C119,52 109,53 101,53 C78,76 38,80 0,80',
);

/**
 * The two patches run past the head's edge, so inside has to cut them to HEAD, and the outline
 * comes last to cover the cut. Each patch has the colour of the ear on its side.
 */
export const head = () =>
  fill(HEAD, down(fur.light, fur.light, fur.main, fur.deep)) +
  inside(
    HEAD,
    fill(
      'M-130,-90 H-14 C-10,-62 -22,-40 -44,-34 C-66,-28 -72,-8 -96,-2 L-130,0Z',
      downFrom(-80, 0, apricot.light, apricot.main),
    ),
    fill(
      'M130,-90 H44 C40,-70 50,-56 66,-50 C82,-44 88,-28 104,-24 L130,-20Z',
      downFrom(-80, -10, mauve.light, mauve.main),
    ),
    soft(5, oval(0, 84, 84, 14, { fill: fur.deep })),
    soft(6, oval(-26, -66, 34, 9, { fill: '#fff', opacity: 0.65 })),
  ) +
  line(HEAD, fur.line, OUTLINE);

/**
 * Left open at the bottom: the fill closes it with Z, while the line leaves the bottom edge
 * without a stroke.
 */
const EAR = 'M-34,26 C-33,-8 -16,-50 2,-58 C13,-62 22,-54 28,-40 C37,-18 41,4 40,30';
/** An ear, drawn around its root; its bottom edge lies behind the head. The left one is mirrored by its bone. */
export const ear = (side: 'left' | 'right') => {
  const tone = side === 'left' ? apricot : mauve;
  return (
    fill(`${EAR}Z`, down(tone.light, tone.main, tone.main)) +
    fill('M-19,26 C-17,0 -6,-30 5,-38 C12,-40 18,-30 22,-18 C27,-4 28,12 27,28Z', pale(pad)) +
    fill('M-19,26 C-17,8 -12,-6 -6,-16 C-4,-2 0,8 8,14 C4,20 0,24 -2,28Z', '#fff', 0.85) +
    line(EAR, fur.line, OUTLINE)
  );
};

/**
 * The nose belongs to this drawing too, outside both because it sits in the middle. The whiskers
 * reach x 137, beyond the head's outline, so they must not be clipped to it.
 */
export const cheeks = () =>
  both(
    oval(82, 36, 22, 14, { fill: round(['#ff7f9f/.75', '#ff8fa8/.45', '#ff9db0/0']) }),
    fill(stroke('101,23 118,18 137,18', 2.6, { belly: 0.2, root: 0.6 }), fur.line, 0.8),
    fill(stroke('101,34 119,35 136,40', 2.6, { belly: 0.2, root: 0.6 }), fur.line, 0.8),
  ) +
  path('M-7,17 C-4,14.6 4,14.6 7,17 C7.6,21 3,25 0,25.6 C-3,25 -7.6,21 -7,17Z', {
    fill: rich(pad),
    stroke: pad.line,
    'stroke-width': 1.4,
  }) +
  oval(-2, 18.4, 2.2, 1.1, { fill: '#fff', opacity: 0.9 });

/** An open eye: a dark drop with lights in it. */
function openEye(lights: 'calm' | 'stars', side: 1 | -1): string {
  const white = { fill: '#fff' };
  const iris =
    oval(0, 0, 22, 26, { fill: down('#3a1c5e', '#54309a', '#3f8fd8', '#84ebe6'), stroke: INK, 'stroke-width': 3.4 }) +
    oval(0, 15, 14, 8, { fill: round(['#e4fff6', '#b4fbf0/.7', '#b4fbf0/0']) }) +
    oval(0, -2, 9.5, 13, { fill: '#2c1250', opacity: 0.75 });
  // The lights ignore the side: the large one sits at the upper left of both eyes, as if from a
  // single lamp.
  const shine =
    lights === 'stars'
      ? star(0, 0, 40, { fill: '#fff3a0', stroke: '#ffb03a', 'stroke-width': 9 }) + disc(-7, -15, 3.4, white)
      : oval(-7, -11, 8.4, 9, white) + disc(8, 8, 4, white) + disc(-11, 6, 2.2, white);
  const lid = fill(stroke('-26,-3 -19,-19 0,-27 19,-19 26,-3', 6.4, { root: 0.3 }), INK);
  // The side turns the lashes outwards: for the left eye, -1 gives M-22,-12 l-9,-6, which leads
  // away from the nose.
  const lashes = line(`M${side * 22},-12 l${side * 9},-6 M${side * 24},-3 l${side * 10},-2`, INK, 3.4);
  return iris + shine + lid + lashes;
}
const wideEye = () =>
  oval(0, 0, 25, 28, { fill: '#fff', stroke: INK, 'stroke-width': 3.8 }) +
  oval(0, 2, 12, 14, { fill: down('#3a1c5e', '#54309a', '#3f8fd8') }) +
  oval(-4, -4, 4.6, 5, { fill: '#fff' });

const arch = (d: string) => line(d, INK, 5);
const SPIRAL = 'M0,0 C3,-3 7,2 3,6 C-3,11 -11,4 -9,-4 C-6,-14 9,-15 14,-4 C18,8 8,18 -3,17';

/**
 * Drawn about the middle of the eye, with side -1 for the left and 1 for the right. The names
 * become parts of drawing names in cat.ts, where blinking relies on half and shut, and the opening
 * face on open.
 */
export const EYES = {
  open: (side) => openEye('calm', side),
  wide: wideEye,
  starry: (side) => openEye('stars', side),
  half: (side) => {
    // The lid hangs down at its outer end; otherwise the cat would look angry.
    const lid = side > 0 ? '-26,-2 -13,-8 2,-7 15,0 26,11' : '-26,11 -15,0 -2,-7 13,-8 26,-2';
    // The area below the lid, to which the open eye is cut. For the right eye it runs M-26,40 V-2
    // L-26,-2 L-13,-8 and on to L26,11 V40Z, so the number after V must stay equal to the first y
    // of the lid.
    const open = `M-26,40 V${side > 0 ? -2 : 11} L${lid.replaceAll(' ', ' L')} V40Z`;
    return inside(open, openEye('calm', side)) + fill(stroke(lid, 6.5, { root: 0.4 }), INK);
  },
  shut: (side) => arch('M-18,2 Q0,15 18,2') + line(`M${side * 14},7 l${side * 7},4`, INK, 3.2),
  smiling: () => arch('M-19,8 Q0,-17 19,8'),
  squeezed: (side) => arch(side > 0 ? 'M14,-12 L-12,0 L14,12' : 'M-14,-12 L12,0 L-14,12'),
  // The left spiral is turned by 60 degrees instead of mirrored, so both wind the same way.
  dizzy: (side) => at(0, 0, 1.12, side > 0 ? 0 : 60, line(SPIRAL, INK, 4)),
} as const satisfies Record<string, (side: 1 | -1) => string>;
export type CatEye = keyof typeof EYES;

/**
 * The tongue's middle lies just above the lowest point of the mouth, at 22 of 24 for the grin, so
 * clipping leaves only its upper part visible.
 */
const maw = (shape: string, tongueY: number) =>
  fill(shape, down('#a52a52', '#d84f74')) +
  inside(shape, oval(0, tongueY, 12, 10, { fill: '#ff9db2' })) +
  line(shape, INK, 3.2);
const LIPS = 'M-19,-3 C-17,8 -4,8 0,-2 C4,8 17,8 19,-3';

/** About the middle of the mouth, just below the nose. */
export const MOUTHS = {
  smile: () => line(LIPS, INK, 3.8),
  grin: () =>
    maw('M-13,3 C-8,6 -3,3 0,-1 C3,3 8,6 13,3 C14,17 8,24 0,24 C-8,24 -14,17 -13,3Z', 22) + line(LIPS, INK, 3.8),
  round: () => maw('M0,0 C7,0 10,5 10,11 C10,18 6,22 0,22 C-6,22 -10,18 -10,11 C-10,5 -7,0 0,0Z', 21),
  blep: () =>
    path('M-7,3 C-8,15 8,15 7,3 Q3,6 0,-1 Q-3,6 -7,3Z', {
      fill: down('#ff9db2', '#ff7f9c'),
      stroke: INK,
      'stroke-width': 2.6,
    }) + line(LIPS, INK, 3.8),
  // Each t repeats the wave upside down. Four pieces of 9 lead from -18 to 18, which keeps the
  // mouth centred.
  wavy: () => line('M-18,7 q4.5,-8 9,0 t9,0 t9,0 t9,0', INK, 3.8),
  yawn: () => maw('M0,-1 C12,-1 17,8 17,17 C17,27 9,31 0,31 C-9,31 -17,27 -17,17 C-17,8 -12,-1 0,-1Z', 30),
} as const satisfies Record<string, () => string>;
export type CatMouth = keyof typeof MOUTHS;
