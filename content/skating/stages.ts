/** The rows of the skating tables. A track needs no entry here: it has the next number of its phase. */
import { tracks } from '../tracks/tracks';

/** Track units a second on the first and on the last track of a phase, and what a speed-up adds. */
const SLOWEST = 4.2;
const FASTEST = 5.8;
const SPEED_UP = { more: 2, quickenDuration: 3 };

/** The tracks of a phase, each faster than the one before. */
export function trackRows(phase: 'stage' | '2nd_stage' | '3rd_stage') {
  const models = Object.keys(tracks).filter((id) => id.startsWith(`fashion_skating_${phase}_`));
  return models.map((stageModelId, index) => {
    const share = index / Math.max(1, models.length - 1);
    const normalSpeed = Math.round((SLOWEST + (FASTEST - SLOWEST) * share) * 10) / 10;
    return {
      id: index + 1,
      stageModelId,
      normalSpeed,
      quickenSpeed: normalSpeed + SPEED_UP.more,
      quickenDuration: SPEED_UP.quickenDuration,
    };
  });
}
export const byId = <Row extends { readonly id: number }>(rows: readonly Row[]): Record<number, Row> =>
  Object.fromEntries(rows.map((row) => [row.id, row]));
