/**
 * The body of the lucky cat, which sits and shows its soles. Each limb is drawn about its joint, the right one only.
 */
import { drawn } from '../../art/items/drawn';
import { pale } from '../../art/motifs';
import { at, down, each, oval, path, ring, round } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { fill, inside, line, soft, symmetric } from '../../people/pen';
import { apricot, fur, OUTLINE, pad } from './colors';

const outlined = (shape: string) => line(shape, fur.line, OUTLINE);
/** Lit from above, and rosy where it turns away. */
const furry = () => down(fur.light, fur.main, fur.main, fur.deep);

const TRUNK = symmetric('M0,-150 C48,-150 76,-134 94,-106 C114,-72 120,-40 106,-16 C94,4 46,6 0,6');

/** The trunk is drawn about the ground below it. */
export const trunk = () =>
  fill(TRUNK, furry()) +
  inside(
    TRUNK,
    soft(7, oval(0, -150, 100, 42, { fill: fur.deep, opacity: 0.9 })),
    soft(9, oval(0, -52, 62, 46, { fill: '#fff' })),
    soft(8, oval(0, 8, 96, 14, { fill: fur.deep })),
  ) +
  outlined(TRUNK);

/** The pads of a paw or a foot. */
const beans = (y: number, size: number) =>
  at(
    1,
    y,
    size,
    0,
    path('M0,12 C-7,17 -17,13 -15,4 C-13,-5 -7,-6 0,-9 C7,-6 13,-5 15,4 C17,13 7,17 0,12Z', {
      fill: pale(pad),
    }),
    each([-18, -6.5, 6.5, 18], (toe, index) => oval(toe, index % 3 === 0 ? -9 : -17, 5, 6.2, { fill: pale(pad) })),
    oval(-5, 0, 3.4, 2.2, { fill: '#fff', opacity: 0.8 }),
  );

const SOLE = 'M-33,4 C-35,-20 -18,-31 2,-31 C24,-31 37,-16 34,6 C31,24 -31,24 -33,4Z';
/** A hind foot, about the middle of its sole. */
export const foot = () => fill(SOLE, furry()) + outlined(SOLE) + beans(-1, 1.02);

/** From the shoulder to the wrist. */
export const WRIST = -56;
const ARM = 'M-26,-6 C-27,-24 -27,-40 -25,-56 A25,25 0 0 1 25,-56 C29,-40 32,-14 27,6';
/** The lifted arm, from the shoulder upwards to the wrist. */
export const liftedArm = () => fill(`${ARM} C16,30 -20,26 -26,-6Z`, fur.main) + outlined(ARM);

const PAW = 'M-25,4 C-37,-6 -37,-32 -27,-43 C-19,-53 -9,-55 0,-54 C10,-56 22,-53 29,-43 C38,-30 37,-5 25,4';
/** The paw that beckons, from the wrist upwards. */
export const paw = () =>
  fill(`${PAW} C16,12 -16,12 -25,4Z`, down(fur.light, fur.main, fur.main)) + outlined(PAW) + beans(-20, 1.25);

const HOLDING = 'M-22,-22 C-36,-8 -36,12 -27,24 C-16,36 10,35 17,19 C23,3 20,-14 14,-26';
/** The arm that holds the coin, from its shoulder down. */
export const holdingArm = () =>
  fill(`${HOLDING} C4,-44 -14,-40 -22,-22Z`, down(fur.main, fur.main, fur.deep)) +
  outlined(HOLDING) +
  line('M-12,30 V20 M1,31 V20', fur.line, 2.4);

const TAIL_RADIUS = 20;
/** From joint to joint. */
export const TAIL_STEP = 23;
const tube = (radius: number) =>
  `M${-radius},0 V${-TAIL_STEP} A${radius},${radius} 0 0 1 ${radius},${-TAIL_STEP} V0 A${radius},${radius} 0 0 1 ${-radius},0Z`;
/**
 * A piece of the tail from its joint upwards. The edges of all pieces lie behind their fur, so the joints are
 * invisible.
 */
export const tail = {
  edge: () => fill(tube(TAIL_RADIUS + OUTLINE), fur.line),
  fur: () => fill(tube(TAIL_RADIUS), fur.main),
  tip: () => fill(tube(TAIL_RADIUS), apricot.main),
};

export const coin = () => ring(0, 0, 43, tones.gold.line, 2 * OUTLINE) + drawn.coin();

export const shadow = () => oval(0, 0, 122, 17, { fill: round(['#6d48a8/.42', '#6d48a8/.28', '#6d48a8/0']) });
