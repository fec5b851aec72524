/** The stages that are hidden in lessons. Their prizes are titles, which the teacher gives. */
import type { TableContent } from '../../../src/tables/registry';
import type { RoleHouseTriggerStageEventRow } from '../../../src/tables/role-house';
import { byId } from '../../pipeline/byId';
import { hiddenLessons } from '../role_house_stage_db/lessons';

/** 谭蓁蓁 hands them over. */
const TEACHER = 18;

export default byId(
  Object.entries(hiddenLessons).map(
    ([id, rewardItemId]): RoleHouseTriggerStageEventRow => ({ id, stageId: id, rewardItemId, roleIdx: TEACHER }),
  ),
) satisfies TableContent<'role_house_trigger_stage_event_db'>;
