import type { AnimationId, PartId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { Mathf } from '../../core/tools/Mathf';
import { randomOne } from '../../core/tools/picks';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { timer } from '../../platform';
import type { AnimationFaceRow } from '../../tables/looks';
import { typeOf } from '../parts/outfits';
import { GlowingDoll } from './GlowingDoll';

/** The clips in which she stands with something in her hand. */
const HAND_IDLES: readonly AnimationId[] = [
  ANIMATION_DB_ID.shouchi_ip018_idle_fazhang01,
  ANIMATION_DB_ID.shouchi_ip018_idle_fazhang02,
  ANIMATION_DB_ID.shouchi_zyq_zyq_idle,
  ANIMATION_DB_ID.shouchi_yry_idle_yry,
  ANIMATION_DB_ID.shouchi_ip028_ip028_idle,
  ANIMATION_DB_ID.tzz_shuhuifu_shouchi02_idle,
  ANIMATION_DB_ID.shouchi_ip038_shouchi_ip038,
];
/** The clips in which the doll stands in the hub, with or without something in her hand. */
export const MAIN_IDLES: readonly AnimationId[] = [MODEL_ANIM.MAIN_IDLE, ...HAND_IDLES];

/** What follows when an animation ends. */
interface FollowUp {
  readonly id: AnimationId;
  readonly loop?: false;
  readonly fade?: number;
  /** The face goes on as it is, except for a blink within this many ms. */
  readonly blink?: number;
}
const followAll = (ended: readonly AnimationId[], followUp: FollowUp) =>
  Object.fromEntries(ended.map((id) => [id, followUp]));

/** No idle clip repeats by itself: each pass ends and sends its event. */
const FOLLOW_UPS: Readonly<Record<AnimationId, FollowUp>> = {
  ...followAll([MODEL_ANIM.IDLE1, MODEL_ANIM.IDLE2, MODEL_ANIM.ZJZ, MODEL_ANIM.SHOW01], {
    id: MODEL_ANIM.MAIN_IDLE,
    loop: false,
  }),
  [MODEL_ANIM.IDLE_T1]: { id: MODEL_ANIM.IDLE2 },
  [MODEL_ANIM.IDLE_T2]: { id: MODEL_ANIM.IDLE1 },
  ...followAll([...MAIN_IDLES, ANIMATION_DB_ID.guke_gk_idle01], {
    id: MODEL_ANIM.MAIN_IDLE,
    loop: false,
    fade: 0.1,
    blink: 1500,
  }),
  [MODEL_ANIM.LAOYU_IDLE]: { id: MODEL_ANIM.LAOYU_IDLE, loop: false, fade: 0.1, blink: 1800 },
  [MODEL_ANIM.HUFU_IDLE]: { id: MODEL_ANIM.HUFU_IDLE, loop: false, fade: 0.5, blink: 2800 },
  ...followAll(
    [
      MODEL_ANIM.HUFU_ZANTONG1,
      MODEL_ANIM.HUFU_ZANTONG2,
      MODEL_ANIM.HUFU_ZANTONG3,
      MODEL_ANIM.HUFU_WANCHENG,
      MODEL_ANIM.HUFU_ZAMAO_L,
      MODEL_ANIM.HUFU_ZAMAO_R,
    ],
    { id: MODEL_ANIM.HUFU_IDLE },
  ),
};

/** The clips of a tired doll; `pijuanAnimWeight` holds the chance of each. */
const TIRED: readonly AnimationId[] = [MODEL_ANIM.PIJUAN01, MODEL_ANIM.PIJUAN02, MODEL_ANIM.PIJUAN03];
/** The shortest and the longest time that the doll droops between two of them, in milliseconds. */
const DROOPING = [8000, 11000] as const;

/** The doll in motion: body and face each play clips, and when one ends, the doll goes on by herself. */
export abstract class LivingDoll extends GlowingDoll {
  static pijuanAnimWeight = [5, 0, 3];

  /** Loads clips of the body, with the faces that go with them. */
  static addClips(loader: ResLoader, ...clips: readonly AnimationId[]) {
    loader.addAnimationId(...clips);
    for (const clip of clips) loader.addAnimationId(...(db.get_animation_face_db_map()[clip]?.faceAnims ?? []));
  }

  /**
   * The owner of the timers for everything the doll plans to do. They are cancelled when she is told to play something.
   */
  private readonly plans = {};
  /** The animation that was asked for before the doll had loaded. Without a request she stands idle. */
  private remembered: { readonly id: AnimationId; readonly loop?: boolean } = { id: MODEL_ANIM.MAIN_IDLE, loop: false };
  /** The row of clips that the face repeats during the body's animation. */
  private faceRow: Readonly<AnimationFaceRow> | null = null;
  /** What her hand is closed around. */
  private inHand: ReturnType<typeof this.getShouChi>;
  /** Whether the doll is reacting to a tap or acting tired. She ignores other taps meanwhile. */
  protected isBusy = false;

  protected startMoving() {
    this.baseBody.on('Enter', this, this.onBodyAnimEnter);
    this.baseBody.on('Exit', this, this.onBodyAnimExit);
    this.baseFace.on('Exit', this, this.onFaceAnimExit);
    this.playAnimation(this.remembered.id, this.remembered.loop);
  }

  /**
   * Plays a clip, and `next` after it. Does nothing if the clip is already playing. Before the doll has loaded it
   * returns false, and the last clip asked for is played later.
   */
  playAnimation(id: AnimationId, loop?: boolean, next?: AnimationId | null, fade?: number, syncFace = true) {
    const ids = [this.withHandIdle(id)];
    if (next) ids.push(this.withHandIdle(next));
    return this.play(ids, loop, fade, syncFace);
  }
  /** Plays the clips in turn. With `loop`, those from the second on repeat. */
  playAnimations(ids: readonly AnimationId[], loop: boolean, fade?: number) {
    return this.play(ids, loop, fade, true);
  }
  private play(ids: readonly AnimationId[], loop: boolean | undefined, fade: number | undefined, syncFace: boolean) {
    const [id] = ids;
    if (id === undefined) return undefined;
    if (!this.isInit) {
      this.remembered = { id, loop };
      return false;
    }
    if (this.curBodyAnim === id) return undefined;
    this.stopAnimation();
    this.baseBody.playAnims(fade, ids, loop);
    if (syncFace) this.syncFaceAnim(id, loop);
    return true;
  }
  /** Plays a clip once. Afterwards she stands idle. */
  playOnce(id: AnimationId, fade?: number) {
    this.playAnimation(id, undefined, MODEL_ANIM.MAIN_IDLE, fade);
  }
  playIdle() {
    this.playAnimation(MODEL_ANIM.MAIN_IDLE, false);
  }
  /** The clip to play for this one: the part in the doll's hand may have an idle clip of its own. */
  private withHandIdle(id: AnimationId): AnimationId {
    const held = id === MODEL_ANIM.MAIN_IDLE && this.getShouChi();
    return (held && db.get_item_db(held.partId)?.idleAnim) || id;
  }

  playBodyAnim(id: AnimationId, fade?: number, loop?: boolean) {
    this.stopAnimation();
    if (this.isInit) this.baseBody.playAnim(id, fade, loop);
  }
  playFaceAnim(id: AnimationId, fade?: number, loop?: boolean) {
    this.stopAnimation();
    if (this.isInit) this.baseFace.playAnim(id, fade, loop);
  }
  playFaceAnims(first: AnimationId, second: AnimationId, fade?: number, loop?: boolean) {
    this.stopAnimation();
    this.faceRow = null;
    if (this.isInit) this.baseFace.playAnims(fade, [first, second], loop);
  }
  /** Makes her blink once. */
  playZaYang() {
    if (this.isInit) this.baseFace.playAnim(MODEL_ANIM.FACE_ZHAYAN, 0, false);
  }
  /** Cancels what the doll plans to do next. The clip that is playing goes on. */
  stopAnimation() {
    timer.clearAll(this.plans);
  }
  /** Lets the doll stand still while nobody sees her. */
  pauseAnim() {
    this.setSpeed(0);
    this.swingBones(false);
  }
  resumeAnim() {
    this.setSpeed(1);
    this.swingBones(true);
  }
  private setSpeed(speed: number) {
    if (this.isInit) for (const model of [this.baseFace, this.baseBody]) model.setSpeed(speed);
  }

  /** Runs `call` when the body's clip has ended, or when something else has taken its place. */
  whenOver(call: Done) {
    if (this.isInit) this.baseBody.whenOver(call);
    else call();
  }

  // The ids of the current clips. Each is "" once its clip has ended; those of the last clips stay.
  get curBodyAnim(): AnimationId {
    return this.isInit ? this.baseBody.curAnimationId : '';
  }
  get curFaceAnim(): AnimationId {
    return this.isInit ? this.baseFace.curAnimationId : '';
  }
  get lastBodyAnim(): AnimationId {
    return this.isInit ? this.baseBody.lastAnimationId : '';
  }
  get lastFaceAnim(): AnimationId {
    return this.isInit ? this.baseFace.lastAnimationId : '';
  }

  private later([from, to]: readonly [number, number], call: Done) {
    timer.once(Mathf.random(from, to), this.plans, call);
  }

  private onBodyAnimEnter(id: AnimationId) {
    this.event('Enter', id);
    this.checkSpeParts();
  }
  protected override onPartsChanged(_parts: readonly PartId[]) {
    this.checkSpeParts();
    // Each thing has its own way to stand with it.
    if (MAIN_IDLES.includes(this.curBodyAnim)) this.playIdle();
  }
  /** Her right arm keeps what she holds, whatever the rest of her does, unless she needs that hand for the clip. */
  private checkSpeParts() {
    const held = this.getShouChi();
    const row = db.get_special_part_anim_db_map()[held?.partId ?? ''];
    const inHand = row?.animIds.some((id) => id === this.baseBody.playing) ? held : undefined;
    const isNew = inHand !== this.inHand;
    this.inHand = inHand;
    if (isNew || !inHand) this.hideShouChi();
    if (isNew) this.baseBody.moveArm(db.get_item_db(inHand?.partId)?.idleAnim, () => this.showShouChi());
  }

  /** Starts what follows a clip before sending `Exit`, so that listeners find the next animation already running. */
  private onBodyAnimExit(id: AnimationId) {
    this.isBusy = false;
    if (TIRED.includes(id)) this.later(DROOPING, () => this.playPiJuan());
    // Perhaps something other than the doll's own clips has moved her until now. She goes on from where she was before.
    if (id === this.lastBodyAnim || !this.curBodyAnim) this.goOn(this.lastBodyAnim);
    this.event('Exit', id);
  }
  private goOn(ended: AnimationId) {
    const next = FOLLOW_UPS[ended];
    if (!next) return;
    const { id, loop, fade, blink } = next;
    this.playAnimation(id, loop, null, fade, blink === undefined);
    if (blink && this.curFaceAnim !== MODEL_ANIM.FACE_ZHAYAN) this.later([1, blink], () => this.playZaYang());
  }

  private syncFaceAnim(id: AnimationId, loop?: boolean) {
    const row = db.get_animation_face_db_map()[id];
    if (!row?.faceAnims.length) return;
    this.faceRow = row;
    this.playFaceOfRow(loop);
  }
  private playFaceOfRow(loop?: boolean) {
    const face = randomOne(this.faceRow?.faceAnims);
    if (face) this.baseFace.playAnim(face, 0.1, loop);
  }
  private onFaceAnimExit(id: AnimationId) {
    if (id !== this.lastFaceAnim) return;
    const pause = (this.faceRow?.deltaTime ?? 0) * 1000;
    if (pause) return this.later([pause * 0.5, pause * 1.5], () => this.playFaceOfRow());
    this.faceRow = null;
    if (id === MODEL_ANIM.FACE_ZHAYAN) this.baseFace.playAnim(MODEL_ANIM.FACE_IDLE01, 0.3, false);
    if (id === MODEL_ANIM.FACE_IDLE02) this.baseFace.playAnim(MODEL_ANIM.FACE_IDLE01);
  }

  /** Plays the change clip of the first new part whose type has one. */
  protected override playChangeAnim(changed: readonly PartId[]) {
    const [id] = changed.flatMap((partId) => db.get_part_type_db(typeOf(partId))?.changeAnimId ?? []);
    if (id === MODEL_ANIM.HUFU_IDLE) this.playAnimation(id);
    else if (id) this.playOnce(id);
  }

  /** Makes the doll act tired from time to time, until she is told to play something else. */
  playPiJuan(random = true) {
    if (this.isBusy) return;
    this.isBusy = true;
    const index = random ? Mathf.arrCircleRandom(LivingDoll.pijuanAnimWeight) : 0;
    this.playAnimation(TIRED[index]!, true, MODEL_ANIM.PIJUAN_IDLE);
  }
  protected override onDisable() {
    this.isBusy = false;
  }

  override destroy(withFiles = false) {
    this.stopAnimation();
    super.destroy(withFiles);
  }
}
