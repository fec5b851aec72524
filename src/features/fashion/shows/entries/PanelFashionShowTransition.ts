import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { endFreshness } from '../../../../core/load/freshness';
import { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { introduceRivals } from '../../../../hub/cast/introduceRivals';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { freeView } from '../../../../ui/base/freeView';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

/** The pictures of this screen are large, so they are freed for the show that follows. */
const PICTURES = ['res/ui/pnl_fashion_show/versus', 'res/icon/character/large/'];

const NODES = { cc_spriteEnemyRole: 'Sprite', cc_spriteMyRole: 'Sprite', cc_spriteVS: 'Sprite' } as const;

/** Shows both opponents, and opens the show. */
export class PanelFashionShowTransition extends withNodes(
  PanelBase<PanelContexts['PanelFashionShowTransition']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    introduceRivals(this, this.context, -1, () => this.openShow());
  }
  private openShow() {
    if (this.isDisposed) return;
    // Frees what the last show has left in memory, as the loading curtain would, but not what the two are wearing.
    endFreshness();
    const { myRoleIdx, enemyRoleIdx } = this.context;
    const clothes = new ResLoader();
    for (const idx of [myRoleIdx, enemyRoleIdx]) mgrPart.addPartResList(mgrGame.lookOf(idx), clothes, true);
    clothes.loadAll();
    _G.poolManager.releaseLeftovers();
    const begin = () => {
      this.context.fOnBegin?.();
      this.close();
    };
    mgrAlert.openPanelLoading(this.showPanel, this.context, begin, () => this.close());
  }
  private get showPanel() {
    const { jumpPanel } = this.context;
    if (jumpPanel === JUMP_PANEL.FASHION_SHOW3) return 'PanelFashionShow3';
    if (jumpPanel === JUMP_PANEL.FASHION_SHOW4) return 'PanelFashionShow4';
    return 'PanelFashionShow';
  }

  override dispose() {
    super.dispose();
    freeView(this.resourceName, ...PICTURES);
  }
}
