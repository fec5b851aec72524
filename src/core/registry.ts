import type { Faces } from '../contracts/faces';

/**
 * What the registry holds. A written class adds its own entry to this interface, beside the line that registers it;
 * `Faces` describes the classes that nobody has written yet.
 */
export interface Registry extends Faces {}

/** The managers, and the classes that lower folders or other features call. Each adds itself when its file loads. */
export const registry = {} as Registry;
