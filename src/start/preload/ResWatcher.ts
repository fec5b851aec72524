import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { loader, timer } from '../../platform';
import { mgrNative } from '../../sdk/bridge/mgrNative';

const DIALOG = 'res/ui/PanelReconnectDialog.json';
const TRIES = 1_000_000;
/** Milliseconds between two tries of a file. */
const PAUSE = 50;
/** After this many failures the player should look at the network. */
const MANY = 10;

/** The url of a file of the game that has not come yet, and how often it has failed. */
type Missing = readonly [url: string, count: number];
const findMissing = (): Missing[] => Object.entries(loader.failCounts).filter(([url]) => !url.startsWith('http'));

/** Lets missing files be asked for again quickly, and tells the player when the line breaks down. */
export class ResWatcher {
  /** The files that have been missing since the player was told, with their failures so far. */
  private told: readonly Missing[] = [];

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
    this.told = findMissing();
    timer.clear(this, this.closeWhenThere);
    this.start();
  }

  private check() {
    // Until the dialog can show, the page's own notice is enough.
    const url = loader.getRes(DIALOG) ? this.findNews() : undefined;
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
  /** The first local file that keeps failing. As long as none has come since she was told, she knows already. */
  private findNews() {
    const missing = findMissing();
    this.told = missing.filter(([url, count]) => this.told.some(([other, before]) => other === url && count >= before));
    return this.told.length > 0 ? undefined : missing.find(([, count]) => count > MANY)?.[0];
  }
}
