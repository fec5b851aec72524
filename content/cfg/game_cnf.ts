/** Constants of the game for trying out other values: "更新配置" in the developers' console applies them. */
import type { TableContent } from '../../src/tables/registry';

export default [
  { name: 'daily_quest_count', type: 'I', value: '6' },
  { name: 'egg_click_time', type: 'I', value: '30' },
  { name: 'pai_shou_cost', type: 'IT', value: '1;10' },
  { name: 'szz_lottery_drop_id', type: 'S', value: '20' },
  { name: 'part_lottery_drop_id', type: 'ST', value: '50;52' },
] satisfies TableContent<'game_cnf'>;
