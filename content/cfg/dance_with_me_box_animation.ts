/** The dances that each cell of the pad can call. Every cell has one of its own, which the list of dances names. */
import type { TableContent } from '../../src/tables/registry';
import { together, togetherNames } from '../dances/together';
import { byId } from '../pipeline/byId';

const CELLS = 9;
const known = togetherNames.filter((name) => !together[name].isNew);
/** What else a cell can call: another dance for each, so that two rounds with the same circle may differ. */
const others = (cell: number, dances: typeof togetherNames) =>
  dances.filter((name, place) => together[name].cell !== cell && place === (cell * 2) % dances.length);

export default byId(
  Array.from({ length: CELLS }, (_, id) => {
    const own = togetherNames.filter((name) => together[name].cell === id + 1);
    return {
      id,
      animationIds: [...own.filter((name) => known.includes(name)), ...others(id + 1, known)],
      newAnimationIds: [...own, ...others(id + 1, togetherNames)],
    };
  }),
) satisfies TableContent<'dance_with_me_box_animation'>;
