import { randomGotArrayDatas } from '../../../../core/tools/picks';
import type { FashionShow4StageRow, FashionShow4TitleRow } from '../../../../tables/fashion-show';

const WRONG = 3;

/** For each round, the right theme and then three wrong ones. No theme comes twice in a show. */
export function drawAnswers(
  rounds: readonly Pick<FashionShow4StageRow, 'rightTitle' | 'alsoRightTitles'>[],
  themes: readonly Pick<FashionShow4TitleRow, 'title'>[],
): string[][] {
  const used = new Set(rounds.map(({ rightTitle }) => rightTitle));
  return rounds.map(({ rightTitle, alsoRightTitles }) => {
    const left = themes
      .map(({ title }) => title)
      .filter((title) => !used.has(title) && !alsoRightTitles.includes(title));
    const wrong = randomGotArrayDatas(left, WRONG);
    for (const title of wrong) used.add(title);
    return [rightTitle, ...wrong];
  });
}
