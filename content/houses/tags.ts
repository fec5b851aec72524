/** What hangs on things of the houses: ads that open them, and tips that lead to a puzzle. */
import type { HousePartAdvRow, HousePartStageEventRow } from '../../src/tables/role-house';
import { bodyOf, type Thing } from './scene';
import { sceneSources } from './scenes';

/** How far a tip floats above the thing, and above the seat of a friend. */
const TIP_RISE = 24;
const FRIEND_HEIGHT = 120;

function topOf(thing: Thing): number {
  const { height, places } = bodyOf(thing);
  const seats = Object.values(places).filter(({ pose }) => pose === 'sit');
  return Math.max(height, ...seats.map(({ y, height }) => FRIEND_HEIGHT - y - height / 2));
}

const things = Object.values(sceneSources).flatMap((scene) => Object.entries(scene.things));

function rowsOf<Row>(rowOf: (name: string, thing: Thing) => Row | undefined): Record<string, Row> {
  return Object.fromEntries(
    things.flatMap(([name, thing]) => {
      const row = rowOf(name, thing);
      return row ? [[name, row]] : [];
    }),
  );
}

export const adRows = () =>
  rowsOf((id, { lockedByAd: name }): HousePartAdvRow | undefined => (name ? { id, name, advCount: 1 } : undefined));

/** Places count from the middle of the thing. */
export const tipRows = () =>
  rowsOf((id, thing): HousePartStageEventRow | undefined => {
    if (!thing.offers) return undefined;
    return { id, eventId: thing.offers, offset: [0, Math.round(bodyOf(thing).height / 2 - topOf(thing)) - TIP_RISE] };
  });
