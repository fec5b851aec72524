import { host, storage } from '../../platform';
import { Logger } from '../Logger';

/**
 * A storage item that all tabs of the game share. Once another tab has written it, this tab is out of date: it writes
 * nothing more, and starts again when the player turns to it. A tab that started again behind her back would write in
 * its turn, and put the one she plays in out of date.
 */
export class SharedItem {
  /** What this tab has read or written last. */
  private known: string | null = null;
  private isInFront = true;
  private isRestarting = false;

  constructor(private readonly key: string) {}

  /** Reads the item, and from now on watches for the player coming back to this tab. */
  open(): string | null {
    this.known = storage.getItem(this.key);
    this.isRestarting = false;
    host.on('focus', this, this.onFocus);
    host.on('press', this, this.onFocus);
    host.on('blur', this, this.onBlur);
    host.on('visibilitychange', this, this.onVisibilityChange);
    return this.known;
  }

  /** Whether this tab may write. An item that is gone holds nothing newer. */
  isUpToDate(): boolean {
    const stored = storage.getItem(this.key);
    if (!stored || stored === this.known) return true;
    if (this.isInFront && !this.isRestarting) {
      this.isRestarting = true;
      Logger.log('FileRecord: another tab has saved; the game starts again from its record.');
      host.reload();
    }
    return false;
  }

  /** Writes the item. The answer is false when the device has no room. */
  write(text: string): boolean {
    const isStored = store(this.key, text);
    if (isStored) this.known = text;
    return isStored;
  }

  private onFocus() {
    this.isInFront = true;
    this.isUpToDate();
  }
  private onBlur() {
    this.isInFront = false;
  }
  private onVisibilityChange(isHidden: boolean) {
    if (isHidden) this.onBlur();
    else this.onFocus();
  }
}

/** Writes any storage item. False when the device has no room. */
export function store(key: string, text: string): boolean {
  try {
    storage.setItem(key, text);
    return true;
  } catch (error) {
    Logger.catchError('FileRecord._writeRecord', error);
    return false;
  }
}
