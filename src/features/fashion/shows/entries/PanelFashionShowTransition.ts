import type { PanelContexts, PanelName } from '../../../../contracts/panels';
import type { ContractIdx } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { endFreshness } from '../../../../core/load/freshness';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { JUMP_PANEL } from '../../../../tables/codes';
import { freeView } from '../../../../ui/base/freeView';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

/** Both come in from beyond the edges of the screen. */
const FROM = 576;
/** Seconds. */
const SLIDE = 0.7;
const GROW = 0.4;
const STAY = 0.8;

/** The pictures of this screen are large, and the show that follows needs their room. */
const PICTURES = ['res/ui/pnl_fashion_show/versus', 'res/icon/character/large/'];

const NODES = { cc_spriteEnemyRole: 'Sprite', cc_spriteMyRole: 'Sprite', cc_spriteVS: 'Sprite' } as const;

/** Shows who meets whom, and opens the show. */
export class PanelFashionShowTransition extends withNodes(
  PanelBase<PanelContexts['PanelFashionShowTransition']>,
  NODES,
) {
  override resourceName = 'res/ui/PanelFashionShowTransition.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    const { myRoleIdx, enemyRoleIdx } = this.context;
    this.slideIn(this.spriteEnemyRole, enemyRoleIdx, FROM);
    this.slideIn(this.spriteMyRole, myRoleIdx, -FROM);
    Object.assign(this.spriteVS, PROP.SCALE0);
    tween(this.spriteVS)
      .delay(SLIDE)
      .to(GROW, PROP.SCALE1, OPTION.BACK_OUT)
      .delay(STAY)
      .call(() => this.openShow())
      .start();
  }
  private slideIn(picture: Sprite, idx: ContractIdx, from: number) {
    const role = db.get_role_contract_db_map()[idx]?.roleId;
    picture.loadImage((role && db.get_role_db(role)?.image) || '');
    const { x } = picture;
    picture.x += from;
    tween(picture).to(SLIDE, { x }, OPTION.BACK_OUT).start();
  }
  private openShow() {
    if (this.isDisposed) return;
    // What the last show has left goes, as behind a curtain.
    endFreshness();
    _G.poolManager.releaseLeftovers();
    mgrAlert.openPanelLoading(this.showPanel, this.context, () => this.close());
  }
  private get showPanel() {
    const { jumpPanel } = this.context;
    if (jumpPanel === JUMP_PANEL.FASHION_SHOW3) return 'PanelFashionShow3' satisfies PanelName;
    if (jumpPanel === JUMP_PANEL.FASHION_SHOW4) return 'PanelFashionShow4' satisfies PanelName;
    return 'PanelFashionShow' satisfies PanelName;
  }

  override dispose() {
    super.dispose();
    freeView(this.resourceName, ...PICTURES);
  }
}
