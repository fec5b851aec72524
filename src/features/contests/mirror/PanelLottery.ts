import { PrizeBoard } from '../../../avatar/lottery/PrizeBoard';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { removeBreathe, setBreathing } from '../../../ui/effects/loops';
import { mgrSzz } from './mgrSzz';
import { lottery_each_count } from './prizes';

/** Seconds from the draw until the prize shows. */
const SUSPENSE = 2;
/** Statistics events: a prize was drawn; it was the second one. */
const EVENT = { draw: 3014, second: 7024 };

const NODES = {
  cc_roleISprite: 'Sprite',
  cc_itemNode: 'Sprite',
  cc_buttonLottery: 'UIButton',
  cc_labelTip: 'Label',
  cc_buttonClose: 'UIButton',
} as const;

/** The prizes of the like contest: a board of eight, one for every twelve likes. */
export class PanelLottery extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private board!: PrizeBoard;
  /** The prizes in the order of the cells, each with its place in the order of the draws. */
  private prizes: { item: ItemInfo; turn: number }[] = [];
  /** Which board the prizes are from. */
  private dealt: number | null = null;

  /** How many prizes of this board the player has drawn. */
  private get drawn() {
    return mgrSzz.awardIndex % lottery_each_count;
  }

  override addPreloadRes(loader: ResLoader) {
    PrizeBoard.addPreloadRes(loader);
  }
  override buildUi() {
    this.board = new PrizeBoard(this, this.itemNode);
    this.showCells();
    this.refreshButton();
  }
  private deal(block: number) {
    this.dealt = block;
    this.prizes = mgrSzz.getAwardItems().map((item, turn) => ({ item, turn }));
    Mathf.shuffle(this.prizes);
  }
  private showCells() {
    const pictures = db.game_cnf.szz_lottery_image;
    const block = Math.floor(mgrSzz.awardIndex / lottery_each_count);
    if (block !== this.dealt) this.deal(block);
    this.roleISprite.loadImage(pictures[Math.min(block, pictures.length - 1)]);
    this.board.show(
      this.prizes.map(({ item, turn }) => ({
        ...item,
        isGone: turn < this.drawn || models.mItem.isSpare(item.itemId),
      })),
    );
  }
  private refreshButton() {
    const canDraw = mgrSzz.canLottery();
    const missing = db.game_cnf.like_lottery_count - mgrSzz.likeCount;
    this.labelTip.text = canDraw ? '' : `还需评分${missing}次才能抽取`;
    this.buttonLottery.gray = !canDraw;
    this.buttonLottery.interactable = true;
    setBreathing(this.buttonLottery.node, canDraw);
  }

  on_click_buttonLottery() {
    if (!mgrSzz.canLottery()) return mgrAlert.alertText('投票次数还不够~');
    GameStatistics.statisCommonEvent(EVENT.draw);
    if (mgrSzz.awardIndex === 1) GameStatistics.statisCommonEvent(EVENT.second);
    const prize = mgrSzz.makeLottery();
    if (!prize) return;
    // The player gets the prize before it is shown, because she may leave the game meanwhile.
    const gain = models.mItem.give(prize, ITEM_REASON.likeContestWheel);
    this.buttonLottery.gray = true;
    this.buttonLottery.interactable = false;
    removeBreathe(this.buttonLottery.node);
    this.buttonClose.interactable = false;
    this.board.playCircles();
    this.scheduleOnce(SUSPENSE, () => this.showPrize(gain));
  }
  private showPrize(prize: ItemInfo) {
    this.buttonClose.interactable = true;
    mgrAlert.alertSingleItem(prize);
    this.refreshButton();
    this.showCells();
    this.board.stopCircles();
    _G.sendMsg('LOTTERY_SUC');
  }
}
