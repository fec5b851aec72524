/*
 * Plays the role quiz until its ball is full, and shows its result and reward.
 */
import { mgrPanel } from '../../core/panel/mgrPanel';
import type { PanelRoleTest } from '../../features/quizzes/fate/PanelRoleTest';
import { CURRENCY } from '../../tables/items';
import { own } from '../own';
import type { Playtest } from '../playtest';
import { nothing, type Samples } from '../Sample';

const DEER = {
  id: 14,
  colorMaxRatio: [4, 5, 6],
  maxColorIds: [3],
  contractIdx: 103,
  desc: '蹦蹦跳跳停不下来的你，连斑纹澄鹿都追来了！它想驮着你去看星星。',
};

/**
 * The remainder by this number keeps the bottle's index from 0 to 4.
 */
const BOTTLES = 5;
/** Drops one colour after the other until the ball is full. */
function fill(playtest: Playtest): boolean {
  const test = mgrPanel.findViewByName('PanelRoleTest') as PanelRoleTest | null;
  // The number appears a moment after the panel.
  const dropped = Number.parseInt(playtest.textOf('PanelRoleTest/cc_labelProgress'), 10) || 0;
  // One drop for each call, so the check has to be repeated until the button can be tapped. After
  // seven drops the next bottle is 7 % 5 = 2; a text without a number counts as 0.
  test?.drop(dropped % BOTTLES);
  return playtest.canTap('PanelRoleTest/cc_buttonBuy');
}

export default {
  PanelRoleTest: { isComplete: fill },
  PanelRoleTestOver: {
    context: { roleTestData: DEER, gift: { itemId: CURRENCY.diamond, count: 1 } },
    // The gift opens over the result, so it is awaited here and closed below.
    isComplete: (playtest) => playtest.isOpen('PanelItemGet'),
    uncover: (playtest) => playtest.close('PanelItemGet'),
  },
  PanelRoleTestSuitReward: {
    prepare: () => own('role_test_reward_fragment', 1),
    context: { fOnclick: nothing },
  },
} satisfies Samples;
