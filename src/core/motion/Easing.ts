/*
 * Offers named curves that turn the progress of a movement into the share of the distance covered.
 * The slow-start forms are written as formulas, and `out`, `inOut` and `outIn` derive further
 * forms from them by mirroring and halving. The curves keep no state, so movements can share them.
 */
import { Mathf } from '../tools/Mathf';

/** A curve from the progress of a movement to the share of the distance, both from 0 to 1. */
export type Easing = (progress: number) => number;

const OVERSHOOT = 1.70158;
const ELASTIC_PERIOD = 0.3;

const quadIn: Easing = (t) => t ** 2;
const cubicIn: Easing = (t) => t ** 3;
const quartIn: Easing = (t) => t ** 4;
const quintIn: Easing = (t) => t ** 5;
const sineIn: Easing = (t) => 1 - Math.cos((t * Math.PI) / 2);
/**
 * The formula gives 2 ** -10 at 0, about 0.001, so 0 is handled apart to start without a jump.
 */
const expoIn: Easing = (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1)));
const circIn: Easing = (t) => 1 - Math.sqrt(1 - t ** 2);
/**
 * Negative below t = 1.70158 / 2.70158, about 0.63, so the target first moves backwards.
 */
const backIn: Easing = (t) => t ** 2 * ((OVERSHOOT + 1) * t - OVERSHOOT);
const bounceIn: Easing = (t) => 1 - Mathf.bounceLogic(1 - t);
const elasticIn: Easing = (t) =>
  t === 0 || t === 1
    ? t
    : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1 - ELASTIC_PERIOD / 4) * 2 * Math.PI) / ELASTIC_PERIOD);

/** Reverses a curve, so that it is slow at its end instead of its start. */
const out =
  (ease: Easing): Easing =>
  (t) =>
    1 - ease(1 - t);
/**
 * Both halves meet at 0.5: `quadInOut` gives 0.125 at 0.25 and 0.875 at 0.75.
 */
const inOut =
  (ease: Easing): Easing =>
  (t) =>
    t < 0.5 ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;
/**
 * Slows down towards the middle and then speeds up: `quadOutIn` gives 0.375 at 0.25 and 0.625 at
 * 0.75.
 */
const outIn =
  (ease: Easing): Easing =>
  (t) =>
    t < 0.5 ? out(ease)(2 * t) / 2 : ease(2 * t - 1) / 2 + 0.5;

export const Easing = {
  // Stays 0 even at the end, so numbers changed with it keep their start values.
  constant: () => 0,
  linear: (t) => t,
  smooth: (t) => {
    const share = Mathf.clamp01(t);
    return share ** 2 * (3 - 2 * share);
  },

  quadIn,
  quadOut: out(quadIn),
  quadInOut: inOut(quadIn),
  quadOutIn: outIn(quadIn),
  cubicIn,
  cubicOut: out(cubicIn),
  cubicInOut: inOut(cubicIn),
  cubicOutIn: outIn(cubicIn),
  quartIn,
  quartOut: out(quartIn),
  quartInOut: inOut(quartIn),
  quartOutIn: outIn(quartIn),
  quintIn,
  quintOut: out(quintIn),
  quintInOut: inOut(quintIn),
  quintOutIn: outIn(quintIn),
  sineIn,
  sineOut: out(sineIn),
  sineInOut: inOut(sineIn),
  sineOutIn: outIn(sineIn),
  bounceIn,
  bounceOut: out(bounceIn),
  bounceInOut: inOut(bounceIn),
  bounceOutIn: outIn(bounceIn),
  expoIn,
  expoOut: out(expoIn),
  expoOutIn: outIn(expoIn),
  circIn,
  circOut: out(circIn),
  circOutIn: outIn(circIn),
  elasticIn,
  elasticOut: out(elasticIn),
  elasticOutIn: outIn(elasticIn),
  backIn,
  backOut: out(backIn),
  backOutIn: outIn(backIn),
} as const satisfies Readonly<Record<string, Easing>>;
