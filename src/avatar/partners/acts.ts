/** What two figures play together: the player's character with a partner, or a pair. */
import type { AnimationId, EffectId, ModelId, NpcId } from '../../contracts/rows';
import type { CpNpcFixedRow, CpNpcRow, NpcPairId, SceneClips } from '../../tables/partners';
import { type ActCamera, ANIM_IDX_TO_DATA, still } from './cameras';

/** A clip that plays once, and one that repeats after it. */
export type IntroAndLoop = readonly [intro: AnimationId, loop: AnimationId];

/** The player's character acts with a partner. */
export interface PartnerResult extends ActCamera {
  readonly npcId: NpcId;
  readonly npcBodyModelId: ModelId;
  readonly npcFaceModelId: ModelId;
  readonly npcHairModelId: ModelId;
  /**
   * Used only where `ACT_LOOKS` has no effect for the partner's intro clip.
   */
  readonly effectId: EffectId;
  readonly npcBodyAnimIds: IntroAndLoop;
  readonly npcFaceAnimIds: IntroAndLoop;
  readonly roleBodyAnimIds: IntroAndLoop;
  readonly roleFaceAnimIds: IntroAndLoop;
}
/** A boy (nan) and a girl (nv) act together. */
export interface PairResult extends ActCamera {
  readonly npcId: NpcPairId;
  readonly nanBodyModelId: ModelId;
  readonly nanFaceModelId: ModelId;
  readonly nanHairModelId: ModelId;
  readonly nvBodyModelId: ModelId;
  readonly nvFaceModelId: ModelId;
  readonly nvHairModelId: ModelId;
  readonly effectId: EffectId;
  readonly nanBodyAnimIds: IntroAndLoop;
  readonly nanFaceAnimIds: IntroAndLoop;
  readonly nvBodyAnimIds: IntroAndLoop;
  readonly nvFaceAnimIds: IntroAndLoop;
}
export type Result = PartnerResult | PairResult;
/**
 * Tells the two kinds apart by a key that only a pair has. The test is for the key, not its value,
 * so `pairResult` must always set `nanBodyModelId`, and a partner's result must never carry it.
 */
export const isPair = (result: Result): result is PairResult => 'nanBodyModelId' in result;

/**
 * Stands in for an act beyond the end of a camera table: it does not circle, and its offsets and
 * angles are all 0.
 */
const NO_CAMERA = still(0, 0, 0, 0, 0);

/**
 * Takes the intro and the loop at the same index, so act 1 gives `intros[1]` and `loops[1]`. The
 * fallback keeps both places filled when a row lists fewer clips than there are acts.
 */
const clipsOf = ([intros, loops]: SceneClips, act: number): IntroAndLoop => [intros[act] ?? '', loops[act] ?? ''];

/**
 * `act` counts from 0 and indexes the four clip lists and the camera table alike. Act 1 gets the
 * second clips and the camera with `cameraZ` 2.1; the table ends at act 5, so act 6 gets
 * `NO_CAMERA`.
 */
export const partnerResult = (row: Readonly<CpNpcRow>, act: number): PartnerResult => ({
  npcId: row.id,
  npcBodyModelId: row.bodyModelId,
  npcFaceModelId: row.faceModelId,
  npcHairModelId: row.hairModelId,
  effectId: row.effectId,
  npcBodyAnimIds: clipsOf(row.npcBodyAnimationIds, act),
  npcFaceAnimIds: clipsOf(row.npcFaceAnimationIds, act),
  roleBodyAnimIds: clipsOf(row.roleBodyAnimationIds, act),
  roleFaceAnimIds: clipsOf(row.roleFaceAnimationIds, act),
  ...(ANIM_IDX_TO_DATA.ROLE_NPC[act] ?? NO_CAMERA),
});
/**
 * Uses the pairs' own camera table, which reaches act 8. Act 0 is the one whose camera circles.
 */
export const pairResult = (row: Readonly<CpNpcFixedRow>, act: number): PairResult => ({
  npcId: row.id,
  nanBodyModelId: row.nanBodyModelId,
  nanFaceModelId: row.nanFaceModelId,
  nanHairModelId: row.nanHairModelId,
  nvBodyModelId: row.nvBodyModelId,
  nvFaceModelId: row.nvFaceModelId,
  nvHairModelId: row.nvHairModelId,
  effectId: row.effectId,
  nanBodyAnimIds: clipsOf(row.nanBodyAnimationIds, act),
  nanFaceAnimIds: clipsOf(row.nanFaceAnimationIds, act),
  nvBodyAnimIds: clipsOf(row.nvBodyAnimationIds, act),
  nvFaceAnimIds: clipsOf(row.nvFaceAnimationIds, act),
  ...(ANIM_IDX_TO_DATA.CP_NPC[act] ?? NO_CAMERA),
});
