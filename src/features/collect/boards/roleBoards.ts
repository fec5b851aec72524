/** Special rules for the chips of some characters, in the dialog that follows a game. */
import type { ContractIdx, StatisticsId } from '../../../contracts/rows';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import type { XY } from '../../../platform';

interface Rule {
  /** Statistics event: a chip was given here. The player's new number of chips is added. */
  readonly event?: StatisticsId;
  /** Set if the event does not say how the chip was paid for. */
  readonly isWayUnknown?: boolean;
  /** While the player has fewer chips than this, the next one is free. */
  readonly freeBelow?: number;
  /** The place of her picture, if it is not that of the view. */
  readonly place?: XY;
}
const RULES: Readonly<Record<number, Rule>> = {
  [ROLE.RQ]: { freeBelow: 1 },
  [ROLE.AYDR]: { event: 48011, freeBelow: 3 },
  [ROLE.ZSY]: { event: 48005, freeBelow: 1 },
  [ROLE.CGZ]: { event: 47005 },
  [ROLE.MJKC]: { event: 49007, isWayUnknown: true, freeBelow: Infinity },
  [ROLE.HJTGZ]: { event: 56000, isWayUnknown: true, freeBelow: Infinity, place: { x: -131, y: 9 } },
  [ROLE.GZKC]: { event: 58000, place: { x: -211, y: -19 } },
  [ROLE.LTWJ]: { event: 80008 },
  [ROLE.DaGZ]: { event: 81000 },
};
export const ruleOf = (idx: ContractIdx): Rule => RULES[idx] ?? {};

/** These characters have screens of their own, where the contract is made. */
const WITH_OWN_SCREEN: readonly ContractIdx[] = [ROLE.LJW, ROLE.RX, ROLE.TZZ, ROLE.ZY, ROLE.CGZ, ROLE.MJKC];
export const hasOwnScreen = (idx: ContractIdx) => WITH_OWN_SCREEN.includes(idx);

/**
 * The character of this edition. She can be called in the dialog itself, even if the player was collecting somebody
 * else.
 */
export function roleOfEdition(): ContractIdx | null {
  const editions = db.cop.b_version_open;
  if (!editions.includes(1)) return null;
  return editions.includes(3) ? ROLE.GZKC : ROLE.HJTGZ;
}
