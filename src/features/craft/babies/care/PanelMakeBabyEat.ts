import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import type { BabyFoodId } from '../../../../tables/make-baby';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { bringDish, eatDish, serveDish, TABLE_NODES, tablePlaces } from '../../../../ui/effects/servings';
import { mgrMakeBaby } from '../mgrMakeBaby';
import { LARGE, MakeBabyBabyItem } from './MakeBabyBabyItem';
import { MakeBabyFoodItem } from './MakeBabyFoodItem';
import { drawAnyFood, drawFoodWish, isFoodLocked, lineUp } from './wishes';

const AD = 'make_baby_unlock_food';
/** Statistics event: an ad has unlocked a food. */
const FOOD_WON = 27059;
const SHARE_SLOT = 35;
/** How many dishes a baby gets at most. */
const DISHES = 2;

const WALK_SECONDS = 1;
const FACE_SECONDS = 1;
/** The baby's mouth, measured from its feet. */
const MOUTH = { x: 10, y: -150 };

const NODES = {
  ...TABLE_NODES,
  cc_nodeBaby: 'Sprite',
  cc_nodePlate: 'Sprite',
  cc_buttonFinishSelect: 'UIButton',
} as const;

/** The player feeds all babies, one after the other. Each wants one food, and gets up to two. */
export class PanelMakeBabyEat extends withNodes(PanelBase<PanelContexts['PanelMakeBabyEat']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly ad = this.own(new AskedAd(AD, (foodId) => this.onFoodWon(foodId)));
  private curFoodItems: MakeBabyFoodItem[] = [];
  /** The babies who have not eaten yet, in the order in which they come. */
  private allIndexs: number[] = [];
  private bAdv = false;
  private babyItem!: MakeBabyBabyItem;
  /** True while the baby waits for its food. */
  private isChoosing = false;

  /** The distance from the middle at which a baby is off the screen. */
  private get outside() {
    return _G.canvasWidth / 2 + 200;
  }

  override buildUi() {
    mgrVideoRecorder.startRecordGameVideo();
    this.bAdv = mgrAdv.checkActive(AD);
    this.allIndexs = lineUp(this.context.curIdx, this.context.wantFoodData);
    this.buildMenu();
    this.callNextBaby();
  }

  private buildMenu() {
    const foodIds = Object.keys(db.get_make_baby_food_db_map());
    if (this.bAdv && foodIds.some(isFoodLocked)) mgrAdv.statisVideoShow(AD);
    for (const [index, slot] of tablePlaces(this).entries()) {
      const foodId = foodIds[index];
      if (foodId === undefined) break;
      const item = this.own(
        new MakeBabyFoodItem({
          foodId,
          bAdv: this.bAdv,
          fOnClickFoodItem: (id, tapped) => this.onClickFoodItem(id, tapped),
        }),
      );
      item.setParent(slot);
      bringDish(slot, index);
    }
  }

  private callNextBaby() {
    this.buttonFinishSelect.node.visible = false;
    this.nodePlate.visible = false;
    for (const dish of this.curFoodItems) dish.dispose();
    this.curFoodItems = [];
    this.babyItem?.dispose();
    const idx = this.allIndexs.shift();
    if (idx === undefined) {
      return whenInFront(this, () => mgrAlert.alertDialog({ desc: '恭喜你完成了喂食！', confirm: () => this.leave() }));
    }
    const item = this.own(new MakeBabyBabyItem({ idx }));
    this.babyItem = item;
    item.callIfLoaded(() => {
      const { node } = item;
      Object.assign(node, scaleTo(LARGE), { x: -this.outside });
      this.nodeBaby.addChild(node);
      tween(node, true).to(WALK_SECONDS, { x: 0 }).start();
      this.scheduleOnce(WALK_SECONDS, () => this.makeWish(this.context.wantFoodData[idx]));
    });
  }
  private makeWish(seen: BabyFoodId | undefined) {
    const wish = seen ?? (this.bAdv ? drawFoodWish() : drawAnyFood());
    if (wish) this.babyItem.showWantFood(wish);
    this.nodePlate.visible = true;
    this.isChoosing = true;
  }

  private onClickFoodItem(foodId: BabyFoodId, item: MakeBabyFoodItem) {
    if (!this.isChoosing) return;
    if (item.getAdv()) {
      this.ad.play(foodId);
      return;
    }
    if (this.curFoodItems.length < DISHES) {
      const dish = this.own(new MakeBabyFoodItem({ foodId }));
      serveDish(dish, this.nodePlate, item.node, this.curFoodItems.length);
      this.curFoodItems.push(dish);
    } else mgrAlert.alertText('不能再多啦~');
    this.buttonFinishSelect.node.visible = this.curFoodItems.length > 0;
  }
  private onFoodWon(foodId: BabyFoodId) {
    GameStatistics.statisCommonEvent(FOOD_WON, Number(foodId));
    mgrMakeBaby.setFoodAdvGet(foodId);
    mgrAlert.alertText('恭喜你解锁了一份食物！');
  }

  on_click_buttonFinishSelect() {
    const { babyItem } = this;
    this.isChoosing = false;
    this.buttonFinishSelect.node.visible = false;
    const mouth = this.nodeBaby.localToGlobal({ ...MOUTH });
    for (const [index, dish] of this.curFoodItems.entries()) eatDish(dish, mouth, 0.2 * (index + 1));
    babyItem.showFace(this.curFoodItems.some((dish) => dish.getFoodId() === babyItem.curWantFoodId));
    this.scheduleOnce(FACE_SECONDS, () => {
      babyItem.hideFace();
      tween(babyItem.node, true).to(WALK_SECONDS, { x: this.outside }).start();
      this.scheduleOnce(WALK_SECONDS, () => this.callNextBaby());
    });
  }

  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    this.closeWith(() =>
      mgrAlert.tryOpenShare(mgrMakeBaby, SHARE_SLOT, '快叫小伙伴一起来给你的玩偶喂食吧！', '快给玩偶喂食吧！'),
    );
  }
}
