/*
 * Turns the students into the rows of the class room, adding the animation names that they all
 * share and the way in which each one joins.
 */
import { ROLE_QUESTID } from '../../src/features/classroom/constants';
import type { TableContent } from '../../src/tables/registry';
import { headOf, students } from '../classroom/students';
import { byId } from '../pipeline/byId';

/**
 * Spreading false adds nothing, so a student who joins neither by ad nor by quest has no unlock
 * field. The order falls as the id rises: id 3 gets 97.
 */
export default byId(
  students.map(({ id, name, figure, contractIdx, joins, schoolName, className, description, says }) => ({
    id,
    name,
    iconUrl: headOf(figure),
    spineId: figure,
    idleAnimIds: ['idle', 'idle2', 'idle3'],
    handAnimId: 'hand',
    scornAnimId: 'scorn',
    laughAnimId: 'laugh',
    talkContents: says,
    ...(joins === 'ad' && { bAdUnlock: true }),
    ...(joins === 'quest' && { unlockQuestId: ROLE_QUESTID[id] }),
    contractIdx,
    order: 100 - id,
    schoolName,
    className,
    description,
  })),
) satisfies TableContent<'class_room_role_db'>;
