/*
 * Offers an ad that refills the energy of the quiz, or lets the player give up. Both buttons first
 * report the choice to the statistics. Giving up closes the panel at once, while after the other
 * button it stays until the ad's callback has added the energy.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { ENERGY_AD } from './energy';
import { mgrAnsweringGame } from './mgrAnsweringGame';

const GIFT = 10;
const CAT_SLOT = 32;
/** Statistics event: what the player has chosen. */
const CHOSEN = 25017;
const CHOICE = { givesUp: 1, watches: 2 };

const NODES = { cc_labelDesc: 'Label', cc_buttonGiveUp: 'UIButton', cc_buttonGet: 'UIButton' } as const;

/** An ad brings energy for the picture quiz. */
export class PanelAnsweringGameEnergyAdd extends withNodes(
  PanelBase<PanelContexts['PanelAnsweringGameEnergyAdd'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly energyAd = this.own(
    new AskedAd(ENERGY_AD, () => {
      mgrAnsweringGame.addEnergy(GIFT);
      this.close();
    }),
  );

  override buildUi() {
    // With bAdd the label names the gift of 10. Without it, or without a context, the label is
    // left alone and the cat's dialog is tried instead.
    if (this.context?.bAdd) this.labelDesc.text = `看广告可以补充${GIFT}体力哦！`;
    else PanelDialogCat.tryOpenPanel(CAT_SLOT);
    mgrAdv.statisVideoShow(ENERGY_AD);
  }
  on_click_buttonGiveUp() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.givesUp);
    this.close();
  }
  on_click_buttonGet() {
    GameStatistics.statisCommonEvent(CHOSEN, CHOICE.watches);
    this.energyAd.play();
  }
}
