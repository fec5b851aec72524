import type { AdPoint } from '../../contracts/ads';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { ResLoader } from '../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER, type PanelLayer } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE, type PanelStyle } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { db } from '../../data/tables/db';
import { fillAnew, Sprite, stage } from '../../platform';
import type { UIButton } from '../components/UIButton';
import { fadeIn } from '../effects/entrances';
import { isShown } from '../helper/places';
import { CoverScene } from './CoverScene';
import { ViewBase } from './ViewBase';

const VIEW_FOLDER = 'res/ui/';

/**
 * A screen or a dialog. It opens in this order: the view file, the files that `addPreloadRes` asks for, the opener's
 * callback, its place on the stack, `buildUi`, the animation, `onOpenComplete`.
 */
export class PanelBase<Context = unknown> extends ViewBase<Context> {
  static readonly OPEN_PROP = { scaleX: 1, scaleY: 1, alpha: 1 };
  static readonly CLOSE_PROP = { scaleX: 1.4, scaleY: 0.001, alpha: 0 };

  override resourceName = `${VIEW_FOLDER}${this.constructor.name}.json`;
  /** The panel's name. Unless it is set, it is the view file's name without folder and ending. */
  panelName = '';
  /** The layer in which the panel opens. */
  panelLayer: PanelLayer = PANEL_LAYER.UI;
  panelStyle: PanelStyle = PANEL_STYLE.popup;
  /** Whether this screen may be open twice, one on top of the other, for example when several presents come at once. */
  canStandTwice = false;
  /** Whether the panel opens and closes with an animation. Unless a subclass sets this, only dialogs do. */
  openAndCloseAnimEnabled?: boolean;
  /** Whether the root gets the size and position of the fitted area. */
  bResetRootNode = true;
  /** Whether the panel sends `UI_PANEL_CLOSED` when it has closed. Its opener sets this. */
  bCloseMsg = false;
  /** Whether the interstitial ad that belongs to this panel is left out. */
  bSkipInt = false;
  /** Whether this is the hub, where every way back ends. So while it loads, there is no way back. */
  isHome = false;
  /** Whether taps are blocked until the panel is open. False for panels that open unasked, such as a banner. */
  blocksWhileLoading = true;

  /** Whether the panel is on top of its layer. */
  isFocus = false;
  /** Whether a panel above hides this one. */
  isCovered = false;
  isClosing = false;
  /**
   * Whether the player is on this panel, and no question, ceremony or film covers it. If not, nothing may take her
   * elsewhere: what follows an ad waits with `whenInFront`.
   */
  get isInFront(): boolean {
    const top = mgrPanel.getDialogViewStack().findLast(({ isClosing }) => !isClosing);
    return this.isFocus && top === this && !CoverScene.isPlaying;
  }
  /** Runs when nothing of the panel is left, so that the next screen finds its memory free. `WayOn` sets it. */
  onEnded: Done | null = null;
  private isOnStack = false;
  /**
   * What the player has touched to open the panel. Null if it opens by itself, or if the touch has already changed the
   * save record: then the panel reports that change.
   */
  private readonly opener = FileRecord.hasJustChanged ? null : stage.touched;
  private isHurried = false;
  private fCreateCallback: ((created: boolean) => void) | null = null;
  /** The files that the panel waits for before it opens. */
  private files: ResLoader | null = null;

  /**
   * Every panel binds these three if its view has them: `mask` darkens what is behind, `bg` is the dialog's body, and
   * `buttonClose` its cross.
   */
  override _exportNodeInfo: Readonly<Record<string, string>> = {
    cc_mask: 'Sprite',
    cc_bg: 'Sprite',
    cc_buttonClose: 'UIButton',
  };
  declare readonly mask?: Sprite;
  declare readonly bg?: Sprite;
  declare readonly buttonClose?: UIButton;

  override create(created: (success: boolean) => void = () => {}) {
    if (!this.panelName && this.resourceName.startsWith(VIEW_FOLDER)) {
      this.panelName = this.resourceName.slice(VIEW_FOLDER.length).replace(/\.json$/, '');
    }
    const nodes = this.makeNodes?.();
    if (nodes) this.build(() => this.createFromNode(nodes), created);
    else super.create(created);
  }

  /** A panel without a view file creates its nodes here. */
  protected makeNodes?(): Sprite;
  /** Creates a root that covers the whole canvas, for panels without a view file. */
  protected makeRoot() {
    return Object.assign(new Sprite(), { name: this.resourceName, width: _G.canvasWidth, height: _G.canvasHeight });
  }

  /** However the panel is opened, its view is built only once its pictures have loaded. */
  protected override onResLoaded(resource: unknown, created: (success: boolean) => void) {
    if (resource === null || this.isDisposed) return super.onResLoaded(resource, created);
    const pictures = new ResLoader(this.resourceName);
    pictures.addPrefab2D(this.resourceName);
    pictures.setLoadingCallback(() => {
      if (this.isDisposed) super.onResLoaded(resource, created);
      else this.build(() => super.onResLoaded(resource, () => {}), created);
    });
    this.loadFiles(pictures);
  }
  /** The opener is told of success only once everything else has loaded too. */
  private build(make: Done, created: (success: boolean) => void) {
    this.fCreateCallback = created;
    try {
      make();
    } catch (error) {
      // The opener must learn of the failure, because it blocks all taps while it waits.
      this.tellOpener(false);
      throw error;
    }
  }
  private tellOpener(created: boolean) {
    const call = this.fCreateCallback;
    this.fCreateCallback = null;
    call?.(created);
  }

  override onCreateComplete() {
    const loader = new ResLoader(this.resourceName);
    this.preload(loader);
    loader.setLoadingCallback(() => this.open());
    this.loadFiles(loader);
  }
  private loadFiles(files: ResLoader) {
    this.files = files;
    files.loadAll();
    if (this.isHurried) files.giveUp();
  }

  /**
   * Whether the player can go there again, because what she touched is still there. Dialogs do not count: they may
   * report something that is over.
   */
  get canBeOpenedAgain(): boolean {
    return this.panelStyle === PANEL_STYLE.fullScreen && isShown(this.opener);
  }
  /** Opens the panel before its pictures have arrived. Returns false if even its view is missing. */
  openAtOnce(): boolean {
    if (!this.files) return false;
    this.isHurried = true;
    this.files.giveUp();
    return true;
  }
  /**
   * Ends the loading for good, as if the view had failed to load. The panel was never filled, so only its view needs to
   * be released.
   */
  giveUp() {
    this.files?.dispose();
    this.onResourceLoadedFail();
    if (!this.isDisposed) super.dispose();
  }

  /** Opens the panel, even if something failed to load: it then shows what there is. */
  private open() {
    if (!this.canStand) {
      if (!this.isHurried) _G.showReconnectDialog?.();
      this.tellOpener(false);
      return this.giveUp();
    }
    this.tellOpener(true);
    if (this.isDisposed || this.isClosing) return;
    this.isOnStack = true;
    mgrPanel.addPanel(this);
    this.fitToScreen();
    this.openAndCloseAnimEnabled ??= this.isDialog;
    // A player who closes a dialog while it still pops up must not start its guide.
    if (this.openAndCloseAnimEnabled) this.onDialogOpenAnim(() => this.isClosing || this.onOpenComplete());
    // The pictures in the view are only samples where the panel loads its own ones.
    fillAnew(() => this.buildUi());
    if (!this.openAndCloseAnimEnabled && !this.isDisposed) this.onOpenComplete();
  }
  /** A dialog has a body in front of a mask, and the screen below stays visible. */
  private get isDialog() {
    return !!this.mask && !!this.bg && this.panelStyle !== PANEL_STYLE.fullScreen;
  }
  private fitToScreen() {
    if (this.bResetRootNode) {
      this.setSize(_G.canvasFitWidth, _G.canvasFitHeight);
      this.setPosition(_G.left, _G.top);
    }
    if (!this.mask) return;
    // The mask covers the margins too, and blocks touches on what is behind.
    this.mask.width = _G.canvasWidth;
    this.mask.height = _G.canvasHeight;
    this.mask.pos(-_G.left, -_G.top);
    this.mask.mouseEnabled = true;
  }

  /** Adds what the panel needs to a loader. It stays in memory until the panel ends, however long the player waits. */
  preload(loader: ResLoader) {
    this.addPreloadRes(loader);
    this.own(loader.keepFiles());
  }
  /** A subclass asks here for the files that it needs at once when they appear. */
  addPreloadRes(_loader: ResLoader) {}
  /**
   * False if a file is missing without which there is nothing to show. The opener is then told that the panel has
   * failed.
   */
  protected get canStand() {
    return true;
  }
  /** A subclass fills the panel here, and starts to listen. */
  buildUi() {}
  /** Runs when the opening animation has ended. */
  onOpenComplete() {
    this.regGuide();
  }
  /** A subclass names its nodes for guides here, and starts its guides. */
  regGuide() {}
  /** Runs when the panel comes to the top of its layer, or leaves it. */
  onFocus(isFocused: boolean) {
    this.isFocus = isFocused;
  }

  /** Runs when a way leads back to this panel while it is still open, instead of opening a new one. */
  onReturn() {}

  /** Plays the opening animation. A subclass with one of its own must call `done` at the end. */
  onDialogOpenAnim(done: Done) {
    if (this.mask) {
      fadeIn(this.mask);
      this.takeOverShade(this.mask);
    }
    if (this.bg) {
      Object.assign(this.bg, { scaleX: 0.001, scaleY: 1.4, alpha: 0 });
      tween(this.bg).to(0.4, PanelBase.OPEN_PROP, OPTION.BACK_OUT).start();
    }
    this.scheduleOnce(0.4, done);
  }
  /** When a dialog follows another one, the shade stays. Otherwise the screen below would light up for a moment. */
  private takeOverShade(mask: Sprite) {
    const closing = mgrPanel.getDialogViewStack().filter((panel) => panel.isClosing);
    const shade = closing.find((panel) => panel.mask?.visible && panel.mask.texture === mask.texture)?.mask;
    if (!shade) return;
    mask.alpha = shade.alpha;
    shade.visible = false;
  }
  onDialogCloseAnim(done: Done) {
    if (this.mask) tween(this.mask, true).to(0.15, PROP.ALPHA0).start();
    if (this.bg) tween(this.bg, true).to(0.2, PanelBase.CLOSE_PROP, OPTION.BACK_IN).start();
    this.scheduleOnce(0.2, done);
  }

  protected override get takesTaps() {
    return !this.isClosing;
  }
  /** What the cross does, if the panel has one. */
  on_click_buttonClose() {
    this.close();
  }
  /** Closes the panel. Later calls do nothing. */
  close(immediately = false) {
    if (this.isClosing) return;
    this.isClosing = true;
    if (this.isOnStack && this.openAndCloseAnimEnabled && !immediately) this.onDialogCloseAnim(() => this._close());
    else this._close();
  }
  /** Whether the panel asks the player something. Then the taps that opened it do not count as an answer. */
  protected get isQuestion(): boolean {
    return false;
  }
  /**
   * Closes by a button that has an effect: only the first tap counts, however fast the fingers are. `call` runs while
   * the panel still fades, so that it may open the next one. Returns false if the panel was already closing, or if the
   * tap is too early to be an answer.
   */
  protected closeWith(call?: Done | null): boolean {
    if (this.isClosing || (this.isQuestion && stage.isTapRepeated)) return false;
    this.close();
    call?.();
    return true;
  }
  private _close() {
    this.closeInterstitial();
    if (this.isOnStack) mgrPanel.closePanel(this);
    else this.dispose();
    if (this.bCloseMsg) _G.sendMsg('UI_PANEL_CLOSED', this);
  }
  override dispose() {
    super.dispose();
    this.onEnded?.();
  }
  /** Closes the interstitial ad that came with the panel, if the channel wants that. */
  private closeInterstitial() {
    const { mgrAdv } = registry;
    if (db.cop.b_open_next_panel_close_inster !== 1) return;
    const point = db.get_ad_banner_int_ui_db_map()[this.panelName]?.intEventId;
    if (!point || point !== mgrAdv.curShowInster) return;
    mgrAdv.closeAdv(point as AdPoint);
    mgrAdv.curShowInster = '';
  }
}
