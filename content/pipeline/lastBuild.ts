/** Tells whether anything has changed since the last whole build that went well. If not, no builder needs to run. */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { hashOf, writeWhole } from './output';

/** All that builders read. The installed packages are named in the second lock file, which npm leaves there. */
const READ = ['content', 'src', 'package.json', 'package-lock.json', 'node_modules/.package-lock.json'];
/** All that builders write, apart from what they keep for themselves. */
const MADE = ['public', '.cache/made'];

interface State {
  readonly read: string;
  readonly made: string;
}

export class LastBuild {
  private readonly file: string;
  /** Taken before the build: what is changed while it runs counts for the next one. */
  private readonly read: string;

  constructor(private readonly home = '.') {
    this.file = join(home, '.cache/content/lastBuild');
    this.read = `${process.version} ${process.platform} ${process.arch} ${this.hash(READ)}`;
  }

  /** Every file is read, also those that were made: somebody may have changed or removed them. */
  isCurrent(): boolean {
    if (!existsSync(this.file)) return false;
    const { read, made }: State = JSON.parse(readFileSync(this.file, 'utf8'));
    return read === this.read && made === this.hash(MADE);
  }
  /** Only after a whole build without faults. */
  remember() {
    writeWhole(this.file, JSON.stringify({ read: this.read, made: this.hash(MADE) } satisfies State));
  }

  private hash(paths: readonly string[]): string {
    return hashOf(...paths.map((path) => join(this.home, path)));
  }
}
