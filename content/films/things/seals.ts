/** The seals: whose mirror it is, and what keeps it closed. Each call returns the props of one film. */
import { inRoom, stream } from '../../effects/kit';
import type { ToneName } from '../../kit/theme/color';
import { prop } from '../language/cast';
import { SceneTree } from '../making/SceneTree';
import { mirror, onRoundRim, padlock, plate, ribbon, roundMirror } from './magicMirror';

/** The colours of the five keys. */
export const FIVE_TONES = ['mint', 'sky', 'gold', 'lilac', 'rose'] satisfies readonly ToneName[];

/** Stars rise in front of the blue mirror, from a node that code keeps at its size. */
const RISING = inRoom(
  stream('stars', { rate: 6, size: [4, 9], life: [2, 3], area: [150, 30, 20], speed: [35, 70], at: [0, 20, 45] }),
);
export function blueMirror() {
  const thing = mirror('sky');
  const tree = new SceneTree();
  tree.model('frame', thing.model);
  tree.model('men/e_jz_tmzm_shangsheng', RISING);
  return prop('jingzi_tmzm', { ...thing, model: tree.file });
}
/** Four ribbons across the blue mirror: their heights, how they are tilted, and where their locks hang. */
const RIBBONS = [
  [1.04, -9, -0.2],
  [0.8, 8, 0.2],
  [0.52, -8, -0.17],
  [0.28, 9, 0.15],
] as const;
export const blueLocks = () =>
  RIBBONS.map(([height, tilt, aside], index) => ({
    ribbon: prop(`ribbon${index + 1}`, ribbon('sky', 1.5, tilt), { at: [0, height, 0.5] }),
    lock: prop(`lock${index + 1}`, padlock('sky'), { at: [aside, height - 0.07, 0.6], size: 0.72 }),
  }));

export const roseMirror = () => prop('mirror', mirror('pink'));
/** The last memory is in front of her face, and is as clear as frost. */
const MEMORY_TONES = ['mint', 'sky', 'gold', 'rose', 'pearl'] as const;
export const memories = () =>
  MEMORY_TONES.map((tone, index) => {
    const { thing, at } = plate(tone, index);
    return prop(`memory${index + 1}`, thing, { at });
  });

export const moonMirror = () => prop('mirror', roundMirror('sky'));
export const moonLocks = () =>
  FIVE_TONES.map((tone, index) => prop(`lock${index + 1}`, padlock(tone), { at: onRoundRim(index / 5), size: 0.9 }));
