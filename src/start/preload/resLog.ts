/** The list of files that a first game loads: "res/cfg/res_log.json". */
import type { ResourceType } from '../../platform';

export const RES_LOG = 'res/cfg/res_log.json';

export interface ResLog {
  /** The files in the order of their first load. `type` is a place in `LOG_TYPES`. */
  readonly res_log: readonly { readonly url: string; readonly type: number }[];
  /** When this is missing or 0, skeleton files are read as skeletons, whatever their `type`. */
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
  // The last number stands for a file that was loaded without a kind.
  undefined,
];
