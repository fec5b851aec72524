/** What a magic circle brings: the colours call the partner, the cells the dance. */
import type { ContractIdx } from '../../../../contracts/rows';
import { Mathf } from '../../../../core/tools/Mathf';
import { calcWheelTarget, randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import type { DanceId } from '../../../../tables/dance';

/** The player's own doll always takes part in the lot. All colours together share the rest of a hundred. */
const OWN_WEIGHT = 10;
const COLOURS_WEIGHT = 90;
const CELLS = 9;

/** Draws the partner. Whoever stands under several of the colours comes more often. */
export function drawPartner(own: ContractIdx | null, colorIds: readonly number[]): ContractIdx | null {
  const called = colorIds.flatMap((colorId) => {
    const callable = db.get_dance_draw_color(colorId)?.contractIndexs ?? [];
    const weight = COLOURS_WEIGHT / colorIds.length / callable.length;
    return callable.map((contractIndex) => ({ contractIndex, weight }));
  });
  const candidates = [{ contractIndex: own, weight: OWN_WEIGHT }, ...called];
  return calcWheelTarget(candidates, 'weight')?.contractIndex ?? own;
}

/** Draws the dance from all that the cells list, or from a random cell when they list none. */
export function drawDance(cells: readonly number[]): DanceId | null {
  const dancesOf = (cell: number) => db.get_dance_box_animation(cell)?.animationIds ?? [];
  const dances = cells.flatMap(dancesOf);
  return randomOne(dances.length ? dances : dancesOf(Mathf.random(CELLS) - 1));
}
