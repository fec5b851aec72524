import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { keepForGood } from '../../core/load/freshness';
import { mgrRes } from '../../core/load/mgrRes';
import { clearTween, PROP, tween } from '../../core/motion/tween';
import { type Ended, mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { TapShield } from '../../core/panel/TapShield';
import { Image, Sprite, timer } from '../../platform';
import { CoverScene } from '../base/CoverScene';
import { PanelBase } from '../base/PanelBase';
import { LoadingWords } from '../components/LoadingWords';
import { playBreathe } from '../effects/loops';
import { BACK_SIGN, offerWayBack } from './wayBack';

/** Seconds until anything is shown: most panels load faster. */
const PATIENCE = 0.5;
const FADE = 0.2;
/** How far the words are above the bottom edge when somebody else is in the middle. */
const ASIDE = 120;
const PICTURES = [0, 1, 2].map((index) => `res/ui/pnl_loading/load${index}.png`);

/** Blocks touches while another panel loads, then opens it. A fairy appears only if that takes long. */
export class PanelPanelLoading<
  Context extends Partial<PanelContexts['PanelPanelLoading']> | undefined = PanelContexts['PanelPanelLoading'],
> extends PanelBase<Context> {
  private static imgIndex = 0;

  /** Loads the pictures before anything is slow. */
  static keepInMemory() {
    for (const url of [...PICTURES, BACK_SIGN]) mgrRes.loadImage(url, () => keepForGood(url));
  }

  override resourceName = 'PanelPanelLoading';
  override panelLayer = PANEL_LAYER.FUNCTION;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;
  override openAndCloseAnimEnabled = true;

  private giveUpTarget: Done | null = null;
  /** Returns what to do if the player does not want to wait any longer, or null as long as she must. */
  wayBack: () => Done | null = () => this.giveUpTarget;

  /** A disc of paper that sets the fairy off from a busy screen behind her. */
  private readonly light = new Sprite();
  private readonly picture = new Image();
  private readonly words = new LoadingWords();

  protected override makeNodes() {
    const root = this.makeRoot();
    // The player still sees what is beside the sign. A box that contains it would count as covering everything.
    root.touchThrough = true;
    root.addChild(new TapShield());
    root.addChild(this.light);
    this.light.graphics.drawCircle(0, 0, 176, '#fffafd', '#ff8dbf', 5);
    this.light.pos(_G.centerX, _G.centerY - 190);
    this.light.alpha = 0;
    root.addChild(this.picture);
    Object.assign(this.picture, { anchorX: 0.5, anchorY: 1, alpha: 0, x: _G.centerX, y: _G.centerY - 80 });
    root.addChild(this.words).pos(_G.centerX, _G.centerY - 50);
    this.scheduleOnce(PATIENCE, this.playAnim);
    offerWayBack(this, { x: _G.centerX, y: _G.centerY + 44 }, () => this.wayBack());
    return root;
  }

  override buildUi() {
    const { panelClass, context, bCloseMsg } = this.context ?? {};
    const panel = panelClass && mgrPanel.createPanel(panelClass, context);
    if (!panel) return this.finish(false, true);
    timer.frameOnce(1, this, () => {
      this.giveUpTarget = mgrPanel.openPanelInstance(panel, panelClass, bCloseMsg, this.finish);
    });
  }
  private readonly finish: Ended = (created, canAskAgain) => {
    this.context?.callback?.(created, canAskAgain);
    this.close();
  };

  override onDialogOpenAnim(done: Done) {
    done();
  }

  /** Leaves the middle of the screen to somebody who waits there: no fairy comes, and the words are below. */
  stepAside() {
    this.light.visible = this.picture.visible = false;
    this.words.y = _G.bottom - ASIDE;
  }
  private playAnim() {
    const url = PICTURES[PanelPanelLoading.imgIndex % PICTURES.length]!;
    PanelPanelLoading.imgIndex += 1;
    mgrRes.loadImage(url, (fairy) => fairy && !this.isClosing && !this.isDisposed && this.showFairy(url));
    this.words.play();
  }
  /** The disc appears together with the fairy: alone it would look like a hole in the screen. */
  private showFairy(url: string) {
    const { light, picture } = this;
    picture.skin = url;
    tween(light).to(0.1, PROP.ALPHA1).start();
    tween(picture).to(0.1, PROP.ALPHA1).start();
    playBreathe(picture, 1, 1.2, 0.6);
  }
  override onDialogCloseAnim(done: Done) {
    // Nothing fades away over the face of whoever has just come.
    if (CoverScene.isPlaying) return done();
    this.unschedule(this.playAnim);
    for (const node of [this.light, this.picture, this.words]) {
      clearTween(node);
      tween<Sprite>(node).to(FADE, PROP.ALPHA0).start();
    }
    this.scheduleOnce(FADE, done);
  }
}
