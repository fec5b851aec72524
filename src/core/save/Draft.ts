import { timer } from '../../platform';
import { FileRecord } from './FileRecord';
import type { SideItem } from './keys';

/**
 * What the player is making: a dress, a room, a card. It is saved while she works on it. So neither a closed page nor
 * another screen takes it from her, until she finishes it or throws it away herself.
 *
 * ```ts
 * const begun = FileRecord.getDataFromFile(ROOM_DRAFT);
 * this.draft = this.own(new Draft(ROOM_DRAFT, () => this.editor.design));
 * ```
 */
export class Draft<Value> {
  /** The work as it was saved last. The first state counts as saved, because the player has not changed it yet. */
  private stored: string;
  private isOver = false;

  /**
   * `take` returns the player's work so far, or null while there is nothing to keep. It runs again after each pause,
   * and what has changed is kept.
   */
  constructor(
    private readonly item: SideItem<Value | null>,
    private readonly take: () => Value | null,
    pauseMs = 1000,
  ) {
    this.stored = JSON.stringify(take());
    timer.loop(pauseMs, this, this.keep);
    FileRecord.beforeLeaving(this, () => this.keep());
  }
  keep() {
    if (this.isOver) return;
    const value = this.take();
    const text = JSON.stringify(value);
    if (value === null || text === this.stored) return;
    this.stored = text;
    FileRecord.setDataToFile(this.item, value);
  }
  /** The player has finished the work, or does not want it any more. */
  end() {
    this.isOver = true;
    this.dispose();
    FileRecord.removeDataFromFile(this.item);
  }
  /** The player's screen closes, but the draft stays. */
  dispose() {
    this.keep();
    timer.clearAll(this);
    FileRecord.offLeaving(this);
  }
}
