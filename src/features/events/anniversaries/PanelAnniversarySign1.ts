/*
 * Shows the quests of the chosen day and pays for the finished ones. `curDay` selects the quests
 * from the table, `refresh` fills the rows through `showQuest`, and the states that come back
 * decide whether the reward button appears. After a payment the panel moves to another day if one
 * is due. The ways out open their target with a callback that closes this panel.
 */
import type { PanelName } from '../../../contracts/panels';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { panelOfQuest } from '../../../hub/quests/jumpOfQuest';
import type { TwoAnniversaryOnlineRow } from '../../../tables/events';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { showOnly } from '../../../ui/helper/showOnly';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { addUIButtonClick } from '../../../ui/helper/taps';
import {
  mgrTwoAnniversary,
  QUEST_STATE,
  type SignDay,
  TWO_ANNIVERSARY_CHIPS,
  TWO_ANNIVERSARY_ROLE,
} from './mgrTwoAnniversary';

/**
 * `as const` keeps 1, 2 and 3 as literal types, so the compiler can check names such as
 * `buttonType2` and accept each day as a `SignDay`.
 */
const DAYS = [1, 2, 3] as const;

const NODES = {
  cc_spriteFragment: 'Sprite',
  cc_buttonReward: 'UIButton',
  ...numbered('cc_buttonType', DAYS, 'UIButton'),
  ...numbered('cc_nodeClick', DAYS, 'Sprite'),
  cc_spriteItem1: 'Sprite',
  cc_spriteItem2: 'Sprite',
  cc_labelRewardCount1: 'Label',
  cc_labelRewardCount2: 'Label',
  cc_barMaskProgress1: 'UIBarMask',
  cc_barMaskProgress2: 'UIBarMask',
  cc_labelProgress1: 'Label',
  cc_labelProgress2: 'Label',
  cc_buttonGo1: 'UIButton',
  cc_buttonGo2: 'UIButton',
  cc_labelDesc1: 'Label',
  cc_labelDesc2: 'Label',
  cc_spriteTip1: 'Sprite',
  cc_spriteTip2: 'Sprite',
  cc_labelTip1: 'Label',
  cc_labelTip2: 'Label',
  cc_buttonDjqy: 'UIButton',
} as const;

type Quest = Readonly<TwoAnniversaryOnlineRow>;

/**
 * The quests of the second anniversary, two for each of three days. On the hub this opens by itself while a reward
 * waits.
 */
export class PanelAnniversarySign1 extends withNodes(PanelBase<void>, NODES) {
  override openAndCloseAnimEnabled = false;
  private curDay: SignDay = 1;

  override buildUi() {
    for (const day of DAYS) addUIButtonClick(this[`buttonType${day}`].node, () => this.selectDay(day));
    // Starts on the day chosen by the manager rather than on day 1, and fills the panel for the
    // first time.
    this.selectDay(mgrTwoAnniversary.dayToShow);
  }

  /**
   * Filtered anew from the table on each read, in the table's order. The first quest of the day
   * belongs to row 1 and the second to row 2, both when drawn and when a Go button is tapped;
   * further quests of that day would not appear.
   */
  private get quests(): readonly Quest[] {
    return Object.values(db.get_two_anniversary_online_db_map()).filter(({ day }) => day === this.curDay);
  }
  private selectDay(day: SignDay) {
    this.curDay = day;
    this.refresh();
  }
  private refresh() {
    const { curDay } = this;
    const chips = mgrTwoAnniversary.getChipCount();
    this.buttonDjqy.node.visible = chips >= TWO_ANNIVERSARY_CHIPS;
    showUpTo(this.spriteFragment.children, chips);
    const marks = [this.nodeClick1, this.nodeClick2, this.nodeClick3];
    showOnly(marks, marks[curDay - 1]);
    const [first, second] = this.quests;
    // Both rows are filled while the array is built. Testing the calls one by one with `||` could
    // stop at the first finished quest and leave the second row unfilled. A missing quest gives
    // undefined and is not drawn.
    const states = [first && this.showQuest(1, first), second && this.showQuest(2, second)];
    this.buttonReward.node.visible = states.includes(QUEST_STATE.done);
  }
  /** Fills one of the two rows, and returns the state of the quest. */
  private showQuest(row: 1 | 2, { id, desc, rewardItemId, rewardCount }: Quest) {
    const state = mgrTwoAnniversary.isSignDayReward(this.curDay, id);
    // Finished and already paid both count as done here; only the text of the tip tells them
    // apart.
    const isDone = state !== QUEST_STATE.open;
    // A day above `signDay` has not come yet. If `signDay` is 2, the rows of day 3 show neither Go
    // button nor tip, while those of days 1 and 2 show exactly one of them.
    const hasBegun = this.curDay <= mgrTwoAnniversary.signDay;
    this[`spriteItem${row}`].loadImage(iconOf(rewardItemId));
    this[`labelRewardCount${row}`].text = `x${rewardCount}`;
    this[`labelDesc${row}`].text = desc;
    this[`barMaskProgress${row}`].progress = isDone ? 1 : 0;
    this[`labelProgress${row}`].text = isDone ? '1/1' : '0/1';
    this[`buttonGo${row}`].node.visible = !isDone && hasBegun;
    this[`spriteTip${row}`].visible = isDone && hasBegun;
    this[`labelTip${row}`].text = state === QUEST_STATE.rewarded ? '已领取' : '已完成';
    return state;
  }

  on_click_buttonReward() {
    // The payment comes first, because `dueDay` and the rows are read after it. If no day is due,
    // selecting the same tab again redraws its quests as paid.
    mgrTwoAnniversary.tryRewardSignQuest(this.curDay);
    // A child might not look behind the other tabs.
    this.selectDay(mgrTwoAnniversary.dueDay ?? this.curDay);
  }
  on_click_buttonGo1() {
    this.go(this.quests[0]);
  }
  on_click_buttonGo2() {
    this.go(this.quests[1]);
  }
  /**
   * Does nothing for a row without a quest. The cast on `jumpPanel` is not checked at run time, so
   * the table has to hold names that `panelOfQuest` can handle.
   */
  private go(quest: Quest | undefined) {
    if (!quest) return;
    mgrAlert.openPanelLoading(panelOfQuest(quest.jumpPanel as PanelName), undefined, () => this.close());
  }
  on_click_buttonDjqy() {
    mgrAlert.openGameLoading('PanelCollectRoleDetail', { roleIdx: TWO_ANNIVERSARY_ROLE }, () => this.close());
  }
}
