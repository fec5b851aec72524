import type { ResLoader } from '../../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { withNodes } from '../../../../ui/base/withNodes';
import { fadeIn } from '../../../../ui/effects/entrances';
import { addSealFilm } from '../addSealFilm';
import { RuanXiaoUnlockAnim } from '../mirrorFilms';
import { ContractPanel, OFFER_NODES, SUIT_NODES } from './ContractPanel';

const STAGE = 20919;
/** Statistics events: the page opens; the player goes to collect the suit; what she does with the offer. */
const OPENS = 20902;
const GOES = 20904;
const OFFER = 20911;
const OFFER_USE = { buys: 0, watches: 1, leaves: 2 };

const OTHER_GAMES = { slot: 21, height: 350 };
/** Seconds until the girl has stepped out of her mirror. */
const STEPPING_OUT = 4;

const NODES = {
  ...OFFER_NODES,
  ...SUIT_NODES,
  cc_buttonClose: 'UIButton',
  cc_nodeCenter: 'Box',
  cc_nodeInfo: 'Box',
  cc_spriteTitile: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** The girl of the round mirror steps out of it. Then the page shows what the player can do. */
export class PanelRuanXiaoContract extends withNodes(ContractPanel, NODES) {
  protected readonly role = ROLEIDX_NAME_MAP.RX;
  protected readonly suit = SUITID_NAME_MAP.BBRX;

  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    addSealFilm(loader, 'ruanxiao_beijiu');
  }
  override buildUi() {
    GameStatistics.statisCommonEvent(OPENS);
    this.own(GameStatistics.stay(STAGE));
    this.makeOffer(this, 'unlock_ruanxiao');
    this.showSuit(this);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.stepOut();
  }
  private stepOut() {
    const later = [this.nodeInfo, this.spriteTitile, this.buttonClose.node];
    for (const node of later) node.visible = false;
    const film = new RuanXiaoUnlockAnim(this.nodeCenter);
    const show = () => {
      fadeIn(this.nodeInfo);
      for (const node of later) node.visible = true;
    };
    film.director.once('START', this, () => this.scheduleOnce(STEPPING_OUT, show));
    // If the film fails to load, the page lacks the girl, but still gets its buttons.
    film.director.once('STOPPED', this, () => !this.isDisposed && show());
    film.load();
  }

  override on_click_buttonBuy() {
    GameStatistics.statisCommonEvent(OFFER, OFFER_USE.buys);
    super.on_click_buttonBuy();
  }
  override on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(OFFER, OFFER_USE.watches);
    super.on_click_buttonAdv();
  }
  override on_click_buttonClose() {
    if (this.nodeContract.visible) GameStatistics.statisCommonEvent(OFFER, OFFER_USE.leaves);
    super.on_click_buttonClose();
  }
  override on_click_buttonGet() {
    GameStatistics.statisCommonEvent(GOES);
    super.on_click_buttonGet();
  }
}
