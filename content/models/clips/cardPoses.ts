/** How the doll poses for a greeting card. `crafts/cardPoses.ts` lists the poses. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { postures } from '../../art/poses';
import { cardPoses, poseClip } from '../../crafts/cardPoses';
import { resting } from './moves';

export default Object.fromEntries(
  cardPoses.map(({ name }) => [poseClip(name), resting(postures[name].pose, 2)]),
) satisfies Record<string, ClipFile>;
