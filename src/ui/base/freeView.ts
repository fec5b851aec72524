import { _G } from '../../core/_G';
import { freeUnusedPictures } from '../../core/pool/unusedFiles';
import { ReusePrefab } from './ReusePrefab';

/** What follows a screen may need its memory. Once it has closed, this frees its nodes and the pictures below the folders. */
export function freeView(view: string, ...folders: readonly string[]) {
  _G.poolManager.clean(ReusePrefab, view);
  for (const folder of folders) freeUnusedPictures(folder);
}
