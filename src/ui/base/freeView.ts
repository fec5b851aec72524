import { _G } from '../../core/_G';
import { freeUnusedPictures } from '../../core/pool/unusedFiles';
import { ReusePrefab } from './ReusePrefab';

/**
 * For a screen that makes room in memory for the next one. Once it has closed, this frees its nodes and the pictures in
 * these folders.
 */
export function freeView(view: string, ...folders: readonly string[]) {
  _G.poolManager.clean(ReusePrefab, view);
  for (const folder of folders) freeUnusedPictures(folder);
}
