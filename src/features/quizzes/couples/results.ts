/** How three picked symbols lead to a partner or a pair, and to one of their acts. */
import type { AnimationId, ContractIdx, EffectId, ModelId, NpcId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type {
  CpItemId,
  CpNpcFixedRow,
  CpNpcRow,
  CpTestNpcRow,
  CpTestRow,
  NpcPairId,
  SceneClips,
} from '../../../tables/partners';
import { mgrRoleTest } from '../mgrRoleTest';
import { type ActCamera, ANIM_IDX_TO_DATA } from './cameras';

/** A clip that plays once, and one that goes on after it. */
export type IntroAndLoop = readonly [intro: AnimationId, loop: AnimationId];

/** The player's character acts with a partner. */
export interface PartnerResult extends ActCamera {
  readonly npcId: NpcId;
  readonly npcBodyModelId: ModelId;
  readonly npcFaceModelId: ModelId;
  readonly npcHairModelId: ModelId;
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

/** The acts that a test can draw. Partners have two more, for developers. */
const PARTNER_ACTS = [0, 1, 2, 3];
const PAIR_ACTS = [0, 1, 2, 3, 4, 5, 6, 7, 8];
const NO_CAMERA: ActCamera = {
  bRotate: false,
  cameraX: 0,
  cameraY: 0,
  cameraZ: 0,
  cameraNodeEulerX: 0,
  cameraNodeEulerY: 0,
};

type Picks = readonly CpItemId[];

/** The first row whose symbols are the picked ones, in any order. */
const matching = <Row extends { readonly selectedItemIds: Picks }>(rows: Readonly<Record<string, Row>>, picks: Picks) =>
  Object.values(rows).find(({ selectedItemIds }) => mgrRoleTest.isArrDataEqual(selectedItemIds, picks));
export const calcNpc = (picks: Picks): CpTestRow | undefined => matching(db.get_cp_test_map(), picks);
export const calcNpcFixed = (picks: Picks): CpTestNpcRow | undefined => matching(db.get_cp_test_npc_map(), picks);

/** Draws a partner and an act. Nobody meets herself: partners who are the player's character stay away. */
export function calcResult({ npcIds }: CpTestRow, character: ContractIdx | null): PartnerResult | null {
  const rows = db.get_cp_npc_map();
  const pool = npcIds.flatMap((id) => rows[id] ?? []);
  const row = randomOne(pool.filter((npc) => character === null || !npc.matchContractIndexs.includes(character)));
  return row ? partnerResult(row, randomOne(PARTNER_ACTS)!) : null;
}
export function calcResultNpc({ fixedNpcIds }: CpTestNpcRow): PairResult | null {
  const id = randomOne(fixedNpcIds);
  const row = id === null ? undefined : db.get_cp_npc_fixed(id);
  return row ? pairResult(row, randomOne(PAIR_ACTS)!) : null;
}

const clipsOf = ([intros, loops]: SceneClips, act: number): IntroAndLoop => [intros[act] ?? '', loops[act] ?? ''];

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
