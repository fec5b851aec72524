/** The prints of the balloons. A dream lights each of them, and later dreams give its two balloons. */
import type { TableContent } from '../../src/tables/registry';
import { printPicture } from '../dreams/dreams';
import { prints } from '../dreams/prints';
import { printedBalloons } from '../models/wardrobe/balloons';
import { byId } from '../pipeline/byId';

export default byId(
  printedBalloons.map(([print, balloons], index) => ({
    id: index + 1,
    name: prints[print].name,
    icon: printPicture(print),
    rewardPartIds: balloons.map(({ id }) => id),
  })),
) satisfies TableContent<'dream_printing_db'>;
