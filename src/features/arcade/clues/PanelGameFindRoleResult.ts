import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../contracts/panels';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../data/constants/garmentDrops';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { showWaysToPay } from '../../../services/ads/showWaysToPay';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { playVerdict } from '../../../ui/effects/verdict';
import { showRole } from './Suspects';

const AD = 'get_game_result';
const PRICE = 100;
const REWARD = { drop: GARMENT_DROPS.queensPlot, reason: ITEM_REASON.classroom };
/** The character who is collected with the clues of the queen's class. */
const HEROINE = ROLEIDX_NAME_MAP.KC;

/** Statistics events: how the answer was revealed, and that the reward was taken. */
const REVEALED = 20034;
const WAY = { none: 0, diamonds: 1, ad: 2 } as const;
const REWARDED = 20035;

const NODES = {
  cc_spriteSelect: 'Sprite',
  cc_spriteAnswer: 'Sprite',
  cc_labelTips: 'Label',
  cc_labelTipsReward: 'Label',
  cc_spriteCorrect: 'Sprite',
  cc_spriteWrong: 'Sprite',
  cc_layoutBtns: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonCost: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_labelSure: 'Label',
  cc_buttonClose: 'UIButton',
} as const;

/** Who took the key? An ad or diamonds tell, and bring a reward, even to those who guessed wrong. */
export class PanelGameFindRoleResult extends withNodes(PanelBase<PanelContexts['PanelGameFindRoleResult']>, NODES) {
  /** Whether the player wants her chip, and needs one. An ad may end later, when she no longer looks for one. */
  private readonly isForHeroine =
    registry.mgrCollect.getCollectRoleIdx() === HEROINE && registry.mgrCollect.lacksChipsOfRole(HEROINE);
  private isRevealed = false;
  /** Rewards that the player has not been shown yet. */
  private reward: ItemInfo[] = [];
  private readonly ad = this.own(new AskedAd(AD, () => !this.isRevealed && this.reveal()));

  override buildUi() {
    const { selectedRoleId, findRoleId } = this.context;
    for (const node of [this.labelTipsReward, this.buttonSure.node, this.spriteCorrect, this.spriteWrong]) {
      node.visible = false;
    }
    const areKnown = !!db.get_game_find_role_db(selectedRoleId) && !!db.get_game_find_role_db(findRoleId);
    this.layoutBtns.visible = areKnown;
    if (!areKnown) return;
    showRole(this.spriteSelect, selectedRoleId);
    this.showWays();
  }
  private showWays() {
    this.buttonClose.node.visible = !showWaysToPay(mgrAdv.offer(AD), {
      ad: this.buttonAdv,
      price: this.buttonCost,
      refuse: this.buttonCancel,
      row: this.layoutBtns,
      crowded: 0.7,
    });
  }

  on_click_buttonCost() {
    GameStatistics.statisCommonEvent(REVEALED, WAY.diamonds);
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.reveal();
  }
  on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(REVEALED, WAY.ad);
    this.ad.play();
  }

  /** Returns false if the player has left, and there was nothing more for her than the answer. */
  private reveal(): boolean {
    this.isRevealed = true;
    this.bookReward();
    if (this.isClosing) return this.takeReward();
    const { selectedRoleId, findRoleId } = this.context;
    showRole(this.spriteAnswer, findRoleId);
    this.layoutBtns.visible = false;
    this.labelTips.visible = false;
    const isRight = selectedRoleId === findRoleId;
    (isRight ? this.spriteCorrect : this.spriteWrong).visible = true;
    playVerdict(isRight);
    growIn(this.buttonSure.node);
    this.labelSure.text = this.reward.length > 0 ? '领取奖励' : '再玩一次';
    return true;
  }
  /** The reward is paid for, so the player gets it at once, whatever happens to the screen. */
  private bookReward() {
    if (this.isForHeroine) this.reward = registry.mgrCollect.giveChipOfRole(HEROINE) ?? [];
    else this.reward = models.mItem.giveAll(models.mDrop.makeDrop(REWARD.drop), REWARD.reason);
  }
  private takeReward(): boolean {
    const items = this.reward.splice(0);
    if (items.length === 0) return false;
    GameStatistics.statisCommonEvent(REWARDED);
    mgrAlert.alertItems(items);
    return true;
  }

  on_click_buttonSure() {
    // Her chip is shown in the class, where it opens a lock.
    if (!this.isForHeroine) this.takeReward();
    _G.sendMsg('GAME_FIND_CLOSE');
    if (this.isForHeroine) _G.sendMsg('QUEEN_OVER_TO_COLLECT');
    this.close();
  }
  on_click_buttonCancel() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  /** What has been revealed is paid for, even if the player leaves by this button. */
  private leave() {
    if (this.isRevealed) return this.on_click_buttonSure();
    GameStatistics.statisCommonEvent(REVEALED, WAY.none);
    _G.sendMsg('GAME_FIND_CLOSE');
    this.close();
  }
}
