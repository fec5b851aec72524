import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../../tables/codes';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrFashionShow } from '../mgrFashionShow';
import { ShowEntryPanel } from './ShowEntryPanel';

/** The character whose chips the quiz gives. */
const PRINCESS = ROLEIDX_NAME_MAP.DaGZ;

const NODES = { cc_nodeContractMXZ: 'Sprite', cc_buttonLtwjContract: 'UIButton' } as const;

/** The screen before the quiz show. */
export class PanelFashionShow4Main extends withNodes(ShowEntryPanel, NODES) {
  protected override readonly shows = mgrFashionShow;
  protected override readonly jumpPanel = JUMP_PANEL.FASHION_SHOW4;

  protected override showPromotion() {
    const isCollecting = registry.mgrCollect.getCollectRoleIdx() === PRINCESS;
    this.nodeContractMXZ.visible = isCollecting || mgrGame.contractIndex !== PRINCESS;
  }
  on_click_buttonLtwjContract() {
    if (this.bClickBegin) {
      mgrAlert.openPanelLoading('PanelCollectOverRole', { bHideGetButton: true, roleIdx: PRINCESS });
    }
  }
}
