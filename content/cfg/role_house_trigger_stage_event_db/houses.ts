import type { TableContent } from '../../../src/tables/registry';
import type { RoleHouseTriggerStageEventRow } from '../../../src/tables/role-house';
import { pictureOfItem, puzzlePrizes } from '../../houses/prizes';
import { byId } from '../../pipeline/byId';

/** The puzzles that the houses offer, and their prizes. */
export default byId(
  puzzlePrizes.map(
    ({ stageId, event, house, replaces }): RoleHouseTriggerStageEventRow => ({
      id: stageId,
      stageId,
      rewardItemId: event,
      roleIdx: house.giver,
      ...(replaces && {
        bRoleHousePartUpgrade: true,
        oldIcon: pictureOfItem(`${event}_old`),
        oldName: replaces.name,
      }),
    }),
  ),
) satisfies TableContent<'role_house_trigger_stage_event_db'>;
