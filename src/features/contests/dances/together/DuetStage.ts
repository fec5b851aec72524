import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../../avatar/npc/NpcAvatar';
import { ActPropModel } from '../../../../avatar/partners/ActPropModel';
import { ACT_LOOKS, COUPLET_PICTURES, coupletPicture } from '../../../../avatar/partners/actProps';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { appear, SPARK } from '../../../../avatar/showcase/sparkle';
import type { AnimationId, ContractIdx } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, tween } from '../../../../core/motion/tween';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../../data/constants/resourceIds';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { type Sprite3D, Vector3 } from '../../../../platform';
import type { DanceWithMeAnimRow } from '../../../../tables/dance';
import type { CpNpcRow } from '../../../../tables/partners';

const IDLES = [CLIP.tzzs_tz_idle02, CLIP.tzzs_tz_idle04] as const;
const DANCING_FACE: AnimationId = CLIP.face_zjm_face_dianji03;

type Npc = Readonly<CpNpcRow>;

/** Where the doll waits at first, where she comes from, and where the two stand before the dance. */
const PLACE = { comesFrom: -1.5, waits: -0.4, dances: 0.3, partner: -0.5 } as const;
const WAITS_TURNED = 40;
const STEPS_ASIDE = 0.4;

/** The clips of a boy and of a girl: how they wait, and how they unroll their couplet. */
const BOY = {
  idle: CLIP.zhaohuanwu_idle,
  couplet: [CLIP.nan_cpcj_01_intro, CLIP.nan_cpcj_01_idle],
} as const;
const GIRL = {
  idle: CLIP.nv_dance_idle_nv_dance_idle,
  couplet: [CLIP.nv_cpcj_01_intro, CLIP.nv_cpcj_01_idle],
} as const;
const HER_COUPLET = {
  body: [CLIP.role_cpcj_01_intro, CLIP.role_cpcj_01_idle],
  face: [CLIP.role_cpcj_01_lian_intro, CLIP.role_cpcj_01_lian_idle],
} as const;

/** The partner's face during a dance: the third of the clips that repeat. */
const faceOf = ({ npcFaceAnimationIds }: Npc) => npcFaceAnimationIds[1]?.[2];
const mannersOf = ({ bMan }: Npc) => (bMan ? BOY : GIRL);
const clipOf = ({ bMan }: Npc, { npcNanAnimId, npcNvAnimId }: Readonly<DanceWithMeAnimRow>) =>
  bMan ? npcNanAnimId : npcNvAnimId;

/** The player's doll and her partner in the 3D scene of dance-with-me. */
export class DuetStage {
  private doll: RoleAvatar | null = null;
  private partner: NpcAvatar | null = null;
  private couplet: ActPropModel | null = null;

  constructor(private readonly root: Sprite3D) {}

  static addDollRes(role: ContractIdx | null, loader: ResLoader) {
    loader.addAnimationId(...IDLES);
    mgrPart.addPartResList(mgrGame.lookOf(role), loader, true);
  }
  /** Loads what a partner, a dance and the couplets need. */
  static addDuetRes(npc: Npc, dance: Readonly<DanceWithMeAnimRow> | null, loader: ResLoader) {
    const { idle, couplet } = mannersOf(npc);
    NpcAvatar.addPreloadRes(loader, npc);
    loader.addParticleId(SPARK);
    loader.addAnimationId(idle, faceOf(npc), ...couplet, ...HER_COUPLET.body, ...HER_COUPLET.face);
    if (dance) {
      loader.addAnimationId(dance.avatarAnimId, dance.faceAnimId ?? DANCING_FACE, clipOf(npc, dance));
    }
    for (const { model, clips = [] } of ACT_LOOKS[couplet[0]]?.props ?? []) {
      loader.addModelId(model);
      loader.addAnimationId(...clips);
    }
    loader.addModelId(MODEL.chunlian);
    loader.addAnimationId(CLIP.chunlian_chunlian);
    for (const number of COUPLET_PICTURES) loader.addTexture2D(coupletPicture(number));
  }

  // The doll.

  /** Dresses the doll as this character, and makes her wait. */
  showDoll(role: ContractIdx | null) {
    const outfit = mgrGame.lookOf(role);
    const idle = randomOne(IDLES);
    if (this.doll?.isInit) this.doll.dress(outfit);
    else {
      const place = this.doll?.transform.localPositionX ?? PLACE.waits;
      this.doll?.destroy();
      this.doll = this.root.addChild(new RoleAvatar(outfit));
      this.doll.transform.localPosition = new Vector3(place, 0, 0);
      this.doll.transform.localRotationEuler = new Vector3(0, WAITS_TURNED, 0);
    }
    this.doll.playAnimation(idle, true);
    this.doll.playZaYang();
  }
  /** The doll comes in from the left. */
  dollEnters() {
    const { transform } = this.doll!;
    transform.localPositionX = PLACE.comesFrom;
    tween(transform, true).delay(0.6).to(0.5, { localPositionX: PLACE.waits }).start();
  }

  // The partner.

  /** The doll moves aside, and the partner appears beside her. */
  callPartner(npc: Npc) {
    if (this.doll) {
      const aside = { localPositionX: PLACE.dances, localRotationEulerY: 0 };
      tween(this.doll.transform, true).to(STEPS_ASIDE, aside, OPTION.SINE_OUT).start();
    }
    this.partner = this.root.addChild(NpcAvatar.of(npc));
    this.partner.transform.localPosition = new Vector3(PLACE.partner, 0, 0);
    appear(this.partner);
    this.partner.playAnimations([mannersOf(npc).idle], faces(npc, 1), false);
  }
  private placeDoll(x: number) {
    if (!this.doll) return;
    this.doll.transform.localPosition = new Vector3(x, 0, 0);
    this.doll.transform.localRotationEuler = new Vector3(0, 0, 0);
  }

  /** Makes the two dance this many times. */
  dance(npc: Npc, dance: Readonly<DanceWithMeAnimRow>, times: number) {
    const { doll, partner } = this;
    this.placeDoll(PLACE.dances);
    doll?.playAnimations(repeated(dance.avatarAnimId, times), false, 0);
    doll?.playFaceAnim(dance.faceAnimId ?? DANCING_FACE, 0, true);
    partner?.playAnimations(repeated(clipOf(npc, dance), times), faces(npc, times), false, 0);
  }

  /** The two unroll couplets with the same wish. */
  showCouplets(npc: Npc) {
    const { doll, partner } = this;
    const wish = randomOne(COUPLET_PICTURES);
    const { couplet } = mannersOf(npc);
    this.placeDoll(0);
    doll?.playAnimations(HER_COUPLET.body, true, 0);
    doll?.playFaceAnims(...HER_COUPLET.face, 0, true);
    doll?.playChunLian(true, wish);
    if (!partner) return;
    partner.transform.localPosition = new Vector3(0, 0, 0);
    partner.playAnimations(couplet, faces(npc, 1), true, 0);
    const prop = ACT_LOOKS[couplet[0]]?.props[0];
    if (prop) this.couplet = new ActPropModel(prop, partner.body, this.root, coupletPicture(wish));
  }

  dispose() {
    this.couplet?.dispose();
    this.partner?.destroy();
    this.doll?.destroy();
  }
}

const repeated = (clip: AnimationId, times: number) => Array<AnimationId>(times).fill(clip);
function faces(npc: Npc, times: number) {
  const face = faceOf(npc);
  return face ? repeated(face, times) : [];
}
