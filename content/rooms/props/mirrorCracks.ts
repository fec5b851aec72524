/** The cracks of the mirror that contains a staff. Each stage shows one more, and the light runs along the newest. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ModelFile } from '../../../src/platform/files3d/write';
import { SceneTree } from '../../films/making/SceneTree';
import { CRACK_PICTURE, CRACKS, crack, crackRamps, GLASS } from '../../films/things/mirrorCracks';
import { GONE } from '../../models/doll/bones';
import { TURN } from '../../models/shape/numbers';
import { type Move, motion } from './motion';
import type { Props } from './props';

/**
 * The model and the clips share this position. A clip's `place` sets the node's offset anew, so a
 * different value there would shift the cracks once a clip plays.
 */
const place = [0, GLASS.y, GLASS.z] as const;
/**
 * Counted from 1, so that stage 0 matches no crack; `crack()` itself counts from 0.
 */
const numbers = Array.from({ length: CRACKS }, (_, index) => index + 1);

function cracks(): ModelFile {
  const tree = new SceneTree('eff_mirror_broken01');
  for (const number of numbers) tree.model(`crack${number}`, crack(number - 1).model, { position: place });
  return tree.file;
}

/** The cracks up to this stage; 0 is a whole mirror. */
const stage = (last: number) =>
  motion(2, (t) =>
    Object.fromEntries(
      numbers.map((number): [string, Move] => {
        // Stays within 0.02 either way, so the newest crack scales between 0.98 and 1.02, and
        // starts at exactly 1.
        const glimmer = number === last ? 0.02 * Math.sin(t * TURN) : 0;
        // Hidden cracks get a key too, so each clip sets the whole mirror. In stage 3, cracks 1
        // and 2 stay at 1, crack 3 glimmers, and the later ones are `GONE`. The names must match
        // those in `cracks`.
        return [`crack${number}`, { place, scale: number <= last ? 1 + glimmer : GONE }];
      }),
    ),
  );

/**
 * If `CRACKS` exceeds 8, the further cracks stay `GONE` in all these clips until a stage is added.
 */
export default {
  models: { eff_mirror_broken01: cracks },
  pictures: { [CRACK_PICTURE]: crackRamps.drawing },
  clips: {
    [ANIMATION_DB_ID.eff_mirror_broken00_eff_mirror_broken00]: stage(0),
    [ANIMATION_DB_ID.eff_mirror_broken01_eff_mirror_broken01]: stage(1),
    [ANIMATION_DB_ID.eff_mirror_broken02_eff_mirror_broken02]: stage(2),
    [ANIMATION_DB_ID.eff_mirror_broken03_eff_mirror_broken03]: stage(3),
    [ANIMATION_DB_ID.eff_mirror_broken04_eff_mirror_broken04]: stage(4),
    [ANIMATION_DB_ID.eff_mirror_broken05_eff_mirror_broken05]: stage(5),
    [ANIMATION_DB_ID.eff_mirror_broken06_eff_mirror_broken06]: stage(6),
    [ANIMATION_DB_ID.eff_mirror_broken07_eff_mirror_broken07]: stage(7),
    [ANIMATION_DB_ID.eff_mirror_broken08_eff_mirror_broken08]: stage(8),
  },
} satisfies Props;
