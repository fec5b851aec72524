/*
 * Runs a dressing game with a 3D doll, from the start box through the steps to a won or lost
 * result. Starting a game uses up one of the day's games and picks a random client; each step then
 * moves the camera, shows a hint and offers a shuffled list of parts. The part worn when a step
 * ends is added to a list, which is compared with the client's wishes after the last step. A win
 * leads to the chip offer, a loss to a restart. The boxes share one avatar, so it gets its default
 * outfit back before the next game.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { typeOf } from '../../../avatar/parts/outfits';
import { RoleOperate } from '../../../avatar/showcase/RoleOperate';
import type { AdPoint } from '../../../contracts/ads';
import type { PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { Ease, OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { randomGotArrayDatas, randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { ChipOffer } from '../../../hub/chips/ChipOffer';
import { isChipOfferDue, noteChipOffer } from '../../../hub/chips/dueOffers';
import { goToNewDay } from '../../../hub/game/afterGame';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToPageOrHome } from '../../../hub/wayBack/backToCollection';
import type { Sprite } from '../../../platform';
import { soundOfPart } from '../../../room/praise';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { DollClothesChooseRow } from '../../../tables/arcade';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import type { UIButton } from '../../../ui/components/UIButton';
import { fadeOut, growIn, shrinkOut } from '../../../ui/effects/entrances';
import { tweenCamera } from '../../../ui/effects/motions3d';
import { playEnding } from '../../../ui/effects/verdict';
import { showOnly } from '../../../ui/helper/showOnly';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { CLIPS, hope, idleOf, placeOf, react, showResult, type View, viewOf } from './reactions';

const CHIP = 'new_zhuoyun_chip';
const CHIP_PRICE = 300;
const REFILL_AD: AdPoint = 'doll_clothes_choose_count';
/** How many games the player has after an ad, however many were left before. */
const REFILL = 2;

const FIELD_OF_VIEW = 25;
const CAMERA_MOVE = 0.6;
/** How many seconds a box or the bubble takes to grow or shrink. */
const POP = 0.3;
/** Seconds until the client has looked at everything, and from her words to the result. */
const LOOK = 3.5;
const WORDS = 1;
/**
 * As an index into the parts this finds nothing, so a step that ends before a part is tried adds
 * none. It also makes the next button begin with the first part, as -1 + 1 is 0.
 */
const NOTHING = -1;

const NODES = {
  cc_touchNode: 'Sprite',
  cc_buttonClose: 'UIButton',

  cc_nodeStart: 'Sprite',
  ...numbered('cc_spriteChip', [11, 12, 13, 14], 'Sprite'),
  cc_labelCount: 'Label',
  cc_buttonStart: 'UIButton',
  cc_buttonStartAd: 'UIButton',

  cc_nodeGame: 'Sprite',
  cc_spriteRoleParent: 'Sprite',
  cc_spriteRole: 'Sprite',
  cc_spriteTalk: 'Sprite',
  cc_labelTalk: 'Label',
  cc_spriteHint: 'Sprite',
  cc_buttonPre: 'UIButton',
  cc_buttonNext: 'UIButton',
  cc_buttonStep: 'UIButton',
  cc_buttonFinish: 'UIButton',

  cc_nodeSuc: 'Sprite',
  ...numbered('cc_spriteChip', [21, 22, 23, 24], 'Sprite'),
  cc_spriteChipAdd: 'Sprite',
  cc_labelSuc: 'Label',
  cc_buttonAdd: 'UIButton',
  cc_buttonAddAd: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonContract: 'UIButton',

  cc_nodeFail: 'Sprite',
  cc_labelCount1: 'Label',
  cc_buttonRestart: 'UIButton',
  cc_buttonRestartAd: 'UIButton',
  cc_buttonClose1: 'UIButton',
} as const;

/**
 * A client describes in hints what she would like to wear, with one hint for each step. The player chooses the parts
 * that fit.
 */
export class PanelDollClothesChoose extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly config = db.get_doll_clothes_choose_config_db(1);
  private avatar!: RoleAvatar;
  private chipOffer!: ChipOffer;
  private readonly refillAd = this.own(new AskedAd(REFILL_AD, () => this.refill()));

  /**
   * Set when a game starts. The steps and the result read it, so they must not run before that.
   */
  private curData!: Readonly<DollClothesChooseRow>;
  /**
   * The number of the current step, counted from 1; it is 0 before the first game.
   */
  private curTypeIdx = 0;
  /** The parts to choose from, and the index of the one that the doll wears. */
  private curPartIds: readonly PartId[] = [];
  private curPartIdx = NOTHING;
  /**
   * The parts kept so far in this game, at most one for each step.
   */
  private selectPartIds: PartId[] = [];

  /**
   * Preloading, building the doll and undressing her after a game all use this getter, so the
   * outfit that is loaded is the one she wears.
   */
  private get defaultOutfit() {
    return mgrPart.checkDefaultParts(this.config.defaultPartIds);
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.defaultOutfit, loader, true);
    loader.addAnimationId(...CLIPS);
    // The client is picked only when a game starts, so the icons of all of them are loaded. The
    // pictures of the hints are not among these files; the bubble loads them when it needs them.
    for (const { icon } of Object.values(db.get_doll_clothes_choose_db_map())) loader.addImage(icon);
  }
  override buildUi() {
    this.createScene3DBack(1, FIELD_OF_VIEW, placeOf('whole'));
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(this.defaultOutfit));
    new RoleOperate(this.touchNode, this.avatar);
    const places = [this.spriteChip21, this.spriteChip22, this.spriteChip23, this.spriteChip24];
    const terms = {
      role: ROLEIDX_NAME_MAP.XZY,
      ad: 'doll_clothes_choose_chip_get',
      words: {
        stay: '你很厉害嘛，可以获取我的信任。',
        nextTime: '很好，下次成功时再见吧。',
        contract: '很好，现在可以召唤我了。',
      },
      priceOf: () => CHIP_PRICE,
    } as const;
    this.chipOffer = this.own(new ChipOffer(this, places, terms, () => this.playContractAnim()));
    this.rest();
    // An offer noted after an earlier win is shown right away. This has to come after rest(),
    // which would otherwise put the start box in its place.
    if (isChipOfferDue(ROLEIDX_NAME_MAP.XZY)) {
      this.showBox(this.nodeSuc);
      this.chipOffer.open();
    }
  }

  // Between games.

  private showBox(shown: Sprite) {
    showOnly([this.nodeStart, this.nodeGame, this.nodeSuc, this.nodeFail], shown);
  }
  private rest() {
    this.idle();
    this.avatar.initMainRandomRoleAnim2();
    this.showBox(this.nodeStart);
    const chips = [this.spriteChip11, this.spriteChip12, this.spriteChip13, this.spriteChip14];
    showUpTo(chips, models.mItem.getItemCount(CHIP));
    this.showGames(this.buttonStart, this.buttonStartAd);
  }
  private idle() {
    this.avatar.playIdle();
    this.avatar.playZaYang();
  }
  /**
   * Shows how many games are left. If there are none, a button with an ad for more replaces the one that starts a game.
   */
  private showGames(play: UIButton, ad: UIButton) {
    const count = mgrGame.dollClothesChooseCount;
    this.labelCount.text = this.labelCount1.text = `${count}`;
    // The ad button needs all three: no games left, an ad left for today, and an ad that is
    // available. Otherwise the play button stays, even at 0 games, and a tap on it leads to the
    // message in isUsedUp.
    const hasAd = count <= 0 && mgrGame.dollClothesChooseCountAd > 0 && mgrAdv.checkActive(REFILL_AD);
    play.node.visible = !hasAd;
    ad.node.visible = hasAd;
    if (hasAd) mgrAdv.statisVideoShowOnce(this, REFILL_AD);
  }
  on_click_buttonStartAd() {
    this.askForGames();
  }
  on_click_buttonRestartAd() {
    this.askForGames();
  }
  private askForGames() {
    // The ad plays only if goToNewDay returns false.
    if (!goToNewDay()) this.refillAd.play();
  }
  private refill() {
    mgrGame.dollClothesChooseCountAd -= 1;
    mgrGame.dollClothesChooseCount += REFILL;
    // The counts are changed before this check, so the player keeps the games even if the panel
    // was closed in the meantime. Only the buttons are left alone then.
    if (this.isDisposed) return;
    // Either the start box or the box of a lost game may be open, so both pairs of buttons are
    // brought up to date.
    this.showGames(this.buttonStart, this.buttonStartAd);
    this.showGames(this.buttonRestart, this.buttonRestartAd);
  }

  // A game.

  /** Tells the player if no games are left for today. */
  private isUsedUp(): boolean {
    // Callers must stop when this returns true, also when goToNewDay has taken over and no message
    // is shown.
    if (mgrGame.dollClothesChooseCount > 0) return false;
    if (!goToNewDay()) mgrAlert.alertText('今日次数已用完~');
    return true;
  }
  on_click_buttonStart() {
    this.start();
  }
  private start() {
    if (this.isUsedUp()) return;
    this.showBox(this.nodeGame);
    this.showTurnButtons(true);
    growIn(this.spriteRoleParent);
    // The bubble begins closed, so the first hint opens it from nothing and no words of the last
    // game are seen.
    Object.assign(this.spriteTalk, PROP.SCALE0);
    this.avatar.closeMainRandomRoleAnim2();
    this.idle();
    this.curData = randomOne(Object.values(db.get_doll_clothes_choose_db_map()))!;
    this.spriteRole.loadImage(this.curData.icon);
    // The game is counted at its start, so leaving halfway does not give it back.
    mgrGame.dollClothesChooseCount -= 1;
    this.selectPartIds = [];
    this.enterStep(1);
  }
  private showTurnButtons(isVisible: boolean) {
    this.buttonPre.node.visible = this.buttonNext.node.visible = isVisible;
  }
  /**
   * The config has a column for each step, named by its number. A missing column means that there
   * is no such step, which is how enterStep recognizes the last one.
   */
  private candidatesOf(step: number) {
    return this.config[`${step}`];
  }
  private enterStep(step: number) {
    this.curTypeIdx = step;
    this.curPartIdx = NOTHING;
    const candidates = this.candidatesOf(step) ?? [];
    // Asks for as many parts as there are candidates, so the draw serves to mix their order.
    this.curPartIds = randomGotArrayDatas(candidates, candidates.length);
    this.buttonStep.node.visible = this.buttonFinish.node.visible = false;
    // Steps count from 1 but these lists from 0: step 1 shows the first talk and the first
    // picture.
    this.say(this.curData.talks[step - 1], this.curData.pictures[step - 1]);
    this.avatar.playAnimation(idleOf(step), false);
    // The button appears when the camera has arrived, so that a double tap cannot skip a step.
    this.lookAt(viewOf(step), () => {
      const isLast = !this.candidatesOf(step + 1);
      this.buttonStep.node.visible = !isLast;
      this.buttonFinish.node.visible = isLast;
    });
  }
  private lookAt(view: View, arrived?: Done) {
    // The camera's present rotation and the fixed field of view are passed as targets, so a change
    // of view only moves the camera.
    const { localRotation } = this.camera.transform;
    tweenCamera(this.camera, CAMERA_MOVE, placeOf(view), localRotation, FIELD_OF_VIEW, Ease.sineInOut, arrived);
  }
  /** Closes the bubble, and opens it again with these words and a picture. Without words it stays closed. */
  private say(words = '', picture = '') {
    const bubble = tween(this.spriteTalk, true)
      .to(POP, PROP.SCALE0, OPTION.BACK_IN)
      .call(() => {
        this.labelTalk.text = words;
        this.spriteHint.visible = picture !== '';
        if (picture) this.spriteHint.loadImage(picture);
      });
    if (words) bubble.delay(0.1).to(POP, PROP.SCALE1, OPTION.BACK_OUT);
    bubble.start();
  }

  on_click_buttonPre() {
    this.tryOn(this.curPartIdx - 1);
  }
  on_click_buttonNext() {
    this.tryOn(this.curPartIdx + 1);
  }
  private tryOn(index: number) {
    const { length } = this.curPartIds;
    // Without parts the remainder below would be NaN, and the doll cannot be dressed before she is
    // ready.
    if (!length || !this.avatar.isInit) return;
    // Goes round at both ends. With 5 parts, next from index 4 gives (5 + 5) % 5 = 0, and previous
    // from index 0 gives (-1 + 5) % 5 = 4.
    this.curPartIdx = (index + length) % length;
    const partId = this.curPartIds[this.curPartIdx]!;
    this.avatar.setPart(partId);
    mgrSound.playSound(soundOfPart(typeOf(partId)!));
    react(this.avatar, this.curTypeIdx);
  }
  private keepPart() {
    const partId = this.curPartIds[this.curPartIdx];
    if (partId) this.selectPartIds.push(partId);
  }
  on_click_buttonStep() {
    // Has to come before enterStep, which replaces the list of parts and resets the index.
    this.keepPart();
    this.enterStep(this.curTypeIdx + 1);
  }
  on_click_buttonFinish() {
    this.keepPart();
    this.lookAt('whole');
    this.say();
    this.showTurnButtons(false);
    this.buttonFinish.node.visible = false;
    hope(this.avatar);
    // All parts the client wants must have been kept; others do no harm. If she wants two parts
    // and the player kept these and a third, the game is won.
    const isWon = this.curData.partIds.every((partId) => this.selectPartIds.includes(partId));
    // Noted before the wait for the result, so the win does not depend on the panel staying open;
    // buildUi asks for the offer when the panel is next built.
    if (isWon) noteChipOffer(ROLEIDX_NAME_MAP.XZY);
    this.scheduleOnce(LOOK, () => this.tellResult(isWon));
  }

  // The result.

  private tellResult(isWon: boolean) {
    playEnding(isWon);
    this.say(isWon ? this.curData.sucTalk : this.curData.failTalk);
    showResult(this.avatar, isWon ? 'won' : 'lost');
    // The box is filled before it grows in, so it appears with the right buttons. For a lost game,
    // showGames also brings back the restart button that an earlier restart has hidden.
    this.scheduleOnce(WORDS, () => {
      if (isWon) this.chipOffer.open();
      else this.showGames(this.buttonRestart, this.buttonRestartAd);
      growIn(isWon ? this.nodeSuc : this.nodeFail);
    });
  }
  private wearDefault() {
    this.selectPartIds = [];
    if (this.avatar.isInit) this.avatar.dress(this.defaultOutfit);
  }

  on_click_buttonRestart() {
    if (this.isUsedUp()) return;
    // Hidden at once, because a second tap while the box shrinks would start two games and use up
    // both.
    this.buttonRestart.node.visible = false;
    shrinkOut(this.nodeFail, POP, () => {
      this.wearDefault();
      this.start();
    });
  }
  on_click_buttonAdd() {
    this.chipOffer.buy();
  }
  on_click_buttonAddAd() {
    this.chipOffer.playAd();
  }
  on_click_buttonSure() {
    // The camera went back to the whole doll when the game was finished, so only her clothes and
    // the box need a reset here.
    this.wearDefault();
    this.rest();
  }
  on_click_buttonContract() {
    this.chipOffer.askForContract();
  }
  private playContractAnim() {
    if (this.bg) fadeOut(this.bg, 0.1);
    // The box of a lost game is not in this list, because the chip offer opens in the box of a won
    // one.
    for (const node of [this.nodeStart, this.nodeGame, this.nodeSuc, this.buttonClose.node]) node.visible = false;
    this.avatar.active = false;
    callCharacter(this, ROLEIDX_NAME_MAP.XZY);
  }

  on_click_buttonClose1() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    backToPageOrHome(() => this.close());
  }
}
