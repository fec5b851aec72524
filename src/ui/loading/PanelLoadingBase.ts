import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { TapShield } from '../../core/panel/TapShield';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { PanelBase } from '../base/PanelBase';

/** The share by which the bar grows in each frame. */
const STEP = 0.02;
/** The bar jumps to this share when all has loaded. */
const NEARLY_FULL = 0.95;

/**
 * Shows the progress of all files that are loading, whoever loads them. The bar never goes back, and always fills up.
 */
export class PanelLoadingBase<Context = unknown> extends PanelBase<Context> {
  override panelLayer = PANEL_LAYER.FUNCTION;
  override panelStyle = PANEL_STYLE.overlay;

  private state: 'loading' | 'full' | 'finished' = 'loading';
  /** The real progress, and the progress that the bar shows. */
  private maxProgress = 0;
  private curProgress = 0;
  private startTime = Timer.time;

  constructor(context?: Context) {
    super(context);
    this.registerMsg({
      RES_LOAD_START: (text) => {
        this.startTime = Timer.time;
        this.onLoadStart(text);
      },
      RES_LOAD_PROGRESS: (progress) => {
        this.maxProgress = Math.max(this.maxProgress, Mathf.clamp01(progress));
      },
      RES_LOAD_END: () => {
        this.maxProgress = 1;
        this.curProgress = Math.max(this.curProgress, NEARLY_FULL);
      },
    });
  }

  /** No tap reaches what lies behind a loading screen, not even in the margins of tall screens. */
  override onOpenComplete() {
    const root = this.resNode;
    root.addChildAt(new TapShield(), 0).pos(-root.x, -root.y);
    super.onOpenComplete();
  }

  override update() {
    if (this.state === 'loading') this.grow();
    else if (this.state === 'full') this.finish();
  }
  private grow() {
    this.curProgress = Math.min(this.curProgress + STEP, this.maxProgress);
    if (this.curProgress >= 1 && this.isWorkDone) this.state = 'full';
    this.onLoadProgress(this.curProgress);
  }
  private finish() {
    this.state = 'finished';
    _G.sendMsg('LOADING_COMPLETED');
    Logger.log('loading time:', (Timer.time - this.startTime).toFixed(2));
    if (this.onLoadComplete()) this.close();
  }

  /** Any load that ends fills the bar. A subclass that waits for certain files returns false until they have loaded. */
  protected get isWorkDone(): boolean {
    return true;
  }
  /** Runs when a load starts, for subclasses. */
  protected onLoadStart(_text?: string) {}
  /** Shows the progress, from 0 to 1, in a subclass. */
  protected onLoadProgress(_progress: number) {}
  /** Runs when the bar is full. A subclass that closes itself later returns false. */
  protected onLoadComplete(): boolean {
    return true;
  }
}
