import { randomGotArrayDatas } from '../../../../core/tools/picks';
import type { FashionShow4StageRow, FashionShow4TitleRow } from '../../../../tables/fashion-show';

const WRONG = 3;

/** For each round, the right theme and then three wrong ones. No theme comes twice in a show. */
export function drawAnswers(
  rounds: readonly Pick<FashionShow4StageRow, 'rightTitle'>[],
  themes: readonly Pick<FashionShow4TitleRow, 'title'>[],
): string[][] {
  const right = rounds.map(({ rightTitle }) => rightTitle);
  const others = themes.map(({ title }) => title).filter((title) => !right.includes(title));
  const wrong = randomGotArrayDatas(others, WRONG * rounds.length);
  return right.map((title, round) => [title, ...wrong.slice(round * WRONG, (round + 1) * WRONG)]);
}
