import { keepForGood } from '../../core/load/freshness';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { loader, timer } from '../../platform';
import { mgrNative } from '../../sdk/bridge/mgrNative';

const DIALOG = 'res/ui/PanelReconnectDialog.json';
/** Milliseconds between two attempts to load a file. */
const PAUSE = 50;
/** Milliseconds between two checks of the failed files. */
const LOOK_PAUSE = 2000;
/** After this many failures the player is asked to check the network. */
const MANY = 10;

/** The URL of a missing game file, and how often it has failed. */
type Missing = readonly [url: string, count: number];
const findMissing = (): Missing[] => Object.entries(loader.failCounts).filter(([url]) => !url.startsWith('http'));

/** Makes the loader retry missing files quickly, and tells the player when the connection fails. */
export class ResWatcher {
  /** The files that have been missing since the player was told, with their failures at that time. */
  private told: readonly Missing[] = [];

  constructor() {
    loader.retryCount = Infinity;
    loader.retryDelay = PAUSE;
    if (!mgrNative.isHtml5Platform()) return;
    // Once the network has failed, the dialog's own files could no longer be loaded.
    const dialog = new ResLoader();
    dialog.addPrefab2D(DIALOG);
    dialog.setLoadingCallback(() => keepForGood(DIALOG));
    dialog.loadAll();
    this.start();
  }
  private start() {
    timer.loop(LOOK_PAUSE, this, this.check);
  }
  /** Runs after the dialog has closed. */
  private goOn() {
    this.told = findMissing();
    timer.clear(this, this.closeWhenThere);
    this.start();
  }

  private check() {
    // Until the dialog has loaded, the page's own notice is enough.
    const url = loader.getRes(DIALOG) ? this.findNews() : undefined;
    if (!url) return;
    timer.clear(this, this.check);
    timer.loop(LOOK_PAUSE, this, this.closeWhenThere, url);
    mgrPanel.openPanel('PanelReconnectDialog', { resUrl: url, clickCallback: () => this.goOn() });
  }
  /** The dialog closes by itself when the network is back. */
  private closeWhenThere(url: string) {
    if (url in loader.failCounts) return;
    mgrPanel.findViewByName('PanelReconnectDialog')?.close();
    this.goOn();
  }
  /** The first local file that keeps failing. If nothing has loaded since the last notice, the player already knows. */
  private findNews() {
    const missing = findMissing();
    this.told = missing.filter(([url, count]) => this.told.some(([other, before]) => other === url && count >= before));
    return this.told.length > 0 ? undefined : missing.find(([, count]) => count > MANY)?.[0];
  }
}
