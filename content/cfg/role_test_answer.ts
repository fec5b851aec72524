/** Which six colours lead to each character of the fate test. */
import type { RoleTestRow } from '../../src/tables/quizzes';
import type { TableContent } from '../../src/tables/registry';
import { titlePicture } from '../fate/answers';
import { qualities } from '../fate/qualities';
import { byId } from '../pipeline/byId';
import contracts from './role_contract_db';
import { fateRows } from './role_test';

const DROPS = 6;

/** As many of the favourites as the row allows, and one of each other quality until the ball is full. */
function answerOf({ maxColorIds, colorMaxRatio }: RoleTestRow): number[] {
  const count = Math.max(...colorMaxRatio.filter((each) => each * maxColorIds.length <= DROPS));
  const favourites = maxColorIds.flatMap((color) => Array<number>(count).fill(color));
  const others = [...qualities.keys()].filter((color) => !maxColorIds.includes(color));
  return [...favourites, ...others].slice(0, DROPS);
}

export default byId(
  fateRows.map((row) => {
    const { roleId: id, headIcon: headUrl } = contracts[row.contractIdx]!;
    return { id, headUrl, titleUrl: titlePicture(id), answer: answerOf(row), order: row.contractIdx };
  }),
) satisfies TableContent<'role_test_answer'>;
