import type { AdPoint } from '../../../../contracts/ads';
import type { PanelContexts } from '../../../../contracts/panels';
import type { HouseStageId } from '../../../../contracts/rows';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { goToNewDay } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = {
  cc_titleLabel: 'Label',
  cc_spriteIcon: 'Sprite',
  cc_nodeEnergy: 'Sprite',
  cc_labelCostEnergy: 'Label',
  cc_buttonStart: 'UIButton',
  cc_buttonStartAd: 'UIButton',
  cc_labelEnergy: 'Label',
} as const;

export interface PreviewContext {
  readonly stageId: HouseStageId;
}

/** Shows a stage before it starts, and takes its price in energy. A player with too little can watch an ad. */
export abstract class StagePreview<Context extends PreviewContext> extends withNodes(PanelBase, NODES)<Context> {
  override panelStyle = PANEL_STYLE.overlay;

  protected readonly stageData = db.get_role_house_stage_db_map()[this.context.stageId]!;
  /** The energy that the stage costs. */
  protected readonly cost = this.stageData.costEnergyCount;

  /** The energy for this group of stages. */
  protected abstract get energy(): number;
  protected abstract get energyText(): string;
  protected abstract spend(cost: number): boolean;
  protected abstract giveBack(cost: number): void;
  /** The ad for a player who has too little energy. */
  protected abstract readonly startAd: AdPoint;
  /** Opens the stage. */
  protected abstract enter(): void;

  override buildUi() {
    const { name, icon } = this.stageData;
    this.titleLabel.text = name;
    this.spriteIcon.loadImage(icon);
    this.labelCostEnergy.text = `${this.cost}`;
    this.showEnergy();
    this.registerMsg({ ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE: () => this.showEnergy() });
    const isShort = this.energy < this.cost && mgrAdv.offer(this.startAd);
    this.showWayIn(isShort);
  }
  /** Shows the button that costs energy, or the one that plays an ad. */
  protected showWayIn(isByAd: boolean) {
    this.buttonStart.node.visible = !isByAd;
    this.nodeEnergy.visible = !isByAd;
    this.buttonStartAd.node.visible = isByAd;
  }
  private showEnergy() {
    this.labelEnergy.text = this.energyText;
  }

  on_click_buttonStart() {
    this.closeWith(() => {
      if (this.spend(this.cost)) this.enter();
      else if (!goToNewDay()) mgrAlert.alertDialog('体力不足，明天再来吧~');
    });
  }
  /** Opens the stage, which is already paid for. If the player turns back while it loads, she gets the energy back. */
  protected openStage(context: PanelContexts['PanelRoleHouseStage']) {
    mgrAlert.openPanelLoading('PanelRoleHouseStage', context, null, () => this.giveBack(this.cost));
  }
}
