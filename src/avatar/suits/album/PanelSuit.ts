import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { isPart } from '../../parts/outfits';
import { SUIT_GROUP, SuitGroup } from './SuitGroup';

const PAGES = 5;
const GREETING = 'zlv_08';
/** The page drops into its place from here. */
const ABOVE = -1100;
/** The place of a page next to the screen, and the seconds that the slide takes. */
const ASIDE = 600;
const SLIDE = 0.45;
/** Statistics events: the album opens for the first time, and each time; a page is turned. */
const EVENT = { firstOpened: 7051, opened: 7401, turned: 7052 };

const NODES = {
  cc_centerNode: 'Sprite',
  cc_buttonLeft: 'UIButton',
  cc_buttonRight: 'UIButton',
} as const;

/** The album of all suits. Each group has a page. No way leads here yet. */
export class PanelSuit extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private curGid = 0;
  private shown!: SuitGroup;
  /** The page that slides in next. */
  private spare!: SuitGroup;

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(SUIT_GROUP);
  }

  override buildUi() {
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.spare = this.makePage();
    this.spare.hide();
    this.shown = this.makePage();
    this.shown.setSuits(this.curGid);
    this.centerNode.y = ABOVE;
    tween(this.centerNode).to(0.5, { y: 0 }, OPTION.BACK_OUT).start();
    const refresh = () => this.shown.refresh();
    this.registerMsg({
      ITEM_CHANGE: ({ itemDb }) => {
        if (isPart(itemDb)) refresh();
      },
      SUIT_UPDATE: refresh,
    });
    mgrSound.playSound(GREETING);
    GameStatistics.statisCommonEventOnce(EVENT.firstOpened);
  }
  private makePage() {
    const page = this.own(new SuitGroup(() => this.close()));
    page.setParent(this.centerNode);
    return page;
  }

  /** Slides in the page of another group from one side, while the current one slides out on the other. */
  private turn(step: 1 | -1) {
    GameStatistics.statisCommonEvent(EVENT.turned);
    this.curGid = (this.curGid + step + PAGES) % PAGES;
    const { shown: leaving, spare: coming } = this;
    coming.setSuits(this.curGid);
    coming.show();
    coming.setPosition(-step * ASIDE, 0);
    tween(coming.resNode, true).to(SLIDE, { x: 0 }, OPTION.SINE_IN_OUT).start();
    tween(leaving.resNode, true)
      .to(SLIDE, { x: step * ASIDE }, OPTION.SINE_IN_OUT)
      .hide()
      .start();
    this.shown = coming;
    this.spare = leaving;
  }
  on_click_buttonLeft() {
    this.turn(1);
  }
  on_click_buttonRight() {
    this.turn(-1);
  }
}
