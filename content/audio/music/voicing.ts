import type { Chord } from './chord';

/**
 * Chooses the keys for a chord near `centre`, so that each voice moves as little as possible from the previous chord.
 */
export function voiced(chord: Chord, voices: number, centre: number, before?: number[]): number[] {
  const needed = thinned(chord.tones, voices);
  let best: number[] = [];
  let least = Infinity;
  for (let low = centre - 9; low <= centre + 3; low++) {
    if (!needed.includes(low % 12)) continue;
    const keys = stack(low, needed, voices);
    const middle = keys.reduce((sum, key) => sum + key, 0) / keys.length;
    const travel = before ? keys.reduce((sum, key, i) => sum + Math.abs(key - (before[i] ?? key)), 0) : 0;
    const cost = travel + Math.abs(middle - centre) * 0.8 + rubs(keys) * 12;
    if (cost < least) [best, least] = [keys, cost];
  }
  return best;
}

/**
 * Drops tones until there are enough voices. The bass already has the root, and the fifth matters little; the third and
 * the added tones give the colour.
 */
function thinned(tones: number[], voices: number): number[] {
  if (tones.length <= voices) return tones;
  const [, third, fifth, ...top] = tones as [number, number, number, ...number[]];
  return tones.length - voices === 1 ? [third, fifth, ...top] : [third, ...top];
}

function stack(low: number, tones: number[], voices: number): number[] {
  const keys = [low];
  for (let key = low + 1; keys.length < voices; key++) if (tones.includes(key % 12)) keys.push(key);
  return keys;
}

/** Counts the neighbouring keys that lie a semitone apart. */
const rubs = (keys: number[]): number => keys.filter((key, i) => i > 0 && key - keys[i - 1]! === 1).length;
