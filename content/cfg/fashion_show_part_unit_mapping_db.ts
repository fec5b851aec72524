/** The parts that can be chosen on the runway. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { piece } from '../shows/pieces';
import { themes, unitOf } from '../shows/themes';

export default byId(
  themes.flatMap(({ rounds }, stage) =>
    rounds.flatMap((choices, round) =>
      choices.map((name, place) => {
        // Theme, round and place all count from 1 here. `fashion_show_stage_db` calls `unitOf`
        // with the same counting, so both must change together or its units would no longer match
        // these rows.
        const id = unitOf(stage + 1, round + 1, place + 1);
        const partId = piece(name);
        return { id, partIds: [partId], icon: `res/icon/part/${partId}.png` };
      }),
    ),
  ),
) satisfies TableContent<'fashion_show_part_unit_mapping_db'>;
