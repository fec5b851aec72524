import type { Done } from '../../../contracts/shared';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { DailyCount } from '../../../data/models/DailyCount';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from '../saved';

/** Statistics: this stage lasts from the cards to the end of the trial. */
export const TRIAL_STAGE = 27004;

/** Each day gives one run. */
const energy = DailyCount.saved(SAVED.select_part_game_energy_count, 1);

/** The trial of the right part: what a run costs, and the levels that the player has reached. */
export class mgrSelectPartGame extends _mgrBase {
  static getEnergyCount(): number {
    return energy.count;
  }
  static addEnergy(count: number) {
    energy.count += count;
  }
  static tryCostEnergy(cost: number): boolean {
    if (this.getEnergyCount() < cost) return false;
    this.addEnergy(-cost);
    return true;
  }

  /** The highest level ever reached. */
  static getMaxLevel(): number {
    return FileRecord.getData(SAVED.select_part_game_cur_level);
  }
  static recordLevel(level: number) {
    if (level > this.getMaxLevel()) FileRecord.setData(SAVED.select_part_game_cur_level, level);
  }
  /** The level at which an unfinished run goes on. It is 0 if there is none, but a run may also be at level 0. */
  static getCurLevel(): number {
    return FileRecord.getData(SAVED.select_part_game_true_cur_level);
  }
  private static get isRunning() {
    return this.getCurLevel() > 0 || FileRecord.getData(SAVED.select_part_game_is_running);
  }
  static recordCurLevel(level: number, isRunning = true) {
    FileRecord.setData(SAVED.select_part_game_true_cur_level, level);
    FileRecord.setData(SAVED.select_part_game_is_running, isRunning);
  }
  static resetCurLevel() {
    this.recordCurLevel(0, false);
  }
  /** Opens the trial. An unfinished run goes on, and costs nothing more. `left` closes the caller. */
  static enter(left: Done) {
    if (this.isRunning) mgrAlert.openGameLoading('PanelSelectPartGameStage', { level: this.getCurLevel() }, left);
    else mgrAlert.openPanelLoading('PanelSelectPartGamePreview', { fOnClick: left });
  }
}

registry.mgrSelectPartGame = mgrSelectPartGame;
declare module '../../../core/registry' {
  interface Registry {
    mgrSelectPartGame: typeof mgrSelectPartGame;
  }
}
