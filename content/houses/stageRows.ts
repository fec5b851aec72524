/** The rows of puzzle stages. Names, tasks and hints are in their scenes. */
import type { RoleHouseStageRow } from '../../src/tables/role-house';
import type { CinemaId } from '../../src/tables/types';
import { sceneSources, scenes } from './scenes';

/** The small picture of a stage, which is drawn from its scene. */
export const iconOf = (scene: string) => `res/icon_house_stage/${scene}.png`;

/** Neighbouring stages start with different voices. */
const VOICES = ['stage_look', 'stage_help', 'stage_play'] as const;

type More = Partial<Omit<RoleHouseStageRow, 'id' | 'houseId' | 'name' | 'desc' | 'icon'>>;

/** Stage "31" is played in the scene "Stage_31". `more` contains what the stages have in common. */
export const stageRows = (ids: readonly string[], more: More | ((id: string) => More) = {}) =>
  Object.fromEntries(ids.map((id) => [id, stageRow(id, typeof more === 'function' ? more(id) : more)]));

/** The same for the cases of the detectives: each starts with its story, and any of the four may solve it. */
export const caseRows = (stories: Readonly<Record<string, CinemaId>>) =>
  stageRows(Object.keys(stories), (id) => ({ usableRoleIds: ['1', '2', '3', '4'], cinemaId: stories[id] }));

function stageRow(id: string, more: More): RoleHouseStageRow {
  const houseId = `Stage_${id}`;
  const { name = '', task = '' } = sceneSources[houseId] ?? {};
  return {
    id,
    houseId,
    name,
    desc: task,
    icon: iconOf(houseId),
    soundId: VOICES[Number(id) % VOICES.length],
    costEnergyCount: 1,
    ...more,
    ...scenes[houseId]?.hints,
  };
}
