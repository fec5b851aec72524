/** How three symbols lead to a partner or a couple, and to one of their scenes. */
import { type PairResult, type PartnerResult, pairResult, partnerResult } from '../../../avatar/partners/acts';
import type { ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type { CpItemId, CpNpcRow, CpTestNpcRow, CpTestRow } from '../../../tables/partners';
import { mgrRoleTest } from '../mgrRoleTest';

/** The scenes that a test can draw. Partners have two more, for developers. */
const PARTNER_ACTS = [0, 1, 2, 3] as const;
const PAIR_ACTS = [0, 1, 2, 3, 4, 5, 6, 7, 8] as const;

type Picks = readonly CpItemId[];

/** The first row that has the chosen symbols, in any order. */
const matching = <Row extends { readonly selectedItemIds: Picks }>(rows: Readonly<Record<string, Row>>, picks: Picks) =>
  Object.values(rows).find(({ selectedItemIds }) => mgrRoleTest.isArrDataEqual(selectedItemIds, picks));
export const calcNpc = (picks: Picks): CpTestRow | undefined => matching(db.get_cp_test_map(), picks);
export const calcNpcFixed = (picks: Picks): CpTestNpcRow | undefined => matching(db.get_cp_test_npc_map(), picks);

/**
 * Draws a partner and a scene. Partners who are the player's own character are left out, so that nobody meets herself.
 */
export function calcResult({ npcIds }: CpTestRow, character: ContractIdx | null): PartnerResult | null {
  const rows = db.get_cp_npc_map();
  const pool = npcIds.flatMap((id) => rows[id] ?? []);
  const row = randomOne(pool.filter((npc) => character === null || !npc.matchContractIndexs.includes(character)));
  return row && drawAct(row);
}
export function calcResultNpc({ fixedNpcIds }: CpTestNpcRow): PairResult | null {
  const id = randomOne(fixedNpcIds);
  return id === null ? null : pairAct(id);
}

/** One of the scenes of a partner. */
const drawAct = (row: Readonly<CpNpcRow>) => partnerResult(row, randomOne(PARTNER_ACTS));
export function partnerAct(id: number): PartnerResult | null {
  const row = db.get_cp_npc_map()[id];
  return row ? drawAct(row) : null;
}
export function pairAct(id: number): PairResult | null {
  const row = db.get_cp_npc_fixed_map()[id];
  return row ? pairResult(row, randomOne(PAIR_ACTS)) : null;
}
