/** The characters' houses and their puzzle stages. */
import { registry } from '../../../core/registry';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep } from '../GuideScript';
import { carry, endCarrying, pointAt } from '../houseFinger';
import { fadeAndSave } from './phrases';

/**
 * Said at the entrance to the stages, in two guides.
 */
const LET_US_EXPLORE = '让我们开始探险吧！';
function setScrolling(isOn: boolean): GuideStep {
  return () => {
    // Looked up when the step runs. Without a house there is nothing to switch, and the guide goes
    // on.
    const house = registry.HouseCenter.instance;
    if (house) house.scrollView.enabled = isOn;
  };
}

export function addHouseGuides() {
  addHouses();
  addStages();
}

function addHouses() {
  // Scrolling is off while the cake is carried, so that the drag does not move the house as well.
  // Each way through must reach the step that switches it on again, right after `ROLE_HOUSE_EAT`.
  // Blocking and the mask are off for the drag too, and blocking returns for the last bubble.
  AddGuide('ENTER_ROLE_House_TGZ', [
    GUD.playTalk('wawawu_01'),
    GUD.showClickMsg('欢迎来到仙子的小屋，邀请大家一起玩吧！'),
    GUD.pointEvent(2669),
    GUD.playTalk('wawawu_02'),
    GUD.showMsg('想请谁来做客呢？选一位吧！', 0, -300),
    GUD.waitAndClick('PANELROLEHOUSE_BUTTONINVITE'),
    GUD.pointEvent(2670),
    GUD.waitAndClick('PanelRoleHouse.RoleItem_4'),
    GUD.pointEvent(2671),

    GUD.playTalk('wawawu_03'),
    GUD.showMsg('请客人吃一块蛋糕吧！', 0, -500),
    GUD.setBlockEnabled(false),
    GUD.setMaskVisible(false),
    setScrolling(false),
    carry(['dangao', 0, -40], ['jue_se', 0, -50]),
    GUD.waitForMsg('ROLE_HOUSE_EAT'),
    GUD.pointEvent(2672),
    setScrolling(true),
    endCarrying,

    GUD.setBlockEnabled(true),
    GUD.playTalk('wawawu_04'),
    GUD.showClickMsg('小屋里藏着好多秘密，\n到处看看，\n就能打开所有楼层哦！'),
    GUD.pointEvent(2673),
    ...fadeAndSave(),
  ]);

  // The mask is taken away until the house's button exists, and then comes back with the finger.
  // The script ends by the message `CLOSE_GUIDE`, not by a click of its own.
  AddGuide('ENTER_ROLE_HOUSE_MAP', [
    GUD.playTalk('wawawu_05'),
    GUD.showMsg('这是仙境的地图，\n仙子们的家都在这里！'),
    GUD.setBlockEnabled(false),
    GUD.showMaskNone(),
    GUD.waitNode('PanelRoleHouseMap.buttonHouse2'),
    GUD.setMaskVisible(true),
    GUD.moveFingerTo('PanelRoleHouseMap.buttonHouse2'),
    GUD.waitForMsg('CLOSE_GUIDE'),
    GUD.closeAndSave(),
  ]);
}

/** In the first stage the bubble must not hide things on the meadow. */
const IN_THE_SKY = -660;

function addStages() {
  AddGuide('ENTER_ROLE_HOUSE_STAGE_SELECT', [
    GUD.showMsg(LET_US_EXPLORE, 0, -300),
    GUD.waitAndClick('PANELROLEHOUSESTAGE_STAGEITEM1'),
    GUD.closeAndSave(),
  ]);

  // Two tasks in a row, each ended by its own message. The finger for the bear must stop before
  // the one for the wand appears.
  AddGuide('ENTER_ROLE_HOUSE_STAGE', [
    GUD.showClickMsg('仙子的法杖不见了，\n我们帮她找一找吧！', 0, IN_THE_SKY),
    GUD.setMsgMaskVisible(false),
    GUD.showMsg('移开小熊', 0, IN_THE_SKY),
    GUD.setBlockEnabled(false),
    carry(['xiongyi', -20, -50], ['shu', 0, -50]),
    GUD.waitForMsg('ROLE_HOUSE_STAGE_LEAVE'),
    endCarrying,
    GUD.showMsg('拾起法杖', 0, IN_THE_SKY),
    pointAt(['fazhang', -30, -50]),
    GUD.waitForMsg('ROLE_HOUSE_STAGE_END'),
    ...fadeAndSave(),
  ]);

  // One script spans the choice of the stage and the stage itself. After the new panel it also
  // waits for `ROLE_HOUSE_ENTER`, and only then moves to the top and shows what to drag.
  AddGuide('ENTER_ROLE_HOUSE_2', [
    GUD.showMsg(LET_US_EXPLORE, 0, -150),
    GUD.waitAndClick('PANELHOUSE2_STAGE_ITEM'),
    GUD.pointEvent(20551),
    GUD.hideMsg(),
    GUD.waitNode('PANELHOUSE2_START'),
    GUD.setToTop(),
    GUD.click('PANELHOUSE2_START'),
    GUD.pointEvent(20552),
    GUD.hideAll(),
    GUD.waitPanel('PanelRoleHouseStage'),

    GUD.waitForMsg('ROLE_HOUSE_ENTER'),
    GUD.pointEvent(20553),
    GUD.setToTop(),
    GUD.showMsg('这是谁的发簪呢？\n把它拖给它的主人吧！', 0, -450),
    GUD.setBlockEnabled(false),
    carry(['hairpin', -20, -50], ['ningheng', 0, -50]),
    GUD.waitForMsg('ROLE_HOUSE_STAGE_END'),
    GUD.pointEvent(20554),
    GUD.closeAndSave(),
  ]);
}
