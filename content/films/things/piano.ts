/** A piano to dance on: its keys lie on the floor in a curve, and sink where she steps. */
import type { ToneName } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { smooth } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { build, type Thing } from '../language/things';
import { block, moved } from './forms';

/**
 * Builds a row of white keys, each on its own bone, in a case whose parts are all on the frame
 * bone. The names in `keys` tie both halves together: floorPiano puts shapes on those bones, and
 * pianoPlays moves the same bones by their path. LIT needs a colour for each key, so it must grow
 * with KEYS.
 */
const KEYS = 8;
/** The middle of each white key, from the left. */
export const keyAt = (key: number) => (key - (KEYS - 1) / 2) * 0.3;
const keys = Array.from({ length: KEYS }, (_, i) => `key${i}`);
const bones = {
  frame: ROOT,
  ...Object.fromEntries(keys.map((name, i) => [name, { place: v(keyAt(i), 0, 0), parent: 'frame' }])),
};
const LIT = ['rose', 'gold', 'mint', 'sky', 'lilac', 'pink', 'mint', 'rose'] as const;

export const floorPiano = (tone: ToneName): Thing =>
  build(tone, { height: 0.2, middle: 0.1, bones }, (ramps) => {
    const white = keys.flatMap((name, i) => [
      ramps
        .paint('white', moved(block(0.285, 0.1, 1.15, 0.025), keyAt(i), 0, 0.1))
        .bold(3)
        .on(name),
      ramps.paint(LIT[i]!, moved(block(0.17, 0.02, 0.17, 0.01), keyAt(i), 0.092, 0.5)).on(name),
    ]);
    // Half a step of 0.3 puts each black key over the gap after white key i. As on a real piano,
    // there is none after the third and the seventh. On the frame, they stay still while white
    // keys sink.
    const black = [0, 1, 3, 4, 5].map((i) =>
      ramps
        .paint('dark', moved(block(0.15, 0.1, 0.62, 0.03), keyAt(i) + 0.15, 0.07, -0.16))
        .bold(3)
        .on('frame'),
    );
    const back = ramps
      .paint('body', moved(block(2.62, 0.24, 0.2, 0.05), 0, 0, -0.6))
      .bold(3)
      .on('frame');
    const sides = [1, -1].map((side) =>
      ramps
        .paint('body', moved(block(0.12, 0.18, 1.36, 0.04), side * 1.27, 0, 0.02))
        .bold(3)
        .on('frame'),
    );
    return [...white, ...black, back, ...sides];
  });

/** The keys sink one after the other, each for a moment. */
export const pianoPlays = (order: readonly number[], every: number) =>
  motion(order.length * every, (t) =>
    Object.fromEntries(
      keys.map((name, key) => {
        // `beat` is 0 when its step begins: with four steps and t at 0.5, step 2 is at 0 and step
        // 1 at 1. A key is fully down from 0.1 to 0.7 and up at 1.1, so neighbours overlap. If a
        // key occurs twice, the deeper press counts.
        const press = order.reduce((deepest, each, step) => {
          const beat = t * order.length - step;
          return each === key ? Math.max(deepest, smooth(-0.15, 0.1, beat) * (1 - smooth(0.7, 1.1, beat))) : deepest;
        }, 0);
        return [`frame/${name}`, { place: [keyAt(key), -0.045 * press, 0] } as const];
      }),
    ),
  );
