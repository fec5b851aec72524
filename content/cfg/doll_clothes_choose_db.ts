/** The clients of the guessing game. */
import type { TableContent } from '../../src/tables/registry';
import { type Candidate, hintPicture, type Step, steps } from '../guessing/candidates';
import { clientPicture, clients } from '../guessing/clients';
import { byId } from '../pipeline/byId';

export default byId(
  clients.map(({ wishes, thanks, sighs }, index) => {
    const all = Object.entries(wishes) as [Step, readonly [string, string]][];
    const wished = all.map(([step, [wish]]) => (steps[step] as Readonly<Record<string, Candidate>>)[wish]!);
    return {
      id: index + 1,
      icon: clientPicture(index),
      talks: all.map(([, [, hint]]) => hint),
      pictures: wished.map(hintPicture),
      sucTalk: thanks,
      failTalk: sighs,
      partIds: wished.map(({ partId }) => partId),
    };
  }),
) satisfies TableContent<'doll_clothes_choose_db'>;
