/** What the registry holds. Each class adds its entry to this interface next to the line that registers it. */
// biome-ignore lint/suspicious/noEmptyInterface: other files add the entries.
export interface Registry {}

/** The managers, and the classes that lower folders or other features call. Each adds itself when its file loads. */
export const registry = {} as Registry;
