/** What a magic circle calls: the colours decide on the partner, the cells on the dance. */
import type { ContractIdx } from '../../../../contracts/rows';
import { calcWheelTarget } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import type { DanceId } from '../../../../tables/dance';
import { drawFromCells } from '../pad/DancePad';

/** The player's own doll can always be drawn. All colours together share the rest of a hundred. */
const OWN_WEIGHT = 10;
const COLORS_WEIGHT = 90;

/** Draws the partner. A character who is listed under several of the colours comes more often. */
export function drawPartner(own: ContractIdx | null, colorIds: readonly number[]): ContractIdx | null {
  const called = colorIds.flatMap((colorId) => {
    const callable = db.get_dance_draw_color(colorId)?.contractIndexs ?? [];
    const weight = COLORS_WEIGHT / colorIds.length / callable.length;
    return callable.map((contractIndex) => ({ contractIndex, weight }));
  });
  const candidates = [{ contractIndex: own, weight: OWN_WEIGHT }, ...called];
  return calcWheelTarget(candidates, 'weight')?.contractIndex ?? own;
}

export const drawDance = (cells: readonly number[]): DanceId | null =>
  drawFromCells(cells, (cell) => db.get_dance_box_animation(cell)?.animationIds ?? []);
