/** The rules of the life story: which choices fall together, and how a life ends. */
import type { SpineId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { SMTTZZ_CONTRACT_IDX } from '../../../data/constants/features';
import { db } from '../../../data/tables/db';
import { isChipOfferDue, noteChipOffer } from '../../../hub/chips/dueOffers';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { ZhenzhenLifeEndingRow, ZhenzhenLifeItemRow } from '../../../tables/arcade';
import { SAVED } from './saved';

/** The girl whose life is told. */
export const GIRL: SpineId = 'q_tanzhenzhensuo';

/** How many choices a life has. */
export const DROPS = 6;

/** Each drop has one choice from each of two lists. There are three pairs of lists, and each is used twice. */
const PAIRS = [
  [
    [1, 2, 3, 4],
    [5, 6, 7, 8],
  ],
  [
    [9, 10, 11, 12],
    [13, 14, 15, 16],
  ],
  [
    [17, 18, 19, 20],
    [21, 22, 23, 24],
  ],
] as const;
/** The two lists for a drop, 1 to 6. */
export const pairOf = (drop: number) => PAIRS[(drop - 1) % PAIRS.length]!;

export type Choice = Readonly<ZhenzhenLifeItemRow>;
/** Draws what falls on the left and on the right. */
export function drawChoices(drop: number): [left: Choice, right: Choice] {
  const draw = (ids: readonly number[]) => db.get_zhenzhen_life_item_db(randomOne(ids))!;
  const [one, other] = pairOf(drop);
  const drawn: [Choice, Choice] = [draw(one), draw(other)];
  return Mathf.trueOrFalse() ? drawn : [drawn[1], drawn[0]];
}

/** Points by category. A category is missing if nothing was caught for it. */
type LifeScores = Readonly<Record<string, number>>;
type Ending = Readonly<ZhenzhenLifeEndingRow>;

/** The index of the ending for all lives that fit no other. */
const FALLBACK = 4;

export function endingOf(endings: readonly Ending[], scores: LifeScores = {}): Ending | undefined {
  const isIn = (category: number, least: number, most: number) => {
    const score = scores[category] ?? 0;
    return least <= score && score <= most;
  };
  const found = endings.find(
    ({ min1, max1, min2, max2, min3, max3 }) => isIn(1, min1, max1) && isIn(2, min2, max2) && isIn(3, min3, max3),
  );
  return found ?? endings[FALLBACK];
}

const seenEndings = () =>
  db
    .get_zhenzhen_life_ending_db_arr()
    .map(({ id }) => mgrGame.getZhenzhenLifeEndingData(id))
    .filter(({ bShow }) => bShow);
/** How many endings the player has seen, and how many there are. */
export const countEndings = () => `${seenEndings().length}/${db.get_zhenzhen_life_ending_db_arr().length}`;
/** How many of them have a reward that she has not taken yet. */
export const countRewards = () => seenEndings().filter(({ bReward }) => !bReward).length;

/** Ends a life, and notes its ending and its chip. The card waits until the player has scratched it open. */
export function endLife(scores: LifeScores) {
  const ending = endingOf(db.get_zhenzhen_life_ending_db_arr(), scores);
  if (!ending) return;
  const { id } = ending;
  FileRecord.setData(SAVED.life_card_due, { id, isNew: !mgrGame.getZhenzhenLifeEndingData(id).bShow });
  mgrGame.markZhenzhenLifeEndingShow(id);
  noteChipOffer(SMTTZZ_CONTRACT_IDX);
}
/** Opens the waiting card, and returns whether there is one. */
export function openLifeCard(fOnCloseCall?: Done): boolean {
  const card = FileRecord.getData(SAVED.life_card_due);
  if (!card) return false;
  mgrAlert.openPanelLoading('PanelZhenZhenLifeEnd', { ...card, fOnCloseCall }, null, () => fOnCloseCall?.());
  return true;
}
/** Opens what the player has not seen yet of the lives that she has told: the card, or else the offer of a chip. */
export function openWaiting() {
  if (openLifeCard() || !isChipOfferDue(SMTTZZ_CONTRACT_IDX)) return;
  mgrAlert.openPanelLoading('PanelZhenzhenLifeContract', {});
}
export const markCardSeen = () => FileRecord.setData(SAVED.life_card_due, null);
