/*
 * Preloads and stages an act for two figures under one scene root. `addPreloadRes` and `play` both
 * branch on `isPair` and both look up props and effects in `ACT_LOOKS` by intro clip, so a change
 * to one side needs its match in the other. `play` adds the figures, starts their clips, hands out
 * the props and then starts the act's effect and the magic circle. Props and effects are collected
 * in two lists, from which `dispose` releases them.
 */
import type { EffectId, ModelId } from '../../contracts/rows';
import type { PartMap } from '../../contracts/shared';
import { _G } from '../../core/_G';
import type { ResLoader } from '../../core/load/ResLoader';
import { Mathf } from '../../core/tools/Mathf';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../data/constants/resourceIds';
import type { Sprite3D } from '../../platform';
import { Particle } from '../../render/models/Particle';
import { RoleAvatar } from '../doll/RoleAvatar';
import { NpcAvatar } from '../npc/NpcAvatar';
import { mgrPart } from '../parts/mgrPart';
import { GroundShadow } from '../showcase/GroundShadow';
import { ActPropModel } from './ActPropModel';
import { ACT_LOOKS, COUPLET_PICTURES, coupletPicture, UNROLLS_COUPLET } from './actProps';
import { type IntroAndLoop, isPair, type PairResult, type PartnerResult, type Result } from './acts';

const MAGIC_CIRCLE: EffectId = '171';

/** The two figures of an act in a 3D scene, with what they hold and the effects around them. */
export class ActCast {
  private readonly props: ActPropModel[] = [];
  private readonly effects: Particle[] = [];

  constructor(private readonly root: Sprite3D) {}

  static addPreloadRes(loader: ResLoader, result: Result, outfit: PartMap = mgrPart.partsWear) {
    if (isPair(result)) addPair(loader, result);
    else addPartner(loader, result, outfit);
    loader.addParticleId(MAGIC_CIRCLE);
  }

  /** `outfit` belongs to the player's character, who acts with partners only, not with a pair. */
  play(result: Result, outfit: PartMap = mgrPart.partsWear) {
    // The boy's or the partner's intro chooses the effect; the girl's and the player's are not
    // consulted. An intro listed with '244' plays that one, while an intro that is unlisted, or
    // listed without an effect, falls back to `result.effectId`.
    const intro = isPair(result) ? result.nanBodyAnimIds[0] : result.npcBodyAnimIds[0];
    if (isPair(result)) this.playPair(result);
    else this.playPartner(result, outfit);
    this.playEffect(ACT_LOOKS[intro]?.effect ?? result.effectId);
    this.playMagicCircle();
  }
  playMagicCircle() {
    this.playEffect(MAGIC_CIRCLE);
  }

  private playPartner(result: PartnerResult, outfit: PartMap) {
    // The two couplets show different pictures.
    const couplets = [...COUPLET_PICTURES];
    // Shuffles the copy in place, so the shared `COUPLET_PICTURES` keeps its order. An outcome of
    // [2, 3, 1] gives 1 to the first `pop` and 3 to the second, so the pictures differ whether the
    // role's ready callback or the partner's `act` draws first.
    Mathf.shuffle(couplets);
    const { roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds } = result;
    const role = this.root.addChild(new RoleAvatar(outfit));
    GroundShadow.below(role);
    role.whenReady(() => {
      role.playAnimations(roleBodyAnimIds, true, 0);
      role.playFaceAnims(...roleFaceAnimIds, 0, true);
      if (roleBodyAnimIds[0] === UNROLLS_COUPLET) role.playChunLian(true, couplets.pop());
    });
    const npc = this.addNpc(result.npcBodyModelId, result.npcFaceModelId, result.npcHairModelId);
    this.act(npc, npcBodyAnimIds, npcFaceAnimIds, couplets.pop());
  }
  /**
   * Passes no couplet to `act`, so a scroll held by a pair is given no picture here.
   */
  private playPair(result: PairResult) {
    const boy = this.addNpc(result.nanBodyModelId, result.nanFaceModelId, result.nanHairModelId);
    const girl = this.addNpc(result.nvBodyModelId, result.nvFaceModelId, result.nvHairModelId);
    this.act(boy, result.nanBodyAnimIds, result.nanFaceAnimIds);
    this.act(girl, result.nvBodyAnimIds, result.nvFaceAnimIds);
  }
  private addNpc(body: ModelId, face: ModelId, hair: ModelId) {
    const npc = this.root.addChild(new NpcAvatar(body, face, hair));
    GroundShadow.below(npc);
    return npc;
  }
  private act(npc: NpcAvatar, body: IntroAndLoop, face: IntroAndLoop, couplet?: (typeof COUPLET_PICTURES)[number]) {
    npc.playAnimations(body, face);
    for (const prop of ACT_LOOKS[body[0]]?.props ?? []) {
      // Stays undefined unless the prop is a scroll and a number was drawn. The numbers start at
      // 1, so the truth test drops none of them: 2 becomes `res/texture/other/duilian_02.png`.
      const picture = prop.isCouplet && couplet && coupletPicture(couplet);
      this.props.push(new ActPropModel(prop, npc.body, this.root, picture));
    }
  }
  private playEffect(id: EffectId) {
    // Comes from the pool, so it has to be in `effects` for `dispose` to put it back.
    const effect = _G.poolManager.get(Particle, id);
    this.effects.push(effect);
    effect.setParent(this.root);
    effect.play();
  }

  /**
   * The figures are in neither list: they stay under `root` after this call.
   */
  dispose() {
    for (const prop of this.props) prop.dispose();
    for (const effect of this.effects) _G.poolManager.put(effect);
  }
}

function addClips(loader: ResLoader, ...clips: readonly IntroAndLoop[]) {
  loader.addAnimationId(...clips.flat());
}
/** The props and the effect of an act, by the clip that starts it. */
function addLook(loader: ResLoader, intro: string, effect?: EffectId) {
  const look = ACT_LOOKS[intro];
  for (const { model, clips = [] } of look?.props ?? []) {
    loader.addModelId(model);
    loader.addAnimationId(...clips);
  }
  // Without `effect` nothing is loaded, even if the look names one. The girl's call leaves it out
  // because `play` takes a pair's effect from the boy's intro.
  if (effect) loader.addParticleId(look?.effect ?? effect);
}
function addPartner(loader: ResLoader, result: PartnerResult, outfit: PartMap) {
  const { roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds } = result;
  mgrPart.addPartResList(outfit, loader, true);
  loader.addModelId(result.npcBodyModelId, result.npcFaceModelId, result.npcHairModelId);
  addClips(loader, roleBodyAnimIds, roleFaceAnimIds, npcBodyAnimIds, npcFaceAnimIds);
  addLook(loader, npcBodyAnimIds[0], result.effectId);
  if (roleBodyAnimIds[0] !== UNROLLS_COUPLET) return;
  loader.addModelId(MODEL_DB_ID.chunlian);
  loader.addAnimationId(ANIMATION_DB_ID.chunlian_chunlian);
  // Loads all three pictures, because the draw happens later, in `playPartner`.
  for (const number of COUPLET_PICTURES) loader.addTexture2D(coupletPicture(number));
}
function addPair(loader: ResLoader, result: PairResult) {
  loader.addModelId(result.nanBodyModelId, result.nanFaceModelId, result.nanHairModelId);
  loader.addModelId(result.nvBodyModelId, result.nvFaceModelId, result.nvHairModelId);
  const { nanBodyAnimIds, nanFaceAnimIds, nvBodyAnimIds, nvFaceAnimIds } = result;
  addClips(loader, nanBodyAnimIds, nanFaceAnimIds, nvBodyAnimIds, nvFaceAnimIds);
  addLook(loader, nanBodyAnimIds[0], result.effectId);
  addLook(loader, nvBodyAnimIds[0]);
}
