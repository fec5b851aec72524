/** The children who play the report of many days. `CHILD=thrifty` chooses one. */
import type { GameName } from './plays';

export interface Child {
  /** How long she plays each day. An ad takes half a minute of that. */
  readonly minutes: number;
  /** How many clients she likes to dress each day. */
  readonly clients: number;
  /** If she likes only these games, she plays no others. */
  readonly games?: readonly GameName[];
  /**
   * Which ads she watches: a dozen a day for whatever is offered, only those without which a game does not go on, or
   * none at all.
   */
  readonly ads: 'a dozen' | 'necessary ones' | 'none';
  /** What she would like to wear next: the rest of the suit that costs least, or what has the most stars. */
  readonly buys: 'suits' | 'stars';
  /** What her diamonds are for. */
  readonly saves: 'clothes' | 'characters';
}

export const CHILDREN = {
  /** Has little time. Her first week is played with every change of the game. */
  hurried: { minutes: 6, clients: 2, ads: 'necessary ones', buys: 'suits', saves: 'clothes' },
  curious: { minutes: 22, clients: 5, ads: 'a dozen', buys: 'stars', saves: 'clothes' },
  thrifty: { minutes: 22, clients: 5, ads: 'none', buys: 'suits', saves: 'characters' },
  faithful: {
    minutes: 22,
    clients: 5,
    games: ['nails', 'iceStage', 'skincare'],
    ads: 'a dozen',
    buys: 'stars',
    saves: 'clothes',
  },
} as const satisfies Readonly<Record<string, Child>>;
