/*
 * Shows the score of a finished winter fight and, after a win, lets the player gain one step
 * towards the stage's card, for diamonds or for an ad. Building the page settles the outcome
 * first, because the statistics and the win page depend on it. Both ways to pay end in the same
 * unlock step, which books the piece before it starts a fade or opens another screen. The stage's
 * row is looked up again from the panel's context whenever it is needed, and the steps that depend
 * on it do nothing when there is no such row.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrCard } from '../../mgrCard';
import { showCard } from '../../showCard';
import { markResultSeen } from '../endFight';
import { FIRST_LEVEL } from '../stageOf';
import { buyCard } from './buyCard';
import { offerShare, showScore } from './showScore';

const AD_POINT = 'get_card_winter_reward';
/** Statistics event: a piece was bought, or won by an ad. */
const PIECE = { event: 52005, bought: 0, byAd: 1 } as const;
const FADE = 0.5;

const NODES = {
  cc_nodeWin: 'Sprite',
  cc_nodeFail: 'Sprite',
  cc_labelScore: 'Label',
  cc_labelWinDesc: 'Label',
  cc_boxRewardCard: 'Sprite',
  cc_spriteFragment1: 'Sprite',
  cc_spriteFragment2: 'Sprite',
  cc_spriteLine: 'Sprite',
  cc_layoutUnlock: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_labelunlockDesc: 'Label',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonOk: 'UIButton',
  cc_buttonGiveup: 'UIButton',
  cc_buttonToBeStronger: 'UIButton',
} as const;

/** The result of a winter stage. Each win offers a piece of the stage's card. */
export class PanelCardFightingResultWinter extends withNodes(
  PanelBase3D<PanelContexts['PanelCardFightingResultWinter']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Each win offers one piece, whichever way it is paid for. */
  private isUnlocked = false;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.unlockOnce(PIECE.byAd)));

  private get stage() {
    return db.get_card_stage_winter_db(this.context.winterStageId);
  }

  override buildUi() {
    const hasWon = showScore(this);
    const { stage } = this;
    // The level is the one that stageOf gives a winter boss: type 2 is reported as 52000 + 2 =
    // 52002. The outcome is sent as 1 or 0.
    if (stage) GameStatistics.statisOnStageEnd(FIRST_LEVEL.winter + stage.type, Number(hasWon), stage.id);
    if (hasWon) this.showWin();
    offerShare(this);
  }

  private showWin() {
    const { stage } = this;
    if (!stage) return;
    const { rewardCardId, getNeedCount, fragmentIcon1, fragmentIcon2 } = stage;
    // A card that needs only one piece is no puzzle: the pieces and their line are hidden, and the
    // texts promise the card at once.
    const isPuzzle = getNeedCount >= 2;
    for (const node of [this.spriteFragment1, this.spriteFragment2, this.spriteLine]) node.visible = isPuzzle;
    this.labelWinDesc.text = isPuzzle ? '集齐2个碎片\n获得卡牌！' : '太棒了，我为\n你感到骄傲！';
    this.labelunlockDesc.text = isPuzzle ? '获得碎片' : '立即获得';
    if (fragmentIcon1) this.spriteFragment1.loadImage(fragmentIcon1);
    if (fragmentIcon2) this.spriteFragment2.loadImage(fragmentIcon2);
    // The pieces cover the card; a piece that the player already has is removed.
    if (mgrCard.getCardWinterFragmentNum(rewardCardId) === 1) this.spriteFragment2.alpha = 0;
    showCard(this.boxRewardCard, rewardCardId);
    this.buttonBuyUnlock.node.visible = !mgrCard.isFullyEvolved(rewardCardId);
    this.refreshButtons();
  }
  private refreshButtons() {
    this.buttonAdvUnlock.node.visible = mgrAdv.offer(AD_POINT);
  }

  /**
   * The callback runs only if the price could be paid, so a failed payment leaves the offer as it
   * was.
   */
  on_click_buttonBuyUnlock() {
    buyCard(() => this.unlockOnce(PIECE.bought));
  }
  on_click_buttonAdvUnlock() {
    this.ad.play();
  }
  /**
   * Gives a piece, and with the last one also the card, before any screen opens. An ad that ends after the player has
   * paid with diamonds gives a second piece.
   */
  private unlockOnce(way: typeof PIECE.bought | typeof PIECE.byAd) {
    // The old flag is read before it is set below, so the first call sees false and a later one
    // true.
    const { stage, isUnlocked: isSecond } = this;
    if (!stage) return;
    this.isUnlocked = true;
    // For a panel that is already closed this is skipped, as showScore has registered the same
    // call for the panel's disposal.
    if (!this.isDisposed) markResultSeen();
    GameStatistics.statisCommonEvent(PIECE.event, way);
    const { rewardCardId, getNeedCount, fragmentItemId } = stage;
    mgrCard.addCardWinterFragmentNum(rewardCardId);
    // Counted after the new piece was added. With a need of 2, going from 0 to 1 gives only a
    // piece, and going from 1 to 2 also gives the card.
    const isWhole = mgrCard.getCardWinterFragmentNum(rewardCardId) >= getNeedCount;
    if (isWhole) mgrCard.getCardWinter(rewardCardId);
    const showWhole = () =>
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [rewardCardId] }));
    const showPiece = (seen?: Done) => mgrAlert.alertSingleItem({ itemId: fragmentItemId, count: 1 }, false, seen);
    // The first call has already hidden the offer and takes care of the fade, so a second one only
    // shows what was gained.
    if (isSecond) return isWhole ? showWhole() : showPiece();

    this.layoutUnlock.owner.visible = false;
    if (!isWhole) return showPiece(() => this.fadePiece(this.spriteFragment2));
    // If the card needs a single piece, this sprite is invisible, but its fade still has to run,
    // since its end opens the card's screen.
    this.fadePiece(this.spriteFragment1, () => {
      this.spriteLine.visible = false;
      showWhole();
    });
  }
  private fadePiece(piece: Sprite, faded = () => {}) {
    tween(piece)
      .to(FADE, PROP.ALPHA0)
      .call(() => {
        // The extra step comes first, then the OK button appears; neither happens before the half
        // second of fading is over.
        faded();
        this.buttonOk.node.visible = true;
      })
      .start();
  }

  on_click_buttonOk() {
    this.close();
  }
  on_click_buttonGiveup() {
    _G.sendMsg('REFRESH_CARD_STAGE');
    this.close();
  }
  on_click_buttonToBeStronger() {
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, () => this.close());
  }
}
