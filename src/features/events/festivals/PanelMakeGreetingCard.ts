/*
 * Lets the player build a greeting card in two steps, first a pose for the doll and then a frame
 * around it. The current step decides which ids the list shows, which ad unlocks entries and what
 * a tap previews, so startStep sets it before it refreshes the list. A tap on an open entry goes
 * through choose to preview, while a locked one plays an ad first and comes back through unlock.
 * The next button leads from pose to frame, and from frame to the panel that sends the card.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { leaveButterfly } from '../../../hub/wayBack/fromFestivals';
import { Vector3 } from '../../../platform';
import { frameFigure } from '../../../render/camera/frameFigure';
import { AnimatorFixedPlayer } from '../../../render/models/AnimatorFixedPlayer';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { GreetingCardAnimRow } from '../../../tables/events';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { getSelfGlobalPos } from '../../../ui/helper/places';
import { CARD_STEP, type CardStep, isCardPartLocked, makeGreetingCardItem } from './makeGreetingCardItem';
import { mgrGreetingCard } from './mgrGreetingCard';

/**
 * Each step has an ad that unlocks an entry, and two statistics events: for the end of the step, and for the choice.
 */
const STEPS = {
  [CARD_STEP.pose]: { ad: 'unlock_greeting_card_anim', done: 57007, choice: 57008 },
  [CARD_STEP.frame]: { ad: 'unlock_greeting_card_frame', done: 57009, choice: 57010 },
} as const;

const FIELD_OF_VIEW = 25;
/** Where the doll ends, from the edges of the card: so far in, no frame covers her crown or her shoes. */
const HOLE = { top: 44, bottom: 98 };

const NODES = {
  cc_boxBg: 'Sprite',
  cc_spriteChooseAnim: 'Sprite',
  cc_spriteChooseFrame: 'Sprite',
  cc_scrollView: listOf<makeGreetingCardItem>(),
  cc_spriteFrame: 'Sprite',
  cc_buttonNext: 'UIButton',
} as const;

/** The doll poses for a greeting card, which then gets a frame. */
export class PanelMakeGreetingCard extends withNodes(
  PanelBase3D<PanelContexts['PanelMakeGreetingCard'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private curSelecType: CardStep = CARD_STEP.pose;
  /** The choice in this step; null until something is tapped. */
  private selectId: number | null = null;
  private readonly animIds = Object.values(db.get_greeting_card_anim_db_map()).map(({ id }) => id);
  private readonly frameIds = Object.values(db.get_greeting_card_frame_db_map()).map(({ id }) => id);
  private avatar!: RoleAvatar;
  /** These keep the doll's body and face still. */
  private players: AnimatorFixedPlayer[] = [];

  /**
   * The step is fixed in each callback instead of read when the ad ends, so the right kind of
   * entry is unlocked even if the step has changed meanwhile.
   */
  private readonly ads = {
    [CARD_STEP.pose]: this.own(new AskedAd(STEPS[CARD_STEP.pose].ad, (params) => this.unlock(CARD_STEP.pose, params))),
    [CARD_STEP.frame]: this.own(
      new AskedAd(STEPS[CARD_STEP.frame].ad, (params) => this.unlock(CARD_STEP.frame, params)),
    ),
  };

  /**
   * The position of an id is the index of its entry, so the length of the list and the content of
   * its entries must both come from here.
   */
  private get ids() {
    return this.curSelecType === CARD_STEP.pose ? this.animIds : this.frameIds;
  }
  /**
   * Read for preloading and again for building the doll. Both must get the same parts, or the doll
   * wears something that was not preloaded.
   */
  private get outfit() {
    return this.context?.wearParts ?? mgrPart.partsWear;
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.outfit, loader, true);
  }

  override buildUi() {
    // These are drawn behind the 3D scene.
    if (this.bg) this.bg.zOrder = -2;
    this.boxBg.zOrder = -1;
    this.createScene3DBack(1, FIELD_OF_VIEW);
    const { height } = this.spriteFrame;
    const middle = getSelfGlobalPos(this.spriteFrame).y;
    // With a middle of 600 and a height of 800, the frame reaches from 200 to 1000, and the doll
    // is fitted between 244 and 902.
    frameFigure(this.camera, { top: middle - height / 2 + HOLE.top, bottom: middle + height / 2 - HOLE.bottom });
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(this.outfit));

    const { scrollView } = this;
    scrollView.onItemCreate = () =>
      fadeInEntry(new makeGreetingCardItem({ onTap: (id, isLocked) => this.onTapItem(id, isLocked) }));
    scrollView.onItemChange = (item, index) => item.refreshItem(this.ids[index]!, this.curSelecType, this.selectId);
    this.registerMsg({ ADV_SHOW_SUC: () => scrollView.updateItems() });
    this.startStep(CARD_STEP.pose);
    // Shows the last pose without choosing it: selectId stays null, and the next button stays
    // hidden until an entry is chosen.
    this.preview(this.animIds.at(-1)!);
  }

  private startStep(step: CardStep) {
    this.curSelecType = step;
    this.selectId = null;
    this.buttonNext.node.visible = false;
    this.refreshList();
    this.spriteChooseAnim.visible = step === CARD_STEP.pose;
    this.spriteChooseFrame.visible = step === CARD_STEP.frame;
    if (step === CARD_STEP.frame) this.scrollView.centerTo(1);
  }
  private refreshList() {
    const { ad } = STEPS[this.curSelecType];
    this.scrollView.updateList(this.ids.length);
    // The ad counts as shown if at least one entry of this step is locked while the ad is active.
    // As choose also comes here, it is counted after a choice too, not only when a step starts.
    const isOffered = this.ids.some((id) => isCardPartLocked(id, this.curSelecType) && mgrAdv.checkActive(ad));
    if (isOffered) mgrAdv.statisVideoShow(ad);
  }

  private onTapItem(id: number, isLocked: boolean) {
    // The id travels with the ad as text, and unlock turns it back into a number.
    if (isLocked) this.ads[this.curSelecType].play({ selectId: `${id}` });
    else this.choose(id);
  }
  private choose(id: number) {
    this.selectId = id;
    this.buttonNext.node.visible = true;
    this.refreshList();
    this.preview(id);
  }
  /** Unlocks what the ad was watched for. If its step is still going on, it is also chosen. */
  private unlock(step: CardStep, { selectId }: { readonly selectId: string }) {
    const id = Number(selectId);
    if (step === CARD_STEP.pose) mgrGreetingCard.unlockAnim(id);
    else mgrGreetingCard.unlockFrame(id);
    // A pose id that arrives during the frame step must not reach choose, which would look it up
    // among the frames.
    if (!this.isClosing && step === this.curSelecType) this.choose(id);
  }

  private preview(id: number) {
    if (this.curSelecType === CARD_STEP.frame) {
      this.spriteFrame.loadImage(db.get_greeting_card_frame_db(id)?.image);
      return;
    }
    const pose = db.get_greeting_card_anim_db(id);
    if (!pose) return;
    const loader = new ResLoader('PanelMakeGreetingCard');
    // Only the first two values are clips, for body and face. The others are moments and a
    // position.
    loader.addAnimationId(...pose.animationInfo.slice(0, 2));
    mgrAlert.openWait(loader, () => {
      // Loading can outlast the panel, and then there is no doll left to pose.
      if (!this.isDisposed) this.freeze(pose.animationInfo);
    });
  }
  /**
   * Turns the doll into a still picture: body and face each get a player that is moved to one
   * moment of its clip. The players of the pose before are disposed first, so that they no longer
   * act on the same models.
   */
  private freeze([body, face, bodyAt, faceAt, x, y, z]: GreetingCardAnimRow['animationInfo']) {
    for (const player of this.players) player.dispose();
    this.players = [];
    const { baseBody, baseFace, transform } = this.avatar;
    for (const [model, clip, moment] of [
      [baseBody, body, bodyAt],
      [baseFace, face, faceAt],
    ] as const) {
      const player = this.own(new AnimatorFixedPlayer());
      this.players.push(player);
      player.addModelAnim(model, clip)?.simulate(Number(moment));
    }
    transform.localPosition = new Vector3(Number(x), Number(y), Number(z));
  }

  /**
   * Both values are taken before startStep clears the choice. For pose 3 this sends 57007, then
   * 57008 with 3, and goes on to the frames. There it sends 57009 and 57010 and opens the next
   * panel, whose callback closes this one.
   */
  on_click_buttonNext() {
    const { selectId, curSelecType } = this;
    if (selectId === null) return;
    const { done, choice } = STEPS[curSelecType];
    GameStatistics.statisCommonEvent(done);
    GameStatistics.statisCommonEvent(choice, selectId);
    if (curSelecType === CARD_STEP.pose) return this.startStep(CARD_STEP.frame);
    mgrAlert.openPanelLoading('PanelSendGreetingCard', undefined, () => this.close());
  }
  override on_click_buttonClose() {
    leaveButterfly(() => this.close());
    GameStatistics.statisOnStageEnd(LEVEL_STAGE.butterfly);
  }
}
