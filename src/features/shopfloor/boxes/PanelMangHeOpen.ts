import type { PanelContexts } from '../../../contracts/panels';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, Ease, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { PointerInput, Sprite3D, XY } from '../../../platform';
import { AnimatorFixedPlayer } from '../../../render/models/AnimatorFixedPlayer';
import { GModel } from '../../../render/models/GModel';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { placeRefusal } from '../../../services/ads/placeRefusal';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeIn, fadeOut, playScaleOnce, playStampEffect } from '../../../ui/effects/entrances';
import { playItemJumpFromTo } from '../../../ui/effects/flights';
import { playTurning } from '../../../ui/effects/loops';
import { followPointer } from '../../../ui/helper/followPointer';
import { worldToScreen } from '../../../ui/helper/places';
import { addClickEvent } from '../../../ui/helper/taps';
import { ALL_WON, BOX_AD, mgrMangHe } from './mgrMangHe';
import { StarLines } from './StarLines';

/** Statistics event: a box is opened. The value is 0 for the free box, and 1 for one that needs an ad. */
const OPENED = 3081;
const AD_FLAG_SLOT = 2;

/** How the box flies in: the times in seconds, and how many degrees it leans back at the end. */
const FLIGHT = { delay: 0.1, seconds: 0.5, rise: 0.1, lean: 15 };
/** Where the magic circle glows below the box, and how many degrees it leans. */
const GLOW = { y: -0.02, z: -0.07, lean: 10 };
/** Seconds until the stars are in the circle, for one turn of it, for how long it stays, and for fading. */
const CIRCLE = { stars: 0.4, turn: 15, glows: 1, fade: 0.4 };
const BUTTONS = { delay: 0.5, pop: 0.2, fade: 0.1, x: 110 };
/** How many pixels below the middle of the screen the part lands. */
const PRIZE_Y = 100;
/** Seconds until the prize's window has opened over the box. Without the box, the shelf would flash up behind it. */
const COVERED = 0.4;

const NODES = {
  cc_mask: 'Sprite',
  cc_imageBg: 'Sprite',
  cc_centerNode: 'Sprite',
  cc_circleNode: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonOpenBox: 'UIButton',
  cc_spriteButtonOpenBoxAdFlag: 'Sprite',
  cc_buttonAdvThank: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

type Phase = 'waiting' | 'drawing' | 'opening';

/** Opens a blind box: the player connects the stars of a magic circle, and a new part jumps out. */
export class PanelMangHeOpen extends withNodes(PanelBase3D<PanelContexts['PanelMangHeOpen']>, NODES) {
  override openAndCloseAnimEnabled = true;

  private phase: Phase = 'waiting';
  private readonly ad = this.own(
    new AskedAd(BOX_AD, () => {
      mgrMangHe.payBox();
      this.startAnim();
    }),
  );
  private mangHe!: GModel;
  private lines: StarLines | null = null;

  /** Where a star of the circle is on the stage, for the tutorial. */
  static getPointPos(index: number): XY {
    const panel = mgrPanel.findPanel(PanelMangHeOpen);
    const star = panel?.lines?.points[index];
    return panel && star ? panel.centerNode.localToGlobal({ x: star.x, y: star.y }) : { x: 0, y: 0 };
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(MODEL_DB_ID.manghe);
    loader.addAnimationId(MODEL_ANIM.MH_OPEN);
    loader.addParticleId('132', '133', '134');
    loader.addImage(...StarLines.pictures);
  }

  // The box flies in.

  override onDialogOpenAnim(done: Done) {
    const { from, to, camera } = this.context;
    this.createScene3DBack(1, camera.fieldOfView);
    const { position, rotation } = camera.transform;
    Object.assign(this.camera.transform, { position, rotation });
    const box = this.takeFromPool(GModel, MODEL_DB_ID.manghe);
    this.mangHe = box;
    box.setParent(this.scene3DBack.root);
    box.setPosition(from);
    box.setRotation(0, 0, 0);
    fadeIn(this.mask);
    const fly = (progress: number) => {
      const rise = 4 * FLIGHT.rise * progress * (1 - progress);
      box.setPosition(
        Mathf.lerp(from.x, to.x, progress),
        Mathf.lerp(from.y, to.y, progress) + rise,
        Mathf.lerp(from.z, to.z, progress),
      );
      box.setRotation(FLIGHT.lean * progress, 0, 0);
    };
    tween(box)
      .delay(FLIGHT.delay)
      .during(FLIGHT.seconds, fly, Ease.sineOut)
      .call(() => {
        const glow = this.playEffectIn('133', this.scene3DBack.root);
        glow.setPosition(to.x, to.y + GLOW.y, to.z + GLOW.z);
        glow.setRotation(GLOW.lean, 0, 0);
        done();
      })
      .start();
  }
  override regGuide() {
    if (!mgrGuide.dispatchGuide('ENTER_MANGHE_OPEN')) return;
    mgrGuide.registerGuideNode('PanelMangHeOpen.buttonOpenBox', this.buttonOpenBox.node);
  }

  // The open button.

  override buildUi() {
    this.circleNode.visible = false;
    const isFree = mgrMangHe.count === 0 || mgrMangHe.isPaid;
    if (!isFree) this.offerAd();
    this.arrangeButtons(isFree);
  }
  private offerAd() {
    mgrAdv.statisVideoShow(BOX_AD);
    if (db.cop.b_adv_delay) {
      this.buttonClose.node.visible = false;
      this.scheduleOnce(db.cop.adv_thank_delay_time || 0.1, () => {
        this.buttonAdvThank.node.visible = this.phase === 'waiting';
      });
    }
    if (db.cop.b_adv_full_screen) addClickEvent(this.imageBg, () => this.on_click_buttonOpenBox());
  }
  private arrangeButtons(isFree: boolean) {
    const { buttonCancel, buttonOpenBox, spriteButtonOpenBoxAdFlag } = this;
    const isPlain = isFree || Mathf.randomEnable(db.cop.ad_flag_hide_ratios[AD_FLAG_SLOT]);
    spriteButtonOpenBoxAdFlag.visible = !isPlain;
    placeRefusal(buttonCancel, buttonOpenBox, { isOffered: !isPlain, aside: BUTTONS.x });
    for (const { node } of [buttonCancel, buttonOpenBox]) {
      playScaleOnce(node, BUTTONS.delay, BUTTONS.pop);
    }
  }
  on_click_buttonOpenBox() {
    if (this.phase !== 'waiting') return;
    if (!mgrMangHe.canGetItem) return mgrAlert.alertDialog(ALL_WON);
    if (mgrMangHe.count > 0 && !mgrMangHe.isPaid) {
      if (goToNewDay()) return;
      GameStatistics.statisCommonEvent(OPENED, 1);
      this.ad.play(undefined, false);
    } else {
      if (mgrMangHe.count === 0 && !_G.isGuiding) GameStatistics.statisCommonEvent(OPENED, 0);
      this.startAnim();
    }
  }

  // The magic circle.

  private startAnim() {
    if (this.phase !== 'waiting' || this.isClosing) return;
    this.phase = 'drawing';
    const { buttonOpenBox, buttonCancel, buttonClose, buttonAdvThank, circleNode } = this;
    for (const button of [buttonOpenBox, buttonCancel, buttonClose]) button.interactable = false;
    buttonAdvThank.node.visible = false;
    for (const { node } of [buttonOpenBox, buttonCancel]) fadeOut(node, BUTTONS.fade);
    circleNode.visible = true;
    playStampEffect(circleNode);
    mgrSound.playTalk('zlv_07');
    this.scheduleOnce(CIRCLE.stars, () => {
      playTurning(circleNode, CIRCLE.turn);
      this.createPoint();
      mgrGuide.sendMsgKey('SHOW_FAZHEN');
    });
  }
  private createPoint() {
    this.buttonClose.node.visible = true;
    this.buttonClose.interactable = true;
    const lines = new StarLines(
      this.centerNode,
      (star) => this.onJoined(star),
      () => this.onLineSuc(),
    );
    this.lines = lines;
    const at = ({ stageX: x, stageY: y }: PointerInput) => this.centerNode.globalToLocal({ x, y });
    followPointer(this.resNode, {
      press: (input) => lines.touchDown(at(input)),
      drag: (input) => lines.touchMove(at(input)),
      release: () => lines.touchUp(),
    });
  }
  private onJoined(star: XY) {
    mgrAlert.playParticleEffect('132', this.centerNode.localToGlobal({ x: star.x, y: star.y }), 1, 0.5);
    mgrSound.playSound('zlvsd_02');
    mgrGuide.sendMsgKey('LINE_SUC');
  }

  // The box opens.

  private onLineSuc() {
    this.phase = 'opening';
    this.lines!.burst();
    tween(this.circleNode, true)
      .delay(CIRCLE.glows)
      .to(CIRCLE.fade, { ...scaleTo(1.6), ...PROP.ALPHA0 }, OPTION.SINE_OUT)
      .start();
    this.buttonClose.interactable = false;
    const part = this.givePart();
    const itemNode = this.mangHe.getChild('itemNode');
    const player = this.own(new AnimatorFixedPlayer());
    player.addModelAnim(this.mangHe, MODEL_ANIM.MH_OPEN);
    player.once('COMPLETE', this, () => this.showPart(part, itemNode));
    player.play();
    if (itemNode) this.playEffectIn('134', itemNode);
    models.mGoal.commit('OPEN_BOX');
  }
  /** Gives the player the part before the box opens on the screen. */
  private givePart(): ItemInfo | null {
    const part = mgrMangHe.getRandomItem();
    if (!part) return null;
    _G.sendMsg('OPEN_MANG_HE_SUC');
    return models.mItem.give(part);
  }
  private showPart(part: ItemInfo | null, itemNode: Sprite3D | null | undefined) {
    if (!part) return this.close(true);
    const from = itemNode ? worldToScreen(this.camera, itemNode.transform.position) : _G.center;
    playItemJumpFromTo(part.itemId, from, { x: _G.centerX, y: _G.centerY + PRIZE_Y }, () => {
      mgrAlert.alertSingleItem(part, true, null, 0, () => this.scheduleOnce(COVERED, () => this.close(true)));
    });
  }

  // Giving up.

  override on_click_buttonClose() {
    this.closeWith(() => _G.sendMsg('MANG_HE_RESET'));
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
  on_click_buttonAdvThank() {
    if (db.cop.b_adv_thank_prompt !== 1) return this.on_click_buttonClose();
    const question = '看视频可以免费抽取盲盒哦，确定要放弃吗？';
    const draw = () => {
      this.buttonAdvThank.node.visible = false;
      this.buttonClose.node.visible = true;
      this.on_click_buttonOpenBox();
    };
    const giveUp = () => this.on_click_buttonClose();
    if (db.cop.b_adv_thank_prompt_tag === 1) mgrAlert.alertAdvDialog(this.ad, question, '', draw, '抽取', giveUp);
    else mgrAlert.alertDialog({ desc: question, confirm: draw, confirmText: '抽取', close: giveUp });
  }

  override dispose() {
    clearTween(this.mangHe);
    super.dispose();
    _G.sendMsg('OPEN_MANG_HE_FINISH');
  }
}

registry.PanelMangHeOpen = PanelMangHeOpen;
declare module '../../../core/registry' {
  interface Registry {
    PanelMangHeOpen: typeof PanelMangHeOpen;
  }
}
