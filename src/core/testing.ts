/** For tests: replaces members of a class, including getters, for the rest of the test file. */
export function replaceMembers<Target extends object>(target: Target, members: NoInfer<Partial<Target>>) {
  Object.defineProperties(target, Object.getOwnPropertyDescriptors(members));
}

/** For tests: everything that 200 random draws return. */
export const often = <Value>(draw: () => Value) => new Set(Array.from({ length: 200 }, draw));
