/*
 * Builds the list behind the 老系统 button. Most rows simply open a panel through a helper. The local
 * functions serve features that need something first: an outfit with a score, a panel that is
 * already open or has to be closed, a saved choice or a number of keys. Scenes that are not panels
 * are added to the dialog layer by hand and then started. Some entries change the items or the
 * save record of the player, and that change remains after the screen has closed.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelName } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomOne } from '../../../core/tools/picks';
import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { RoleUnLockAnim } from '../../../features/collect/contracts/locks/RoleUnLockAnim';
import { PetBackAnim } from '../../../features/collect/pets/scenes/PetBackAnim';
import { PetCallAnim } from '../../../features/collect/pets/scenes/PetCallAnim';
import { PanelDanceRoleGet } from '../../../features/contests/dances/ball/PanelDanceRoleGet';
import { mgrSzz } from '../../../features/contests/mirror/mgrSzz';
import { PanelShoeSelect } from '../../../features/contests/slippers/fitting/PanelShoeSelect';
import { mgrCp } from '../../../features/quizzes/couples/mgrCp';
import { PanelRoleLvupShow } from '../../../features/quizzes/levelUp/PanelRoleLvupShow';
import { mgrAlert } from '../../../hub/mgrAlert';
import { BOARD } from '../../../hub/ranks/boards';
import { SAVED } from '../../../hub/saved';
import { PanelPhoto } from '../../../room/result/PanelPhoto';
import { levelOf } from '../../../room/result/shownLevel';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { type ConsoleEntry, chooseCount, curtain, direct, jump, loading } from '../ConsoleEntry';

/**
 * One object shared by the entry for a received item and the one for the level-up screen, so a
 * change to its fields would show up in both.
 */
const TEN_COINS = { itemId: CURRENCY.coin, count: 10 };

function addLike() {
  // Comes before the message, so that the count shown there already includes this like.
  mgrSzz.addLike();
  mgrAlert.alertText(`当前次数${mgrSzz.likeCount}`);
}

/** The result screens need an outfit that has been judged: this judges the one that the doll wears. */
const judged = (open: Done) => () => {
  // Without a level there is nothing to score against. The judging is skipped then, but the screen
  // still opens. The level and the outfit are read at each press, so a change of clothes in
  // between is taken into account.
  const level = levelOf();
  if (level) mgrPart.calcLevelScore(mgrPart.partsWear, level);
  open();
};

function nextShoe() {
  // Works on the fitting screen that is already open and does not open one itself. If there is
  // none, the message tells the tester to go there first.
  const fitting = mgrPanel.findPanel(PanelShoeSelect);
  if (fitting) fitting.debugNextSuit();
  else mgrAlert.alertText('先到水晶鞋选择界面.');
}

/** The deer comes or leaves in front of all panels. Its scenes end on the hub. */
const playDeer = (scene: typeof PetCallAnim | typeof PetBackAnim) => () =>
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(new scene()).startAnim();

function drawSuitPart() {
  // Picks one of the lottery parts of suit 1 and logs it together with the suit. Nothing is added
  // to the player's items, so the entry can be repeated freely.
  const suit = db.get_suit_db('1');
  Logger.log('查看物品', suit, randomOne(suit?.lotteryParts));
}

/** Closes the panel first if it is already open. */
const again = (panel: PanelName, open: (panel: PanelName) => Done) => () => {
  // Must come before the opening, or the old view would still be there when the new one is
  // requested. If the panel is not open, this step does nothing.
  mgrPanel.findViewByName(panel)?.close(true);
  // The opener is a parameter, so that the same steps serve panels that open directly and those
  // that open behind a curtain. It builds the function for this panel, which the second pair of
  // brackets then runs.
  open(panel)();
};

function promoteMakeup() {
  // Saved before the panel is requested, so that the choice is already in the record when
  // PanelInside starts.
  FileRecord.setData(SAVED.ACCOMPANY_GAME_ID, ACCOMPANY_GAMES.CZTG);
  mgrAlert.openGameLoading('PanelInside');
}

function unlockWithKeys(count: number) {
  // Sets the amount and does not add to it: choosing 2 after 4 leaves 2 keys. The scene gets no
  // count as an argument, so the keys have to be in place before it is created.
  models.mItem.setItem('kecen_key', count);
  const scene = new RoleUnLockAnim({
    finishCallback: () => {
      // The callback uses the constant that is still being assigned here. That works because it is
      // called at the end of the animation; a call from inside the constructor would throw.
      scene.destroy();
      Logger.log('柯岑解锁动画播放完毕');
    },
  });
  // Chaining works because addChild returns the node it was given. The scene is thus part of the
  // dialog layer before its animation starts.
  mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(scene).startAnim();
}

/** The entries for the older features. */
export const oldFeatures: readonly ConsoleEntry[] = [
  { caption: '点赞', run: addLike },
  { caption: '关卡', run: direct('DebugLevel') },
  { caption: '开始护肤', run: direct('PanelSkincare') },
  { caption: '护肤结算', run: direct('PanelOverCommon') },
  { caption: '签到', run: direct('PanelSign') },
  { caption: '灵感', run: direct('PanelLingGan') },
  { caption: '恭喜获得', run: () => mgrAlert.alertSingleItem(TEN_COINS) },
  { caption: '排行', run: direct('PanelRank') },
  { caption: '排行互动', run: direct('PanelRankHuDong', BOARD.likes) },
  { caption: '砸金蛋', run: direct('PanelEgg') },
  { caption: '每日任务', run: direct('PanelQuest') },
  { caption: '结算', run: judged(direct('PanelOver', {})) },
  { caption: '照相', run: judged(() => PanelPhoto.openPanel()) },
  { caption: '时钟动画', run: direct('PanelWaitTime', 5) },
  { caption: '全屏图', run: direct('DebugFSC') },
  { caption: '升级', run: () => PanelRoleLvupShow.openPanel(TEN_COINS) },
  { caption: '更多游戏', run: direct('PanelTryGame') },
  { caption: '招财猫', run: direct('PanelCat') },
  { caption: '离线奖励', run: loading('PanelOffline') },
  { caption: '水晶鞋彩蛋', run: loading('PanelShoeColorEggs') },
  { caption: 'NPC测试', run: loading('DebugNpc') },
  { caption: '预览水晶鞋', run: nextShoe },
  { caption: '召唤动画', run: playDeer(PetCallAnim) },
  { caption: '消失动画', run: playDeer(PetBackAnim) },
  { caption: '服装店', run: loading('PanelShopPart') },
  { caption: '涂鸦', run: loading('PanelRoleHouseDraw') },
  { caption: '喷绘测试', run: loading('DebugDiy') },
  {
    caption: '获得分享0',
    // The last argument is the number in the caption, 0 here and 1 in the next entry. The two
    // entries also hand out different items, so they differ in more than this argument.
    run: () => mgrAlert.alertSingleItem({ itemId: 'power_test_water1', count: 10 }, false, null, 0),
  },
  {
    caption: '获得分享1',
    run: () => mgrAlert.alertSingleItem({ itemId: 'power_test_water2', count: 10 }, false, null, 1),
  },
  { caption: '随机得到物品', run: drawSuitPart },
  { caption: '拍档图鉴', run: loading('PanelCpBooks') },
  { caption: '寻物小游戏', run: loading('PanelGameFind') },
  { caption: '连线小游戏', run: loading('PanelGameLine') },
  { caption: '转盘-服装店', run: loading('PanelPartLottery') },
  { caption: '转盘-每日任务', run: loading('PanelPartLottery', { bDailyQuest: true }) },
  { caption: '粉丝福利', run: loading('PanelWelfare') },
  { caption: '喷绘剧情', run: curtain('PanelDIYCinema') },
  { caption: '神秘舞会', run: again('PanelDanceDraw', direct) },
  { caption: '我的拍档', run: again('PanelCpTest', curtain) },
  { caption: '彩妆课堂', run: again('PanelClassRoom', direct) },
  { caption: '解锁娇薇', run: () => PanelDanceRoleGet.openPanel() },
  { caption: '水晶鞋', run: loading('PanelShoe') },
  { caption: '美甲', run: loading('PanelManicurePreview') },
  { caption: '美甲加心', run: () => mgrCp.addTestCount() },
  { caption: '美甲小店', run: loading('PanelManicureShop') },
  { caption: '美甲抽奖', run: loading('PanelManicureShopLottery') },
  { caption: '套装选择', run: direct('PanelSuitSelect') },
  { caption: '通关', run: () => _G.sendMsg('GM_LEVEL_SUC') },
  { caption: '女王的阴谋', run: loading('PanelClassQueenMain') },
  { caption: '学生食堂', run: loading('PanelCanteen') },
  { caption: '豆腐游戏', run: loading('PanelDouFuLevel') },
  { caption: '音乐课', run: loading('PanelCourseMusic') },
  { caption: '仙子侦探', run: loading('PanelRoleHouseStageMain') },
  { caption: '服装制作', run: jump(JUMP_PANEL.MAKE_CLOTHES) },
  { caption: 'Zelvana剧场', run: loading('PanelTheater') },
  { caption: '真粉考验', run: loading('PanelAnsweringGameStage') },
  { caption: '桐眸试炼', run: loading('PanelSelectPartGamePreview') },
  { caption: '彩妆推广', run: promoteMakeup },
  { caption: '柯岑解锁动画', run: chooseCount(4, 2, unlockWithKeys) },
  { caption: '看广告领部件', run: loading('PanelRoleHousePartUpgrade', { eventId: '201' }) },
];
