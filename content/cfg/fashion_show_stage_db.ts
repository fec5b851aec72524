/** The themes of the runway duel. */
import type { FashionShowStageRow } from '../../src/tables/fashion-show';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { ROUND_SCORES, signOf, themes, unitOf } from '../shows/themes';

export default byId(
  themes.map(({ title, sign, rounds }, index) => {
    const id = index + 1;
    // Each round adds three numbered columns; the second gives `partIds2`, `bestPartId2` and
    // `scores2`. `flatMap` joins the pairs of all rounds for `Object.fromEntries`.
    const columns = rounds.flatMap((choices, i) => {
      const units = choices.map((_, place) => unitOf(id, i + 1, place + 1));
      // The last choice of a round counts as its best, so the order within `choices` matters.
      return [
        [`partIds${i + 1}`, units],
        [`bestPartId${i + 1}`, units.at(-1)],
        [`scores${i + 1}`, ROUND_SCORES],
      ];
    });
    return { id, title, sign: signOf(sign), ...Object.fromEntries(columns) } as FashionShowStageRow;
  }),
) satisfies TableContent<'fashion_show_stage_db'>;
