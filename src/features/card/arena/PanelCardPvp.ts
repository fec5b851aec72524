/*
 * Runs the arena page: it shows the rivals kept by mgrCard, the player's power and the progress
 * towards the next reward. The panel stores no results itself; it reads them from mgrCard again
 * whenever a message arrives or the page regains focus. New rivals come through changeRivals,
 * reached by an ad, by a payment or by an empty list on opening. Before a challenge to a beaten
 * rival or a change of rivals, goToNewDay is asked first, and a true answer ends the action there.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { goToNewDay, whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { setRocking } from '../../../ui/effects/loops';
import { showCount } from '../../../ui/helper/showCount';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';
import { AD_DRAW_PLACE } from '../rules/packs';
import { ArenaRival } from './ArenaRival';

const STAGE = 45001;
/** Statistics events: the reward for wins is taken; other rivals are asked for; the ranking is opened. */
const EVENT = { reward: 29019, change: 29015, ranking: 35015 };
/** The values of the event "change". */
const CHANGED_BY = { diamonds: 0, ad: 1 };

const CHANGE_AD = 'card_pvp_change_enemy';
const CHANGE_PRICE = 20;
/**
 * Node names count from 1, while the rivals in mgrCard and in this panel count from 0.
 */
const PLACES = [1, 2, 3, 4, 5] as const;

const NODES = {
  cc_barMaskPvpWinCount: 'UIBarMask',
  cc_labelPvpWinCountProgress: 'Label',
  cc_nodePvpReward: 'Sprite',
  cc_buttonPvpReward: 'UIButton',
  cc_spritePvpReward: 'Sprite',
  cc_labelPvpWinCount: 'Label',
  cc_labelRewardDesc: 'Label',
  cc_buttonChangeBuy: 'UIButton',
  cc_buttonChange: 'UIButton',
  cc_labelMyPower: 'Label',
  ...numbered('cc_buttonEnemy', PLACES, 'UIButton'),
  cc_buttonRank: 'UIButton',
} as const;

/** The arena: five rivals a day, and a reward for every few wins. */
export class PanelCardPvp extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private rivals: ArenaRival[] = [];
  /**
   * The callback draws the new rivals, so the tap on the button only starts the ad.
   */
  private readonly changeAd = this.own(new AskedAd(CHANGE_AD, () => this.changeRivals()));

  override buildUi() {
    this.own(GameStatistics.stay(STAGE));
    for (const place of PLACES) addUIButtonClick(this[`buttonEnemy${place}`].node, () => this.challenge(place - 1));
    this.rivals = PLACES.map((place) => new ArenaRival().createFromNode(this[`buttonEnemy${place}`].node));
    // Each view stays hidden until meet grows it in, so a place without a rival shows nothing.
    for (const { resNode } of this.rivals) resNode.visible = false;
    this.refreshReward();
    this.showMyPower();
    // An empty list leads to the matching panel instead, and the new rivals appear here through
    // onFocus.
    if (mgrCard.getPvpEnemyDatas().length > 0) this.showRivals();
    else this.changeRivals();

    mgrCard.alertCardAdDraw(AD_DRAW_PLACE.arena);
    this.buttonChange.node.visible = mgrAdv.offer(CHANGE_AD);
    this.buttonChangeBuy.node.visible = db.cop.b_show_card_pvp_enemy_change_buy === 1;

    // A win can change both the progress and a rival's defeated mark, so both are redrawn. The two
    // card messages affect only the player's power.
    this.registerMsg({
      CARD_PVP_WIN_COUNT_CHANGED: () => {
        this.refreshProgress();
        this.showRivals();
      },
      BATTLE_CARD_CHANGE: () => this.showMyPower(),
      CARD_NUM_CHANGE: () => this.showMyPower(),
    });
  }
  /** The rivals may have changed while another screen covered them. */
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    // Focus may arrive before buildUi has made the views, and then there is nothing to fill yet.
    if (isFocused && this.rivals.length > 0) this.showRivals();
  }
  private showMyPower() {
    this.labelMyPower.text = `${mgrCard.getTotalPower()}`;
  }

  private showRivals() {
    // A new day has removed the old rivals.
    if (mgrCard.getPvpEnemyDatas().length === 0) mgrCard.randomEnemyDatas();
    // The optional call skips any entry beyond the five views.
    for (const [place, rival] of mgrCard.getPvpEnemyDatas().entries()) this.rivals[place]?.meet(rival, place);
  }
  /** Draws new rivals. An ad for them may end in the middle of a fight, which must not be disturbed. */
  private changeRivals() {
    // The draw happens at once; only the opening of the panel waits until this page is in front.
    mgrCard.randomEnemyDatas();
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelCardPvpMatchEnemy'));
  }
  private challenge(index: number) {
    // The index may point past the end of the list, and then the tap does nothing.
    const rival = mgrCard.getPvpEnemyDatas()[index];
    if (!rival) return;
    // The preview gets the index, not the rival, so it refers to a position in mgrCard's current
    // list.
    if (!rival.bDefeated) mgrAlert.openPanelLoading('PanelCardStagePreview', { bPvp: true, index });
    else if (!goToNewDay()) mgrAlert.alertDialog('已经战胜了该玩家哦~');
  }

  /** Shows what the next wins earn. */
  private refreshReward() {
    const reward = mgrCard.getCurPvpReward();
    // Without a current reward the texts and the picture stay as they are.
    if (!reward) return;
    this.refreshProgress();
    this.labelPvpWinCount.text = `击败${reward.winCount}个对手，赠送`;
    const promise = mgrCard.describeReward(reward);
    if (!promise) return;
    this.labelRewardDesc.text = promise.words;
    this.spritePvpReward.loadImage(promise.picture);
  }
  private refreshProgress() {
    const need = mgrCard.getCurPvpReward()?.winCount;
    if (!need) return;
    const wins = mgrCard.getPvpWinCount();
    // The shown count stops at the goal: with 5 wins and a need of 3 it reads 3 of 3, and the
    // reward rocks. A need of 0 has already returned above.
    showCount(this.barMaskPvpWinCount, this.labelPvpWinCountProgress, Math.min(wins, need), need);
    setRocking(this.nodePvpReward, wins >= need);
  }

  on_click_buttonPvpReward() {
    // The attempt itself decides: a refusal only shows the hint, while a success is counted and
    // the page moves on to whatever reward is current afterwards.
    if (!mgrCard.tryReceivePvpReward()) return mgrAlert.alertDialog('需要击败对应数量的对手，才能领取奖励哦~');
    GameStatistics.statisCommonEvent(EVENT.reward);
    this.refreshReward();
  }
  on_click_buttonChange() {
    // This counts the tap, whether or not the ad is then watched to its end.
    GameStatistics.statisCommonEvent(EVENT.change, CHANGED_BY.ad);
    if (!goToNewDay()) this.changeAd.play();
  }
  on_click_buttonChangeBuy() {
    GameStatistics.statisCommonEvent(EVENT.change, CHANGED_BY.diamonds);
    // The order matters: on a new day nothing is charged, and rivals change only if the payment of
    // 20 diamonds succeeds.
    if (!goToNewDay() && mgrAlert.pay(CURRENCY.diamond, CHANGE_PRICE)) this.changeRivals();
  }
  on_click_buttonRank() {
    GameStatistics.statisCommonEvent(EVENT.ranking);
    mgrAlert.openPanelLoading('PanelRankCardPvp');
  }
}
