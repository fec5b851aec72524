/** What a fate test gives besides its result. This depends on what the player is collecting. */
import type { ContractIdx, PartId, SuitId } from '../../../contracts/rows';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { ROLE_TEST_SUIT_ID } from '../../../data/constants/features';

type FateReward =
  | { readonly kind: 'chip'; readonly character: ContractIdx }
  | { readonly kind: 'part' }
  | { readonly kind: 'fragment' };

/** What the player has, and what she is collecting. */
export interface Collected {
  readonly character: ContractIdx | null | undefined;
  readonly suit: SuitId | null | undefined;
  readonly lacksChipsOf: (character: ContractIdx) => boolean;
  /** The parts of the suit that the player can still win. */
  readonly partsLeft: readonly PartId[];
  readonly fragments: number;
}

export const FRAGMENTS = 4;
const { DQQ, XJGZ, SSGZ, KY } = ROLEIDX_NAME_MAP;
/** The characters whose chips the test gives, in the order for a player who collects nothing. */
export const WON_HERE: readonly ContractIdx[] = [KY, SSGZ, XJGZ, DQQ];

/** First something for what the player is collecting. Null if the test has nothing more for her. */
export function rewardOf({ character, suit, lacksChipsOf, partsLeft, fragments }: Collected): FateReward | null {
  const part = (): FateReward | null => (partsLeft.length > 0 ? { kind: 'part' } : null);
  const fragment = (): FateReward | null => (fragments < FRAGMENTS ? { kind: 'fragment' } : null);
  const chip = (idx: ContractIdx): FateReward | null => (lacksChipsOf(idx) ? { kind: 'chip', character: idx } : null);

  const collected = () => {
    if (suit === SUITID_NAME_MAP.DQQ || suit === SUITID_NAME_MAP.SNQQ) return part();
    if (suit === ROLE_TEST_SUIT_ID) return fragment();
    return typeof character === 'number' && WON_HERE.includes(character) ? chip(character) : null;
  };
  const next = WON_HERE.find(lacksChipsOf);
  return collected() ?? (next === undefined ? (part() ?? fragment()) : chip(next));
}
