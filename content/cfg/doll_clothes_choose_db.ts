/** The clients of the guessing game. */
import type { TableContent } from '../../src/tables/registry';
import { type Candidate, type Step, steps } from '../guessing/candidates';
import { clientPicture, clients } from '../guessing/clients';
import { byId } from '../pipeline/byId';

export default byId(
  clients.map(({ wishes, thanks, sighs }, index) => {
    const all = Object.entries(wishes) as [Step, readonly [string, string]][];
    return {
      id: index + 1,
      icon: clientPicture(index),
      talks: all.map(([, [, hint]]) => hint),
      sucTalk: thanks,
      failTalk: sighs,
      partIds: all.map(([step, [wish]]) => (steps[step] as Readonly<Record<string, Candidate>>)[wish]!.partId),
    };
  }),
) satisfies TableContent<'doll_clothes_choose_db'>;
