/** The rows of the skating tables. A track needs no entry here: it has the next number of its phase. */
import { RUSH, tracks } from '../tracks/tracks';

/** The tracks of a phase, each faster than the one before. */
export const trackRows = (phase: 'stage' | '2nd_stage' | '3rd_stage') =>
  Object.entries(tracks)
    .filter(([id]) => id.startsWith(`fashion_skating_${phase}_`))
    .map(([stageModelId, { speed }], index) => ({
      id: index + 1,
      stageModelId,
      normalSpeed: speed,
      quickenSpeed: speed + RUSH.more,
      quickenDuration: RUSH.seconds,
    }));
