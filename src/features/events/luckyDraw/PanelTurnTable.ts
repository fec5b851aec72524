import type { Messages } from '../../../contracts/messages';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../core/Timer';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay, whenHome, whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { UITip } from '../../../ui/widgets/UITip';
import { DRAW_STATE, mgrLuckDraw, NO_ANSWER } from './mgrLuckDraw';
import { isSentByPost, itemsOf } from './prizes';
import { RandPlayer, ROWS } from './RandPlayer';
import { TurnLuckItem } from './TurnLuckItem';

const AD = 'lucky_draw';

/** Statistics events: how long the wheel is open, and each press of its button. */
const OPEN_TIME = 13015;
const DRAWS = 20044;

const SLOTS = 12;
const ANGLE = 360 / SLOTS;

/** The pointer goes round twice, then on to the prize. Times are in seconds. */
const TWO_ROUNDS = { seconds: 2.4, angle: 720 };
const SECONDS_PER_SLOT = 0.1;

/** For this many seconds the last answers of the server are used again. */
const ANSWERS_HOLD = 30;
const LONGEST_WAIT = 5;

const FOLDER = 'res/ui/pnl_turn_table/xianshichoujiang';
const BUTTON_TEXT = { draw: `${FOLDER}/text_btn.png`, drawForAd: `${FOLDER}/text_adv_btn.png` } as const;

const LUCK_DRAW = { READY: 0, PLAY: 1, END: 2 };

type Drawn = Messages['MSG_GET_LUCKY_DRAW'];

const NODES = {
  cc_bg: 'Box',
  cc_labelPoint: 'Label',
  cc_itemCenter: 'Sprite',
  cc_buttonProbabilityExplain: 'UIButton',
  cc_imageRoot: 'Sprite',
  cc_spriteMask: 'Sprite',
  cc_buttonPointsExchange: 'UIButton',
  cc_buttonActivityRules: 'UIButton',
  cc_spriteArrowRoot: 'Sprite',
  cc_buttonDraw: 'UIButton',
  cc_spriteDraw: 'Sprite',
  cc_spriteDrawText: 'Sprite',
  cc_labelDrawTime: 'Label',
  cc_labelTips: 'Label',
} as const;

/** The prize wheel. A server decides what is on it and what is drawn. */
export class PanelTurnTable extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** When the last answers were requested. */
  static lastRequestTime = 0;

  private state: number = LUCK_DRAW.READY;
  private slots: TurnLuckItem[] = [];
  private exchangeTip!: UITip;
  private shownPoints: number | null = null;
  /** What was drawn but not shown yet. A player can draw again while the pointer still turns. */
  private drawn: Drawn[] = [];
  private readonly ad: AskedAd<typeof AD> = this.own(
    new AskedAd(AD, () => this.draw((reason) => this.ad.makeUp(reason))),
  );

  override addPreloadRes(loader: ResLoader) {
    for (const item of ['TurnLuckItem', 'RandPlayer']) loader.addPrefab2D(`res/prefab/${item}.json`);
  }

  override buildUi() {
    this.slots = Array.from({ length: SLOTS }, (_, place) => {
      const slot = this.own(new TurnLuckItem().addTo(this.itemCenter));
      slot.setRotation(ANGLE * place);
      slot.setLightVisible(false);
      return slot;
    });
    this.exchangeTip = this.own(new UITip(this.buttonPointsExchange.node, canExchange));
    this.loadOrShow();
    this.scheduleOnce(LONGEST_WAIT, () => {
      if (!this.bg.visible) mgrAlert.alertDialog('网络超时请关闭重试', '错误', () => this.close());
    });
    this.startNews();
    this.own(GameStatistics.stay(OPEN_TIME));
    mgrAdv.statisVideoShow(AD);
  }
  private loadOrShow() {
    const opened = Timer.time;
    this.registerMsg({
      MSG_GET_ACCUMULATE_DATA: (summary) => {
        PanelTurnTable.lastRequestTime = opened + ANSWERS_HOLD;
        const [unsent] = summary.untreatedAward ?? [];
        if (unsent) askForAddress(`恭喜你获得【${unsent.itemName}】！请填写收货地址`, unsent.orderId);
        this.showBoard();
      },
      MSG_GET_GETROULETTE_LIST: () => this.fillSlots(),
      MSG_GET_LUCKY_DRAW: (drawn) => this.onDrawn(drawn),
      MSG_GET_EXCHANGE_LIST: () => this.exchangeTip.updateTip(),
      MSG_GET_ITEM_EXCHANGE: () => this.updatePoint(),
      ITEM_CHANGE: ({ itemId }) => itemId === CURRENCY.drawPoints && this.exchangeTip.updateTip(),
    });
    if (opened < PanelTurnTable.lastRequestTime && mgrLuckDraw.getRouletteitemList().length > 0) {
      this.fillSlots();
      this.showBoard();
      return;
    }
    this.bg.visible = false;
    this.labelTips.visible = true;
    mgrLuckDraw.requestAccumulateData();
    mgrLuckDraw.requestRouletteList();
    mgrLuckDraw.requestExchangeList();
  }
  private startNews() {
    for (let row = 0; row < ROWS; row++) {
      const line = this.own(new RandPlayer().addTo(this.imageRoot));
      line.setData(row);
    }
    const { width, height } = this.spriteMask;
    this.spriteMask.graphics.drawRect(0, 0, width, height, '#ffffff');
    this.imageRoot.mask = this.spriteMask;
  }

  private showBoard() {
    this.bg.visible = true;
    this.labelTips.visible = false;
    this.updateButtonState();
    this.updatePoint();
  }
  private fillSlots() {
    const prizes = mgrLuckDraw.getRouletteitemList();
    for (const [place, slot] of this.slots.entries()) {
      const prize = prizes[place];
      if (prize) slot.setData(prize.imgUrl, prize.itemName);
    }
  }
  private updateButtonState() {
    const left = mgrLuckDraw.getResidueCount();
    this.labelDrawTime.text = left > 0 ? `剩余次数：${left}` : '次数已用完';
    const { nextDraw } = mgrLuckDraw;
    if (nextDraw === DRAW_STATE.unknown) return;
    this.spriteDrawText.loadImage(nextDraw === DRAW_STATE.forAd ? BUTTON_TEXT.drawForAd : BUTTON_TEXT.draw);
    this.spriteDraw.gray = nextDraw === DRAW_STATE.noneLeft;
  }
  /** Shows the points, and returns how many were added since they were last shown. */
  private updatePoint() {
    const points = models.mItem.getItemCount(CURRENCY.drawPoints);
    const growth = points - (this.shownPoints ?? points);
    this.shownPoints = points;
    this.labelPoint.text = `${points}`;
    return growth;
  }

  // Drawing.

  on_click_buttonDraw() {
    if (this.state === LUCK_DRAW.PLAY) return;
    if (mgrLuckDraw.isDrawing) return mgrAlert.alertText('正在抽奖，请稍候~');
    GameStatistics.statisCommonEvent(DRAWS);
    const { nextDraw } = mgrLuckDraw;
    if (nextDraw === DRAW_STATE.free) return this.draw(mgrAlert.alertText);
    if (goToNewDay()) return;
    if (nextDraw === DRAW_STATE.forAd) this.ad.play();
    else if (nextDraw === DRAW_STATE.noneLeft) mgrAlert.alertDialog('今天的抽奖次数已经用完，明天再来吧！');
  }
  private draw(refused: (reason: string) => void) {
    return mgrLuckDraw.requestLuckyDraw((reason) => {
      if (reason) return refused(reason);
      mgrAlert.alertText(NO_ANSWER);
      // The next try is free.
      this.updateButtonState();
    });
  }
  private onDrawn(drawn: Drawn) {
    this.drawn.push(drawn);
    const place = mgrLuckDraw.getRouletteitemList().findIndex(({ awardIndex }) => awardIndex === drawn.awardIndex);
    const slot = this.slots[place];
    if (slot) {
      this.playRotate(place, slot);
    } else {
      Logger.error('奖励异常');
      // If the pointer still turns, its end shows this prize as well.
      if (this.state !== LUCK_DRAW.PLAY) this.endSpin();
    }
  }
  private playRotate(place: number, slot: TurnLuckItem) {
    this.state = LUCK_DRAW.PLAY;
    for (const each of this.slots) each.setLightVisible(false);
    const pointer = this.spriteArrowRoot;
    pointer.rotation = 0;
    tween(pointer, true)
      .to(TWO_ROUNDS.seconds, { rotation: TWO_ROUNDS.angle })
      .set({ rotation: 0 })
      .to(SECONDS_PER_SLOT * place, { rotation: ANGLE * place })
      .call(() => {
        slot.setLightVisible(true);
        this.endSpin();
      })
      .start();
  }
  /** Shows what was drawn. The player already has it; only the address for things sent by post is missing. */
  private endSpin() {
    this.state = LUCK_DRAW.END;
    const growth = this.updatePoint();
    this.updateButtonState();
    const drawn = this.drawn.splice(0);
    const toSend = drawn.filter(isSentByPost);
    const askForAddresses = () => {
      for (const { awardIndex, orderId, untreatedAward } of toSend) {
        const order = untreatedAward?.find((unsent) => unsent.orderId === orderId);
        const name = mgrLuckDraw.getRewardNameByIndex(awardIndex) ?? order?.itemName ?? '';
        askForAddress(`    恭喜你获得【${name}】！请填写收货地址`, orderId);
      }
    };
    if (toSend.length === drawn.length) return whenInFront(this, askForAddresses);
    const won = drawn.flatMap(itemsOf);
    // Each draw gives points. The growth also contains those that were the prize.
    const points = { itemId: CURRENCY.drawPoints, count: growth };
    const items = growth > 0 ? [...won.filter(({ itemId }) => itemId !== points.itemId), points] : won;
    if (items.length > 0) mgrAlert.alertItems(items, true, askForAddresses);
    else askForAddresses();
  }

  on_click_buttonProbabilityExplain() {
    mgrAlert.openPanelLoading('PanelRewardProbability');
  }
  on_click_buttonPointsExchange() {
    mgrAlert.openPanelLoading('PanelPointsExchange');
  }
  on_click_buttonActivityRules() {
    mgrAlert.openPanelLoading('PanelActiveRule');
  }

  override dispose() {
    clearTween(this.spriteArrowRoot);
    super.dispose();
    // She has left while the pointer still turned.
    const won = this.drawn.flatMap(itemsOf);
    if (won.length > 0) whenHome(() => mgrAlert.alertItems(won));
  }
}

/** Whether the player has enough points for one of the offers. */
function canExchange() {
  const points = models.mItem.getItemCount(CURRENCY.drawPoints);
  return (mgrLuckDraw.getExchangeList() ?? []).some(({ needScore }) => needScore <= points);
}
function askForAddress(content: string, orderId: string) {
  mgrAlert.openPanelLoading('PanelAddressTipDialog', { content, orderId });
}
