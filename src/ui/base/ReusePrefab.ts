import { Logger } from '../../core/Logger';
import { isFresh } from '../../core/load/freshness';
import { isUnused } from '../../core/pool/unusedFiles';
import { loader, type Prefab, type Sprite } from '../../platform';

/** Keeps a loaded view file and its pictures in memory for the views made from it. Pooled by file. */
export class ReusePrefab {
  private prefab: Prefab | null;

  constructor(readonly resourceName: string) {
    this.prefab = loader.getRes(resourceName, 'prefab');
    if (this.prefab) this.prefab.addReference();
    else Logger.error('找不到预设:', resourceName);
  }

  get isLoaded() {
    return this.prefab !== null;
  }
  /** Builds a new tree of nodes from the file. */
  create(): Sprite | null {
    return this.prefab?.create() ?? null;
  }

  reuse() {
    this.prefab?.addReference();
  }
  unuse() {
    this.prefab?.removeReference();
  }
  dispose() {
    const { prefab, resourceName } = this;
    this.prefab = null;
    prefab?.removeReference();
    // A screen that is about to open, and one that is kept for good, will need its file.
    if (prefab && isUnused(prefab) && !isFresh(prefab)) loader.clearRes(resourceName);
  }
}
