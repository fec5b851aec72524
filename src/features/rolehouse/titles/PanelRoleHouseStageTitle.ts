/*
 * Completes the shared title page for titles of the lottery type: it names the type to list,
 * supplies the rows and adds a grid ad. Listing, selecting and wearing are left to the base class,
 * which calls back into `makeItem` when its list needs a row.
 */
import { mgrAlert } from '../../../hub/mgrAlert';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { TITLE_TYPE } from '../../../tables/role-house';
import { withNodes } from '../../../ui/base/withNodes';
import { RoleHouseStageTitleItem } from './RoleHouseStageTitleItem';
import { TitleWardrobe } from './TitleWardrobe';

const GRID_SLOT = 13;

const NODES = { cc_nodeGridAdNode: 'Sprite' } as const;

/** The titles from the lottery, which the player wins by plain stages. */
export class PanelRoleHouseStageTitle extends withNodes(TitleWardrobe, NODES) {
  protected readonly type = TITLE_TYPE.lottery;

  override buildUi() {
    super.buildUi();
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
  }
  override on_click_buttonGo() {
    mgrAlert.openPanelLoading('PanelRoleHouseStageSelect');
    super.on_click_buttonGo();
  }
  protected makeItem(choose: (titleId: string) => void) {
    return new RoleHouseStageTitleItem(choose);
  }
}
