import type { PanelContexts } from '../../../contracts/panels';
import { ResLoader } from '../../../core/load/ResLoader';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { chipsOfRole } from '../chips';
import { ROLEIDX_DICT } from './roleSources';

const VIEW = 'res/ui/PanelCollectRoleGet.json';

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Sprite',
  cc_labelTitle: 'Label',
  cc_spriteChipIcon: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_labelDescCankao: 'Label',
  cc_labelBtn: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** Shows where a character's chips are won, and leads there. Who has all of them calls her here. */
export class PanelCollectRoleGet extends withNodes(PanelBase<PanelContexts['PanelCollectRoleGet']>, NODES) {
  override resourceName = VIEW;
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private isCalling = false;

  static getResLoader() {
    return new ResLoader(VIEW);
  }

  override buildUi() {
    const { roleIdx } = this.context;
    const row = db.get_role_contract_db(roleIdx);
    const { title = '', desc = '' } = ROLEIDX_DICT[roleIdx] ?? {};
    const [held, needed] = chipsOfRole(roleIdx);
    this.labelTitle.text = title;
    this.labelDescCankao.text = desc;
    if (row?.chipId) this.spriteChipIcon.loadImage(db.get_item_db(row.chipId)?.icon ?? '');
    this.labelBtn.text = held >= needed ? `召唤${row?.name}` : '立即前往';
    this.labelUnlockProgress.text = `${held}/${needed}`;
    this.barMaskProgress.progress = 0;
    this.barMaskProgress.progressTo(needed > 0 ? held / needed : 1, null, 0.1);
  }

  on_click_buttonGo() {
    const { roleIdx } = this.context;
    const source = ROLEIDX_DICT[roleIdx];
    if (!source || this.isCalling || this.isClosing) return;
    const [held, counted] = chipsOfRole(roleIdx);
    if (held >= (source.needed ?? counted)) return this.call();
    const { mgrClassRoom } = registry;
    if (source.isLesson && mgrClassRoom.getDailyCourseCount() <= 0) return mgrClassRoom.tryAlertCourseCountNotEnough();
    mgrJumpPanel.jumpTo(source.jump, null, source.context);
  }
  /** The ceremony unlocks the character, and ends on the hub. */
  private call() {
    this.isCalling = true;
    const ceremony = new registry.ContractAnim({
      nextContract: this.context.roleIdx,
      finishCallback: () => {
        ceremony.destroy();
        mgrPanel.closeLayer(PANEL_LAYER.UI);
      },
    });
    this.resNode.addChild(ceremony).startAnim();
  }
  on_click_buttonClose() {
    this.close();
  }
}
