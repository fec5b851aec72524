/** The nail shop, and the dresses that the player designs. */
import { registry } from '../../../core/registry';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep } from '../GuideScript';
import { fromCenter, slideFinger, traceCalmly } from './phrases';

export function addCraftGuides() {
  addManicure();
  addDresses();
}

/**
 * The player does the work between the bubbles, so blocking is off throughout and the script
 * follows her by messages. `MANICURE_PART_SELECT` is awaited twice, once for the shape and once
 * after the next button. The finger that shows the drag stays until `MANICURE_PART_END` and must
 * then be hidden explicitly.
 */
function addManicure() {
  AddGuide('ENTER_MANICURE_SHOP_SELECT', [
    GUD.setBlockEnabled(false),
    GUD.playTalk('mj-2'),
    GUD.showClickMsg('选择喜欢的指甲形状吧', 0, -400),
    GUD.hideAll(),
    GUD.waitForMsg('MANICURE_PART_SELECT'),
    GUD.pointEvent(2652),

    GUD.playTalk('mj-3'),
    GUD.showClickMsg('进度条满啦，就可以到下一步啦', 0, -400),
    GUD.hideAll(),
    GUD.click('PanelManicureShopSelect.buttonNext'),
    GUD.hideAll(),
    GUD.pointEvent(2653),

    GUD.waitForMsg('MANICURE_PART_SELECT'),
    GUD.playTalk('mj-4'),
    GUD.showClickMsg('把喜欢的指甲油，拖动到指甲上吧', 0, -400),
    GUD.hideAll(),
    traceCalmly(() => [registry.PanelManicureShopSelect.getStartPos(), registry.PanelManicureShopSelect.getEndPos()]),
    GUD.waitForMsg('MANICURE_PART_END'),
    GUD.hideMoveFinger(),
    GUD.pointEvent(2654),

    GUD.playTalk('mj-5'),
    GUD.showClickMsg('接下来就交给你啦', 0, -400),
    GUD.closeAndSave(),
  ]);
}

/**
 * Both guides are put together from the same two parts. Spraying has the choice of a colour in
 * between; cutting goes straight from the dress to the tool.
 */
function addDresses() {
  AddGuide('ENTER_DIY', [
    ...chooseDress('点“下一步”，\n开始给裙子喷颜色吧！'),
    GUD.showMsg('选一个合适的颜色吧。', 0, -150),
    GUD.waitAndClick('PANELDIY_COLOR'),
    ...useTool('拖动喷罐，给裙子上色吧！'),
  ]);
  AddGuide('ENTER_DIY_CUT', [...chooseDress('选好啦，点这里继续吧！'), ...useTool('拖动剪刀，剪出好看的样子吧！')]);
}

/**
 * Does not close the guide, so other steps must follow that do.
 */
function chooseDress(goOn: string): GuideStep[] {
  return [
    GUD.showMsg('先选择一条裙子。', 0, -150),
    GUD.waitAndClick('PANELDIY_MODEL'),
    GUD.showMsg(goOn, 0, -330),
    GUD.waitAndClick('PANELDIY_NEXT'),
  ];
}
/**
 * Must come last in a script, since it closes and saves the guide. Blocking goes off before the
 * finger appears, because the player has to drag the tool herself; `DIY_OPERATION` tells that she
 * has done so.
 */
function useTool(text: string): GuideStep[] {
  return [
    GUD.showMsg(text, 0, -150),
    GUD.setBlockEnabled(false),
    GUD.moveMaskTo('PANELDIY_PENGUAN'),
    GUD.showMaskExceptCenter(),
    slideFinger(() => [registry.PanelDIYOperationMain.getOperatePos(), fromCenter(0, 0)]),
    GUD.waitForMsg('DIY_OPERATION'),
    GUD.closeAndSave(),
  ];
}
