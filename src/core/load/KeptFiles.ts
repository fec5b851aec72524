import { Resource, type Scene3D } from '../../platform';

type File = Resource | Scene3D;

/** Files that somebody has loaded ahead. They stay in memory, used or not, until this ends together with its owner. */
export class KeptFiles {
  private static readonly all = new Set<KeptFiles>();
  static isKept(file: File): boolean {
    return [...this.all].some(({ files }) => files.has(file));
  }
  /** Forgets what was kept only until its first use. Call this often: clothes may be worn for a short time only. */
  static forgetUsed() {
    for (const { files } of this.all) {
      for (const [file, isForOnce] of files) {
        if (isForOnce && file instanceof Resource && file._referenceCount > 0) files.delete(file);
      }
    }
  }

  /** Each file, and whether it is kept only until its first use. */
  private readonly files = new Map<File, boolean>();

  constructor() {
    KeptFiles.all.add(this);
  }
  add(file: File, isForOnce: boolean) {
    this.files.set(file, isForOnce);
  }
  dispose() {
    KeptFiles.all.delete(this);
  }
}
