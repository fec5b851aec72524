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
import { type Image, type Label, type Sprite, Vector2 } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { ITEM_TYPE } from '../../tables/items';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import type { UIButton } from '../../ui/components/UIButton';
import { UIHVLayout } from '../../ui/components/UIHVLayout';
import { playScaleOnce } from '../../ui/effects/entrances';
import { playBreathe, removeBreathe } from '../../ui/effects/loops';
import { setStars } from '../../ui/effects/stars';
import { RewardTick } from '../../ui/widgets/RewardTick';
import { mgrSuit } from '../suits/mgrSuit';
import { mgrPartLottery } from './mgrPartLottery';

const STARS = 5;
/** The cells pop up in this order. */
const ENTRANCE = [4, 5, 6, 7, 0, 1, 2, 3] as const;
const CIRCLE = '142';
/** Seconds between the circles, and from the draw to its prize. */
const CIRCLE_STEP = 0.1;
const SUSPENSE = 2;

/** Statistics event: the daily draw has given a part. Its value tells from which of the two suits. */
const DAILY_DRAW = 20053;
const FIRST_DAILY_SUIT = '38';

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_roleISprite: 'Sprite',
  cc_itemNode: 'Sprite',
  cc_buttonLottery: 'UIButton',
  cc_buttonAdvLottery: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonGouMode: 'UIButton',
  cc_spriteGou: 'Sprite',
  cc_labelTipsGouMode: 'Label',
  cc_buttonSurLottery: 'UIButton',
} as const;

/** A board of eight prizes. A draw gives one that the player lacks: one for free, or one for each ad. */
export class PanelPartLottery extends withNodes(PanelBase3D<PanelContexts['PanelPartLottery'] | undefined>, NODES) {
  override resourceName = 'res/ui/PanelPartLottery.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  /** The prizes, in the order of the cells. */
  private items: ItemInfo[] = [];
  private picture = '';
  /** The prize that is drawn and not given yet. */
  private prize: ItemInfo | null = null;
  private circles: Particle[] = [];
  private ad: AskedAd<'part_lottery'> | null = null;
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
    loader.addParticleId(CIRCLE);
    const [index, items] = mgrPartLottery.getLotteryItems(drops);
    if (!items) return;
    this.items = items;
    this.picture = pictures[index]!;
    loader.addImage(this.picture);
  }

  override buildUi() {
    const asksBefore = registry.mgrGame.getShowConfirm();
    if (this.items.length === 0) return this.close(true);
    Mathf.shuffle(this.items);
    this.roleISprite.loadImage(this.picture);
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.showCells();
    this.chooseButtons(asksBefore);
    this.ad = new AskedAd('part_lottery', () => this.makeLottery());
  }
  private chooseButtons(asksBefore: boolean) {
    const isFree = !!this.context?.bFree;
    const hasTick = asksBefore && !isFree;
    this.buttonLottery.node.visible = isFree;
    this.buttonAdvLottery.node.visible = !isFree;
    this.buttonCancel.node.visible = !isFree && !hasTick && !!db.cop.b_headline_strict_ad;
    this.buttonClose.node.visible = !hasTick;
    this.buttonGouMode.node.visible = this.labelTipsGouMode.visible = this.buttonSurLottery.node.visible = hasTick;
    if (hasTick) {
      this.tick = new RewardTick(this.spriteGou, this.labelTipsGouMode);
      this.spriteGou.visible = true;
    }
    playBreathe(this.buttonAdvLottery.node);
  }

  private showCells() {
    for (const [turn, index] of ENTRANCE.entries()) {
      const cell = this.itemNode.children[index];
      const item = this.items[index];
      if (!cell || !item) continue;
      showItem(cell, item);
      playScaleOnce(cell, 0.4 + 0.1 * turn, 0.3);
    }
  }

  // A draw.

  private makeLottery() {
    const prize = this.items.find(isNew);
    if (this.prize || !prize) return;
    this.prize = prize;
    if (this.isDisposed) return this.givePrize();
    this.setButtons(false);
    this.playCircles();
    this.scheduleOnce(SUSPENSE, () => this.finish());
  }
  private givePrize() {
    const { prize } = this;
    if (!prize) return;
    this.prize = null;
    if (this.isDaily) registry.mgrDailyQuest.setDailyAwarded();
    registry.mgrAlert.addAndAlert(prize, ITEM_REASON.lottery);
  }
  private finish() {
    const partId = this.prize!.itemId;
    this.givePrize();
    for (const circle of this.circles) circle.stop();
    this.showCells();
    if (!this.items.some(isNew)) return this.close();
    if (!this.isDaily) return this.setButtons(true);
    GameStatistics.statisCommonEvent(DAILY_DRAW, mgrSuit.findSuit(partId) === FIRST_DAILY_SUIT ? 0 : 1);
    this.close();
  }
  private playCircles() {
    if (this.circles.length === 0) this.circles = this.items.map(() => this.addEffect(CIRCLE));
    for (const [index, circle] of this.circles.entries()) {
      const cell = this.itemNode.children[index]!;
      const middle = this.itemNode.localToGlobal(new Vector2(cell.x, cell.y));
      this.scheduleOnce(CIRCLE_STEP * index, () => circle.play(this.global2camer(middle)));
    }
  }
  private setButtons(isOn: boolean) {
    const draws: UIButton[] = [this.buttonLottery, this.buttonAdvLottery];
    for (const button of draws) button.gray = !isOn;
    for (const button of [...draws, this.buttonClose, this.buttonCancel, this.buttonSurLottery])
      button.interactable = isOn;
    if (isOn) playBreathe(this.buttonAdvLottery.node);
    else removeBreathe(this.buttonAdvLottery.node);
  }

  on_click_buttonLottery() {
    if (!this.isClosing) this.makeLottery();
  }
  on_click_buttonAdvLottery() {
    if (!this.isClosing) this.ad?.play();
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
  on_click_buttonClose() {
    this.close();
  }

  override dispose() {
    this.ad?.dispose();
    super.dispose();
    // A jump may close the board in the middle of a draw.
    this.givePrize();
  }
}

const isNew = ({ itemId }: ItemInfo) => !models.mItem.isOwned(itemId);

/** Fills a cell: parts show their stars, all other things their count. */
function showItem(cell: Sprite, { itemId, count }: ItemInfo) {
  const { icon = '', type, quality = 0 } = db.get_item_db(itemId) ?? {};
  const isPart = type === ITEM_TYPE.wear;
  (cell.getChildByName('icon') as Image).skin = icon;
  cell.getChildByName('focus')!.visible = false;
  const stars = cell.getChildByName('stars')!;
  stars.visible = isPart;
  if (isPart) setStars(stars.getComponent(UIHVLayout)!, quality, STARS);
  const label = cell.getChildByName('count') as Label;
  label.visible = !isPart;
  label.text = `+${count}`;
  cell.gray = models.mItem.isOwned(itemId);
}
