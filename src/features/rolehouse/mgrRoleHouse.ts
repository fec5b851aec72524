import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf, countUp, isMarked, mark } from '../../core/save/marks';
import { Timer } from '../../core/Timer';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import { ITEM_TYPE } from '../../tables/items';
import { QUEST_TYPE } from '../../tables/progress';
import type { HouseStageEventId, MergeMaterialId } from '../../tables/role-house';
import type { HouseScene, ItemId, QuestId } from '../../tables/types';
import { alertEventCd, FLOORS } from './constants';
import * as drawing from './drawing';
import { type Merging, SAVED } from './saved';
import { findPartData } from './scene/NodeRecord';
import { loadFromRecord } from './scene/savedHouse';
import { mgrRoleHouseStage } from './stages/mgrRoleHouseStage';

/** In these houses floors are closed by a curtain, in the others by a mask. */
const CURTAIN_HOUSES: readonly HouseScene[] = ['House_TGZ', 'House_LTW', 'House_WGL', 'House_KC'];
/** Event items with this sub-type change a house. */
const CHANGES_HOUSE = 1;

/** Statistics events: a part was unlocked; a part has opened a stage. */
const PART_UNLOCKED = 22000;
const STAGE_FOUND = 42030;
/** Statistics event: a special part was tapped. */
const SPECIAL_PART_EVENT: Readonly<Record<HouseScene, number>> = {
  House_TGZ: 21001,
  House_LTW: 21002,
  House_WGL: 21003,
  House_TTB: 21004,
};

class Houses extends _mgrBase {
  /** The house on the screen, and the roles that can come into it. */
  private static houseId: HouseScene = '';
  private static roleIds: string[] = [];

  static override onload() {
    this.registerMsg({
      QUEST_ACCEPT: ({ id, type, events }) => {
        if (type !== QUEST_TYPE.houseEvent) return;
        if (events?.length === 2) this.addHouseMapEvent(...events);
        else Logger.warn('娃娃屋事件为空:', id);
      },
      ITEM_CHANGE: ({ itemDb: { type, subType, events } }) => {
        if (type !== ITEM_TYPE.house || subType !== CHANGES_HOUSE || !events) return;
        this.addHouseMapEvent(...events);
        _G.sendMsg('UPDATE_ROLE_HOUSE_EVENT');
      },
    });
  }

  static setroleList(roleIds: string[], houseId: HouseScene) {
    this.roleIds = roleIds;
    this.houseId = houseId;
  }
  static getroleList(): [roleIds: string[], houseId: HouseScene] {
    return [this.roleIds, this.houseId];
  }
  /** @public For code that knows a role and needs her house. */
  static getHouseId(): HouseScene {
    return this.houseId;
  }

  /** Whether the role can come into the house: from the first day, or because her quest is done. */
  static isRoleUnlock(roleId: string, houseId: HouseScene): boolean {
    const quest = this.getUnlockQuestId(roleId, houseId);
    return quest ? models.mQuest.isCommitable(quest) : !!admissionOf(roleId, houseId);
  }
  /** Whether the role needs an ad to come into the house. */
  static isVideoUnlock(roleId: string, houseId: HouseScene): boolean {
    const quest = this.getUnlockQuestId(roleId, houseId);
    return !!quest && models.mQuest.getActionId(quest) === 'VIDEO_UNLOCK_ROLE';
  }
  static getUnlockQuestId(roleId: string, houseId: HouseScene): QuestId | undefined {
    const admission = admissionOf(roleId, houseId);
    return admission && !isFree(admission) ? admission : undefined;
  }

  /** Lets a friend in after her ad. If a part of the house is named after her quest, it is also unlocked. */
  static letIn(roleId: string) {
    // The ad may end when the player is in another house, without this friend. But her quest is the same in all houses.
    const houses = Object.keys(db.get_house_db_map());
    const quest = houses.map((houseId) => this.getUnlockQuestId(roleId, houseId)).find((id) => id !== undefined);
    if (!quest) return;
    models.mQuest.finishQuest(quest);
    this.unlockPart(quest);
    registry.HouseCenter.instance?.refreshTags(quest);
  }

  /** Only parts in the table can be locked. The name can also be the id of an unlocking quest. */
  static isPartUnlock(name: string): boolean {
    if (!db.get_house_part_adv_db_map()[name]) return true;
    return FileRecord.getData(SAVED.role_house_data).unlockPart[name] === true;
  }
  static unlockPart(name: string) {
    setPartUnlocked(name, true);
  }
  /** Locks a part again. */
  static oFFunlockPart(name: string) {
    setPartUnlocked(name, false);
  }
  /** Unlocks a part, and finishes the quest with the same name. */
  static unlockPartInRoom(name: string) {
    this.unlockPart(name);
    if (db.get_quest_db_map()[name]) models.mQuest.finishQuest(name);
    const { statisticsParam1 } = db.get_house_part_adv_db_map()[name] ?? {};
    if (statisticsParam1) GameStatistics.statisCommonEvent(PART_UNLOCKED, statisticsParam1);
  }

  /** An upper floor is open if the house was saved without the curtain or mask that closes it. */
  static isFloorUnlock(houseId: HouseScene, floor: number): boolean {
    if (floor === 1) return true;
    if (floor > FLOORS) return false;
    const house = loadFromRecord(houseId);
    const closer = CURTAIN_HOUSES.includes(houseId) ? 'chuanlian' : 'mask';
    return !!house && !findPartData(`${floor}${closer}`, house);
  }

  /** Notes a change that the house will make at the next visit. */
  static addHouseMapEvent(houseId: HouseScene, name: string) {
    const { eventList } = FileRecord.getData(SAVED.role_house_data);
    const events = eventList[houseId] ?? [];
    if (events.includes(name)) {
      Logger.warn('重复娃娃屋地图事件:', name);
      return;
    }
    FileRecord.changeData(SAVED.role_house_data, { eventList: { ...eventList, [houseId]: [...events, name] } });
    Logger.log('添加娃娃屋地图事件:', houseId, name);
  }
  static addHouseMapEventByQuest(questId: QuestId) {
    const { events } = db.get_quest_db_map()[questId] ?? {};
    if (events?.length === 2) this.addHouseMapEvent(...events);
  }
  /**
   * Returns the changes that wait for a house, and forgets them. The caller must make them, and then save the house.
   */
  static doHouseMapEvent(houseId: HouseScene): string[] | undefined {
    const { [houseId]: events, ...eventList } = FileRecord.getData(SAVED.role_house_data).eventList;
    FileRecord.changeData(SAVED.role_house_data, { eventList });
    return events;
  }

  /** How many ads were watched to open a house. */
  static getRoleHouseAdvCount(houseId: HouseScene): number {
    return countOf(SAVED.role_house_adv_data, houseId);
  }
  static addRoleHouseAdvCount(houseId: HouseScene) {
    countUp(SAVED.role_house_adv_data, houseId);
  }
  static getRoleHousePartAdvCount(name: string): number {
    return countOf(SAVED.role_house_part_adv_data, name);
  }
  static addRoleHousePartAdvCount(name: string) {
    countUp(SAVED.role_house_part_adv_data, name);
  }

  /** Whether to announce the special parts of a house, which happens once. After that, they can be unlocked by ads. */
  static isShowSpeciaTip(houseId: HouseScene = this.houseId, floor = FLOORS): boolean {
    const shown = FileRecord.getData(SAVED.showHouseTipsIds);
    const special = db.get_role_house_special_db_map()[houseId];
    if (!special || shown.includes(houseId) || !this.isFloorUnlock(houseId, floor)) return false;
    for (const name of special.partName) this.oFFunlockPart(name);
    mgrAlert.openPanelLoading('PanelRoleHouseTip', { itemIds: special.itemId });
    FileRecord.setData(SAVED.showHouseTipsIds, [...shown, houseId]);
    return true;
  }
  /** Whether the part is one of the current house's special parts, which glitter. */
  static isShowEffect(name: string): boolean {
    return !!db.get_role_house_special_db_map()[this.houseId]?.partName.includes(name);
  }
  static statistics(name: string) {
    const event = SPECIAL_PART_EVENT[this.houseId];
    if (event && this.isShowEffect(name)) GameStatistics.statisCommonEvent(event);
  }

  /**
   * The stages that a house can offer: not finished yet, on an open floor, and with a reward that the player does not
   * have.
   */
  static getHouseTriggerIds(houseId: HouseScene): HouseStageEventId[] {
    const items = db.get_item_db_map();
    return Object.values(db.get_role_house_trigger_stage_event_db_map())
      .filter(({ stageId, rewardItemId }) => {
        const reward = items[rewardItemId];
        return (
          reward?.events?.[0] === houseId &&
          !mgrRoleHouseStage.isStageFinished(stageId) &&
          !models.mItem.isOwned(rewardItemId) &&
          this.isFloorUnlock(houseId, reward.order ?? 1)
        );
      })
      .map(({ id }) => id);
  }
  static triggerStageEvent(id: HouseStageEventId) {
    GameStatistics.statisCommonEvent(STAGE_FOUND, Number.parseInt(id, 10));
    if (!mark(SAVED.role_house_trigger_stage_event_data, id)) return;
    for (const [name, { eventId }] of Object.entries(db.get_house_part_stage_event_db_map())) {
      if (eventId === id) registry.HouseCenter.instance?.refreshTags(name);
    }
  }
  static getRoleHouseEventStageCount(): number {
    return FileRecord.getData(SAVED.role_house_event_stage_count);
  }
  /** @public For events that take several visits. */
  static addRoleHouseEventStageCount(count: number) {
    FileRecord.setData(SAVED.role_house_event_stage_count, this.getRoleHouseEventStageCount() + count);
  }
  /** Whether there was a long enough pause since the last offer of a stage. */
  static couldAlertEvent(): boolean {
    return Timer.time - FileRecord.getData(SAVED.alert_event_time) > alertEventCd;
  }
  static updateLastAlertEventTime() {
    FileRecord.setData(SAVED.alert_event_time, Timer.time);
  }

  static unlockMergeMaterial(id: MergeMaterialId) {
    mark(SAVED.role_house_unlocked_merge_materials, id);
  }
  static isMergeMaterialUnlocked(id: MergeMaterialId): boolean {
    return isMarked(SAVED.role_house_unlocked_merge_materials, id);
  }
  static getMergingData(): Merging | null {
    return FileRecord.getData(SAVED.role_house_merging_data);
  }
  static setMergingData(merging: Merging | null) {
    FileRecord.setData(SAVED.role_house_merging_data, merging);
  }
  /** What the two materials in the machine turn into. Their order does not matter. A single material is removed. */
  static tryGetMergeReward(): ItemId | undefined {
    const [first, second] = this.getMergingData()?.materialIds ?? [];
    if (!first || !second) {
      this.setMergingData(null);
      return undefined;
    }
    const recipes = Object.values(db.get_role_house_merge_result_db_map());
    return recipes.find(({ materialIds }) => materialIds.includes(first) && materialIds.includes(second))?.id;
  }
}

/** "true" in upper or lower case, or the quest that the role needs. */
const admissionOf = (roleId: string, houseId: HouseScene): string | undefined =>
  db.get_house_db_map()[houseId]?.[roleId as `${number}`];
const isFree = (admission: string) => admission.toLowerCase() === 'true';

function setPartUnlocked(name: string, isUnlocked: boolean) {
  const { unlockPart } = FileRecord.getData(SAVED.role_house_data);
  FileRecord.changeData(SAVED.role_house_data, { unlockPart: { ...unlockPart, [name]: isUnlocked } });
}

/** The player's progress in the houses, apart from what the saved scenes contain. */
export const mgrRoleHouse = Object.assign(Houses, drawing);

registry.mgrRoleHouse = mgrRoleHouse;
declare module '../../core/registry' {
  interface Registry {
    mgrRoleHouse: typeof mgrRoleHouse;
  }
}
