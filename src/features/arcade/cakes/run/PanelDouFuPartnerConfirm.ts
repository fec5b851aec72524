/*
 * Offers a partner and reports the answer through the context's two callbacks. The player sees
 * either the free button or the group of buttons for the ad choice, depending on the energy and on
 * whether the ad is active. Refusing and the free offer close the panel directly, while the ad
 * choice closes it from the callback given to the ad.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { GConfig } from '../../../../sdk/GConfig';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION, DOUFU_VERSIONS } from '../../constants';
import { showDancer } from '../dancer';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { DouFuGame } from './DouFuGame';

const AD = 'add_dou_fu_partner';
/** Statistics event: the player's answer. */
const ANSWERED = 20413;
const ANSWER = { no: 0, ad: 1, free: 2 };

/** The partner is the dancer of the levels. */
const PARTNER = DOUFU_VERSIONS[DOUFU_VERSION.levels].role;

const NODES = {
  cc_animNode: 'Sprite',
  cc_btns: 'Sprite',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_buttonFree: 'UIButton',
  cc_labelDesc: 'Label',
} as const;

/** Somebody on a cake asks to dance along. If the player has much energy, this takes an ad. */
export class PanelDouFuPartnerConfirm extends withNodes(PanelBase<PanelContexts['PanelDouFuPartnerConfirm']>, NODES) {
  /**
   * The click on yes only plays the ad. Success is reported from this callback, after closing.
   */
  private readonly ad = this.own(new AskedAd(AD, () => this.closeWith(this.context.onSuccess)));

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(PARTNER);
  }
  override buildUi() {
    // There may be no game: then the time stays blank and the run's score counts as 0.
    const game = DouFuGame.instance;
    showDancer(this.animNode, PARTNER, 'wave', 0.7);
    this.labelDesc.font = GConfig.bmf_math;
    this.labelDesc.text = `${game?.curPartnerCfg?.time ?? ''}`;
    // The score of the current run counts as well, though it is not part of the stored energy yet.
    const percent = PeiZhengEnergy.percentOf(PeiZhengEnergy.curPeiZhengEnergy + (game?.curScore ?? 0));
    // The limit itself is no longer free: with a first row of 20 percent, 19 is free and 20 takes
    // the ad, if that is active.
    const isFree = percent < PeiZhengEnergy.gameCfg.partnerCfg[0]!.percent || !mgrAdv.checkActive(AD);
    this.btns.visible = !isFree;
    this.buttonFree.node.visible = isFree;
    mgrAdv.statisVideoShow(AD);
  }

  on_click_buttonNo() {
    this.answer(ANSWER.no, this.context.onCancel);
  }
  on_click_buttonFree() {
    this.answer(ANSWER.free, this.context.onSuccess);
  }
  /**
   * The event and the callback are both handed to closeWith(), the event first.
   */
  private answer(answer: number, goOn: Done) {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(ANSWERED, answer);
      goOn();
    });
  }
  on_click_buttonYes() {
    // Counted at the tap, so it tells that the ad was chosen and not that it was watched.
    GameStatistics.statisCommonEvent(ANSWERED, ANSWER.ad);
    this.ad.play();
  }
}
