import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
import type { ItemInfo } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrLotteryTitle } from '../../titles/mgrLotteryTitle';
import { CHIP_AD, givePetChip, lacksPetChips, PET_CHIP } from '../petChips';
import { offerShare } from './offerShare';

const GLITTER: EffectId = '310';

const NODES = {
  cc_imageReward: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonReceive: 'UIButton',
} as const;

/**
 * Three plain stages are solved: gives a chip of the pet for an ad, or shows the one that the ad before the stage has
 * paid for. The title that the list of stages has promised for them follows.
 */
export class PanelRoleHouseStageResult extends withNodes(
  PanelBase3D<PanelContexts['PanelRoleHouseStageResult']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private isTaken = false;
  private readonly ad = this.own(new AskedAd(CHIP_AD, () => !this.isTaken && this.takeChip()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(GLITTER);
  }
  override buildUi() {
    const { won } = this.context;
    this.buttonReceive.node.visible = won !== null;
    this.buttonOk.node.visible = won === null;
    // Whoever opens the page has already drawn the chance of this offer.
    const isOffered = won === null && mgrAdv.getActive(CHIP_AD);
    this.buttonAdv.node.visible = isOffered;
    if (isOffered) mgrAdv.statisVideoShow(CHIP_AD);
    this.imageReward.loadImage(iconOf(PET_CHIP));
    offerShare(this);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    const { width, height } = this.imageReward;
    this.playEffectOn(GLITTER, this.imageReward, width / 2, height / 2);
  }

  on_click_buttonAdv() {
    this.ad.play();
  }
  on_click_buttonReceive() {
    this.showChip(this.context.won!);
  }
  private takeChip() {
    this.isTaken = true;
    this.showChip(givePetChip(ITEM_REASON.moreByAd));
  }
  private showChip(chip: ItemInfo) {
    this.buttonAdv.interactable = false;
    this.buttonReceive.interactable = false;
    mgrAlert.alertItems([chip], false, () => this.on_click_buttonOk());
  }
  on_click_buttonOk() {
    this.closeWith(() => {
      const isForPet = registry.mgrCollect.getCollectPetId() === PETID_NAME_MAP.BWCL;
      if (isForPet && !lacksPetChips()) _G.sendMsg('HOUSE_STAGE_SELECT_TO_COLLECT');
      else mgrLotteryTitle.offerTitle();
    });
  }
}
