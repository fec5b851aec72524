/*
 * Runs the shop's home view and its two games in one 3D room. Once the scene is loaded, the doll
 * is placed in it, and only then can startGame do anything. Clapping is handed to a PaiShouGame
 * that is driven by update and reports its end with a message. Orders run as a loop of letter,
 * list, box and packing, pushed on by messages from the list and by timers, until
 * mgrInside.curOrders is empty. Letter and box come from a pool, so each way out has to put them
 * back.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { Messages } from '../../../contracts/messages';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { removeFrom } from '../../../core/tools/lists';
import { ACCOMPANY_GAMES, COLOR_EGGS_QUEST, ColorEggTargetId, EGGS_STEP } from '../../../data/constants/features';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { GModel } from '../../../render/models/GModel';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { withNodes } from '../../../ui/base/withNodes';
import { playItemScaleAndJumpToEmpty } from '../../../ui/effects/flights';
import { worldToScreen } from '../../../ui/helper/places';
import { AccompanyPanel } from '../frame/AccompanyPanel';
import { mgrInside } from './mgrInside';
import { PaiShouGame } from './PaiShouGame';
import { RoomInside } from './RoomInside';

const RANK_TIPS_SLOT = 3;

/** Statistics events: the start button of a game. */
const STARTED = { clapping: 3032, orders: 3061 };

/** Seconds from the end of the clapping until the home view is shown, behind the result. */
const CLAPS_TO_HOME = 0.5;

/** The place of the letter on its node. With this scale, the letter is centred there. */
const LETTER = { scale: 2.7, y: -2.58 };
/** Seconds from the arrival of the letter until its list appears. */
const LETTER_OPENS = 1.5;
/** Seconds from serving the order until the gift box closes, and until it is gone. */
const PACKING = { starts: 0.6, lasts: 2.133 };

const NODES = { cc_buttonColorEggMianJu: 'UIButton' } as const;

/** The shop. The character plays a clapping game with the player, or serves customers with her. */
export class PanelInside extends withNodes(AccompanyPanel, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected override readonly gridSlot = 3;

  private readonly room = this.own(new RoomInside());
  /**
   * Set only while a clapping game is running. A new game can't start until endClapping has reset
   * it to null.
   */
  private paiShouGame: PaiShouGame | null = null;
  /** The letter with the orders, and the box for packing an order. */
  private xinfeng: GModel | null = null;
  private lihe: GModel | null = null;

  override addPreloadRes(loader: ResLoader) {
    loader.addModel(this.room.resourceName);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    for (const picture of PaiShouGame.pictures) loader.addImage(picture);
  }
  override buildUi() {
    super.buildUi();
    mgrGame.tryOpenPanelRankVideoTips(RANK_TIPS_SLOT);
    const hasMask = mgrColorEggs.isStepEnable(COLOR_EGGS_QUEST.MIAN_JU, EGGS_STEP.FIRST);
    this.buttonColorEggMianJu.node.visible = hasMask;
    this.room.load(() => this.onSceneLoaded());
    this.switchToHome();
    this.registerMsg({
      PAI_SHOU_OVER: () => this.endClapping(),
      UI_CLOSE_ORDRE_LIST: () => this.leaveOrders(),
      ORDRE_OPENED: () => this.onOrderOpened(),
      ORDRE_FINISH: (served) => this.onOrderServed(served),
    });
    const gameId = mgrAccompany.getCurGameId();
    if (gameId === ACCOMPANY_GAMES.PAISHOU || gameId === ACCOMPANY_GAMES.CZTG) mgrSound.playSound('zlv_22');
  }
  /**
   * The order matters: changeToMain creates the room's root, and the doll is then added to it.
   * Index 0 puts the scene behind the panel's other nodes.
   */
  private onSceneLoaded() {
    this.resNode.addChildAt(this.room.scene, 0);
    this.room.changeToMain();
    this.avatar = this.own(new RoleAvatar());
    this.room.root.addChild(this.avatar);
    this.standBy();
  }
  /**
   * The clapping game measures its time only in its own update, so it stands still while another
   * panel is in front and then goes on from the same pose.
   */
  override update() {
    if (this.isInFront) this.paiShouGame?.update();
  }

  on_click_buttonColorEggMianJu() {
    mgrColorEggs.playAndCommitColorEggStep(this.buttonColorEggMianJu.node, ColorEggTargetId.mian_ju);
  }

  protected override startGame(gameId: string) {
    // A tap on the start button does nothing until the doll exists and is initialised.
    if (!this.avatar?.isInit) return;
    if (gameId === ACCOMPANY_GAMES.PAISHOU) {
      GameStatistics.statisCommonEvent(STARTED.clapping);
      // When the guide takes up this step, the game starts without asking whether it is playable.
      // Every game id other than PAISHOU leads to the orders below.
      if (mgrGuide.dispatchGuide('ENTER_PAISHOU')) this.beginClapping();
      else mgrInside.checkPaiShouPlayable(() => this.beginClapping());
    } else {
      GameStatistics.statisCommonEvent(STARTED.orders);
      if (mgrGuide.dispatchGuide('ENTER_CZTG')) this.beginOrders();
      else mgrInside.checkCztgPlayable(() => this.beginOrders());
    }
  }

  // Clapping.

  private beginClapping() {
    this.leaveHome(() => {
      // Checked here and not at the tap, because leaveHome runs this as a callback. A second call
      // finds the running game and doesn't create another.
      if (!this.avatar || this.paiShouGame) return;
      this.paiShouGame = new PaiShouGame(this.avatar, this.room.camera);
      // The circle needs a parent before the first update, since the game converts its position
      // into the parent's coordinates.
      this.resNode.addChild(this.paiShouGame.circleNode);
      this.paiShouGame.start();
      if (!_G.isGuiding) mgrSound.playTalk('zlv_24');
    });
  }
  private endClapping() {
    // The coins were already paid tap by tap, so this only shows their sum next to the items that
    // finishPaiShou returns.
    this.showResult(mgrInside.paiShouCoins, mgrInside.finishPaiShou());
    this.scheduleOnce(CLAPS_TO_HOME, () => this.switchToHome(true));
    this.paiShouGame?.dispose();
    this.paiShouGame = null;
  }

  // Orders: a letter brings the list, the player serves one order, and the next letter comes.

  private beginOrders() {
    // Creates the orders before the first letter. Later letters must not come through here, or the
    // score and the open orders would be reset.
    mgrInside.startCztg();
    this.leaveHome(() => this.showLetter());
  }
  private showLetter() {
    const files = mgrInside.loadCaiZhuangTuiGuang(() => {
      // Loading can outlast the panel. A letter taken from the pool after dispose would never be
      // put back.
      if (this.isDisposed) return;
      // Puts back a letter that is still there, before the field is overwritten and the reference
      // to it is lost.
      this.removeLetter();
      const letter = _G.poolManager.get(GModel, MODEL_DB_ID.xinfeng);
      this.xinfeng = letter;
      letter.setParent(this.room.letterNode);
      letter.setScale(LETTER.scale);
      letter.setPosition({ x: 0, y: LETTER.y, z: 0 });
      letter.playAnim('');
      this.scheduleOnce(LETTER_OPENS, () => whenInFront(this, () => this.openOrderList()));
    });
    this.own(files);
  }
  private openOrderList() {
    // The letter can be gone by now, as putAway may have removed it during the 1.5 seconds of
    // waiting. The list then opens from the place where the letter hung.
    const middle = this.xinfeng?.getChild('center') ?? this.room.letterNode;
    mgrAlert.openPanelLoading('PanelOrderList', worldToScreen(this.room.camera, middle.transform.position));
  }
  /** Ends the game early. The finished orders are paid, and the others don't count. */
  private leaveOrders() {
    this.switchToHome();
    this.removeProps();
    this.room.moveToMain();
  }

  private onOrderOpened() {
    // The letter has done its work once the list is open. An earlier box is also put back, so that
    // no more than one is out of the pool.
    this.removeProps();
    const box = _G.poolManager.get(GModel, MODEL_DB_ID.lihe);
    this.lihe = box;
    box.setParent(this.room.root);
    box.playAnim(MODEL_ANIM.P_LIHE_IDLE, 0.1, true);
    this.avatar?.playAnimation(MODEL_ANIM.LIHE_IDLE, true);
    this.room.moveToMain();
  }
  private onOrderServed({ star, order, items }: Messages['ORDRE_FINISH']) {
    const inside = this.lihe?.getChild('gift/inside');
    if (inside) {
      // The items fly to the box's position on the screen, because they start from places in the
      // list and not in the room.
      const to = worldToScreen(this.room.camera, inside.transform.position);
      for (const { itemId, pos } of items) playItemScaleAndJumpToEmpty(itemId, pos, to);
    }
    const orders = mgrInside.curOrders;
    // An order is paid only if it was still open, so the same order can't be paid twice. Packing
    // goes on in either case, and the round doesn't get stuck.
    if (removeFrom(orders, order)) {
      mgrInside.finishOrder(order, star);
      // The awards are given as soon as the last order is paid, but the result waits for the
      // packing. With two open orders, the first leaves one and brings another letter; the second
      // leaves none, gives the awards here, and endOrders follows 0.6 + 2.133 = 2.733 seconds
      // later.
      if (orders.length === 0) mgrInside.decideCztg();
    } else Logger.error('PanelInside.onMsgOrderFinish: 找不到order');
    this.scheduleOnce(PACKING.starts, () => this.packOrder());
  }
  private packOrder() {
    this.avatar?.playAnimation(MODEL_ANIM.LIHE_CLOSE, false);
    this.lihe?.playAnim(MODEL_ANIM.P_LIHE_CLOSE, 0.1, false);
    mgrSound.playSound('zlvsd_11');
    // The box stays until its closing animation has had its time, and only then does the doll go
    // back to her usual stance.
    this.scheduleOnce(PACKING.lasts, () => {
      this.removeBox();
      this.standBy();
      if (mgrInside.curOrders.length > 0) this.showLetter();
      else this.endOrders();
    });
  }
  private endOrders() {
    // The coins stay readable after the game, as mgrInside resets them only when the next one
    // starts.
    this.showResult(mgrInside.caizhuangCoins, mgrInside.finishCztg());
    this.switchToHome(true);
  }

  private removeLetter() {
    // Clearing the field after the put makes a second call harmless; otherwise the same model
    // could enter the pool twice.
    if (this.xinfeng) _G.poolManager.put(this.xinfeng);
    this.xinfeng = null;
  }
  private removeBox() {
    if (this.lihe) _G.poolManager.put(this.lihe);
    this.lihe = null;
  }
  private removeProps() {
    this.removeLetter();
    this.removeBox();
  }
  /**
   * Returns true only if there was a letter to remove. The box isn't touched.
   */
  protected override putAway() {
    if (!this.xinfeng) return false;
    this.removeLetter();
    return true;
  }

  override dispose() {
    // Stops a game that is still running, along with its pending end message. The props go back to
    // the pool before the base class takes the panel apart.
    this.paiShouGame?.dispose();
    this.removeProps();
    super.dispose();
  }
}
