import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { TITLE_TYPE } from '../../../tables/role-house';
import { withNodes } from '../../../ui/base/withNodes';
import { RoleHouseStageTitleItem } from './RoleHouseStageTitleItem';
import { TitleWardrobe } from './TitleWardrobe';

const GRID_SLOT = 13;

const NODES = { cc_nodeGridAdNode: 'Sprite' } as const;

/** The titles that the lottery gives. */
export class PanelRoleHouseStageTitle extends withNodes(TitleWardrobe, NODES) {
  protected readonly type = TITLE_TYPE.lottery;

  override buildUi() {
    super.buildUi();
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
  }
  protected makeItem(choose: (titleId: string) => void) {
    return new RoleHouseStageTitleItem(choose);
  }
}
