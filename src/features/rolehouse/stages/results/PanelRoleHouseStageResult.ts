import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId } from '../../../../contracts/rows';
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
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { CHIP_AD, lacksPetChips, PET_CHIP } from '../petChips';
import { offerShare } from './offerShare';

const GLITTER: EffectId = '310';

const NODES = {
  cc_imageReward: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonReceive: 'UIButton',
} as const;

/**
 * Three plain stages are solved: gives a chip of the pet for an ad, or for free if the player watched one to open the
 * stage. The title that the list of stages has promised for them follows, and only that uses up the progress.
 */
export class PanelRoleHouseStageResult extends withNodes(
  PanelBase3D<PanelContexts['PanelRoleHouseStageResult']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private isTaken = false;
  private readonly ad = this.own(new AskedAd(CHIP_AD, () => !this.isTaken && this.takeChip(ITEM_REASON.moreByAd)));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(GLITTER);
  }
  override buildUi() {
    const { isAded } = this.context;
    this.buttonReceive.node.visible = !!isAded;
    this.buttonOk.node.visible = !isAded;
    this.buttonAdv.node.visible = !isAded && mgrAdv.offer(CHIP_AD);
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
    this.takeChip();
  }
  private takeChip(reason?: number) {
    this.isTaken = true;
    this.buttonAdv.interactable = false;
    this.buttonReceive.interactable = false;
    if (!mgrLotteryTitle.hasNewTitle()) mgrRoleHouseStage.resetRewardProgress();
    mgrAlert.addAndAlert({ itemId: PET_CHIP, count: 1 }, reason, () => this.on_click_buttonOk(), false);
  }
  on_click_buttonOk() {
    this.closeWith(() => {
      const isForPet = registry.mgrCollect.getCollectPetId() === PETID_NAME_MAP.BWCL;
      if (isForPet && !lacksPetChips()) _G.sendMsg('HOUSE_STAGE_SELECT_TO_COLLECT');
      else mgrLotteryTitle.offerTitle();
    });
  }
}
