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

/** Tags hang on the middle of their things, unless the things say otherwise. */
const hung = ({ tipAt }: Thing) => tipAt && { offset: [...tipAt] as const };

export const adRows = () =>
  rowsOf((id, thing): HousePartAdvRow | undefined => {
    const { lockedByAd: name } = thing;
    return name ? { id, name, advCount: 1, ...hung(thing) } : undefined;
  });

export const tipRows = () =>
  rowsOf((id, thing): HousePartStageEventRow | undefined => {
    const { offers: eventId } = thing;
    return eventId && { id, eventId, ...hung(thing) };
  });
