import type { Resource } from '../../platform';

/** Files that somebody has loaded ahead. They stay in memory, used or not, until this ends together with its owner. */
export class KeptFiles {
  private files: Resource[] = [];
  destroyed = false;

  /** Loaders call this when the files have come. */
  take(files: readonly Resource[]) {
    if (this.destroyed) return;
    for (const file of files) file.addReference();
    this.files.push(...files);
  }
  dispose() {
    this.destroyed = true;
    for (const file of this.files) file.removeReference();
    this.files = [];
  }
}
