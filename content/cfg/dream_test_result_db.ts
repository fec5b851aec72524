/** The character at the end of each dream: one row for each circle with each thing. */
import type { DreamTestResultRow } from '../../src/tables/quizzes';
import type { TableContent } from '../../src/tables/registry';
import { type Dream, dreams, meetingOf, printOrder, things, thingsOf } from '../dreams/dreams';
import { characters, largeFigureOf } from '../models/wardrobe/characters';
import { byId } from '../pipeline/byId';

const resultsOf = (dream: Dream): Omit<DreamTestResultRow, 'id'>[] =>
  dream.circles.flatMap((_, circle) =>
    thingsOf(dream).map((thing, place) => {
      const meeting = meetingOf(dream, circle, place);
      const [character, words] = dream.meetings[meeting]!;
      return {
        selectIdArr: [dream.firstCircle + circle, things.indexOf(thing) + 1],
        roleImg: largeFigureOf(character),
        name: characters[character]!.name,
        desc: `${thing.words}\\n${words}`,
        printingId: (meeting % printOrder.length) + 1,
      };
    }),
  );

export default byId(
  dreams.flatMap(resultsOf).map((row, index) => ({ id: index + 1, ...row })),
) satisfies TableContent<'dream_test_result_db'>;
