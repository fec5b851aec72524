import type { QuestId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { byOrderIn } from '../../core/tools/lists';
import { COLOR_EGGS_QUEST, EGGS_STATE } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { mQuest } from '../../data/models/mQuest';
import { QUEST_STATE } from '../../data/models/QUEST_STATE';
import { db } from '../../data/tables/db';
import { type Sprite, timer } from '../../platform';
import { type EGGS_TYPE, QUEST_TYPE } from '../../tables/progress';
import type { ValueOf } from '../../tables/types';
import { playColorEgg } from '../../ui/effects/jumps';
import { PanelDialogCat } from '../cat/PanelDialogCat';
import { offerInTurn } from '../game/afterGame';
import { mgrJumpPanel } from '../game/mgrJumpPanel';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

type EggKind = ValueOf<typeof EGGS_TYPE>;
type EggState = ValueOf<typeof EGGS_STATE>;

const { HUAI_BIAO, MIAN_JU, YI_KE_FU, ZUO_QI1, ZUO_QI2, ZUO_QI3, ZUO_QI4 } = COLOR_EGGS_QUEST;
const SHOE_EGGS = [HUAI_BIAO, MIAN_JU, YI_KE_FU];
const PET_EGGS = [ZUO_QI1, ZUO_QI2, ZUO_QI3, ZUO_QI4];
const CAT_SLOT = 9;

const STATES: Readonly<Record<number, EggState>> = {
  [QUEST_STATE.NONE]: EGGS_STATE.NEW,
  [QUEST_STATE.UPDATABLE]: EGGS_STATE.OPENED,
  [QUEST_STATE.COMMITABLE]: EGGS_STATE.AWARD,
  [QUEST_STATE.FINISHED]: EGGS_STATE.FINISHED,
};

/**
 * The colour eggs: hidden surprises, each of which is a quest. Some are on the wall of the classroom, some belong to
 * the glass slipper, and four together call a pet.
 */
export class mgrColorEggs extends _mgrBase {
  static override onload() {
    timer.loop(1000, this, this.updateLeftTime);
  }

  /** The eggs of a kind, in the order in which they are shown. */
  static getAllQuest(kind: EggKind): QuestId[] {
    return mQuest.getAllQuest(QUEST_TYPE.colorEgg, kind).sort(byOrderIn(db.get_quest_db_map()));
  }
  static accept(id: QuestId) {
    if (!models.mQuest.isAccept(id)) models.mQuest.accept(id);
  }
  /** Takes the reward of an egg and shows it. With `force`, the egg need not be solved. */
  static commit(id: QuestId, force = false): ItemInfo[] | undefined {
    // If the quest was ended too early, it would fail for good.
    if (!force && !this.isAward(id)) return undefined;
    const items = models.mQuest.commit(id, force);
    if (items?.length) mgrAlert.alertItems(items);
    return items;
  }

  static getState(id: QuestId): EggState | undefined {
    const state = STATES[models.mQuest.getState(id)];
    if (state === undefined) Logger.error('彩蛋任务怎么可能失败?!', id);
    return state;
  }
  static isNew(id: QuestId) {
    return this.getState(id) === EGGS_STATE.NEW;
  }
  static isOpened(id: QuestId) {
    return this.getState(id) === EGGS_STATE.OPENED;
  }
  /** Whether the egg is solved and its reward can be taken. */
  static isAward(id: QuestId) {
    return this.getState(id) === EGGS_STATE.AWARD;
  }
  static isFinished(id: QuestId) {
    return this.getState(id) === EGGS_STATE.FINISHED;
  }
  static hasAwardEgg(kind: EggKind) {
    return this.getAllQuest(kind).some((id) => this.isAward(id));
  }
  /** Whether the wall of the glass slipper is open. */
  static isShoeColorEggEnable() {
    return SHOE_EGGS.some((id) => !this.isNew(id));
  }
  static get isPetColorEggFinish() {
    return PET_EGGS.every((id) => this.isFinished(id));
  }

  // Nothing is hidden in the scenes at present, and eggs need no time.

  static isEnable(_id: QuestId) {
    return false;
  }
  static isStepEnable(_id: QuestId, _step: number) {
    return false;
  }
  static getLeftTime(_id: QuestId) {
    return 0;
  }

  static getTotalTime(id: QuestId) {
    return db.get_color_egg_db(id)?.colorEggGetTime ?? 0;
  }
  /** From now on the egg ripens. The first time can take longer or shorter than later ones. */
  static startTimer(id: QuestId) {
    const later = db.get_color_egg_db(id)?.colorEggGetTime2 ?? 0;
    const seconds = models.mQuest.isFirst(id) ? this.getTotalTime(id) : later;
    FileRecord.changeData(SAVED.egg_data, { [id]: { nextTime: Timer.time + seconds } });
  }
  /** Finishes the eggs that are ripe. */
  private static updateLeftTime() {
    const times = Object.entries(FileRecord.getData(SAVED.egg_data));
    const ripe = times.filter(([, { nextTime }]) => nextTime <= Timer.time);
    if (ripe.length === 0) return;
    FileRecord.setData(SAVED.egg_data, Object.fromEntries(times.filter((entry) => !ripe.includes(entry))));
    for (const [id] of ripe) this.finishColorEgg(id);
  }
  static finishColorEgg(id: QuestId) {
    if (this.isOpened(id)) models.mQuest.finishQuest(id);
  }

  /** Leads to the place where a step of the egg is hidden, if there is one. */
  static tryJumpToColorEgg(id: QuestId, step: number) {
    const panel = db.get_color_egg_db(id)?.jumpPanels?.[step];
    if (panel) mgrJumpPanel.jumpTo(panel);
  }
  /**
   * Accepts the deer's four eggs, unless that has been done.
   * @public For a page of the deer that opens before its eggs.
   */
  static initPetColorEgg() {
    if (this.isNew(ZUO_QI1)) for (const id of PET_EGGS) this.accept(id);
  }
  /**
   * Called when steps of one of the deer's eggs have been found. After the first, the player gets a clue to the next;
   * after the second, the egg ripens.
   * @public For screens that hide a step of an egg.
   */
  static onPetColorEggStepChange(questId: QuestId, stepIdx: number) {
    if (!this.isOpened(questId) || (stepIdx !== 1 && stepIdx !== 2)) return;
    if (stepIdx === 2) this.startTimer(questId);
    offerInTurn(() => {
      if (stepIdx === 1) mgrAlert.openPanelLoading('PanelShoeColorEggTip', { questId, stepIdx });
      else mgrAlert.openPanelLoading('PanelPetColorEggGet', questId);
    });
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
  /** A hidden step was found: it jumps to the middle of the screen, and counts for its egg. */
  static playAndCommitColorEggStep(button: Sprite, targetId: string) {
    button.mouseEnabled = false;
    playColorEgg(button, button.parent!.globalToLocal(_G.center));
    models.mGoal.commit('EGG_STEP', 1, targetId);
  }
}

registry.mgrColorEggs = mgrColorEggs;
declare module '../../core/registry' {
  interface Registry {
    mgrColorEggs: typeof mgrColorEggs;
  }
}
