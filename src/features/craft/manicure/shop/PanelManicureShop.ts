/*
 * Shows the three places of the nail shop and lets the player pick a customer, call one for an ad,
 * or move on to other panels. mgrManicure holds who sits where; the panel keeps only the selected
 * place. Taps go straight to onSelectStage, while a change of customers comes back as a message
 * that runs refreshUi, which redraws the places and selects again. Closing may lead to a
 * collection panel instead of simply leaving.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { goToNewDay } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { WayOn } from '../../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../../platform';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../../services/ads/placeRefusal';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import type { ManicureShopStageRow } from '../../../../tables/manicure';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { mgrManicure, PLACES, type Place } from '../mgrManicure';

/**
 * Playing the ad, asking whether it is active and counting its offer all use this one name, so
 * they stay in step.
 */
export const CUSTOMER_AD = 'manicure_shop_stage_add';

/** The statistics stage that lasts while the shop is open, and the statistics events of its buttons. */
const STAGE = 13009;
const EVENT = { opened: 2640, suits: 2642, book: 2643, started: 2644 };
const OTHER_GAMES = { slot: 6 };

/** The horizontal offset of a customer's picture, by her number. */
const STAGE_ID_TO_ROLE_OFFSETX: Readonly<Record<number, number>> = { 2: -50, 3: -50, 4: -50, 7: -50, 8: -50 };

/** Where the customer stops: the middle of the widest screen. */
const NPC_X = 384;
const ARRIVAL = { effect: '215', above: 60 } as const;
/** How far from the middle two buttons stand. A single one is in the middle. */
const BESIDE = 120;

/** For these suits, closing leads back to the page of the suit. */
const COLLECTED_SUITS: readonly string[] = [SUITID_NAME_MAP.DNW, SUITID_NAME_MAP.KRGZ];

/**
 * Each node becomes a member without the "cc_" prefix. The numbers count from 1 but places from 0,
 * so buttonStage1 belongs to place 0.
 */
const NODES = {
  cc_imageNpc: 'Image',
  cc_nodeNpc: 'Sprite',
  cc_spriteBubble: 'Sprite',
  cc_nodeBottom: 'Sprite',
  ...numbered('cc_buttonStage', [1, 2, 3], 'UIButton'),
  ...numbered('cc_buttonEmpty', [1, 2, 3], 'UIButton'),
  cc_buttonStart: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdvAdd: 'UIButton',
  cc_topLeftNode: 'Sprite',
  cc_topCenterNode: 'Sprite',
  cc_buttonSuit: 'UIButton',
  cc_buttonRole: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/**
 * The player's nail shop. Up to three customers wait. She does the nails of one of them, or calls another one for an
 * ad.
 */
export class PanelManicureShop extends withNodes(PanelBase<PanelContexts['PanelManicureShop'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Null only until the first refreshUi. It may also point to an empty place.
   */
  private selectedIndex: Place | null = null;
  /**
   * Assigned in buildUi, so it must not be read earlier.
   */
  private wayOn!: WayOn;
  /**
   * The new customer gets the first empty place, which need not be the selected one. Nothing is
   * redrawn here: seating her sends the message that runs refreshUi. The free customers of the day
   * are not used up.
   */
  private readonly customerAd = this.own(new AskedAd(CUSTOMER_AD, () => mgrManicure.addShopStage(1)));

  override addPreloadRes(loader: ResLoader) {
    // An empty place adds undefined to this list. The small icons are not loaded here but in
    // refreshUi.
    loader.addImage(...PLACES.map((place) => this.customerAt(place)?.textureUrl));
  }

  override buildUi() {
    for (const place of PLACES) {
      // Both buttons of a place share one handler, because exactly one of them is visible at a
      // time. An empty place can therefore be selected too, which is how the ad is offered.
      for (const node of Object.values(this.buttonsOf(place))) addUIButtonClick(node, () => this.onSelectStage(place));
    }
    this.wayOn = new WayOn(this);
    this.slideIn();
    this.refreshUi();
    this.registerMsg({
      MANICURE_SHOP_STAGE_CHANGE: () => this.refreshUi(),
    });
    mgrSound.playTalk('mj-1');
    GameStatistics.statisCommonEvent(EVENT.opened, this.context?.index ?? 0);
    this.own(GameStatistics.stay(STAGE));
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }

  /**
   * Everything is first moved out of view, then brought in as a chain. The top left node takes 0.3
   * seconds, then the other two bars and the customer start together. The bubble begins to grow
   * after her 0.5 seconds and a delay of 0.2, so 1 second after the start. It is scaled to zero
   * until then.
   */
  private slideIn() {
    const { topLeftNode, topCenterNode, nodeBottom, nodeNpc, spriteBubble } = this;
    topLeftNode.x = -200;
    topCenterNode.y = -300;
    nodeBottom.y = 500;
    // 384 - 600 = -216, which is left of the screen.
    nodeNpc.x = NPC_X - 600;
    Object.assign(spriteBubble, PROP.SCALE0);
    const speak = () => growIn(spriteBubble, { delay: 0.2 });
    const comeIn = () => {
      tween(topCenterNode).to(0.3, { y: 0 }).start();
      tween(nodeBottom).to(0.3, { y: 0 }, OPTION.BACK_OUT).start();
      tween(nodeNpc).to(0.5, { x: NPC_X }, OPTION.BACK_OUT).call(speak).start();
    };
    tween(topLeftNode).to(0.3, { x: 0 }, OPTION.BACK_OUT).call(comeIn).start();
  }

  // The three places.

  private buttonsOf(place: Place): { readonly taken: Sprite; readonly empty: Sprite } {
    const taken = [this.buttonStage1, this.buttonStage2, this.buttonStage3][place]!.node;
    const empty = [this.buttonEmpty1, this.buttonEmpty2, this.buttonEmpty3][place]!.node;
    // Callers loop over the values of this object, so a member added here would also get the tap
    // handler and the focus mark.
    return { taken, empty };
  }
  private customerAt(place: Place) {
    // Callers take a missing row as "nobody sits here".
    return db.get_manicure_shop_stage_db(mgrManicure.getShopStageIds()[place]);
  }

  /**
   * Runs once while building and again after each change of a place, so a customer who leaves and
   * is replaced causes two runs.
   */
  private refreshUi() {
    const stageIds = mgrManicure.getShopStageIds();
    for (const place of PLACES) {
      const { taken, empty } = this.buttonsOf(place);
      taken.visible = stageIds[place] !== null;
      empty.visible = !taken.visible;
      const icon = this.customerAt(place)?.iconUrl;
      if (icon) taken.getChildByName('icon')?.loadImage(icon);
    }
    // With places [null, 7, 3] this selects place 1; if all are empty, it selects place 0 so that
    // the ad can be offered. Force is needed because the same place may now hold somebody else.
    // The player's own choice is not kept.
    this.onSelectStage(PLACES.find((place) => stageIds[place] !== null) ?? 0, true);
  }

  /** Shows the customer at a place. With `force` this also happens for the current place, but without an effect. */
  private onSelectStage(index: Place, force = false) {
    if (index === this.selectedIndex && !force) return;
    this.selectedIndex = index;
    for (const place of PLACES) {
      for (const button of Object.values(this.buttonsOf(place))) {
        button.getChildByName('focus')?.setVisible(place === index);
      }
    }
    const customer = this.customerAt(index);
    for (const node of [this.buttonStart.node, this.nodeNpc]) node.visible = !!customer;
    // Both are hidden before the choice below, so that an offer made for an empty place does not
    // remain beside a customer. If the ad is not active either, an empty place shows none of the
    // three buttons.
    for (const { node } of [this.buttonAdvAdd, this.buttonCancel]) node.visible = false;
    if (customer) this.showCustomer(customer, !force);
    else if (mgrAdv.checkActive(CUSTOMER_AD)) this.offerCall();
    registry.mgrPowerTest.checkIcon(this.buttonStart.node, 'MANICURE_SHOP');
  }
  private showCustomer({ stageId, textureUrl }: Readonly<ManicureShopStageRow>, withMagic: boolean) {
    this.imageNpc.x = STAGE_ID_TO_ROLE_OFFSETX[stageId] ?? 0;
    this.imageNpc.skin = textureUrl;
    const middle = { x: _G.centerX, y: _G.centerY - ARRIVAL.above };
    // A redraw passes false, so the effect plays only when the player taps another place.
    if (withMagic) mgrAlert.playParticleEffect(ARRIVAL.effect, middle);
  }
  /** Offers to call somebody for an ad, because this place is empty. */
  private offerCall() {
    this.buttonAdvAdd.node.visible = true;
    // onSelectStage has just hidden the cancel button, and whether it appears is left to
    // placeRefusal.
    placeRefusal(this.buttonCancel, this.buttonAdvAdd, { aside: BESIDE });
    mgrAdv.statisVideoShowOnce(this, CUSTOMER_AD);
  }

  // Going on from here.

  on_click_buttonStart() {
    // buildUi always selects a place, so this guards against a tap before that.
    if (this.selectedIndex === null) return mgrAlert.alertText('请先选择一个顾客');
    GameStatistics.statisCommonEvent(EVENT.started);
    const stageId = mgrManicure.getShopStageIds()[this.selectedIndex];
    // The selected place can be empty, and the next panel needs a real customer.
    if (stageId !== null) mgrAlert.openPanelLoading('PanelManicureShopSelect', { stageId });
  }
  on_click_buttonAdvAdd() {
    // If goToNewDay answers true, the tap ends without an ad. A new day fills the empty places by
    // itself through beginDay.
    if (!goToNewDay()) this.customerAd.play();
  }
  on_click_buttonSuit() {
    GameStatistics.statisCommonEvent(EVENT.suits);
    mgrAlert.openPanelLoading('PanelManicureShopSuit');
  }
  on_click_buttonRole() {
    GameStatistics.statisCommonEvent(EVENT.book);
    mgrAlert.openPanelLoading('PanelManicureShopBook');
  }

  /** Leads back to what the player is collecting, or to the hub. */
  override on_click_buttonClose() {
    const { mgrCollect } = registry;
    // Handed to the next panel's opening as a callback, so the shop is not closed directly by the
    // tap. The plain close at the end does not touch wayOn.
    const leave = () => {
      this.wayOn.isOpen = false;
      this.close();
    };
    const suit = mgrCollect.getCollectSuitId();
    // The role is asked first, so it wins when a suit is being collected as well. A suit outside
    // COLLECTED_SUITS closes the shop like no suit at all.
    if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.LJW) {
      mgrAlert.openPanelLoading('PanelUnlockJiaoWei', undefined, leave);
    } else if (suit !== null && COLLECTED_SUITS.includes(suit)) {
      mgrAlert.openPanelLoading('PanelSuitDetail', { suitIds: [suit] }, leave);
    } else this.close();
  }
  /**
   * Refusing the ad leaves the shop by the same routes as the close button.
   */
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
}
