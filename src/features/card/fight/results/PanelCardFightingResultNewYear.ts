/*
 * Shows the result of a new-year stage, or, with `bWantReward`, only hands out its card. `buildUi`
 * hides all reward nodes, and `showWin` then reveals either the currency, the card with its ways
 * to pay, or a plain button. An ad and a purchase both end in `getCardReward`, which relies on the
 * record in `mgrCard` to give the card just once.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { CardRewards } from '../../../../tables/cards';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { showItem } from '../../../../ui/helper/icons';
import { mgrCard } from '../../mgrCard';
import { showCard } from '../../showCard';
import { FIRST_LEVEL } from '../stageOf';
import { buyCard } from './buyCard';
import { MORE_AD, StageReward } from './StageReward';
import { offerShare, showScore } from './showScore';

const CARD_AD = 'get_new_year_reward_card';
/** Statistics event: the card was taken. The stage is added. */
const CARD_TAKEN = 64000;

const NODES = {
  cc_nodeWin: 'Sprite',
  cc_nodeFail: 'Sprite',
  cc_spriteScore: 'Sprite',
  cc_labelScore: 'Label',
  cc_labelWinDesc: 'Label',
  cc_boxReward: 'Sprite',
  cc_spriteRewardIcon: 'Sprite',
  cc_labelRewardNum: 'Label',
  cc_boxRewardCard: 'Sprite',
  cc_boxWinButtons: 'Sprite',
  cc_buttonReward: 'UIButton',
  cc_buttonAdReward: 'UIButton',
  cc_labelAdDesc: 'Label',
  cc_layoutUnlock: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_buttonGiveup: 'UIButton',
  cc_buttonToBeStronger: 'UIButton',
} as const;

/**
 * The result of a new-year stage. If the stage gives coins and a card, the coins are paid here. The card can also be
 * taken later from the list of the stages, which opens this panel again with `bWantReward`.
 */
export class PanelCardFightingResultNewYear extends withNodes(
  PanelBase<PanelContexts['PanelCardFightingResultNewYear']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private reward: StageReward | null = null;
  /**
   * Set only when the card is on offer. While it is undefined, the ad for the card stays hidden
   * and `getCardReward` gives nothing.
   */
  private cardReward: CardRewards['collectReward2'];
  /**
   * Pays with the same multiplier that the label shows, then leaves. `reward` is filled by
   * `showWin`, long after this field is set up.
   */
  private readonly moreAd = this.own(
    new AskedAd(MORE_AD, () => {
      this.reward?.pay(this.multiplier);
      this.leave();
    }),
  );
  private readonly cardAd = this.own(new AskedAd(CARD_AD, () => this.getCardReward()));

  private get stageId() {
    return this.context.newYearStageId ?? 0;
  }
  private get multiplier() {
    return db.get_card_config_db(1).adTime;
  }

  override buildUi() {
    const { bWantReward } = this.context;
    // All of these start hidden, so a lost fight shows none of them and each branch of `showWin`
    // has to reveal what it needs.
    const later = [this.boxWinButtons, this.layoutUnlock.owner, this.boxReward, this.boxRewardCard];
    for (const node of later) node.visible = false;
    const hasWon = showScore(this);
    GameStatistics.statisOnStageEnd(FIRST_LEVEL.newYear + this.stageId, Number(hasWon));
    if (hasWon) this.showWin();
    // The panel was opened from the stage list to fetch a card. No fight has just ended, so there
    // is no score to show or share.
    if (bWantReward) {
      this.labelWinDesc.text = '快来领取你的奖励吧！';
      this.spriteScore.visible = false;
    } else {
      offerShare(this);
    }
  }

  private showWin() {
    const stage = db.get_card_new_year_stage_db(this.stageId);
    const { collectReward1, collectReward2 } = stage ?? {};
    // Currency and card never appear together. After a fight the currency goes first, even if a
    // card is also due; the card's turn comes with `bWantReward`, or at once if the stage gives no
    // currency. A card already received leads to the plain button.
    if (collectReward1 && !this.context.bWantReward) {
      this.reward = new StageReward(collectReward1);
      showItem(this.reward.currency, this.labelRewardNum, this.spriteRewardIcon);
      this.boxReward.visible = true;
      this.boxWinButtons.visible = true;
    } else if (collectReward2 && mgrCard.checkNewYearStageRewardCouldReceive(this.stageId)) {
      this.cardReward = collectReward2;
      showCard(this.boxRewardCard, collectReward2[0]);
      // A fully evolved card cannot be bought here, but the ad for it may still be offered.
      this.buttonBuyUnlock.node.visible = !mgrCard.isFullyEvolved(collectReward2[0]);
      this.boxRewardCard.visible = true;
      this.layoutUnlock.owner.visible = true;
    } else {
      this.buttonOk.node.visible = true;
      return;
    }
    this.refreshButtons();
  }
  private refreshButtons() {
    // The ad service is asked only when there is a card to give.
    this.buttonAdvUnlock.node.visible = this.cardReward !== undefined && mgrAdv.offer(CARD_AD);
    this.labelAdDesc.text = `${this.multiplier}倍领取`;
  }

  /** Gives the card once, whichever way it was paid for. Returns false if the player has it already. */
  private getCardReward(): boolean {
    // The buttons change before the check, so the player can go on even if the card turns out to
    // be taken.
    this.layoutUnlock.owner.visible = false;
    this.buttonOk.node.visible = true;
    // Checked at the moment of giving, because time passes between the tap and the end of an ad or
    // a purchase.
    if (!this.cardReward || !this.isCardLeft) return false;
    const [cardId] = this.cardReward;
    mgrCard.addCardNum(cardId);
    // Stage 5 is counted as 64005.
    GameStatistics.statisCommonEvent(CARD_TAKEN + this.stageId);
    // Marked before the refresh message goes out, so that whoever redraws on it finds the card
    // already received.
    mgrCard.markCardNewYearStageCardRewardReceived(this.stageId);
    _G.sendMsg('REFRESH_CARD_STAGE');
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [cardId] });
    return true;
  }
  private get isCardLeft() {
    return mgrCard.checkNewYearStageRewardCouldReceive(this.stageId);
  }
  on_click_buttonBuyUnlock() {
    // Asks for payment only while the card can still be had. Otherwise `getCardReward` merely
    // swaps the buttons and returns false.
    if (this.isCardLeft) buyCard(() => this.getCardReward());
    else this.getCardReward();
  }
  on_click_buttonAdvUnlock() {
    this.cardAd.play();
  }

  on_click_buttonReward() {
    this.reward?.pay();
    this.leave();
  }
  on_click_buttonAdReward() {
    this.moreAd.play();
  }
  on_click_buttonOk() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  on_click_buttonGiveup() {
    this.leave();
  }
  on_click_buttonToBeStronger() {
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, () => this.close());
  }
  private leave() {
    // Several buttons and the ad's callback lead here; once closing has begun, a further call must
    // not send the message again.
    if (this.isClosing) return;
    _G.sendMsg('REFRESH_CARD_STAGE');
    this.close();
  }
}
