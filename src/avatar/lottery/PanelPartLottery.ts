import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../contracts/panels';
import type { ItemInfo } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import type { UIButton } from '../../ui/components/UIButton';
import { playBreathe, setBreathing } from '../../ui/effects/loops';
import { RewardTick } from '../../ui/widgets/RewardTick';
import { mgrSuit } from '../suits/mgrSuit';
import { isNew, mgrPartLottery } from './mgrPartLottery';
import { PrizeBoard } from './PrizeBoard';

/** Seconds from the draw to its prize. */
const SUSPENSE = 2;

/** Statistics event: the daily draw has given a part. Its value tells which of the two suits the part is from. */
const DAILY_DRAW = 20053;
const FIRST_DAILY_SUIT = '38';

const NODES = {
  cc_roleISprite: 'Sprite',
  cc_itemNode: 'Sprite',
  cc_buttonLottery: 'UIButton',
  cc_buttonAdvLottery: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonGouMode: 'UIButton',
  cc_spriteGou: 'Sprite',
  cc_labelTipsGouMode: 'Label',
  cc_buttonSurLottery: 'UIButton',
} as const;

/** A board of eight prizes. A draw gives one that the player lacks: one draw is free, the others cost an ad each. */
export class PanelPartLottery extends withNodes(PanelBase3D<PanelContexts['PanelPartLottery'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The prizes, in the order of the cells. */
  private items: ItemInfo[] = [];
  private picture = '';
  /** The prize that has been drawn and given, but not shown yet. */
  private prize: ItemInfo | null = null;
  private board!: PrizeBoard;
  private readonly ad = this.own(new AskedAd('part_lottery', () => this.makeLottery()));
  private tick: RewardTick | null = null;

  private get isDaily() {
    return !!this.context?.bDailyQuest;
  }

  override addPreloadRes(loader: ResLoader) {
    const { part_lottery_drop_id, part_lottery_image, daily_quest_lottery_drop_id, daily_quest_lottery_image } =
      db.game_cnf;
    const [drops, pictures] = this.isDaily
      ? [daily_quest_lottery_drop_id, daily_quest_lottery_image]
      : [part_lottery_drop_id, part_lottery_image];
    PrizeBoard.addPreloadRes(loader);
    const [index, items] = mgrPartLottery.getLotteryItems(drops);
    if (!items) return;
    this.items = items;
    this.picture = pictures[index]!;
    loader.addImage(this.picture);
  }

  override buildUi() {
    if (this.items.length === 0) return this.close(true);
    Mathf.shuffle(this.items);
    this.roleISprite.loadImage(this.picture);
    this.board = new PrizeBoard(this, this.itemNode);
    this.showCells();
    this.chooseButtons();
  }
  private chooseButtons() {
    const isFree = this.isDaily;
    const hasTick = registry.mgrGame.getShowConfirm() && !isFree;
    this.buttonLottery.node.visible = isFree;
    this.buttonAdvLottery.node.visible = !isFree;
    this.buttonCancel.node.visible = !isFree && !hasTick && mgrAdv.isStrict;
    this.buttonClose.node.visible = !hasTick;
    this.buttonGouMode.node.visible = this.labelTipsGouMode.visible = this.buttonSurLottery.node.visible = hasTick;
    if (hasTick) {
      this.tick = new RewardTick(this.ad, this.spriteGou, this.labelTipsGouMode);
      this.spriteGou.visible = true;
    }
    playBreathe(this.buttonAdvLottery.node);
  }

  private showCells() {
    this.board.show(this.items.map((item) => ({ ...item, isGone: !isNew(item) })));
  }

  // A draw.

  /** Returns false if another prize is still being drawn, or if there is nothing left to win. */
  private makeLottery(): boolean {
    const prize = this.items.find(isNew);
    if (this.prize || !prize) return false;
    this.prize = prize;
    models.mItem.give(prize, ITEM_REASON.lottery);
    if (this.isDaily) registry.mgrDailyQuest.setDailyAwarded();
    if (this.isDisposed) this.showPrize();
    else this.playDraw();
    return true;
  }
  private playDraw() {
    this.setButtons(false);
    this.board.playCircles();
    this.scheduleOnce(SUSPENSE, () => this.finish());
  }
  private showPrize() {
    const { prize } = this;
    this.prize = null;
    if (prize) registry.mgrAlert.alertSingleItem(prize);
  }
  private finish() {
    const partId = this.prize!.itemId;
    this.showPrize();
    this.board.stopCircles();
    this.showCells();
    if (!this.items.some(isNew)) return this.close();
    if (!this.isDaily) return this.setButtons(true);
    GameStatistics.statisCommonEvent(DAILY_DRAW, mgrSuit.findSuit(partId) === FIRST_DAILY_SUIT ? 0 : 1);
    this.close();
  }
  private setButtons(isOn: boolean) {
    const draws: UIButton[] = [this.buttonLottery, this.buttonAdvLottery];
    for (const button of draws) button.gray = !isOn;
    for (const button of [...draws, this.buttonClose, this.buttonCancel, this.buttonSurLottery]) {
      button.interactable = isOn;
    }
    setBreathing(this.buttonAdvLottery.node, isOn);
  }

  on_click_buttonLottery() {
    this.makeLottery();
  }
  on_click_buttonAdvLottery() {
    this.ad.play();
  }
  on_click_buttonSurLottery() {
    if (this.tick?.wantsVideo) this.on_click_buttonAdvLottery();
    else this.close();
  }
  on_click_buttonGouMode() {
    this.tick?.toggle();
  }
  on_click_buttonCancel() {
    this.close();
  }

  override dispose() {
    super.dispose();
    // A jump to another screen may close the board in the middle of a draw.
    this.showPrize();
  }
}
