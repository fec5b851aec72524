/** The quests of the second anniversary. The results of these games refer to their quests by number. */
import type { TwoAnniversaryOnlineRow } from '../../src/tables/events';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

type Quest = Pick<TwoAnniversaryOnlineRow, 'day' | 'desc' | 'jumpPanel'>;

const quests: readonly Quest[] = [
  { day: 1, desc: '完成1次客人委托', jumpPanel: 'PanelPhone' },
  // Not the hall, where two of the three tests are others.
  { day: 1, desc: '完成1次缘分测试', jumpPanel: 'PanelRoleTest' },
  { day: 2, desc: '制作1件衣服', jumpPanel: 'PanelMakingClothes' },
  { day: 2, desc: '和伙伴跳1支舞', jumpPanel: 'PanelDanceWithMe' },
  { day: 3, desc: '陪她玩1次小游戏', jumpPanel: 'PanelInside' },
  { day: 3, desc: '试穿1次水晶鞋', jumpPanel: 'PanelShoe' },
];

export default byId(
  quests.map((quest, index) => ({ id: index + 1, ...quest, rewardItemId: 'tm_kc_chip', rewardCount: 1 })),
) satisfies TableContent<'two_anniversary_online_db'>;
