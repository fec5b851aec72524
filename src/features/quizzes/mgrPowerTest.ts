import type { PanelName } from '../../contracts/panels';
import type { ActionId, ContractIdx, PartId, QuestId } from '../../contracts/rows';
import { POWER, type Power } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf } from '../../core/save/marks';
import { randomOne } from '../../core/tools/picks';
import { models } from '../../data/models/models';
import { mQuest } from '../../data/models/mQuest';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { QUEST_TYPE } from '../../tables/progress';
import { POWER_TEST_FIRE_QUEST as FIRE, POWER_TEST_WATER_QUEST as WATER } from './constants';
import { SAVED } from './saved';

const TRIALS: readonly number[] = [QUEST_TYPE.fireTrial, QUEST_TYPE.waterTrial];
const FIRST_QUESTS: Readonly<Record<Power, readonly QuestId[]>> = {
  [POWER.fire]: [FIRE.ROLE_TEST, FIRE.PAISHOU, FIRE.FIRE_WEITUO],
  [POWER.water]: [WATER.ROLE_TEST, WATER.PLAY_DANCE, WATER.LAJI, WATER.MANICURE_SHOP],
};

/** The marks that a button can have: one for each screen whose quests can need it. */
const MARKS: readonly { panel: PanelName; icon: string; quests: () => readonly QuestId[] }[] = [
  {
    panel: 'PanelNingHengQuest',
    icon: 'keyIcon',
    quests: () => models.mQuest.getQuestByType(QUEST_TYPE.chips).filter((id) => !models.mQuest.isFinish(id)),
  },
  { panel: 'PanelPowerTestWater', icon: 'waterIcon', quests: () => mgrPowerTest.questsOf(POWER.water) },
  { panel: 'PanelPowerTest', icon: 'fireIcon', quests: () => mgrPowerTest.questsOf(POWER.fire) },
];

/** Fire and water: which characters have these powers, what they wear then, and the quests of the two trials. */
export class mgrPowerTest extends _mgrBase {
  /** The order of the marks: the screen that was opened last comes first. */
  private static iconPriority: string[] = [];

  static override onload() {
    for (const power of Object.values(POWER)) if (!this.savedQuests(power)) this.getFirstQuest(power);
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (TRIALS.includes(questDb.type)) this.refreshQuestState();
      },
    });
  }

  // Powers.

  static hasRolePower(idx: ContractIdx, power: Power): boolean {
    return FileRecord.getData(SAVED.KEY_ROLE_POWER)[idx]?.[power] ?? false;
  }
  static setRolePower(idx: ContractIdx, power: Power) {
    const powers = FileRecord.getData(SAVED.KEY_ROLE_POWER)[idx];
    FileRecord.changeData(SAVED.KEY_ROLE_POWER, { [idx]: { ...powers, [power]: true } });
  }
  /** Whether the part belongs to this power; without a power, to any. */
  static isPowerPart(partId: PartId, power?: Power): boolean {
    const rows = Object.values(db.get_power_test_db_map());
    return rows.some(({ id, parts }) => (!power || id === power) && parts.includes(partId));
  }

  // Trials.

  private static savedQuests(power: Power): readonly QuestId[] | undefined {
    if (power === POWER.fire) return FileRecord.getData(SAVED.KEY_POWER_QUEST);
    return FileRecord.getData(SAVED.KEY_POWER_QUEST_DATA)[power];
  }
  static questsOf(power: Power): readonly QuestId[] {
    return this.savedQuests(power) ?? [];
  }
  static getFirstQuest(power: Power) {
    this.setQuests(power, FIRST_QUESTS[power]);
  }
  /** Draws new quests for a trial. Old quests that are still running are cancelled. */
  static randomQuest(power: Power) {
    const isFire = power === POWER.fire;
    const type = isFire ? QUEST_TYPE.fireTrial : QUEST_TYPE.waterTrial;
    for (const id of models.mQuest.getQuestByType(type)) models.mQuest.cancel(id);
    const drawn: QuestId[] = isFire ? [FIRE.ROLE_TEST] : [];
    const draw = (pool: readonly QuestId[]) => {
      const id = randomOne(pool.filter((quest) => !drawn.includes(quest)));
      if (id) drawn.push(id);
    };
    for (const group of isFire ? [1, 2] : [0, 1, 2]) draw(mQuest.getAllQuest(type, group));
    if (!isFire) draw(mQuest.getAllQuest(type));
    this.setQuests(power, drawn);
  }
  private static setQuests(power: Power, quests: readonly QuestId[]) {
    if (power === POWER.fire) FileRecord.setData(SAVED.KEY_POWER_QUEST, [...quests]);
    else FileRecord.changeData(SAVED.KEY_POWER_QUEST_DATA, { [power]: [...quests] });
    this.refreshQuestState();
  }
  /** Does nothing. It is called when the quests of a trial change, or their states. */
  static refreshQuestState() {}
  /** Whether all quests of the trial are finished. */
  static isAllQuestFinished(power: Power): boolean {
    return !this.questsOf(power).some((id) => models.mQuest.isUpdatable(id));
  }
  /** For how many quests of the trial the player has taken the reward. */
  static getCommitCount(power: Power): number {
    return countOf(SAVED.KEY_POWER_QUEST_COMMIT_DATA, power);
  }
  static resetCommitCount(power: Power) {
    FileRecord.changeData(SAVED.KEY_POWER_QUEST_COMMIT_DATA, { [power]: 0 });
  }

  // Marks on buttons that the player needs for a quest.

  /** Puts the mark of this screen before the others. */
  static activePanel(panelName: string) {
    if (panelName) this.iconPriority = [panelName, ...this.iconPriority.filter((name) => name !== panelName)];
  }
  /** Shows at most one mark on a button: that of a quest that needs its action. */
  static checkIcon(button: Sprite | null, actionId: ActionId, subTag?: string) {
    if (!button) return;
    const places = new Map(this.iconPriority.map((name, place) => [name, place]));
    const placeOf = (panel: string) => places.get(panel) ?? places.size;
    let isShown = false;
    for (const mark of MARKS.toSorted((one, other) => placeOf(one.panel) - placeOf(other.panel))) {
      const icon = button.getChildByName(mark.icon);
      if (!icon) continue;
      icon.visible = !isShown && this.checkAction(mark.quests(), actionId, subTag);
      isShown ||= icon.visible;
    }
  }
  /** Whether one of the quests needs the action. This is always false, so all marks stay hidden. */
  static checkAction(_quests: readonly QuestId[], _actionId: ActionId, _subTag?: string): boolean {
    return false;
  }

  // The special level of the fire trial, to which no way leads yet.

  static curLevelDb: ReturnType<typeof db.get_spe_level_db>;
  /** @public For a client of the fire trial. */
  static startLevel(index: number) {
    this.curLevelDb = db.get_spe_level_db(index);
  }
  /** @public For a client of the fire trial. */
  static endLevel(isWon: boolean) {
    if (isWon) models.mGoal.commit('FIRE_LEVEL_FINISH');
  }
  /** @public For a client of the fire trial. */
  static getCurLevel() {
    return 0;
  }
}

registry.mgrPowerTest = mgrPowerTest;
declare module '../../core/registry' {
  interface Registry {
    mgrPowerTest: typeof mgrPowerTest;
  }
}
