import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { loader, timer } from '../../platform';
import { mgrNative } from '../../sdk/bridge/mgrNative';

const DIALOG = 'res/ui/PanelReconnectDialog.json';
const TRIES = 1_000_000;
/** Milliseconds between two tries of a file. */
const PAUSE = 50;
/** After so many failures the player should look at the network. */
const MANY = 10;

/** Lets missing files be asked for again quickly, and tells the player when the line breaks down. */
export class ResWatcher {
  /** The files that were missing when the player was told, with their failures so far. */
  private told: Record<string, number> = {};

  /** `interval` is the time in seconds between two looks at the failed files. */
  constructor(private readonly interval = 2) {
    loader.retryCount = TRIES;
    loader.retryDelay = PAUSE;
    if (!mgrNative.isHtml5Platform()) return;
    // Without a network it would be too late for the dialog's own files.
    const dialog = new ResLoader();
    dialog.addPrefab2D(DIALOG);
    dialog.loadAll();
    this.start();
  }
  private start() {
    timer.loop(this.interval * 1000, this, this.check);
  }
  /** Goes on once the dialog has closed. */
  private goOn() {
    this.told = { ...loader.failCounts };
    timer.clear(this, this.closeWhenThere);
    this.start();
  }

  private check() {
    // Until the dialog can show, the page's own notice is enough.
    const url = loader.getRes(DIALOG) ? this.findMissing() : undefined;
    if (!url) return;
    timer.clear(this, this.check);
    timer.loop(this.interval * 1000, this, this.closeWhenThere, url);
    mgrPanel.openPanel('PanelReconnectDialog', { resUrl: url, clickCallback: () => this.goOn() });
  }
  /** The dialog goes by itself when the network is back. */
  private closeWhenThere(url: string) {
    if (url in loader.failCounts) return;
    mgrPanel.findViewByName('PanelReconnectDialog')?.close();
    this.goOn();
  }
  /**
   * The first local file that keeps failing. One that she was told of counts only after it has come or was given up, and
   * fails anew.
   */
  private findMissing() {
    const { failCounts } = loader;
    for (const url of Object.keys(this.told)) {
      const count = failCounts[url] ?? 0;
      if (count < this.told[url]!) delete this.told[url];
      else this.told[url] = count;
    }
    const isNew = ([url, count]: [string, number]) => count > MANY && !url.startsWith('http') && !(url in this.told);
    return Object.entries(failCounts).find(isNew)?.[0];
  }
}
