/*
 * Shows how a fight ended and lets the player take the reward, or more of it for an ad. `buildUi`
 * looks up the stage again from the saved context, and `showScore` decides between the won and the
 * lost side. For a win, `showWin` settles on one of four displays: a broken chain, a card for an
 * ad, a currency, or just a button to go on. Most buttons end in `leave`, which has the stage list
 * refreshed before the panel closes.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { StatisticsId } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { CardRewards } from '../../../../tables/cards';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { showItem } from '../../../../ui/helper/icons';
import { showCards } from '../../rules/rewards';
import { CARD_AD, giveCardForAd, markResultSeen } from '../endFight';
import { type FightStage, type StageFamily, stageOf } from '../stageOf';
import { MORE_AD, StageReward } from './StageReward';
import { offerShare, showScore } from './showScore';

/** In these families, an ad triples the reward. For the others, the card game's settings say how much it gives. */
const TRIPLED: readonly StageFamily[] = ['special', 'iceLotus', 'festival'];

/** Statistics events of a won and of a lost fight, with the value for what the player does then. */
interface Events {
  readonly won: StatisticsId;
  readonly lost: StatisticsId;
}
const PATH_EVENTS = { won: 29022, lost: 29021 };
/**
 * Families without an entry send no events; `count` then does nothing.
 */
const EVENTS: Partial<Record<StageFamily, Events>> = {
  special: { won: 35018, lost: 35017 },
  normal: PATH_EVENTS,
  festival: PATH_EVENTS,
  duel: { won: 29018, lost: 29017 },
};
/**
 * The value tells the steps apart under one event. A won special fight sends 35018 with 0 when the
 * result appears, then with 1 for the plain reward or 2 for the ad.
 */
const WHEN_WON = { shown: 0, taken: 1, more: 2 };
const WHEN_LOST = { shown: 0, left: 1, drawsCards: 2 };

const NODES = {
  cc_nodeWin: 'Sprite',
  cc_nodeFail: 'Sprite',
  cc_labelScore: 'Label',
  cc_boxReward: 'Sprite',
  cc_spriteRewardIcon: 'Sprite',
  cc_labelRewardNum: 'Label',
  cc_boxWinButtons: 'UIHVLayout',
  cc_buttonReward: 'UIButton',
  cc_labelGet: 'Label',
  cc_buttonAdReward: 'UIButton',
  cc_labelAdDesc: 'Label',
  cc_buttonAd: 'UIButton',
  cc_buttonClose2: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_buttonGiveup: 'UIButton',
  cc_buttonToBeStronger: 'UIButton',
} as const;

/** The result of a fight, and its reward. The winter's and the new year's stages have results of their own. */
export class PanelCardFightingResult extends withNodes(PanelBase3D<PanelContexts['PanelCardFightingResult']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private stage: FightStage | null = null;
  private reward: StageReward | null = null;
  /**
   * The callback reads `reward` only when it runs, as the field is still null while this one is
   * set up.
   */
  private readonly moreAd = this.own(
    new AskedAd(MORE_AD, () => {
      this.reward?.pay(this.multiplier);
      this.leave();
    }),
  );
  private readonly cardAd = this.own(new AskedAd(CARD_AD, () => this.giveCard()));

  /**
   * The button's label and the payment both read this, so the player gets the factor that she was
   * shown. Festival stages give 3; a new family takes the value from the settings unless it is
   * added to `TRIPLED`.
   */
  private get multiplier() {
    if (this.stage && TRIPLED.includes(this.stage.family)) return 3;
    return db.get_card_config_db(1).adTime;
  }

  override buildUi() {
    // Has to come first, since the counting, the choice of the reward and the multiplier all
    // depend on it. If no stage is found, the score is still shown but nothing is counted.
    this.stage = stageOf(this.context);
    const hasWon = showScore(this);
    if (this.stage) this.countResult(this.stage, hasWon);
    if (hasWon) this.showWin();
    else this.showLoss();
    offerShare(this);
  }
  private countResult({ family, id, levels }: FightStage, hasWon: boolean) {
    // Anniversary stages report 0 in place of their id. A stage without an `ended` level skips
    // this statistic, yet its event below is still sent.
    if (levels.ended) GameStatistics.statisOnStageEnd(levels.ended, Number(hasWon), family === 'twoYears' ? 0 : id);
    if (hasWon) this.count('won', WHEN_WON.shown);
    else this.count('lost', WHEN_LOST.shown);
  }
  private count(result: keyof Events, value: number) {
    const events = this.stage && EVENTS[this.stage.family];
    if (events) GameStatistics.statisCommonEvent(events[result], value);
  }

  // A won fight.

  private showWin() {
    // The order matters. A seal stage comes first because its reward is no currency, and an
    // offered card comes before the currency because `giveCardForAd` hands out both together;
    // showing the currency alone would promise it without the ad.
    const { stage } = this;
    showCards(this.context.cards);
    if (stage?.family === 'seal') return this.showUnseal(stage.id);
    const card = stage?.rewards.collectReward2;
    if (this.context.isCardOffered && card) return this.offerCard(card);
    const currency = stage?.rewards.collectReward1;
    if (currency) {
      this.reward = new StageReward(currency);
      showItem(this.reward.currency, this.labelRewardNum, this.spriteRewardIcon);
      this.refreshButtons();
      return;
    }
    // Nothing to pay here: `reward` stays null, so the remaining button only leaves.
    this.boxReward.visible = false;
    this.buttonAdReward.node.visible = false;
    this.labelGet.text = '好的';
  }
  /** The reward of a sealed card is a broken chain. */
  private showUnseal(sealStageId: number) {
    this.boxReward.visible = false;
    this.boxWinButtons.owner.visible = false;
    this.buttonOk.node.visible = true;
    mgrAlert.openPanelLoading('PanelCardGetUnseal', { sealStageId });
  }
  /**
   * Swaps the usual pair of buttons for the pair of the card offer. A count that is missing or 0
   * is shown as `*1`.
   */
  private offerCard([cardId, count]: NonNullable<CardRewards['collectReward2']>) {
    mgrAdv.statisVideoShow(CARD_AD);
    this.spriteRewardIcon.loadImage(db.get_card_db(cardId)?.icon);
    this.labelRewardNum.text = `*${count || 1}`;
    this.buttonAd.node.visible = true;
    this.buttonClose2.node.visible = true;
    this.buttonReward.node.visible = false;
    this.buttonAdReward.node.visible = false;
  }
  private refreshButtons() {
    this.buttonAdReward.node.visible = mgrAdv.offer(MORE_AD);
    this.labelAdDesc.text = `${this.multiplier}倍领取`;
  }

  on_click_buttonReward() {
    this.count('won', WHEN_WON.taken);
    this.reward?.pay();
    this.leave();
  }
  on_click_buttonAdReward() {
    // Counted at the tap, so the event also includes ads that are not watched to the end.
    this.count('won', WHEN_WON.more);
    this.moreAd.play();
  }
  on_click_buttonAd() {
    this.cardAd.play();
  }
  private giveCard(): boolean {
    // False means that the stage is unknown or its card was given before. Otherwise the panel
    // closes by itself once the player has seen the card and the currency.
    if (!giveCardForAd(this.context.twoYearsStageId ?? 0, () => this.close())) return false;
    // If the panel has gone during the ad, the card still counts as given, but the saved result
    // may by now belong to another fight and must not be cleared.
    if (this.isDisposed) return true;
    markResultSeen();
    // Hides the buttons while the card is on show, so that the offer cannot be tapped again.
    this.boxWinButtons.owner.visible = false;
    return true;
  }
  on_click_buttonClose2() {
    this.leave();
  }
  on_click_buttonOk() {
    this.close();
  }
  private leave() {
    _G.sendMsg('REFRESH_CARD_STAGE');
    this.close();
  }

  // A lost fight.

  private showLoss() {
    // The finger points at the button for stronger cards only if the guide responds to this event.
    if (!mgrGuide.dispatchGuide('ENTER_CARD_FAIL')) return;
    this.playEffectOn(FINGER_EFFECT, this.buttonToBeStronger.node);
  }
  on_click_buttonGiveup() {
    this.count('lost', WHEN_LOST.left);
    this.leave();
  }
  on_click_buttonToBeStronger() {
    this.count('lost', WHEN_LOST.drawsCards);
    mgrGuide.sendMsgKey('PANELCARDFIGHTINGRESULT_BUTTONGSTRONGER');
    // Leaves once the draw panel has opened, so this screen stays up while it loads.
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, () => this.leave());
  }

  /**
   * Placed here so that path stages count as left however the panel is closed. It runs before the
   * base class disposes of the panel.
   */
  override dispose() {
    const left = this.stage?.levels.left;
    const isOnPath = this.stage?.family === 'normal' || this.stage?.family === 'festival';
    if (isOnPath && left) GameStatistics.statisOnStageEnd(left);
    super.dispose();
  }
}
