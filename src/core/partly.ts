/**
 * For tests and checks: lets some members of a class stand for the whole class. The given members must have the right
 * types; calling any other one is an error.
 */
export const partly = <Whole>(members: NoInfer<Partial<Whole>>) => members as Whole;
