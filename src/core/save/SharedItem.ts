import { host, storage } from '../../platform';
import { Logger } from '../Logger';

/**
 * A storage item that all tabs of the game share. Once another tab has written it, this tab is out of date: it stops
 * writing, and restarts when the player returns to it. It does not restart earlier, because it would then write too,
 * and the tab in which she is playing would be out of date.
 */
export class SharedItem {
  /** What this tab has read or written last. */
  private known: string | null = null;
  private isRestarting = false;

  constructor(private readonly key: string) {}

  /** Reads the item, and from now on notices when the player comes back to this tab. */
  open(): string | null {
    this.known = storage.getItem(this.key);
    this.isRestarting = false;
    host.on('focus', this, this.isUpToDate);
    host.on('visibilitychange', this, this.isUpToDate);
    // Inside a frame the game may be played without ever having the focus.
    host.on('press', this, this.onPress);
    return this.known;
  }

  /** Whether this tab may write. If not, it restarts, provided that the player is using it. */
  isUpToDate(): boolean {
    if (!this.isOutdated()) return true;
    if (host.hasFocus) this.restart();
    return false;
  }
  private isOutdated() {
    const stored = storage.getItem(this.key);
    // If the item is gone, it holds nothing newer.
    return !!stored && stored !== this.known;
  }
  private onPress() {
    if (this.isOutdated()) this.restart();
  }
  private restart() {
    if (this.isRestarting) return;
    this.isRestarting = true;
    Logger.log('FileRecord: another tab has saved; the game starts again from its record.');
    host.reload();
  }

  /** Writes the item. Returns false if the device has no room. */
  write(text: string): boolean {
    const isStored = store(this.key, text);
    if (isStored) this.known = text;
    return isStored;
  }
}

/** Writes any storage item. Returns false if the device has no room. */
export function store(key: string, text: string): boolean {
  try {
    storage.setItem(key, text);
    return true;
  } catch (error) {
    Logger.catchError('FileRecord._writeRecord', error);
    return false;
  }
}
