/** The games of the shop floor, and the blind boxes. */
import { registry } from '../../../core/registry';
import * as GUD from '../GUD';
import { AddGuide } from '../GuideScript';
import { fadeAndSave, moved, slideFinger } from './phrases';

export function addShopFloorGuides() {
  addBlindBoxes();
  addOutside();
  addInside();
}

function addBlindBoxes() {
  /** So far down, the bubble covers the whole line about today's boxes, and not half of it. */
  const overCount = 22;
  AddGuide('ENTER_MANGHE', [
    GUD.pointEvent(3071),
    GUD.playTalk('zlv_78'),
    GUD.showClickMsg('盲盒来啦！\n每天都有免费的机会哦。', 0, overCount),
    GUD.playTalk('zlv_79'),
    GUD.showMsg('选择一个你想要的盲盒吧。', 0, overCount),
    GUD.setMaskVisible(true),
    GUD.showMaskNone(),
    GUD.setBlockEnabled(false),
    (guide) => GUD.moveFingerTo(moved(registry.PanelMangHe.getBoxPos(), 0, -50))(guide),
    GUD.waitForMsg('CLICK_MANG_HE'),
    GUD.pointEvent(3072),
    GUD.closeAndSave(),
  ]);

  const star = (index: number) => registry.PanelMangHeOpen.getPointPos(index);
  AddGuide('ENTER_MANGHE_OPEN', [
    GUD.showMsg('里面会是什么呢？\n快打开看看！', 0, -190),
    GUD.waitNode('PanelMangHeOpen.buttonOpenBox'),
    GUD.waitTime(0.2),
    GUD.click('PanelMangHeOpen.buttonOpenBox'),
    GUD.pointEvent(3073),
    GUD.hideMsg(),
    GUD.waitForMsg('SHOW_FAZHEN'),
    GUD.setBlockEnabled(false),
    GUD.playTalk('zlv_80'),
    GUD.showMsg('快！在星盘上一笔画出图案！'),
    slideFinger(() => [star(0), star(3)], true),
    GUD.waitForMsg('LINE_SUC'),
    GUD.pointEvent(3075),
    ...fadeAndSave(),
  ]);
}

function addOutside() {
  AddGuide('ENTER_PLAY', [
    GUD.waitTime(0.1),
    GUD.sendMsg('SHOW_YINDAO_EFFECT'),
    GUD.pointEvent(20901),
    GUD.showClickMsg('陪娃娃玩游戏，\n能得到好多金币哦！', 0, -240),
    ...fadeAndSave(0.2),
  ]);

  const tapBin = [GUD.waitTime(0.5), GUD.waitAndClick('PanelOutside.lajiTong')];
  AddGuide('ENTER_LAJI', [
    GUD.waitForMsg('LAJI_CREATE'),
    GUD.playTalk('zlv_82'),
    GUD.showMsg('垃圾分一分，\n家园美十分！', 0, -240),
    ...tapBin,
    GUD.hideAll(),
    GUD.waitForMsg('LAJI_CREATE'),
    ...tapBin,
    ...fadeAndSave(0.2),
  ]);

  AddGuide('ENTER_HUDIE', [
    GUD.waitAndClick('PanelOutside.dialog'),
    GUD.hideAll(),
    GUD.waitForMsg('START_BUTTERFLY'),
    GUD.playTalk('zlv_84'),
    GUD.showClickMsg('灵感蝴蝶飞来啦，\n快点一点它们！'),
    GUD.callFunc(() => registry.PanelOutside.startButteryfly()),
    ...fadeAndSave(),
  ]);

  AddGuide('ENTER_LINGGAN', [
    GUD.playTalk('zlv_85'),
    GUD.showClickMsg('拥有的套装越多，\n灵感分就越高哦！'),
    ...fadeAndSave(),
  ]);
}

function addInside() {
  AddGuide('ENTER_PAISHOU', [
    GUD.playTalk('zlv_83'),
    GUD.showClickMsg('看准时机，\n点一点娃娃手心的光圈！'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_CZTG', [
    GUD.playTalk('zlv_86'),
    GUD.showMsg('挑出客人想要的化妆品，\n就能得到好评哦！'),
    GUD.waitPanel('PanelOrderList'),
    GUD.waitNode('PanelOutside.orderItem'),
    GUD.setToTop(),
    GUD.waitAndClick('PanelOutside.orderItem'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_ORDER', [
    GUD.waitAndClick('PanelOrder.orderItem'),
    GUD.hideAll(),
    GUD.waitTime(0.3),
    GUD.waitAndClick('PanelOrder.buttonOk'),
    ...fadeAndSave(),
  ]);
}
