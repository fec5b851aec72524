/** Features with a single guide each, and two scripts with which developers test the bubble and the hole. */
import * as GUD from '../GUD';
import { AddGuide } from '../GuideScript';
import { fadeAndSave } from './phrases';

export function addSingleGuides() {
  AddGuide('GOTO_CAT_COIN', [
    GUD.playTalk('zlv_60'),
    GUD.showMsg('家里的招财猫会慢慢攒金币，\n记得常来领哦！'),
    GUD.waitTime(0.5),
    GUD.waitAndClick('PanelMain.buttonCoin'),
    GUD.pointEvent(3001),
    ...fadeAndSave(),
  ]);

  AddGuide('ENTER_CP_TEST', [
    GUD.setBlockEnabled(false),
    GUD.playTalk('zlv_92'),
    GUD.showMsg('谁是你的最佳拍档呢？\n来测一测吧！', 0, -235),
    GUD.click('PanelCpTest.buttonGuide'),
    GUD.hideAll(),
    GUD.playTalk('zlv_93'),
    GUD.showMsg('每个图案，\n都藏着一位角色的性格哦。', 0, -235),
    GUD.waitForMsg('CP_CLICK_ITEM'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_PET_COLOR_EGGS', [
    GUD.playTalk('zuoqi_01'),
    GUD.showMsg('召唤斑纹澄鹿所需要的四颗宝石\n就藏在彩蛋里，快去收集吧！', 0, -300),
    GUD.setBlockEnabled(false),
    GUD.showMaskNone(),
    GUD.waitNode('PanelPetColorEggs.egg1'),
    GUD.setMaskVisible(true),
    GUD.moveFingerTo('PanelPetColorEggs.egg1'),
    GUD.waitForMsg('CLOSE_GUIDE'),
    GUD.closeAndSave(),
  ]);
  addTrials();
}

function addTrials() {
  AddGuide('GuideTest0', [
    GUD.showClickMsg('1'.repeat(11)),
    GUD.showClickMsg('2'.repeat(12)),
    GUD.showClickMsg('3'.repeat(15)),
    GUD.showClickMsg('4'.repeat(11)),
    GUD.waitTime(0.5),
    GUD.close(),
  ]);

  // Nobody registers its node: it shows how a guide ends that finds nothing to point at.
  AddGuide('GuideTest1', [GUD.showClickMsg('1'.repeat(11)), GUD.click('PanelMain.btnQuest'), GUD.close()]);
}
