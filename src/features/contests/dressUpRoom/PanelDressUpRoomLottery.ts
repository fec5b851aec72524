/*
 * Runs the wheel: takes a ticket, draws and gives the prize, and then lets a light run round the
 * slots until it stops on that prize. The result is settled before the wheel moves, so the turning
 * is only a show. While bLottery is set, no second spin starts, the close button refuses, and the
 * counts stay as they were. When the light stops, the counts catch up, the prize is announced, and
 * its icons fly to where it is counted.
 */
import type { SoundId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { SPINE_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { iconOf } from '../../../data/tables/items';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { XY } from '../../../platform';
import { ROOM_ITEM } from '../../../tables/dress-up-room';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { DressUpRoomLotteryItem } from './DressUpRoomLotteryItem';
import { mgrDressUpRoom, type Spin } from './mgrDressUpRoom';

/** Statistics events. */
const EVENT = { opened: 28014, spin: 28015, noTicket: 28016, odds: 28018 };
/**
 * This has to match the number of children of the wheel, and the index of a prize in the table
 * must lie from 1 to 20.
 */
const SLOTS = 20;
/** Seconds between the prizes while they pop up one after the other. */
const POP_STEP = 0.05;
const FADE = 0.3;
/** How many times the wheel turns, and for how many seconds. */
const LAPS = [3, 5] as const;
const TICK: SoundId = 'cj';
const HOST = { id: SPINE_DB_ID.q_ningheng, scale: 0.85 };
/** At most this many icons fly to where the prize is counted. */
const ICONS = 10;
/**
 * The shares add up to 100. The text is fixed here and is not worked out from the table, so the
 * two have to be changed together.
 */
const ODDS = '8%的概率获得多倍券\n9%的概率获得钻石\n16%的概率获得金币\n18%的概率获得转盘花\n49%的概率获得家具币';

const NODES = {
  /** Its children "node1" to "node20" hold the prizes. */
  cc_nodeWheel: 'Sprite',
  cc_nodeSpine: 'Sprite',
  cc_nodeBubble: 'Sprite',
  cc_spriteDouble: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_labelTicketCount: 'Label',
  cc_buttonTips: 'UIButton',
  cc_nodeExchange: 'Sprite',
  cc_labelExchangeCount: 'Label',
  cc_nodeCurrency: 'Sprite',
} as const;

/** The wheel that gives furniture coins for the doll's room. */
export class PanelDressUpRoomLottery extends withNodes(PanelBase<void>, NODES) {
  /**
   * True from the paid ticket until the light has stopped.
   */
  private bLottery = false;
  /** The slot where the last spin stopped, from 0. */
  private startIndex = 0;
  /** The place of the light on the wheel: 20 is one turn. */
  private readonly pointer = { value: 0 };
  /**
   * In the order of the slots, from 0, so a slot number is also an index here.
   */
  private readonly lotteryItems: DressUpRoomLotteryItem[] = [];
  private host!: SpineNode;
  private currencyBar!: CurrencyBar;

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(HOST.id);
  }
  override buildUi() {
    this.currencyBar = this.own(new CurrencyBar());
    this.currencyBar.setParent(this.nodeCurrency);
    // The button waits for welcome, so no spin can start before the prizes have popped up.
    this.buttonStart.node.visible = false;
    Object.assign(this.nodeBubble, PROP.SCALE0);
    this.fillWheel();
    this.host = this.nodeSpine.addChild(new SpineNode(HOST.id));
    Object.assign(this.host, scaleTo(HOST.scale));
    this.spriteDouble.alpha = 0;
    this.refreshCount();
    GameStatistics.statisCommonEvent(EVENT.opened);
    const shown: readonly string[] = Object.values(ROOM_ITEM);
    this.registerMsg({ ITEM_CHANGE: ({ itemId }) => shown.includes(itemId) && this.refreshCount() });
  }
  private fillWheel() {
    for (let idx = 0; idx < SLOTS; idx++) {
      // The names count from 1 and the slots from 0: slot 0 is in "node1", slot 19 in "node20".
      const place = this.nodeWheel.getChildByName(`node${idx + 1}`)!;
      const item = this.own(new DressUpRoomLotteryItem({ idx }).addTo(place));
      // The last prize starts after 19 steps, at 0.95 seconds, and takes 0.15 more, so the button
      // appears after about 1.1 seconds. The other prizes also report, but are ignored.
      item.scaleOut(POP_STEP * idx, () => idx === SLOTS - 1 && this.welcome());
      this.lotteryItems.push(item);
    }
  }
  private welcome() {
    this.buttonStart.node.visible = true;
    growIn(this.nodeBubble, { seconds: FADE });
  }

  /** A spin pays at once, so a player who leaves loses nothing. The shown counts only change when the wheel stops. */
  private refreshCount() {
    if (this.bLottery) return;
    const { mItem } = models;
    const isDouble = mItem.isOwned(ROOM_ITEM.double);
    tween(this.spriteDouble, true)
      .to(FADE, isDouble ? PROP.ALPHA1 : PROP.ALPHA0)
      .start();
    this.labelTicketCount.text = `${mItem.getItemCount(ROOM_ITEM.ticket)}`;
    this.labelExchangeCount.text = `${mItem.getItemCount(ROOM_ITEM.coin)}`;
  }

  on_click_buttonStart() {
    if (this.bLottery) return mgrAlert.alertText('等一等~');
    GameStatistics.statisCommonEvent(EVENT.spin);
    const { mItem } = models;
    // Checking and taking the ticket are one step. When it fails, nothing has been paid and the
    // spin ends here.
    if (!mItem.subItem(ROOM_ITEM.ticket, 1)) {
      if (goToNewDay()) return;
      GameStatistics.statisCommonEvent(EVENT.noTicket);
      mgrAlert.alertText('次数不足~');
      mgrAlert.openPanelLoading('PanelDressUpRoomLotteryTicketSource');
      return;
    }
    // This must come before the prize is given, because the prize changes the item counts and
    // refreshCount would show them too early.
    this.bLottery = true;
    const spin = mgrDressUpRoom.calcLotteryResult();
    // The table counts from 1, so index 5 is slot 4. The prize is paid while the arguments are
    // worked out, before the light starts.
    this.turn(spin.lotteryData.index - 1, this.pay(spin));
  }
  /** Gives the prize, and uses up the coupon that has doubled it. */
  private pay({ lotteryData: { rewardItemId: itemId, rewardAmount }, bDouble }: Spin): ItemInfo {
    // With a coupon an amount of 30 becomes 60, and this count is also the one announced at the
    // end.
    const prize = { itemId, count: bDouble ? rewardAmount * 2 : rewardAmount };
    // The bar with coins and diamonds must not reveal the prize before the wheel does.
    this.currencyBar.stopProcMsg();
    models.mItem.give(prize);
    this.currencyBar.startProcMsg();
    if (bDouble) models.mItem.subItem(ROOM_ITEM.double, 1);
    return prize;
  }

  private turn(target: number, prize: ItemInfo) {
    // One number serves as both turns and seconds, so the light makes one turn a second on
    // average, whatever is drawn.
    const laps = Mathf.random(...LAPS);
    /** The light is still where the wheel last stopped. */
    let lit = this.startIndex;
    // Moves the light to a slot. It is called on each update of the tween, so the same slot is
    // skipped, or the tick would sound again and again. If an update jumps from slot 7 to 9, slot
    // 7 is the one that fades, because lit remembers it.
    const light = (slot: number) => {
      if (slot === lit) return;
      this.lotteryItems[lit]?.fadeOutFocus(FADE);
      this.lotteryItems[slot]?.setFocused();
      mgrSound.playSound(TICK);
      lit = slot;
    };
    this.host.play('skill');
    const { pointer } = this;
    // Drops the turns of the last spin: after a stop at slot 4 the value goes from, say, 84 back
    // to 4. With 3 laps and target 12 it then runs to 72, and 72 % 20 is 12. Even from slot 19 the
    // way leads forward, as three laps are 60.
    pointer.value = lit;
    const onUpdate = () => light(Math.floor(pointer.value) % SLOTS);
    tween(pointer, true)
      .to(laps, { value: SLOTS * laps + target }, { ...OPTION.SINE_OUT, onUpdate })
      .call(() => {
        // The last update need not have reached the target, so it is lit here for certain.
        light(target);
        this.stop(target, prize);
      })
      .start();
  }
  private stop(slot: number, prize: ItemInfo) {
    const item = this.lotteryItems[slot]!;
    item.blink();
    // The next spin starts from this slot.
    this.startIndex = slot;
    // refreshCount does nothing while this is set, so it has to be cleared first.
    this.bLottery = false;
    this.host.playDefaultAnim();
    this.refreshCount();
    const { currencyBar } = this;
    // The bar did not listen while the prize was paid, so it is brought up to date by hand now.
    currencyBar.callIfLoaded(() => {
      currencyBar.refreshCoin();
      currencyBar.refreshDiamond();
    });
    mgrAlert.alertSingleItem(prize, null, () => {
      // The panel may have been closed before the announcement is, and then there is no slot to
      // fly from.
      if (!this.isDisposed) this.flyPrize(prize, getSelfGlobalPos(item.resNode));
    });
  }
  private flyPrize({ itemId, count }: ItemInfo, from: XY) {
    // Coins and diamonds have their own flight.
    if (itemId === CURRENCY.coin || itemId === CURRENCY.diamond) return;
    const displays = {
      [ROOM_ITEM.ticket]: this.buttonStart.node,
      [ROOM_ITEM.coin]: this.nodeExchange,
      [ROOM_ITEM.double]: this.spriteDouble,
    };
    const display = displays[itemId as keyof typeof displays];
    // A prize without a display on this panel flies to the middle of the screen.
    const to = display ? getSelfGlobalPos(display) : _G.center;
    // A prize of 60 coins sends 10 icons, one of 2 tickets sends 2.
    mgrAlert.playIconTo(from, Math.min(ICONS, count), iconOf(itemId), to);
  }

  on_click_buttonTips() {
    GameStatistics.statisCommonEvent(EVENT.odds);
    mgrAlert.alertDialog(ODDS, '概率公示');
  }
  override on_click_buttonClose() {
    if (this.bLottery) mgrAlert.alertText('等一等~');
    else this.close();
  }
  override dispose() {
    // The pointer is a plain object and not a node of the panel. A tween left running would go on
    // lighting prizes and call stop after the panel is gone.
    clearTween(this.pointer);
    super.dispose();
  }
}
