import { expect, test } from 'vitest';
import { tracks } from '../tracks/tracks';
import stages from './skating_stage_db';
import rankings from './skating_stage_rank_db';

test('all who are on a list have reached the finish before the clock ended their run', () => {
  const times = Object.values(stages).map(({ id, stageModelId, normalSpeed, extraTime }) => {
    const limit = Math.ceil(tracks[stageModelId]!.course().length / normalSpeed + extraTime);
    return { id, limit, slowest: rankings[id]!.initTime[1] };
  });
  expect(times.filter(({ limit, slowest }) => slowest >= limit)).toEqual([]);
});
