import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { isMarked, mark } from '../../../core/save/marks';
import { SAVED } from './saved';

/** Notes which poses and frames of the greeting cards the player has unlocked, for good. */
export class mgrGreetingCard extends _mgrBase {
  static checkIfUnlockedAnim(id: number) {
    return isMarked(SAVED.make_greeting_card_unlocked_anim, id);
  }
  static checkIfUnlockedFrame(id: number) {
    return isMarked(SAVED.make_greeting_card_unlocked_frame, id);
  }
  static unlockAnim(id: number) {
    mark(SAVED.make_greeting_card_unlocked_anim, id);
  }
  static unlockFrame(id: number) {
    mark(SAVED.make_greeting_card_unlocked_frame, id);
  }
}

registry.mgrGreetingCard = mgrGreetingCard;
declare module '../../../core/registry' {
  interface Registry {
    mgrGreetingCard: typeof mgrGreetingCard;
  }
}
