import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { ROOM_TYPE } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { goToNewDay, whenInFront } from '../../../hub/game/afterGame';
import { Texture, type Texture2D, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { playFadein, playMoveIn, playScaleOnce } from '../../../ui/effects/entrances';
import { loadTagIconWithData } from '../../../ui/helper/icons';
import { addClickEvent } from '../../../ui/helper/taps';
import { POSES, randomPose } from '../poses';
import { mgrPvp } from './mgrPvp';
import { takePortrait } from './portrait';

const TICKET_AD = 'pvp_count';
/** Statistics event: the first match is started. */
const STARTS = 6004;

/** Seconds until an opponent can be changed again. */
const CHANGE_OPPONENT_CD = 60;

/** The camera leaves room above the opponent's head for her words. */
const EYE = { fieldOfView: 30, place: [0.02, 1.57, 2.38], tilt: -5.2 };

/** Where the buttons stand: two of them, or three if one is for giving up. */
const PAIR = 120;
const THREE = 200;
const NARROW = 0.9;
/** How far away things start to slide in. */
const ASIDE = 150;
const NAME_SLIDES = { from: 400, to: -53 };
/** After this many seconds the opponent has taken up her pose, and her portrait can be taken. */
const POSING = 0.4;

const NODES = {
  cc_ImageBg: 'Sprite',
  cc_nodeTop: 'Sprite',
  cc_nodeLeftTop: 'Sprite',
  cc_tag1: 'Image',
  cc_tag2: 'Image',
  cc_nodeBubble: 'Sprite',
  cc_labelDeclare: 'Label',
  cc_nodeHead: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_nodeName: 'Sprite',
  cc_labelName: 'Label',
  cc_labelTime: 'Label',
  cc_nodeButtons: 'Sprite',
  cc_buttonChange: 'UIButton',
  cc_buttonStart: 'UIButton',
  cc_labelStart: 'Label',
  cc_spriteAdFlag: 'Sprite',
  cc_buttonGiveUp: 'UIButton',
  cc_buttonBack: 'UIButton',
} as const;

/** Shows the next opponent. The player can ask for another one, or go and dress for the match. */
export class PanelPvpSelect extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private avatar!: RoleAvatar;
  private isStarting = false;
  private portrait: Texture2D | null = null;
  private readonly ticketAd = this.own(new AskedAd(TICKET_AD, () => this.onTicketWon()));

  private get opponent() {
    return mgrPvp.otherData ?? mgrPvp.randomPlayer();
  }
  private get hasTicket() {
    return mgrPvp.curFreeTicket > 0;
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.opponent.parts, loader, true);
    loader.addAnimationId(...POSES);
  }

  override buildUi() {
    this.createOpponent();
    loadTagIconWithData(mgrPvp.curLevelDb, this.tag1, this.tag2);
    if (this.hasTicket) this.offerMatch();
    else this.offerAd();
    this.update();
    this.comeIn();
  }

  private createOpponent() {
    this.createScene3DBack(1, fieldOfViewFor(EYE.fieldOfView), new Vector3(...EYE.place), new Vector3(EYE.tilt, 0, 0));
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(this.opponent.parts));
    this.avatar.playAnimation(randomPose(), true);
    this.introduce();
  }
  private introduce() {
    const { headIdx, name } = this.opponent;
    // A drawn head is shown until the opponent's portrait has been taken.
    if (!this.portrait) this.spriteHead.loadImage(`res/ui/pnl_contract/role${headIdx}.png`);
    this.labelName.text = name;
    this.scheduleOnce(POSING, this.showPortrait);
  }
  private showPortrait() {
    if (!this.avatar.isInit) return this.scheduleOnce(POSING, this.showPortrait);
    this.dropPortrait();
    this.portrait = takePortrait(this.avatar);
    this.spriteHead.texture = new Texture(this.portrait);
  }
  private dropPortrait() {
    this.portrait?.destroy();
    this.portrait = null;
  }

  private offerMatch() {
    this.spriteAdFlag.visible = false;
    this.labelStart.text = '开始挑战';
    this.placeButtons(false);
  }
  /**
   * If the player has no ticket, an ad gives one. On some channels a tap anywhere plays the ad, or there must be a
   * button to refuse.
   */
  private offerAd() {
    mgrAdv.statisVideoShow(TICKET_AD);
    if (db.cop.b_adv_full_screen) addClickEvent(this.ImageBg, () => this.on_click_buttonStart());
    this.placeButtons(mgrAdv.isStrict);
  }
  private placeButtons(canGiveUp: boolean) {
    const aside = canGiveUp ? THREE : PAIR;
    this.buttonGiveUp.node.visible = canGiveUp;
    this.buttonChange.node.x = -aside;
    this.buttonStart.node.x = aside;
    this.nodeButtons.scaleX = this.nodeButtons.scaleY = canGiveUp ? NARROW : 1;
  }

  /** Shows how long the player must wait for another opponent. */
  override update() {
    const left = mgrPvp.nextChangeTime - Timer.time;
    this.labelTime.text = left > 0 ? `剩余时间：${formatTime(left)}` : '';
    this.buttonChange.node.visible = left <= 0;
  }

  private comeIn() {
    this.labelDeclare.text = this.opponent.declare;
    playScaleOnce(this.nodeBubble, 0.6);
    playScaleOnce(this.nodeHead, 1);
    this.nodeName.x = NAME_SLIDES.from;
    playMoveIn(this.nodeName, NAME_SLIDES.to, 0.4, 1.3);
    const late = [this.buttonChange.node, this.buttonStart.node, this.buttonGiveUp.node, this.labelTime];
    for (const node of late) playFadein(node, 1.6);
    this.nodeTop.y = -ASIDE;
    tween(this.nodeTop).to(0.3, { y: 0 }, OPTION.BACK_OUT).start();
    this.nodeLeftTop.x = -ASIDE;
    playMoveIn(this.nodeLeftTop);
  }

  on_click_buttonChange() {
    if (db.cop.b_adv_full_screen && !this.hasTicket) return this.on_click_buttonStart();
    // While the opponent is loading, she cannot be changed.
    if (mgrPvp.nextChangeTime > Timer.time || !this.avatar.isInit) return;
    mgrPvp.nextChangeTime = Timer.time + CHANGE_OPPONENT_CD;
    mgrPvp.randomPlayer();
    this.avatar.dress(this.opponent.parts, false, () => this.isDisposed || this.meetNext());
  }
  private meetNext() {
    this.avatar.playAnimation(randomPose(), true);
    this.introduce();
    this.labelDeclare.text = this.opponent.declare;
    playScaleOnce(this.nodeBubble, 0.5, 0.5);
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEventOnce(STARTS);
    if (this.hasTicket) this.enterRoom();
    else if (!goToNewDay()) this.ticketAd.play();
  }
  private enterRoom() {
    if (this.isStarting) return;
    this.isStarting = true;
    mgrPart.openPanelRoom(ROOM_TYPE.duel, null, () => this.close());
  }
  /** The player gets the ticket, even if she has left meanwhile. */
  private onTicketWon() {
    models.mItem.addItem(CURRENCY.duelTicket, 1);
    whenInFront(this, () => this.on_click_buttonStart());
  }

  on_click_buttonGiveUp() {
    this.close();
  }
  on_click_buttonBack() {
    this.close();
  }

  override dispose() {
    super.dispose();
    this.dropPortrait();
  }
}
