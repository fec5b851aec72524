/*
 * Stages the figures, the gift box and the lights in the panel's 3D scene, while the panel decides
 * when each act happens. The usual path is enter, bringBox, openBox, dress, clear and then dance,
 * with rejoice or beSad as reactions. The role's contract type decides whether a spirit takes
 * part; if so, the dancer is the player's current character, who arrives only with the box. Acts
 * of the dancer go through act, which cancels any step still waiting in plans. Other delays run on
 * the panel's own timer and are not cancelled by a new act.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { AnimationId, ContractIdx, ModelId, PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP, EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { isHuman } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { timer, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import { CONTRACT_TYPE } from '../../../tables/roles';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';

/** The whole guardian is visible above the card with the next sign. Above two there must be room for a bubble. */
const CAMERA = { one: 29, two: 34, place: new Vector3(0.06, 0.73, 5.68), turn: new Vector3(-6, 0, 0) };
const FLASH = EFFECT_DB_ID['83_e_once_flash_01'];
const GLOW = EFFECT_DB_ID['83_e_once_glow_01'];

/** Where the figures stand: a guardian alone, or the player's character beside a spirit. */
const ALONE = {
  guardian: new Vector3(0.04, -0.44, 0.58),
  box: new Vector3(0, -0.48, 0.66),
  light: new Vector3(0.05, 0.65, 1.2),
};
const BESIDE_SPIRIT = {
  character: new Vector3(-0.18, -0.58, -0.24),
  characterTurn: 15,
  spirit: new Vector3(0.28, -0.54, 0.04),
  spiritTurn: new Vector3(-4, -15, 0),
  box: new Vector3(0.16, -0.32, 1.3),
  light: new Vector3(0.21, 0.85, 2),
};
const MIDDLE_X = 0.05;

interface Spirit {
  /**
   * The order matters, because the ids are spread into the NpcAvatar constructor.
   */
  readonly models: readonly [body: ModelId, face: ModelId, hair: ModelId];
  readonly face: AnimationId;
}
const FIRE: Spirit = { models: ['body_npc12', 'face_npc12', 'toufa_npc12'], face: MODEL_ANIM.NPC_FACE_IDLE_HQY };
const WATER: Spirit = { models: ['body_npc01', 'face_npc01', 'toufa_npc01'], face: MODEL_ANIM.NPC_FACE_IDLE_SQY };

/** Seconds. */
const TIME = { boxComes: 1.5, lightEnds: 3, spiritGoes: 2, step: 0.5, rejoices: 4, dance: 4, comesNear: 1 };
const BLINK = 3;

/**
 * The clips this class plays on the dancer and on the box. A clip newly used there belongs in this
 * list too, so that it is loaded beforehand; dance gets its clip from the caller.
 */
const GUARDIAN_CLIPS = [
  CLIP.guke_zoujinlai,
  CLIP.idle_ningheng_idle01,
  CLIP.jinchang_jinchang,
  CLIP.xingzuo01_idle_xingzuo,
  CLIP.xingzuo01_kai_xingzuo,
  CLIP.xingzuo_lihe_idle_xingzuo,
  CLIP.xingzuo_lihe_kai_xingzuo,
  CLIP.xz_gaoxin_gaoxin,
  CLIP.xz_nanguo_nanguo,
  CLIP.guke_gk_idle01,
  CLIP.qidai_qidai_idle01,
];
/**
 * Loaded only when a spirit takes part. The last clip is for the player's character, who waits in
 * it beside the spirit.
 */
const SPIRIT_CLIPS = [
  CLIP.jinchang_nan_jinchang,
  CLIP.jinchang_nan_jc_idle,
  CLIP.jinchang_nan_shifa,
  CLIP.xingzuo01_nan_idle_xingzuo,
  CLIP.xingzuo01_nan_kai_xingzuo,
  CLIP.lichang_nan_lichang,
  CLIP.guke_daiji01,
];

/**
 * Gives null for a null role, a missing row or any other contract type, and then the guardian
 * performs alone.
 */
const spiritOf = (role: ContractIdx | null): Spirit | null => {
  const type = db.get_role_contract_db(role)?.type;
  if (type === CONTRACT_TYPE.firePower) return FIRE;
  return type === CONTRACT_TYPE.waterPower ? WATER : null;
};

/**
 * The 3D scene of the star signs' show. A guardian dances herself; a spirit only brings the box, and then the player's
 * own character comes to dance.
 */
export class GuardianShow {
  private readonly spirit: Spirit | null;
  /** The character who wears the lucky dress and dances. */
  private avatar: RoleAvatar | null = null;
  /**
   * Set by enter and emptied as soon as the spirit starts to leave, so hasSpirit turns false
   * before the model is gone.
   */
  private npcAvatar: NpcAvatar | null = null;
  private lihe: GModel | null = null;
  private readonly effects: Particle[] = [];
  /** The owner of the timer for the dancer's next act. Each new order cancels it. */
  private readonly plans = {};

  static addPreloadRes(loader: ResLoader, guardian: ContractIdx | null) {
    const spirit = spiritOf(guardian);
    // Must match the choice made in enter and bringBox: beside a spirit it is the current
    // character whose look is needed, not the guardian's.
    const dancer = spirit ? mgrGame.contractIndex : guardian;
    mgrPart.addPartResList(mgrGame.lookOf(dancer), loader, true);
    loader.addAnimationId(...GUARDIAN_CLIPS, ...(spirit ? SPIRIT_CLIPS : []));
    loader.addParticleId(FLASH, GLOW);
    loader.addModelId(MODEL_DB_ID.lihe, ...(spirit?.models ?? []));
    loader.addAnimationId(spirit?.face);
  }

  constructor(
    private readonly panel: PanelBase3D,
    private readonly guardian: ContractIdx | null,
  ) {
    this.spirit = spiritOf(guardian);
    const fieldOfView = fieldOfViewFor(this.spirit ? CAMERA.two : CAMERA.one);
    panel.createScene3DBack(1, fieldOfView, CAMERA.place, CAMERA.turn);
    panel.createScene3DEffect();
    // Runs from the start, although the avatar comes later. Until then the call does nothing.
    panel.schedule(BLINK, () => this.avatar?.playZaYang());
  }
  private get root() {
    return this.panel.scene3DBack.root;
  }
  get hasSpirit() {
    return this.npcAvatar !== null;
  }

  /** The guardian walks in, or the spirit floats in. */
  enter() {
    // With a null guardian there is no spirit either, and the stage stays empty.
    if (this.spirit) this.initNpcAvater(this.spirit);
    else if (this.guardian !== null) {
      this.initAvatar(this.guardian, ALONE.guardian, 0, CLIP.guke_zoujinlai, CLIP.idle_ningheng_idle01);
    }
  }
  /**
   * The clips start in the avatar's callback. If the contract has no row, no avatar is made, and
   * later acts of the dancer do nothing.
   */
  private initAvatar(idx: ContractIdx, place: Vector3, turn: number, ...clips: readonly [AnimationId, AnimationId]) {
    const row = db.get_role_contract_db(idx);
    if (!row) return;
    const avatar = new RoleAvatar(mgrGame.lookOf(idx), (loaded) => loaded.playAnimations(clips, true, 0), isHuman(row));
    avatar.transform.localPosition = place;
    avatar.transform.localRotationEuler = new Vector3(0, turn, 0);
    this.avatar = this.root.addChild(avatar);
  }
  private initNpcAvater({ models }: Spirit) {
    const npc = this.root.addChild(new NpcAvatar(...models));
    this.npcAvatar = npc;
    npc.transform.localPosition = BESIDE_SPIRIT.spirit;
    npc.transform.localRotationEuler = BESIDE_SPIRIT.spiritTurn;
    this.actSpirit([CLIP.jinchang_nan_jinchang, CLIP.jinchang_nan_jc_idle], 0);
  }
  /** The last clip repeats until the next act. */
  private actSpirit(clips: readonly AnimationId[], fade?: number) {
    // Has no effect once npcAvatar is empty, so nothing can interrupt the clip with which the
    // spirit leaves.
    if (this.spirit) this.npcAvatar?.playAnimations(clips, [this.spirit.face], true, fade);
  }

  /** The gift box appears. `come` runs when it can be opened. */
  bringBox(come: Done) {
    // Beside a spirit, the dancer walks in only now, while the spirit conjures. A lone guardian is
    // already on stage and just changes her clips.
    if (this.spirit) {
      const { character, characterTurn } = BESIDE_SPIRIT;
      if (mgrGame.contractIndex !== null) {
        this.initAvatar(mgrGame.contractIndex, character, characterTurn, CLIP.guke_zoujinlai, CLIP.guke_daiji01);
      }
      this.actSpirit([CLIP.jinchang_nan_shifa, CLIP.xingzuo01_nan_idle_xingzuo]);
    } else this.act(CLIP.jinchang_jinchang, CLIP.xingzuo01_idle_xingzuo);
    const { box, light } = this.spirit ? BESIDE_SPIRIT : ALONE;
    this.playEffect(GLOW, light);
    // The glow starts at once, the flash hides the box's arrival at 1.5 seconds, and both lights
    // go back to the pool at 3 seconds. `come` runs after addBox, so openBox finds a box to
    // animate.
    this.panel.scheduleOnce(TIME.boxComes, () => {
      this.playEffect(FLASH, light);
      this.addBox(box);
      come();
    });
    this.panel.scheduleOnce(TIME.lightEnds, () => this.removeEffects());
  }
  private addBox(place: Vector3) {
    // One box serves the whole show, even after it is hidden.
    if (this.lihe) return;
    this.lihe = this.panel.takeFromPool(GModel, MODEL_DB_ID.lihe);
    this.lihe.setParent(this.root);
    this.lihe.setPosition(place);
    this.lihe.playAnim(CLIP.xingzuo_lihe_idle_xingzuo, 0, true);
  }
  openBox() {
    this.lihe?.playAnim(CLIP.xingzuo_lihe_kai_xingzuo, 0.1, false);
    this.actSpirit([CLIP.xingzuo01_nan_kai_xingzuo, CLIP.xingzuo01_nan_idle_xingzuo]);
  }
  hideBox() {
    this.lihe?.hide();
  }

  /** The dancer puts on the lucky part, with a light. */
  dress(partId: PartId) {
    const { avatar } = this;
    // Without a loaded avatar, neither the part nor the clips are applied.
    if (!avatar?.isInit) return;
    avatar.setParts([partId], false, () => avatar.showLuckyPartEffect());
    this.act(CLIP.xingzuo01_kai_xingzuo, CLIP.xz_gaoxin_gaoxin, CLIP.xingzuo01_idle_xingzuo);
  }
  /** Box and spirit leave, and the dancer has the stage to herself. */
  clear() {
    this.hideBox();
    this.npcAvatarout();
    // The pause is kept in plans, so any act within this half second cancels the step forward as
    // well.
    this.plan(TIME.step, () => this.stepForward());
  }
  private stepForward() {
    const { avatar } = this;
    if (!avatar) return;
    // The character walks one metre per second.
    const { transform } = avatar;
    // The distance in metres is also the time in seconds. From -0.18 to 0.05 takes 0.23 seconds; a
    // lone guardian at 0.04 would need 0.01, which is raised to 0.05. The lower bound also covers
    // a dancer who stands right of the middle, where the difference is negative.
    const seconds = Math.max(0.05, MIDDLE_X - transform.localPositionX);
    tween(transform, true).to(seconds, { localPositionX: MIDDLE_X, localRotationEulerY: 0 }).start();
    // Narrows the view from two figures to one. For a lone guardian it already has this width.
    tween(this.panel.camera)
      .to(TIME.comesNear, { fieldOfView: fieldOfViewFor(CAMERA.one) })
      .start();
    this.plan(TIME.rejoices, () => this.act(CLIP.guke_gk_idle01));
  }
  private npcAvatarout() {
    const npc = this.npcAvatar;
    if (!npc) return;
    // The clip must start before the field is emptied, as actSpirit works through that field. The
    // local `npc` keeps the model reachable until it is destroyed two seconds later.
    this.actSpirit([CLIP.lichang_nan_lichang]);
    this.npcAvatar = null;
    this.panel.scheduleOnce(TIME.spiritGoes, () => npc.destroy());
  }

  /** The character dances. `danced` runs at the end. */
  dance(clip: AnimationId | null, danced: Done) {
    // Without a clip the dancer goes on with her current one, and `danced` still runs after four
    // seconds.
    if (clip) this.act(clip);
    this.panel.scheduleOnce(TIME.dance, () => {
      this.act(CLIP.qidai_qidai_idle01);
      danced();
    });
  }
  rejoice() {
    this.act(CLIP.xz_gaoxin_gaoxin, CLIP.guke_gk_idle01);
  }
  beSad() {
    this.act(CLIP.xz_nanguo_nanguo, CLIP.guke_gk_idle01);
  }

  /** Plays these clips. The last one repeats. */
  private act(...clips: readonly AnimationId[]) {
    // A waiting step would otherwise cut in: the idle clip planned by stepForward could end a
    // dance that began within those four seconds.
    timer.clearAll(this.plans);
    this.avatar?.playAnimations(clips, true);
  }
  private plan(seconds: number, call: Done) {
    // The timer counts in milliseconds, so 0.5 becomes 500. `plans` serves only as the key by
    // which clearAll finds these calls.
    timer.once(seconds * 1000, this.plans, call);
  }

  private playEffect(id: typeof FLASH | typeof GLOW, place: Vector3) {
    const effect = _G.poolManager.get(Particle, id);
    this.effects.push(effect);
    effect.play(place, 0, 0, this.root);
  }
  private removeEffects() {
    // splice(0) empties the list as it hands the effects over, so a second call cannot put the
    // same effect into the pool twice.
    for (const effect of this.effects.splice(0)) _G.poolManager.put(effect);
  }

  /**
   * If the show ends before the lights are over, they return to the pool here. Clearing the plans
   * keeps a waiting step from moving the dancer afterwards.
   */
  dispose() {
    timer.clearAll(this.plans);
    this.removeEffects();
  }
}
