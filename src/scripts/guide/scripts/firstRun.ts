/** The first run, from choosing a doll to her first makeup. The skincare part has its own file. */
import { PanelRoom } from '../../../room/PanelRoom';
import * as GUD from '../GUD';
import { AddGuide } from '../GuideScript';
import { milestone } from './funnel';
import { aboveHerFace } from './phrases';

/**
 * Used by the first contract and by later ones.
 */
const TAP_THE_GEM = '点击契约宝石，\n和娃娃缔结契约吧！';

export function addFirstRunGuides() {
  addContract();
  addHub();
  addSuitPages();
  addPhone();
  addRoom();
}

/**
 * The first contract is saved and counted in the statistics. `START_CONTRACT` ends with a plain
 * `close`, so it is there again at the next contract, and it reports no milestones. In the first
 * one, blocking must be off before the waits for the box and the gem, because the player taps
 * these herself and the script only hears of it by message.
 */
function addContract() {
  AddGuide('START_GAME', [
    GUD.waitNode('PanelContractInit.buttonOk'),
    GUD.playTalk('tiannv_01'),
    milestone('dollsShown'),
    // Over the title: whoever taps these words once more must not choose a doll.
    GUD.showClickMsg('每一次选择都是双向的，\n你在挑选娃娃，娃娃也在\n挑选自己的主人', 0, aboveHerFace() - 75),
    milestone('welcomeRead'),
    GUD.setBlockEnabled(false),
    GUD.hideAll(),
    GUD.sendMsg('GUIDE_SELECT_ROLE'),
    GUD.waitForMsg('CLICK_CONTRACT_BOX'),
    milestone('boxTapped'),
    GUD.waitTime(3.5),
    GUD.showMsg(TAP_THE_GEM),
    GUD.waitForMsg('CLICK_CONTRACT_CIRCLE'),
    milestone('gemTapped'),
    GUD.closeAndSave(),
  ]);

  AddGuide('START_CONTRACT', [
    GUD.waitNode('PanelContract.buttonBox'),
    GUD.click('PanelContract.buttonBox'),
    GUD.hideAll(),
    GUD.waitNode('PanelContract.buttonCircle'),
    GUD.waitTime(0.3),
    GUD.showMsg(TAP_THE_GEM),
    GUD.click('PanelContract.buttonCircle'),
    GUD.close(),
  ]);
}

/** The hub has two scripts: the first leads to the skincare game, the second on towards the clients. */
function addHub() {
  // Scripts of one event are numbered in the order in which they are added, so these two must not
  // change places. With nothing saved the index is 0 and this one runs; it saves 0, and the next
  // `ENTER_MAIN` finds index 1. After that the index is 2, where there is no script, and
  // `dispatchGuide` returns false.
  AddGuide('ENTER_MAIN', [
    GUD.setJumpEnable(true),
    GUD.setBlockEnabled(false),
    GUD.waitForMsg('START_MAIN'),
    GUD.setBlockEnabled(true),
    GUD.playTalk('xs_bc_1'),
    GUD.showMsg('好好照顾娃娃，\n她会升级，还会送你金币哦！', 0, -400),
    GUD.waitTime(1.3),
    GUD.waitAndClick('PanelMain.buttonPlay'),
    milestone('bubbleTapped'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_MAIN', [
    GUD.waitTime(1.5),
    GUD.playTalk('xs_bc_2'),
    GUD.showMsg('仙境里有好多回忆，\n我们一起去收集吧！', 0, -150),
    GUD.waitAndClick('PanelMain.buttonSuit'),
    milestone('hubLeft'),
    GUD.closeAndSave(),
  ]);
}

/**
 * Three pages with an event each, saved one by one. A player who leaves in between goes on with
 * the page that she has not finished.
 */
function addSuitPages() {
  AddGuide('ENTER_COLLECT_MAIN', [
    GUD.waitTime(0.5),
    GUD.playTalk('xs_bc_3'),
    GUD.showMsg('首先我们来看看套装。', 0, -150),
    GUD.waitAndClick('PanelCollectMain.buttonSuit'),
    milestone('suitsOpened'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_SUIT_TYPE', [
    GUD.waitTime(0.5),
    GUD.playTalk('xs_bc_4'),
    GUD.showMsg('这一套真好看！\n看看怎样才能得到它。', 0, -150),
    GUD.waitAndClick('PanelSuitType.suitItem'),
    milestone('suitChosen'),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_SUIT_DETAIL', [
    GUD.waitTime(0.5),
    GUD.playTalk('xs_bc_5'),
    GUD.showMsg('原来完成伙伴们的委托，\n就能得到它啦！', 0, -30),
    GUD.waitAndClick('PanelSuitDetail.buttonGo'),
    milestone('suitFollowed'),
    GUD.closeAndSave(),
  ]);
}

function addPhone() {
  AddGuide('ENTER_PHONE', [
    GUD.waitTime(0.5),
    GUD.playTalk('zlv_67'),
    GUD.showMsg('朋友正等着你呢，\n现在就接下她的委托吧！', 0, -350),
    // The price sticks out beside the button.
    GUD.waitAndClick('PanelPhone.buttonYes', undefined, 310),
    milestone('clientAccepted'),
    GUD.closeAndSave(),
  ]);

  // Never saved, so the explanation comes again each time this event starts a guide.
  AddGuide('ENTER_PHONE_PART', [
    GUD.waitTime(0.5),
    GUD.showMsg('这个部件在委托关卡中掉落，你需要依次完成委托才能解锁，继续加油吧！', 0, -100),
    GUD.waitAndClick('PanelPhone.buttonPart'),
    GUD.close(),
  ]);

  AddGuide('ENTER_TALK', [GUD.waitTime(0.5), GUD.waitAndClick('PanelTalk.buttonStart'), GUD.closeAndSave()]);
}

/** This script completes the first run. */
function addRoom() {
  // Saving this script is what makes `isAllGuideFinished` true, so its event must keep its name
  // and its place as the first script. Two steps stand behind `closeAndSave` on purpose: the room
  // is opened up once the guide is over, and `finished` then ends the stage that `dollsShown`
  // began.
  AddGuide('ENTER_ROOM', [
    milestone('roomEntered'),
    GUD.waitTime(2.5),
    GUD.playTalk('zlv_37'),
    GUD.showClickMsg('化妆啦！\n第一步，先选一对眉毛。'),
    milestone('roomExplained'),

    GUD.playTalk('zlv_38'),
    GUD.showMsg('试试这一对眉毛吧！', 0, aboveHerFace()),
    GUD.waitTime(0.5),
    GUD.waitAndClick('PanelRoom.part18024'),
    milestone('browsChosen'),

    GUD.playTalk('zlv_41'),
    GUD.showMsg('真好看！接下来是眼影。', 0, aboveHerFace()),
    GUD.click('PanelRoom.menuYanYing', undefined, 96, 96),
    milestone('shadowsOpened'),

    GUD.playTalk('zlv_42'),
    GUD.showMsg('挑一个漂亮的眼影吧！', 0, aboveHerFace()),
    GUD.waitAndClick('PanelRoom.part19011'),
    milestone('shadowChosen'),

    GUD.playTalk('zlv_59'),
    GUD.showClickMsg('接下来就交给你啦！\n发型和裙子也要搭配好哦。'),
    GUD.waitTime(0.3),
    milestone('handedOver'),
    GUD.closeAndSave(),
    GUD.callFunc(openUpRoom),
    milestone('finished'),
  ]);
}
/** The room's lists are built again, now that no guide is running. */
function openUpRoom() {
  // Both locks go before the menu is reset, so that it is not built again under the old ones.
  PanelRoom.lockRight = false;
  PanelRoom.lockTouch = false;
  PanelRoom.resetMenu();
}
