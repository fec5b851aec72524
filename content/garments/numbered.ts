/** Gives the things of a list their ids: the first one gets this number, and the others follow. */
export const numbered = <Thing>(first: number, list: readonly Thing[]) =>
  list.map((thing, i) => ({ id: first + i, ...thing }));
