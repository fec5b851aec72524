/** Stand in for classes that nobody has written yet, and answer "none". The real ones take their places when they load. */

import type { PlayableDirector } from '../contracts/faces/scripts';
import { ResLoader } from '../core/load/ResLoader';
import { PANEL_LAYER } from '../core/panel/PANEL_LAYER';
import { registry } from '../core/registry';
import { Button, Sprite, Sprite3D, TextInput, timer } from '../platform';
import { registerPanels } from '../ui/base/requireModule';
import { PanelNotice } from '../ui/dialogs/PanelNotice';

registry.KeyboardDebugTool = { remove() {} };

const manager = { onload() {}, start() {}, registerMsg() {}, startProcMsg() {}, stopProcMsg() {} };
registry.mgrDIY = {
  ...manager,
  diyPartMap: {},
  tempMaterials: {},
  cacheMaterials: {},
  isDiy: () => false,
  getPartDec() {},
} as unknown as typeof registry.mgrDIY;
registry.mgrSkincare = { ...manager, addCoinsCount() {} };

registry.MoreGameBanner = { setBannerVisible() {} };
registry.mgrSzz = { ...manager, setLoadedParts() {} } as unknown as typeof registry.mgrSzz;
registry.mgrConstellationTest = { ...manager, getLuckyPartId() {} } as unknown as typeof registry.mgrConstellationTest;
registry.mgrClassRoom = {
  ...manager,
  getRoleLevel: () => 0,
  getXiuBiaoModelData: () => ({ bYouXiu: null, wxModelId: null, yxModelId: null }),
} as unknown as typeof registry.mgrClassRoom;
registry.PartGetter = { getPartJumpType: () => -1 } as unknown as typeof registry.PartGetter;

registry.initGuideScript = () => ({});

// Collecting, ranks, tests, events.
registry.mgrPet = {
  ...manager,
  hide() {},
  isShow: () => false,
  getPetState: () => 0,
  isPetAdUnlocked: () => false,
} as unknown as typeof registry.mgrPet;
registry.mgrCollect = {
  ...manager,
  setCollectRoleIdx() {},
  setCollectPetId() {},
  setCollectStaffId() {},
  resetCurCollectRoleIdx() {},
  resetCurCollectPetId() {},
  resetCurCollectStaffId() {},
  resetCurCollectSuitId() {},
  resetRoleSystemType() {},
  randomNoUnlockContractIdx: () => null,
  getCollectRoleIdx: () => null,
  getCollectPetId: () => null,
  getCollectStaffId: () => null,
  getCollectSuitId: () => null,
} as unknown as typeof registry.mgrCollect;
registry.mgrPartLottery = { ...manager, hasLotteryItem: () => false } as unknown as typeof registry.mgrPartLottery;
registry.mgrColorEggs = { ...manager, isStepEnable: () => false } as unknown as typeof registry.mgrColorEggs;
registry.mgrRank = { ...manager, commit() {}, getPlayerScore: () => 0 } as unknown as typeof registry.mgrRank;
registry.mgrPowerTest = {
  ...manager,
  setRolePower() {},
  hasRolePower: () => false,
  isPowerPart: () => false,
  checkIcon() {},
  activePanel() {},
} satisfies typeof registry.mgrPowerTest;
registry.mgrCompensate = { ...manager, isAllUnclockId: () => true, unLockPartner() {} };
registry.mgrAnniversary = { ...manager, anniversaryEnd: true, receiveRewards: () => false };
registry.mgrTwoAnniversary = { ...manager, tryEndQuest: () => false };
registry.PanelDialogCat = { tryOpenPanel() {} };
/** A film that is over at once. */
class NoFilm extends Sprite {
  readonly director = new Sprite3D() as unknown as PlayableDirector;
  load() {
    timer.callLater(this, () => {
      this.director.event('STOPPED');
      this.destroy();
    });
  }
}
registry.ZeYanQuanAnim = registry.YuRuYiAnim = NoFilm;
registry.PanelRoleLvupShow = {
  openPanel: (reward) => registry.mgrAlert.openPanelLoading('PanelRoleLvup', reward),
};

registry.mgrSign = { ...manager, isTodayFinish: true, canGetAward: () => false };
registry.mgrDailyQuest = {
  ...manager,
  hasCommitQuest: () => false,
  getCompleteCount: () => 0,
  isDailyAward: false,
  setDailyAwarded() {},
  checkQuestCanBeFinish: () => true,
};
registry.mgrShareReward = { ...manager, isAllRewardReceived: () => true };
registry.mgrMangHe = { ...manager, maxCount: 0, count: 0, isOpened: () => false, canGetItem: false };
registry.mgrPvp = { ...manager, isJoin: false } as unknown as typeof registry.mgrPvp;
registry.mgrRoleHouseStage = {
  ...manager,
  getWearTitleId: () => null,
} as unknown as typeof registry.mgrRoleHouseStage;
registry.MoreGameIcon = class {
  dispose() {}
};
registry.vGridAdNode = class extends Sprite {
  setshowGrid() {}
};
registry.GameCross = { create() {}, setVisible() {}, isEmpty: () => true };

registry.mgrInnerCdk = { ...manager, receiveInnerCdk: (code) => registry.mgrSdk.sendCDK(code) };

registry.debug_ui = {
  create_input: (text, x, y, width = 80) =>
    Object.assign(new TextInput(), { text, x, y, width, height: 50, fontSize: 30, color: '#ffffff' }),
  create_btn: (label, owner, click) => {
    const button = Object.assign(new Button(), { label, width: 100, height: 50 });
    button.on('click', owner, click);
    return button;
  },
};
registry.DebugKeyDown = { onKeyDown() {}, debugGameInfo() {} };
registry.GameRemoteRouter = { create() {}, instance: null } as unknown as typeof registry.GameRemoteRouter;

/** In place of the first contract, in front of the title. */
class FirstNotice extends PanelNotice {
  override panelLayer = PANEL_LAYER.DIALOG;
  override buildUi() {
    registry.mgrPanel.openPanel('PanelSplash');
  }
}
registerPanels({ 'PanelContractInit.ts': { PanelContractInit: FirstNotice } });
registry.PanelContractInit = { getResLoader: () => new ResLoader() };
