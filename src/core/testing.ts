/** For tests: puts other members in the place of a class's own, getters too, for the rest of the test file. */
export function replaceMembers<Target extends object>(target: Target, members: NoInfer<Partial<Target>>) {
  Object.defineProperties(target, Object.getOwnPropertyDescriptors(members));
}
