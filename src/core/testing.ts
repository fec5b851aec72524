/** For tests: replaces members of a class, including getters, for the rest of the test file. */
export function replaceMembers<Target extends object>(target: Target, members: NoInfer<Partial<Target>>) {
  Object.defineProperties(target, Object.getOwnPropertyDescriptors(members));
}
