/** Tools for developers on the page: files to save, statistics, the log, message boxes for errors. */
import { system } from '#system';
import { loader } from '../files/loader';
import { host } from '../host/host';
import { timer } from '../timer';

const PANEL_LINES = 30;
const MEGABYTE = 1024 * 1024;

/** A text over the canvas. Without a page it does nothing. */
class Overlay {
  private box: HTMLElement | null = null;

  constructor(private readonly place: string) {}

  show(text: string) {
    if (!system.canvas) return;
    this.box ??= this.createBox();
    this.box.textContent = text;
  }
  private createBox() {
    const box = document.createElement('pre');
    box.style.cssText = `position:fixed;${this.place};z-index:1;margin:0;padding:4px;font:12px monospace;
      white-space:pre-wrap;color:#fff;background:#000a;pointer-events:none`;
    return document.body.appendChild(box);
  }
}

class DebugTools {
  private readonly statistics = new Overlay('left:0;top:0');
  private lastFrame = 0;
  private readonly panel = new Overlay('left:0;right:0;bottom:0');
  private isPanelShown = false;

  /** Offers a text as a file to download. */
  download(fileName: string, text: string): void {
    if (!system.canvas) return;
    const address = URL.createObjectURL(new Blob([text]));
    Object.assign(document.createElement('a'), { href: address, download: fileName }).click();
    system.setTimeout(() => URL.revokeObjectURL(address), 1000);
  }

  showStatistics(): void {
    this.lastFrame = timer.frame;
    timer.loop(1000, this, this.countFrames);
  }
  private countFrames() {
    const memory = (loader.gpuMemory / MEGABYTE).toFixed(1);
    this.statistics.show(`${timer.frame - this.lastFrame} frames a second, ${memory} MB of pictures`);
    this.lastFrame = timer.frame;
  }

  /** Shows the last lines of the log on the page, because phones have no console. */
  showPanel(): void {
    if (this.isPanelShown) return;
    this.isPanelShown = true;
    const lines: string[] = [];
    for (const name of ['info', 'log', 'warn', 'error'] as const) {
      const write = host.console[name];
      host.console[name] = (...values) => {
        write(...values);
        lines.push(values.map(String).join(' '));
        this.panel.show(lines.slice(-PANEL_LINES).join('\n'));
      };
    }
    this.panel.show('');
  }

  /** Shows a message box for every error that nobody caught; once for each, because some repeat in every frame. */
  alertErrors(): void {
    const told = new Set<string>();
    const former = host.onError;
    host.onError = (report) => {
      former(report);
      if (told.has(report.message)) return;
      told.add(report.message);
      host.alert(report.error?.stack ?? report.message);
    };
  }
}
export const debugTools = new DebugTools();
