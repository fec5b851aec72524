/** The list of files that a first game loads: "res/cfg/res_log.json". */
import type { ResourceType } from '../../platform';

export const RES_LOG = 'res/cfg/res_log.json';

export interface ResLog {
  /** The files in the order in which they were first loaded. `type` is an index of `LOG_TYPES`. */
  readonly res_log: readonly { readonly url: string; readonly type: number }[];
  /** If this is missing or 0, skeleton files are read as skeletons, whatever their `type`. */
  readonly ver?: number;
}

/** File types by their number in the list. */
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
  // The last number stands for a file that was loaded without a type.
  undefined,
];
