/*
 * Runs the wall where the deer is won and later called or sent home. The deer's state and the
 * eggs' progress decide between two views: the eggs, or the buttons. Each PetColorEgg handles its
 * own search, ripening and opening, and reports with EGG_OPEN; the panel then flies the gem to its
 * socket and, once the call is offered, sinks the eggs and brings in the buttons. Eggs, places,
 * sockets and gems belong together by index, so their order must stay the same.
 */
import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { QuestId } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { bezierFromTo, OPTION, tween } from '../../../../core/motion/tween';
import { PET_NAME, PET_STATE, PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../../hub/eggs/mgrColorEggs';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { WayOn } from '../../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../../platform';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../../services/ads/placeRefusal';
import { vGridAdNode } from '../../../../services/otherGames/vGridAdNode';
import { CURRENCY } from '../../../../tables/items';
import { EGGS_TYPE } from '../../../../tables/progress';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { growIn, playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { playBreathe } from '../../../../ui/effects/loops';
import { placeIn } from '../../../../ui/helper/places';
import { CIRCLE_LIGHT, GEM_LIGHT, openMagicCircle, shine } from '../magicCircle';
import { mgrPet } from '../mgrPet';
import { callPet, sendPetAway } from '../visits';
import { PetColorEgg } from './PetColorEgg';

/** What the deer's call costs in diamonds. */
const PRICE = 100;
const GRID_SLOT = 9;
/** Statistics events: the player calls the deer again, or sends it home. */
const EVENTS = { show: 2924, hide: 2925 };

/** How far away the eggs come from. */
const WAY = 400;

const NODES = {
  cc_nodeEggs: 'Sprite',
  ...numbered('cc_nodeEgg', [0, 1, 2, 3], 'Sprite'),
  cc_nodeFaZheng: 'Sprite',
  ...numbered('cc_spriteDiamondBg', [1, 2, 3, 4], 'Sprite'),
  ...numbered('cc_spriteDiamond', [1, 2, 3, 4], 'Sprite'),
  cc_nodeBtns: 'Sprite',
  cc_buttonShow: 'UIButton',
  cc_buttonHide: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_nodeGridAdNode: 'Sprite',
} as const;

/** The wall with the deer's four eggs. Each hides a gem; with all gems the deer can be called. */
export class PanelPetColorEggs extends withNodes(PanelBase<void>, NODES) {
  private eggs: readonly PetColorEgg[] = [];
  /**
   * The offer is checked when the ad reports back, not at the tap, so an ad that ends after the
   * deer has been won does not unlock it again.
   */
  private readonly ad = this.own(new AskedAd('call_pet', () => this.isCallOffered && this.onWatched()));

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(PetColorEgg.RESOURCE);
    loader.addParticleId(CIRCLE_LIGHT, GEM_LIGHT);
  }

  private get places() {
    return [this.nodeEgg0, this.nodeEgg1, this.nodeEgg2, this.nodeEgg3];
  }
  private get sockets() {
    return [this.spriteDiamondBg1, this.spriteDiamondBg2, this.spriteDiamondBg3, this.spriteDiamondBg4];
  }
  private get gems() {
    return [this.spriteDiamond1, this.spriteDiamond2, this.spriteDiamond3, this.spriteDiamond4];
  }
  /**
   * Being on show is tested first, so HIDE means that the deer has come before but is away now.
   * LOCKED is what remains: it is not here and has never come.
   */
  private get deerState() {
    if (mgrPet.isShow()) return PET_STATE.SHOW;
    return mgrPet.hasCome(PET_NAME.BXCL) ? PET_STATE.HIDE : PET_STATE.LOCKED;
  }
  /**
   * True just between the last egg and the first call. Once the deer has come, the state is no
   * longer LOCKED and the offer ends.
   */
  private get isCallOffered() {
    return this.deerState === PET_STATE.LOCKED && mgrColorEggs.isPetColorEggFinish;
  }

  override buildUi() {
    if (this.deerState === PET_STATE.LOCKED) mgrGuide.dispatchGuide('ENTER_PET_COLOR_EGGS');
    vGridAdNode.addTo(this.nodeGridAdNode, GRID_SLOT, this.panelName);
    // Cut to the number of places, four, because each egg is put into the place with its own
    // index.
    const quests = mgrColorEggs.getAllQuest(EGGS_TYPE.PET).slice(0, this.places.length);
    this.eggs = quests.map((questId, index) => {
      const egg = this.own(new PetColorEgg());
      egg.setParent(this.places[index]!);
      egg.fillData(questId);
      return egg;
    });
    const [first] = this.eggs;
    // buttonGo exists once the egg's prefab has loaded, so the guide gets its node from the
    // callback. With no quests there is no first egg, and nothing is registered.
    first?.callIfLoaded(() => mgrGuide.registerGuideNode('PanelPetColorEggs.egg1', first.buttonGo.node));
    // Needs this.eggs to be filled, as the gems are shown by the quests of the eggs.
    this.refreshUi();
    this.fadeIn();
    new WayOn(this);
    this.registerMsg({ EGG_OPEN: (questId) => this.onEggOpened(questId) });
  }

  private fadeIn() {
    openMagicCircle(this.nodeFaZheng, this.sockets, this.buttonClose.node);
    playUiBackOutFrom(this.nodeEggs, 0, WAY, 1, 0.5);
  }

  private refreshUi() {
    // All five are hidden first, so the branches at the end need to show just what fits the state.
    for (const { node } of [this.buttonShow, this.buttonHide, this.buttonGet, this.buttonAdvGet, this.buttonCancel]) {
      node.visible = false;
    }
    const { deerState, isCallOffered } = this;
    const isWon = deerState !== PET_STATE.LOCKED;
    // These two conditions are opposites: either the eggs show or the buttons do.
    this.nodeEggs.visible = !isWon && !isCallOffered;
    this.nodeBtns.visible = isWon || isCallOffered;
    for (const [index, gem] of this.gems.entries()) {
      const egg = this.eggs[index];
      // A won deer shows all four gems whatever the quests say. Before that, a gem needs a
      // finished egg at its index, and one without an egg stays hidden.
      gem.visible = isWon || (egg !== undefined && mgrColorEggs.isFinished(egg.questId));
    }
    if (isCallOffered) this.offerCall();
    else if (deerState === PET_STATE.HIDE) growAndBreathe(this.buttonShow.node);
    else if (deerState === PET_STATE.SHOW) growIn(this.buttonHide.node);
  }
  /** Calling the deer costs an ad, or diamonds if there is none. */
  private offerCall() {
    const hasAd = mgrAdv.getActive('call_pet');
    if (placeRefusal(this.buttonCancel, this.buttonAdvGet, { isOffered: hasAd })) growIn(this.buttonCancel.node);
    // One price is offered at a time: the ad if there is one, otherwise the diamonds.
    growAndBreathe(hasAd ? this.buttonAdvGet.node : this.buttonGet.node);
    if (hasAd) mgrAdv.statisVideoShow('call_pet');
  }

  /** The gem flies from the egg to its place in the circle. */
  private onEggOpened(questId: QuestId) {
    const index = this.eggs.findIndex((egg) => egg.questId === questId);
    const gem = this.gems[index];
    const socket = this.sockets[index];
    const place = this.places[index];
    // An egg that is not on this wall gives index -1, so all three lookups are undefined and the
    // message is ignored.
    if (!gem || !socket || !place) return;
    // Read before the gem is moved to the egg, because the flight has to end at this spot.
    const home = { x: gem.x, y: gem.y };
    const from = placeIn(socket, place);
    gem.pos(from.x, from.y);
    // Hidden for the half second in which the egg opens. The flight takes another half, so the gem
    // lands one second after the message.
    gem.visible = false;
    tween(gem)
      .delay(0.5)
      .show()
      .call(() => shine(GEM_LIGHT, gem))
      .then(bezierFromTo(0.5, from, home))
      .call(() => shine(GEM_LIGHT, gem))
      .start();
    // PetColorEgg commits the egg before it sends EGG_OPEN, so the check comes after that commit.
    // Until the call is offered, the gem's flight is all that happens.
    if (this.isCallOffered) this.sinkEggs();
  }
  private sinkEggs() {
    const { nodeEggs, nodeBtns } = this;
    tween(nodeEggs)
      .delay(0.5)
      .to(0.5, { y: nodeEggs.y + WAY }, OPTION.BACK_IN)
      .hide()
      .start();
    // The eggs wait 0.5 seconds and sink for 0.5, so a delay of 1 brings the buttons in when the
    // eggs have gone.
    growIn(nodeBtns, { delay: 1 });
    this.offerCall();
  }

  // The deer.

  on_click_buttonAdvGet() {
    this.ad.play();
  }
  on_click_buttonGet() {
    // While the call is offered, the deer comes only if the payment of 100 diamonds succeeds.
    // Otherwise the left side is already true, and pay is not even asked.
    if (!this.isCallOffered || mgrAlert.pay(CURRENCY.diamond, PRICE, ITEM_REASON.deerCalled)) this.callPet();
  }
  on_click_buttonShow() {
    this.callPet();
    GameStatistics.statisCommonEvent(EVENTS.show);
  }
  on_click_buttonHide() {
    GameStatistics.statisCommonEvent(EVENTS.hide);
    sendPetAway(PETID_NAME_MAP.BWCL, () => this.hide());
  }
  /** If the player leaves before the ad ends, the deer waits at home, and she can call it whenever she likes. */
  private onWatched() {
    // Unlocking comes first and does not wait for the panel to be in front, so the reward for the
    // ad is kept. mgrPet takes the deer's name here, while callPet takes its number.
    mgrPet.unlock(undefined, PET_NAME.BXCL);
    whenInFront(this, () => this.callPet());
  }
  private callPet() {
    callPet(PETID_NAME_MAP.BWCL, () => this.hide());
  }

  on_click_buttonCancel() {
    this.close();
  }

  override dispose() {
    // Closes the guide that this wall may have started, so that it does not outlive the nodes it
    // points to.
    mgrGuide.sendMsgKey('CLOSE_GUIDE');
    super.dispose();
  }
}

/**
 * Breathing starts from the grown callback, so the two animations do not work on the node at the
 * same time.
 */
const growAndBreathe = (node: Sprite) => growIn(node, { grown: () => playBreathe(node) });
