/** The list of files that a first game loads: "res/cfg/res_log.json". */
import type { ResourceType } from '../../platform';

export const RES_LOG = 'res/cfg/res_log.json';

export interface ResLog {
  /** In the order of their first load. `type` is a place in `LOG_TYPES`. */
  readonly res_log: readonly { readonly url: string; readonly type: number }[];
  /** Without it, or with 0, skeleton files are read as skeletons, whatever their `type`. */
  readonly ver?: number;
}

/** Kinds of files by their numbers in the list. */
export const LOG_TYPES: readonly (ResourceType | undefined)[] = [
  'sound',
  'json',
  'image',
  'atlas',
  'hierarchy',
  'prefab',
  'buffer',
  'animationClip',
  'text',
  'material',
  'texture2D',
  'ttf',
  'htmlimage',
  'xml',
  // Loaded without a kind.
  undefined,
];
