import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { SAVED } from './saved';

/** Notes which poses and frames of the greeting cards the player has unlocked, for good. */
export class mgrGreetingCard extends _mgrBase {
  private static unlockedAnimInfo: Record<string, true> = {};
  private static unlockedFrameInfo: Record<string, true> = {};

  static override onload() {
    this.unlockedAnimInfo = FileRecord.getData(SAVED.make_greeting_card_unlocked_anim);
    this.unlockedFrameInfo = FileRecord.getData(SAVED.make_greeting_card_unlocked_frame);
  }

  static checkIfUnlockedAnim(id: number) {
    return this.unlockedAnimInfo[id] === true;
  }
  static checkIfUnlockedFrame(id: number) {
    return this.unlockedFrameInfo[id] === true;
  }
  static unlockAnim(id: number) {
    this.unlockedAnimInfo[id] = true;
    FileRecord.setData(SAVED.make_greeting_card_unlocked_anim, this.unlockedAnimInfo);
  }
  static unlockFrame(id: number) {
    this.unlockedFrameInfo[id] = true;
    FileRecord.setData(SAVED.make_greeting_card_unlocked_frame, this.unlockedFrameInfo);
  }
}

registry.mgrGreetingCard = mgrGreetingCard;
declare module '../../../core/registry' {
  interface Registry {
    mgrGreetingCard: typeof mgrGreetingCard;
  }
}
