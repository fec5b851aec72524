/** Logging in during the event of character 12 completes this quest, and gives her first chips. */
import { QUEST_TYPE } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';

export default {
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
