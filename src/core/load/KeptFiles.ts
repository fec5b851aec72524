import type { Resource } from '../../platform';

/** Files that somebody has loaded ahead. They stay in memory, used or not, until this ends together with its owner. */
export class KeptFiles {
  private static readonly all = new Set<KeptFiles>();
  /** Whether somebody uses the file who does not only keep it. */
  static isUsed(file: Resource) {
    const keepers = [...this.all].filter(({ files }) => files.has(file));
    return file._referenceCount > keepers.length;
  }
  /** Lets go of what was kept only until its first use. Call this often: clothes may be worn for a short time only. */
  static forgetUsed() {
    for (const kept of this.all) {
      for (const [file, isForOnce] of kept.files) if (isForOnce && this.isUsed(file)) kept.letGo(file);
    }
  }

  /** Each file, and whether it is kept only until its first use. */
  private readonly files = new Map<Resource, boolean>();
  private isOver = false;

  constructor() {
    KeptFiles.all.add(this);
  }
  add(file: Resource, isForOnce: boolean) {
    if (this.isOver || this.files.has(file)) return;
    this.files.set(file, isForOnce);
    file.addReference();
  }
  /** Lets the other one keep the same; what nobody uses yet, only until its first use. */
  passOn(other: KeptFiles) {
    for (const file of this.files.keys()) other.add(file, !KeptFiles.isUsed(file));
  }
  private letGo(file: Resource) {
    this.files.delete(file);
    file.removeReference();
  }
  dispose() {
    this.isOver = true;
    for (const file of this.files.keys()) this.letGo(file);
    KeptFiles.all.delete(this);
  }
}
