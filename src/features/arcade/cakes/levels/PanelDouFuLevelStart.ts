/*
 * Shows the goal before a run and lets the player start or leave. The level number alone picks the
 * look: the endless level gets the energy bar and its own dancer, any other level the number of
 * cakes to reach. Starting runs the callback of whoever opened the panel, while closing sends the
 * message that ends the game.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { vGridAdNode } from '../../../../services/otherGames/vGridAdNode';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { DOUFU_VERSION, DOUFU_VERSIONS } from '../../constants';
import { ENDLESS_LEVEL } from '../cakeStages';
import { showDancer } from '../dancer';
import { showEnergy } from '../energyBar';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { showGoal } from '../showGoal';

const GRID_SLOT = 11;
const NODES = {
  cc_layout: 'Sprite',
  cc_targetScore: 'Label',
  cc_nodePeiZhengJump: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelPercent: 'Label',
  cc_buttonOk: 'UIButton',
  cc_nodeAnim: 'Sprite',
  cc_nodeGridAdNode: 'Sprite',
} as const;

/** Before each run: how many cakes it takes, or how full the energy is. */
export class PanelDouFuLevelStart extends withNodes(PanelBase<PanelContexts['PanelDouFuLevelStart']>, NODES) {
  override buildUi() {
    const { levelIdx } = this.context;
    const isEndless = levelIdx === ENDLESS_LEVEL;
    // The two layouts share the dialog, so exactly one of them may be visible.
    this.layout.visible = !isEndless;
    this.nodePeiZhengJump.visible = isEndless;
    if (isEndless) showEnergy(this, PeiZhengEnergy.curPeiZhengEnergy);
    else showGoal(this.targetScore, levelIdx);
    const version = isEndless ? DOUFU_VERSION.endless : DOUFU_VERSION.levels;
    showDancer(this.nodeAnim, DOUFU_VERSIONS[version].role, 'idle2', 0.8);
  }
  override onOpenComplete() {
    super.onOpenComplete();
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
  }

  on_click_buttonOk() {
    // The run starts through `closeWith`, so the callback is tied to the closing of this dialog.
    this.closeWith(this.context.callback);
  }
  override on_click_buttonClose() {
    // Closing here gives up the run that was about to start, so the game has to close as well.
    this.closeWith(() => _G.sendMsg('MSG_CLOSE_DOU_FU_GAME'));
  }
}
