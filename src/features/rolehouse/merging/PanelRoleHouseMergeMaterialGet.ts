/*
 * Presents the material given in the panel's context, with its icon, its name and a cheering
 * figure. The number of materials found so far decides what the one button says and whether it
 * leads on to the merging machine after closing.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { countFoundMaterials } from './materials';

const GUIDE = 'q_chewangzi';
const BANNER_SLOT = 12;
/** Statistics event: the machine is opened from here. */
const TO_MACHINE = 33005;

const NODES = {
  cc_bg: 'Box',
  cc_spriteIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_nodeSpine: 'Sprite',
  cc_buttonGo: 'UIButton',
  cc_labelGo: 'Label',
} as const;

/** The player has found a new material in a house. With two materials, she can go on to the merging machine. */
export class PanelRoleHouseMergeMaterialGet extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseMergeMaterialGet']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  /**
   * Counted once, when the panel is created, so the button's text and its action agree. The new
   * material is included if it was unlocked before that.
   */
  private readonly canMerge = countFoundMaterials() >= 2;

  override addPreloadRes(loader: ResLoader) {
    // `buildUi` plays this figure straight away, so it has to be loaded beforehand.
    loader.addSpine(GUIDE);
  }
  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    const material = db.get_role_house_merge_material_db_map()[this.context.materialId];
    // An id that is not in the table has nothing to show, so the panel closes at once.
    if (!material) return this.close(true);
    this.spriteIcon.loadImage(material.icon);
    this.labelName.text = material.name;
    this.labelGo.text = this.canMerge ? '去合成' : '确 定';
    this.nodeSpine.addChild(new SpineNode(GUIDE)).play('happy');
  }

  on_click_buttonGo() {
    this.closeWith(() => {
      // With fewer than two materials, the button does no more than close the panel.
      if (!this.canMerge) return;
      GameStatistics.statisCommonEvent(TO_MACHINE);
      mgrAlert.openPanelLoading('PanelRoleHouseMerge');
    });
  }
}
