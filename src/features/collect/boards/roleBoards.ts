/** What is special about the chips of each character, in the dialog that follows a game. */
import type { ContractIdx, ItemId, StatisticsId } from '../../../contracts/rows';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';

interface Rule {
  /** Statistics event: a chip was given here. The number that she then has is added. */
  readonly event?: StatisticsId;
  /** The event does not tell how the chip was paid for. */
  readonly isWayUnknown?: boolean;
  /** While she has fewer chips than this, the next one is free. */
  readonly freeBelow?: number;
  /** With so many chips she is unlocked as soon as the board shows. */
  readonly unlockedAt?: number;
}
const RULES: Readonly<Record<number, Rule>> = {
  [ROLE.RQ]: { freeBelow: 1 },
  [ROLE.AYDR]: { event: 48011, freeBelow: 3 },
  [ROLE.YKF]: { unlockedAt: 6 },
  [ROLE.ZSY]: { event: 48005, freeBelow: 1, unlockedAt: 6 },
  [ROLE.CGZ]: { event: 47005 },
  [ROLE.MJKC]: { event: 49007, isWayUnknown: true, freeBelow: Infinity, unlockedAt: 6 },
  [ROLE.HJTGZ]: { event: 56000, isWayUnknown: true, freeBelow: Infinity, unlockedAt: 6 },
  [ROLE.GZKC]: { event: 58000, unlockedAt: 6 },
  [ROLE.LTWJ]: { event: 80008, unlockedAt: 6 },
  [ROLE.DaGZ]: { event: 81000, unlockedAt: 4 },
};
export const ruleOf = (idx: ContractIdx): Rule => RULES[idx] ?? {};

/** These characters have screens of their own, where the contract is made. */
const WITH_OWN_SCREEN: readonly ContractIdx[] = [ROLE.LJW, ROLE.RX, ROLE.TZZ, ROLE.ZY, ROLE.CGZ, ROLE.MJKC];
export const hasOwnScreen = (idx: ContractIdx) => WITH_OWN_SCREEN.includes(idx);

/** With each of her chips comes a part of her suit. */
const THUNDER_PARTS: readonly ItemId[] = ['18068', '19068', '21068', '22068', '23068', '24068'];
/** The dress that comes with the first chip. */
const FIRST_DRESS: ItemId = '13077';

/** What comes with the next chip, while the player has so many. */
export function giftWithChip(idx: ContractIdx, held: number): ItemId | undefined {
  if (idx === ROLE.LTWJ) return THUNDER_PARTS[held];
  return idx === ROLE.DaGZ && models.mItem.getItemCount(FIRST_DRESS) === 0 ? FIRST_DRESS : undefined;
}

/** The character of this edition: she can be called in the dialog itself, also when the player was after somebody else. */
export function roleOfEdition(): ContractIdx | null {
  const editions = db.cop.b_version_open;
  if (!editions.includes(1)) return null;
  return editions.includes(3) ? ROLE.GZKC : ROLE.HJTGZ;
}
