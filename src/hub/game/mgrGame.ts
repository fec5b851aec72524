import { mgrPart } from '../../avatar/parts/mgrPart';
import { byType, partsOf } from '../../avatar/parts/outfits';
import type { PanelContexts } from '../../contracts/panels';
import type { ContractIdx } from '../../contracts/rows';
import type { Done, PartMap, Power } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { Timer } from '../../core/Timer';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { COMMIT_MODE } from '../../data/models/COMMIT_MODE';
import { models } from '../../data/models/models';
import { mQuest } from '../../data/models/mQuest';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { defaultPartsOf, roleOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { COUNTER } from '../../tables/items';
import { QUEST_TYPE } from '../../tables/progress';
import { ROLE_STATE } from '../constants';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';
import { goOn } from './afterGame';
import * as channelRewards from './channelRewards';
import * as daily from './dailyCounts';
import * as offers from './offers';
import * as playerLevel from './playerLevel';
import * as records from './records';
import * as rewardScreens from './rewardScreens';
import * as roleAnimations from './roleAnimations';
import * as staffChips from './staffChips';
import { tellIfAway } from './tellIfAway';

type Role = NonNullable<Saved<typeof SAVED.KEY_ROLE_DATA>>;

/** The counters of today's plays. A new player starts with all plays. */
const PLAYS = [COUNTER.gamePlaysToday, COUNTER.interactionsToday, COUNTER.skincarePlaysToday];
/** Statistics event: a character is unlocked or put under contract. Its value is her contract index. */
const BECOMES_AVAILABLE = 47011;

/** The character under contract, and what is reset with each start and each day. */
class Game extends _mgrBase {
  /** The type of quest whose list the player came from. Nothing reads it yet. */
  static jumpQuestType: number | undefined;

  static override onload() {
    rewardScreens.rememberStart();
    this.initRole();
    records.initManicure();
  }
  private static initRole() {
    const role = FileRecord.getData(SAVED.KEY_ROLE_DATA);
    if (role) {
      if (role.contract !== null && !db.get_role_contract_db_map()[role.contract]) role.contract = null;
      // Older records only have the character under contract.
      if (role.contract !== null) role.unlockContracts[role.contract] = true;
      if (role.state === ROLE_STATE.fallingAsleep) role.state = ROLE_STATE.asleep;
    } else {
      this.beginFirstPlay();
    }
    this.checkRoleUnlockState();
  }
  private static beginFirstPlay() {
    FileRecord.setData(SAVED.KEY_ROLE_DATA, {
      contract: null,
      state: ROLE_STATE.awake,
      lastWakupTime: Timer.time,
      unlockContracts: {},
      usedManicureStageData: null,
    });
    const { playMax = 0, xinQingMax = 0 } = this.curRoleUpDb ?? {};
    for (const id of PLAYS) models.mItem.setItem(id, playMax);
    models.mItem.setItem(COUNTER.mood, Math.floor(xinQingMax / 2));
  }

  static override start() {
    channelRewards.reopenSubscription();
    this.acceptNewYearQuests();
    this.registerMsg({
      ITEM_CHANGE: playerLevel.onMsgItemChange,
      UP_STATE_CHANGE: playerLevel.onMsgUpStateChange,
      PANEL_STACK_CHANGED: goOn,
      SCENE_ENDED: goOn,
      UI_MAIN_FOCUS_CHANGE: goOn,
      SDK_COP_CHANGED: () => this.acceptNewYearQuests(),
      GUIDE_SKIP: () => {
        this.contractIndex ??= ROLEIDX_NAME_MAP.TGZ;
      },
      SDK_SHARE_SUC: () => channelRewards.getShareAward(),
      SDK_VIDEO_SHARE_SUC: () => channelRewards.getShareAward(true),
      MSG_ON_ADD_SUBSCRIBE_RESULT: channelRewards.onMsgSdkAddSubscribeResult,
      OPEN_URL_APK_REWARD: channelRewards.onMsgSdkOpenUrlAkp,
      SDK_INSTALL_SHORTCUT_SUC: channelRewards.payForShortcut,
    });
  }
  static override beginDay() {
    records.resetLotteryCount();
    offers.resetOpenReview();
    FileRecord.setData(SAVED.notice_opened, false);
    FileRecord.setData(SAVED.findme_opened, false);
    this.shareAwardCount = 0;
    this.videoShareAwardCount = 0;
    FileRecord.setData(SAVED.RANK_TIP_SHOW_LAST_TIME, 0);
  }
  private static acceptNewYearQuests() {
    for (const id of mQuest.getAllQuest(QUEST_TYPE.newYear)) {
      if (!models.mQuest.isAccept(id)) models.mQuest.accept(id);
    }
  }

  // The character under contract.

  /** It exists since the first start. */
  private static get roleData(): Role {
    return FileRecord.getData(SAVED.KEY_ROLE_DATA)!;
  }
  static saveData() {
    FileRecord.setData(SAVED.KEY_ROLE_DATA, this.roleData);
  }

  /** The row of the current character; undefined before the first contract, or if the tables no longer have her. */
  static get character() {
    return db.get_role_contract_db_map()[this.contractIndex ?? -1];
  }
  /** The picture of the character's face, which stands for the player. */
  static get head() {
    return roleOf(this.contractIndex)?.head ?? '';
  }
  /** The contract index of the current character; null before the first contract. Setting it changes the character. */
  static get contractIndex() {
    return this.roleData.contract;
  }
  static set contractIndex(index: ContractIdx | null) {
    if (index !== null) this.setContractRole(index);
  }
  static get curRolePowerId() {
    return this.roleData.powerId;
  }

  /**
   * Puts a character under contract. She comes in her own clothes, and without the previous character's pet. If she is
   * already there, she keeps everything that she has, and also her power, unless another one is given; null means none.
   */
  static setContractRole(index: ContractIdx, power?: Power | null) {
    if (!db.get_role_contract_db(index)) return;
    this.contractUnlock(index);
    const isOther = index !== this.contractIndex;
    const outfit = this.getContractPart(index);
    // Each contract gives the character's outfit again, which may have more parts than last time.
    if (!isOther) mgrPart.resetDefaultParts(outfit);
    const oldPower = isOther ? null : (this.curRolePowerId ?? null);
    const newPower = power === undefined ? oldPower : power;
    if (!isOther && newPower === oldPower) return;
    this.roleData.contract = index;
    if (newPower) this.roleData.powerId = newPower;
    else delete this.roleData.powerId;
    this.saveData();
    if (isOther) {
      registry.mgrPet.hide();
      mgrPart.setContractParts(outfit);
    }
    if (newPower) {
      registry.mgrPowerTest.setRolePower(index, newPower);
      // A new power puts on its own clothes. The player can change them afterwards.
      for (const partId of partsOf(mgrPart.powerParts)) mgrPart.setWearPart(partId);
    }
  }

  static isContractUnlock(index: ContractIdx) {
    return this.roleData.unlockContracts[index] === true;
  }
  /**
   * Whether the second anniversary has nothing left to give: its character is unlocked, and the gift of its review is
   * taken.
   */
  static isSecondAnniversaryWon() {
    return this.isContractUnlock(ROLEIDX_NAME_MAP.TMKC) && registry.mgrTwoAnniversary.bAnniversaryReward;
  }
  static contractUnlock(index: ContractIdx) {
    GameStatistics.statisCommonEvent(BECOMES_AVAILABLE, index);
    if (this.isContractUnlock(index)) return;
    this.roleData.unlockContracts[index] = true;
    models.mGoal.commit('CONTRACT_UNLOCK', 1, index);
    this.saveData();
    _G.sendMsg('CONTRACT_UNLOCK', index);
    tellIfAway(() => roleOf(index)?.name);
  }
  /** Reports the unlocked characters again, so that they also count for newer goals. */
  static checkRoleUnlockState() {
    for (const { contractIdx } of Object.values(db.get_role_contract_db_map())) {
      if (this.isContractUnlock(contractIdx)) {
        models.mGoal.commit('CONTRACT_UNLOCK', 1, contractIdx, COMMIT_MODE.keepLarger);
      }
    }
  }

  /** The parts that a character wears when she comes. If there are two parts of a type, the later one counts. */
  static getContractPart(index: ContractIdx): PartMap {
    return byType(defaultPartsOf(index));
  }

  /** The clothes of a character on a stage: the player's own character as she is now, others in their own clothes. */
  static lookOf(index: ContractIdx | null): PartMap {
    if (index === this.contractIndex) return mgrPart.partsWear;
    return index === null ? {} : this.getContractPart(index);
  }

  /** Whether the character sleeps, as a `ROLE_STATE`. */
  static get roleState() {
    return this.roleData.state;
  }
  static set roleState(state: Role['state']) {
    this.roleData.state = state;
    if (state === ROLE_STATE.awake || state === ROLE_STATE.wakingUp) this.roleData.lastWakupTime = Timer.time;
    this.saveData();
    // What waits for her can open now.
    goOn();
  }

  /** The nails that the doll wears on the hub. */
  static getUsedManicureStageData() {
    const look = this.roleData.usedManicureStageData;
    return look && records.currentNails(look);
  }
  static setUsedManicureStageData(look: Role['usedManicureStageData']) {
    this.roleData.usedManicureStageData = look;
    this.saveData();
  }

  /**
   * Leads to the hub: it comes to the front if it is still open, or else loads behind the curtain. All other screens
   * close, even those that `opened` leaves open, because nobody comes back to them. Screens that `opened` opens stay.
   * A ceremony passes on what the new hub takes over.
   */
  static tryEnterMain(opened?: Done, ceremony?: PanelContexts['PanelMain']) {
    const arrive = (created = true) => {
      const screens = mgrPanel.getDialogViewStack().filter(({ panelLayer }) => panelLayer === PANEL_LAYER.UI);
      opened?.();
      if (!created) return;
      // Otherwise some screens would open the hub again when they close.
      _G.sendMsg('JUMP_PANEL_BEFORE');
      for (const screen of screens) if (!screen.isHome) screen.close(true);
    };
    if (ceremony) mgrPanel.openPanel('PanelMain', ceremony, false, arrive);
    else if (mgrPanel.findViewByName('PanelMain')) mgrPanel.openPanelWithSingleton('PanelMain', undefined, arrive);
    else mgrAlert.openGameLoading('PanelMain', undefined, arrive);
  }

  // The player's level.

  static get curRoleUpDb() {
    return playerLevel.getCurRoleUpDb();
  }
  /** Whether the doll is tired. */
  static get isPiJuan() {
    return playerLevel.isTired();
  }

  // Plays and refills left today.

  static get dollClothesChooseCount() {
    return daily.dollClothesPlays.count;
  }
  static set dollClothesChooseCount(count: number) {
    daily.dollClothesPlays.count = count;
  }
  static get dollClothesChooseCountAd() {
    return daily.dollClothesRefills.count;
  }
  static set dollClothesChooseCountAd(count: number) {
    daily.dollClothesRefills.count = count;
  }
  static get zhenzhenLifeCount() {
    return daily.zhenzhenLifePlays.count;
  }
  static set zhenzhenLifeCount(count: number) {
    daily.zhenzhenLifePlays.count = count;
  }
  static get zhenzhenLifeCountAd() {
    return daily.zhenzhenLifeRefills.count;
  }
  static set zhenzhenLifeCountAd(count: number) {
    daily.zhenzhenLifeRefills.count = count;
  }

  // Rewards from the channel.

  static get shareAwardCount() {
    return FileRecord.getData(SAVED.SHARE_AWARD_COUNT);
  }
  static set shareAwardCount(count: number) {
    FileRecord.setData(SAVED.SHARE_AWARD_COUNT, count);
  }
  static get videoShareAwardCount() {
    return FileRecord.getData(SAVED.VIDEO_SHARE_AWARD_COUNT);
  }
  static set videoShareAwardCount(count: number) {
    FileRecord.setData(SAVED.VIDEO_SHARE_AWARD_COUNT, count);
  }
  static get isSupportSubscribe() {
    return channelRewards.canSubscribe();
  }
  static get isSupportOpenUrl() {
    return channelRewards.canDownload();
  }
}

/**
 * What the game remembers about the player: her character and level, and small records for many features. Each topic
 * has its own file.
 */
export const mgrGame = Object.assign(Game, {
  getRoleLevel: playerLevel.getRoleLevel,
  getRoleProgress: playerLevel.getRoleProgress,
  ...offers,
  ...rewardScreens,
  ...channelRewards,
  ...records,
  ...staffChips,
  ...roleAnimations,
});

registry.mgrGame = mgrGame;
declare module '../../core/registry' {
  interface Registry {
    mgrGame: typeof mgrGame;
  }
}
