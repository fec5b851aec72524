/** What a magic circle calls in dance-with-me: the colours decide on the partner, the cells on the dance. */
import type { ContractIdx, NpcId } from '../../../../contracts/rows';
import { randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { db } from '../../../../data/tables/db';
import type { DanceWithMeId } from '../../../../tables/dance';
import { drawFromCells } from '../pad/DancePad';

/** This partner comes when nobody else can. He is also the only one who dances with the girl of dreams. */
const FAITHFUL: NpcId = 3;

export const isNewYearOpen = () => db.cop.b_version_open.includes(1);

/**
 * Draws a partner for a character. The more often the colours list somebody, the likelier she comes. No character meets
 * herself.
 */
export function drawPartner(dancer: ContractIdx | null, colorIds: readonly number[]): NpcId {
  if (dancer === ROLEIDX_NAME_MAP.MJKC) return FAITHFUL;
  const herself = dancer === null ? undefined : db.get_role_contract_db_map()[dancer]?.npcMapId;
  const called = colorIds.flatMap((colorId) => db.get_dance_with_me_color_map()[colorId]?.npcIds ?? []);
  return randomOne(called.filter((id) => id !== herself)) ?? FAITHFUL;
}

export const drawDuet = (cells: readonly number[]): DanceWithMeId | null =>
  drawFromCells(cells, (cell) => {
    const row = db.get_dance_with_me_box_animation_map()[cell];
    return (isNewYearOpen() ? row?.newAnimationIds : row?.animationIds) ?? [];
  });
