/** The quests that give the chips of character 12, 16 in all. */
import { QUEST_TYPE } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { chipTasks } from './tasks';

export default {
  ...byId(chipTasks.map(({ quest }) => quest)),
  /** Logging in during the event completes this one. */
  '7047': {
    id: '7047',
    type: QUEST_TYPE.chips,
    order: 0,
    goals: [],
    dropId: '7047',
    name: '登录就送宁蘅碎片',
    icon: 'res/ui/icon/gift.png',
  },
} satisfies TableContent<'quest_db'>;
