import type { OtherGame } from '../../contracts/messages';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { MsgHandler } from '../../core/MsgHandler';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { Image, Sprite } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrSdk } from '../channel/mgrSdk';
import { GameRow } from './GameRow';

const FRAME = { skin: 'res/ui/pnl_chn/more_game_banner_bg.png', sizeGrid: '40,30,40,30', width: 520, height: 115 };
const WINDOW = { x: 10, y: 10, width: 500, height: 95 };
const CELL = { width: 70, height: 95 };
/** The distance from the strip's bottom edge to that of the canvas, unless a screen changes it. */
const USUAL_LIFT = 200;

/** The strip of other games below dialogs. All screens share it, and it is visible while any of them wants it. */
export class MoreGameBanner {
  /** The screens that have requested the strip. The value is true if their slot is switched on. */
  private static readonly askers = new Map<object, boolean>();
  private static instance: MoreGameBanner | null = null;

  /**
   * A screen requests the strip when it is built, with its slot in `more_game_banner_switch`. The request ends with the
   * screen. `offsetY` raises the strip.
   */
  static setBannerVisible(screen: PanelBase, isVisible: boolean, slot = 0, offsetY = 0) {
    if (!isVisible) return this.closeBanner(screen);
    screen.own({ dispose: () => this.setBannerVisible(screen, false) });
    if (db.cop.more_game_banner_switch[slot] === 1) this.openBanner(screen, offsetY);
    else if (!this.askers.has(screen)) this.askers.set(screen, false);
  }
  static isShownFor(screen: object) {
    return this.copEnable && this.askers.get(screen) === true;
  }
  static get copEnable() {
    return mgrSdk.getSubCop('b_more_game_banner') !== 0;
  }
  private static get openCount() {
    return [...this.askers.values()].filter((isCounted) => isCounted).length;
  }

  /** The first screen decides the position of the strip. */
  private static openBanner(screen: object, offsetY: number) {
    this.askers.set(screen, true);
    if (!this.copEnable) return;
    if (!this.instance || this.instance.frame.destroyed) this.instance = new MoreGameBanner();
    if (this.openCount === 1) this.instance.show(offsetY);
  }
  private static closeBanner(screen: object) {
    if (!this.askers.delete(screen)) Logger.warn('re close more game banner.');
    if (this.openCount === 0) this.instance?.hide();
  }

  private readonly frame = Object.assign(new Image(), FRAME, { name: 'MoreGameBanner', anchorX: 0.5, anchorY: 1 });
  private readonly games = new GameRow(this.frame.addChild(Object.assign(new Sprite(), WINDOW)), 'x', CELL);
  private isWanted = false;
  private hasGames = false;

  private constructor() {
    this.frame.visible = false;
    new MsgHandler().registerMsg(
      {
        SDK_OPEN_JUMP_RESULT: ({ type, jumpInfo }) => {
          if (type === 'list') this.fill(jumpInfo);
        },
      },
      this.frame,
    );
    mgrSdk.openJump('list');
  }

  private fill(games: readonly OtherGame[]) {
    this.hasGames = games.length > 0;
    this.games.fill(games);
    this.refresh();
  }
  private show(offsetY: number) {
    this.isWanted = true;
    mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(this.frame);
    this.frame.pos(_G.centerX, _G.canvasHeight - USUAL_LIFT - offsetY);
    this.games.restart();
    this.refresh();
  }
  private hide() {
    this.isWanted = false;
    this.refresh();
  }
  private refresh() {
    this.frame.visible = this.isWanted && this.hasGames;
    if (!this.frame.visible) this.games.stop();
  }
}

registry.MoreGameBanner = MoreGameBanner;
declare module '../../core/registry' {
  interface Registry {
    MoreGameBanner: typeof MoreGameBanner;
  }
}
