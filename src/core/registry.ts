/**
 * What the registry holds. A written class adds its entry to this interface beside the line that registers it. A class
 * that nobody has written yet has its entry in `src/contracts/faces`, until its writer deletes it there.
 */
// biome-ignore lint/suspicious/noEmptyInterface: other files add the entries.
export interface Registry {}

/** The managers, and the classes that lower folders or other features call. Each adds itself when its file loads. */
export const registry = {} as Registry;
