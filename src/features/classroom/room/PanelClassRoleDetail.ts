/*
 * Fills the card of one student from her table row when the panel is built; the context says which
 * student.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { mgrClassRoom } from '../mgrClassRoom';

const NODES = {
  cc_labelName: 'Label',
  cc_labelLevel: 'Label',
  cc_labelSchool: 'Label',
  cc_labelClass: 'Label',
  cc_labelDesc: 'Label',
  cc_nodeSpine: 'Sprite',
  cc_buttonSure: 'UIButton',
} as const;

/** The card of a student. */
export class PanelClassRoleDetail extends withNodes(PanelBase<PanelContexts['PanelClassRoleDetail']>, NODES) {
  override buildUi() {
    const row = db.get_class_room_role_db(this.context.roleId);
    // An id without a row leaves the texts as they were and adds no figure.
    if (!row) return;
    this.labelName.text = row.name;
    // A level without a row or with an empty name falls back to this text.
    this.labelLevel.text = db.get_class_room_level_db_map()[mgrClassRoom.getRoleLevel(row.id)]?.name || '暂无奖励';
    this.labelSchool.text = row.schoolName;
    this.labelClass.text = row.className;
    this.labelDesc.text = row.description;
    const figure = this.nodeSpine.addChild(new SpineNode(row.spineId));
    // The negative scaleX mirrors the figure, and both axes shrink it to nine tenths.
    Object.assign(figure, { scaleX: -0.9, scaleY: 0.9 });
    figure.play('idle');
  }
  on_click_buttonSure() {
    this.close();
  }
}
