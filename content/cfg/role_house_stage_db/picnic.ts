/** The stage of the recipe in docs/content.md. It stands in no chapter. */
import type { TableContent } from '../../../src/tables/registry';
import { scenes } from '../../houses/scenes';

export default {
  picnic: {
    id: 'picnic',
    houseId: 'Stage_picnic',
    name: '小熊的野餐',
    desc: '小熊饿了，让花儿开放，再给它蛋糕吧！',
    icon: 'res/ui/icon/gift.png',
    costEnergyCount: 1,
    usableRoleIds: ['1', '2', '3', '4'],
    rewardId: '1000',
    rewardCount: 5,
    ...scenes.Stage_picnic!.hints,
  },
} satisfies TableContent<'role_house_stage_db'>;
