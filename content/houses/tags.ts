/** What hangs on things of the houses: ads that open them, and tips that lead to a puzzle. */
import type { HousePartAdvRow, HousePartStageEventRow } from '../../src/tables/role-house';
import type { Thing } from './scene';
import { sceneSources } from './scenes';

const things = Object.values(sceneSources).flatMap((scene) => Object.entries(scene.things));

function rowsOf<Row>(rowOf: (name: string, thing: Thing) => Row | undefined): Record<string, Row> {
  return Object.fromEntries(
    things.flatMap(([name, thing]) => {
      const row = rowOf(name, thing);
      return row ? [[name, row]] : [];
    }),
  );
}

// Tags hang on the middle of their things, unless the things say otherwise.
export const adRows = rowsOf((id, { lockedByAd, tipAt }): HousePartAdvRow | undefined =>
  lockedByAd ? { id, name: lockedByAd, advCount: 1, ...(tipAt && { offset: tipAt }) } : undefined,
);
export const tipRows = rowsOf(
  (id, { offers, tipAt }): HousePartStageEventRow | undefined =>
    offers && { id, eventId: offers, ...(tipAt && { offset: tipAt }) },
);
