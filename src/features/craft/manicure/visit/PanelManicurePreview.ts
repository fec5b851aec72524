import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../../avatar/npc/NpcAvatar';
import type { ManicureStageRow } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { STAFFID_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { currentNails } from '../../../../hub/game/records';
import { endThanks, noteThanks } from '../../../../hub/game/thanks';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { SAVED } from '../../../../hub/saved';
import { backToSuit } from '../../../../hub/wayBack/backToSuit';
import { closeOrGoHome } from '../../../../hub/wayBack/closeOrGoHome';
import { Sprite } from '../../../../platform';
import { frameFigure } from '../../../../render/camera/frameFigure';
import type { Particle } from '../../../../render/models/Particle';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { preloadHand } from '../hand/preloadHand';
import { sManicureAvatar } from '../hand/sManicureAvatar';

/**
 * Statistics: the time spent on this screen, its opening, the end of the show, and what happens to a visit, by stage.
 */
const STAGE = 13006;
const EVENT = { opened: 2581, visit: 2582, over: 2591 };
const VISIT = { changed: 0, started: 1, came: 2, left: 3 };

const CHANGE_AD = 'change_manicure_stage';
/** After the visit, an ad gives a chip of the book. */
const CHIP = { itemInfo: { itemId: 'alzs_chip', count: 1 }, advName: 'get_alzs_chip' } as const;
const STAFF = STAFFID_NAME_MAP.ALZS;

/** The space for the visitor, between the window with the nails that she wants, and the buttons. */
const ROOM = { above: 190, below: 130 };
const GLITTER = '193';
const OUT = { top: -150, left: -150, bottom: 400 };
const SLIDE = 0.3;
/** The work starts when the visitor has held out her hand, or after this many seconds. */
const PATIENCE = 3;
const SPEAKS_PERCENT = 50;
const SHARE = { shareIdx: 12, desc: '快让朋友们看看你的美甲吧！', descWithoutShare: '美甲真好看！' };

const NODES = {
  cc_nodePreview: 'Sprite',
  cc_spritePreviewMask: 'Sprite',
  cc_nodePreviewAvatar: 'Sprite',
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_layoutBtns: 'Sprite',
  cc_buttonAdvChange: 'UIButton',
  cc_adv: 'Sprite',
  cc_advHeadline: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_nodeTips: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_layout: 'Sprite',
  cc_buttonGiveUp: 'UIButton',
  cc_buttonAd: 'UIButton',
} as const;

const visitorOf = ({ npcId }: ManicureStageRow) => db.get_cp_npc_map()[npcId];

/** Adds everything that a visitor needs. */
function addVisitor(loader: ResLoader, look: ManicureStageRow) {
  const visitor = visitorOf(look);
  if (!visitor) return;
  NpcAvatar.addPreloadRes(loader, visitor);
  loader.addAnimationId(...(visitor.manicureBodyAnimIds ?? []), ...(visitor.manicureFaceAnimIds ?? []));
}

function filesOf(look: ManicureStageRow): ResLoader {
  const loader = new ResLoader('PanelManicurePreview');
  addVisitor(loader, look);
  return loader;
}

/** A visitor comes to the shop and shows which nails she wants. Afterwards the player's doll wears them. */
export class PanelManicurePreview extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly room = this.own(new registry.RoomInside());
  private readonly structAvatar = new sManicureAvatar();
  private readonly viewAvatar = this.own(new ManicureAvatar({ structAvatar: this.structAvatar }));
  private npcAvatar: NpcAvatar | null = null;
  private avatar: RoleAvatar | null = null;

  private get stageData() {
    const look = FileRecord.getData(SAVED.MANICURE_STAGE_DATA);
    return look && currentNails(look);
  }
  /** The next visitor. She stays the same until an ad brings her. */
  private nextStageData: ManicureStageRow | null = null;
  private isStarting = false;
  private isLeaving = false;
  /** The glitter around the buttons. */
  private readonly glitter: Particle[] = [];

  private readonly changeAd = this.own(new AskedAd(CHANGE_AD, () => this.changeVisitor()));
  private readonly chipAd = this.own(new AskedAd(CHIP.advName, () => this.onChipWon()));

  override addPreloadRes(loader: ResLoader) {
    loader.addModel(this.room.resourceName);
    if (this.stageData) addVisitor(loader, this.stageData);
    preloadHand(loader);
  }

  override buildUi() {
    this.cutPreview();
    this.viewAvatar.addTo(this.nodePreviewAvatar);
    this.offerChange();
    this.layoutBtns.visible = false;
    this.topNode.y = OUT.top;
    this.topLeftNode.x = OUT.left;
    this.bottomNode.y = OUT.bottom;
    this.playUiAnim();
    const buttons = this.buttonAdvChange.node.visible ? [this.buttonAdvChange, this.buttonStart] : [this.buttonStart];
    for (const { node } of buttons) {
      const effect = this.addEffect(GLITTER);
      effect.followTarget(node, this.cameraEffect);
      this.glitter.push(effect);
    }
    this.room.load(() => this.onSceneLoaded());
    this.registerMsg({ MANICURE_STAGE_FINISH: () => this.showAvatar() });
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAGE));
    const hasChip = registry.mgrCollect.lacksChipsOfStaff(STAFF) && mgrAdv.offer(CHIP.advName);
    this.layout.visible = hasChip;
    this.buttonOk.node.visible = !hasChip;
  }
  /**
   * The hand is only visible inside the round window. This needs a drawn shape as the mask, because the hand itself is
   * masked by pictures.
   */
  private cutPreview() {
    const { width } = this.spritePreviewMask;
    const round = this.spritePreviewMask.addChild(new Sprite());
    round.graphics.drawCircle(width / 2, width / 2, width / 2, '#ffffff');
    this.nodePreviewAvatar.mask = round;
  }
  private get otherStages() {
    return Object.values(db.get_manicure_stage_db_map()).filter(({ id }) => id !== this.stageData?.id);
  }
  private offerChange() {
    this.buttonAdvChange.node.visible = this.otherStages.length > 0 && mgrAdv.offer(CHANGE_AD);
    const { isStrict } = mgrAdv;
    this.advHeadline.visible = isStrict;
    this.adv.visible = !isStrict;
  }

  /** The buttons slide in. */
  private playUiAnim(done: Done = () => {}) {
    const { topNode, topLeftNode, bottomNode } = this;
    const raise = () => tween(bottomNode, true).to(SLIDE, { y: 0 }, OPTION.BACK_OUT).call(done).start();
    topLeftNode.visible = true;
    tween(topLeftNode, true).to(SLIDE, { x: 0 }, OPTION.BACK_OUT).start();
    tween(topNode, true).to(SLIDE, { y: 0 }, OPTION.BACK_OUT).call(raise).start();
  }
  private slideOut() {
    tween(this.topLeftNode, true).to(SLIDE, { x: OUT.left }).hide().start();
    tween(this.bottomNode, true).to(SLIDE, { y: OUT.bottom }, OPTION.BACK_IN).start();
  }

  private onSceneLoaded() {
    if (this.isDisposed) return;
    this.resNode.addChildAt(this.room.scene, 0);
    this.room.changeToManicureNpc();
    const { camera, root } = this.room;
    frameFigure(camera, { top: _G.top + ROOM.above, bottom: _G.bottom - ROOM.below }, root.transform.localPosition);
    this.createNpc();
  }

  // The visitor.

  private countVisit(what: number) {
    if (this.stageData) GameStatistics.statisCommonEvent(EVENT.visit + this.stageData.id, what);
  }
  private createNpc() {
    const visitor = this.stageData && visitorOf(this.stageData);
    // While the doll shows her nails, a visitor whose ad ended late waits until the next time.
    if (!this.stageData || !visitor || this.isDisposed || this.avatar) return;
    this.countVisit(VISIT.came);
    const npc = NpcAvatar.of(visitor);
    this.npcAvatar = npc;
    this.room.root.addChild(npc);
    this.playClip(0);
    npc.onAnimExit(this, (id) => {
      if (this.isStarting) return;
      const speaks = id === visitor.manicureBodyAnimIds?.[0] && Mathf.randomEnable(SPEAKS_PERCENT);
      this.playClip(speaks ? 1 : 0);
      if (speaks) mgrSound.playTalk('mj_01');
    });
    this.showButtons(true);
    this.structAvatar.setToDefault();
    this.structAvatar.showParts(this.stageData.partIds);
    this.viewAvatar.refreshAll();
  }
  /** Makes the visitor wait, speak, or hold out her hand. */
  private playClip(index: 0 | 1 | 2) {
    const visitor = this.stageData && visitorOf(this.stageData);
    const body = visitor?.manicureBodyAnimIds?.[index];
    const face = visitor?.manicureFaceAnimIds?.[index];
    if (body) this.npcAvatar?.playAnimations([body], face ? [face] : [], false);
  }
  private showButtons(areThere: boolean) {
    this.layoutBtns.visible = areThere;
    for (const effect of this.glitter) {
      if (areThere) effect.play();
      else effect.stop();
    }
  }
  private clearNpc() {
    this.npcAvatar?.destroy();
    this.npcAvatar = null;
  }

  // Another visitor, for an ad.

  on_click_buttonAdvChange() {
    this.nextStageData ??= randomOne(this.otherStages);
    // The next visitor loads while the ad plays. If the player has a free ad, she is already coming.
    if (!this.changeAd.play() || !this.nextStageData) return;
    const next = filesOf(this.nextStageData);
    this.own(next.keepFiles());
    next.loadAll();
  }
  private changeVisitor(): boolean {
    const { nextStageData } = this;
    if (!nextStageData) return false;
    this.countVisit(VISIT.changed);
    this.nextStageData = null;
    FileRecord.setData(SAVED.MANICURE_STAGE_DATA, nextStageData);
    if (this.isDisposed) return true;
    this.showButtons(false);
    this.clearNpc();
    mgrAlert.openWait(filesOf(nextStageData), () => this.createNpc());
    return true;
  }

  // Doing the nails.

  on_click_buttonStart() {
    const { stageData } = this;
    if (!stageData || !this.npcAvatar || this.isStarting) return;
    this.isStarting = true;
    this.setButtons(false);
    this.nodePreview.visible = false;
    this.slideOut();
    this.playClip(2);
    let isOpened = false;
    const open = () => {
      if (isOpened || this.isDisposed) return;
      isOpened = true;
      this.countVisit(VISIT.started);
      const fOnCancel = () => this.comeBack();
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelManicure', { stageData, fOnCancel }));
    };
    this.npcAvatar.onceAnimExit(this, open);
    this.scheduleOnce(PATIENCE, open);
  }
  private setButtons(isOn: boolean) {
    for (const button of [this.buttonAdvChange, this.buttonStart]) button.interactable = isOn;
  }
  /** The player has come back without finishing the nails. */
  private comeBack() {
    if (this.isDisposed) return;
    this.isStarting = false;
    this.nodePreview.visible = true;
    this.playClip(0);
    this.playUiAnim(() => this.setButtons(true));
  }

  /** The doll now wears the nails, and shows them. */
  private showAvatar() {
    for (const { node } of [this.buttonAdvChange, this.buttonStart, this.buttonClose]) node.visible = false;
    for (const effect of this.glitter) effect.hide();
    this.nodeTips.visible = true;
    if (this.layout.visible) noteThanks(CHIP);
    this.clearNpc();
    this.room.moveToManicure();
    this.avatar = this.own(this.room.root.addChild(new RoleAvatar()));
    this.avatar.playAnimation(MODEL_ANIM.MAIN_MEIJIA_SHOW1, true);
  }

  // Leaving.

  on_click_buttonOk() {
    GameStatistics.statisCommonEvent(EVENT.over);
    this.leave();
  }
  on_click_buttonGiveUp() {
    this.on_click_buttonOk();
  }
  on_click_buttonAd() {
    this.chipAd.play();
  }
  /** A player who is collecting the book sees there how the chip repairs it. Others see the chip here. */
  private onChipWon() {
    const { mgrCollect } = registry;
    const chip = mgrCollect.giveChipOfStaff(STAFF);
    if (!chip) return false;
    endThanks(CHIP.itemInfo.itemId);
    if (!this.isLeaving && mgrCollect.getCollectStaffId() === STAFF) this.leave(true);
    else mgrAlert.alertItems(chip, true, () => this.leave());
    return true;
  }
  private leave(hasKey = false) {
    if (this.isLeaving) return;
    this.isLeaving = true;
    endThanks(CHIP.itemInfo.itemId);
    for (const button of [this.buttonOk, this.buttonGiveUp]) button.interactable = false;
    const goOn = () => this.goOn(hasKey);
    const { shareIdx, desc, descWithoutShare } = SHARE;
    mgrAlert.tryOpenShare(this, shareIdx, desc, descWithoutShare, goOn, goOn, goOn);
  }
  /** Leads back to what the player is collecting, or to where she came from. */
  private goOn(hasKey: boolean) {
    const close = () => this.close();
    const isForStaff = registry.mgrCollect.getCollectStaffId() === STAFF;
    if (isForStaff && hasKey) mgrAlert.openPanelLoading('PanelUnlockALZS', { bAddKey: true }, close);
    else if (isForStaff) mgrAlert.openGameLoading('PanelCollectStaffDetail', undefined, close);
    else this.leaveForSuit();
  }
  private leaveForSuit() {
    if (!backToSuit([SUITID_NAME_MAP.WWKK], () => this.close())) closeOrGoHome(this);
  }
  override on_click_buttonClose() {
    mgrVideoRecorder.stopRecordGameVideo();
    this.countVisit(VISIT.left);
    if (registry.mgrCollect.getCollectStaffId() !== STAFF) return this.leaveForSuit();
    mgrAlert.openInstead(this, 'PanelUnlockALZS');
  }

  override dispose() {
    this.isLeaving = true;
    this.clearNpc();
    super.dispose();
  }
}
