/**
 * For tests and checks: takes some members of a class for the whole of it. Those that are given must fit; whoever
 * calls one of the others gets an error.
 */
export const partly = <Whole>(members: NoInfer<Partial<Whole>>) => members as Whole;
