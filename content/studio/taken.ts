/** Finds the pictures that are older than what they show, and takes them again. */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { runBuilders } from '../pipeline/runBuilders';
import { Studio } from './Studio';
import { hashOfSeen, type Seen, withPictures } from './seen';

/** A picture that is taken. All its fields decide how it looks, such as a pose or a mood. */
export interface Look {
  readonly picture: string;
  readonly seen: Seen;
}

/** What is seen in the pictures comes from these builders. */
const SEEN = ['clothes', 'creatures', 'doll', 'figures', 'garments', 'hair', 'rooms'];

/** A hash of what was seen in each picture when it was taken. */
const LIST = 'content/taken/sources.json';
const readList = (): Record<string, string> => (existsSync(LIST) ? JSON.parse(readFileSync(LIST, 'utf8')) : {});

const sourceOf = ({ seen, ...more }: Look) => hashOfSeen(seen, more);
export async function findOutdated<Own extends Look>(looks: readonly Own[]): Promise<readonly Own[]> {
  const list = readList();
  const sources = await Promise.all(looks.map(sourceOf));
  return looks.filter(({ picture }, i) => list[picture] !== sources[i] || !existsSync(picture));
}
async function remember(look: Look): Promise<void> {
  const source = await sourceOf(look);
  const list = Object.entries({ ...readList(), [look.picture]: source });
  const kept = list.filter(([picture]) => existsSync(picture));
  writeFileSync(LIST, `${JSON.stringify(Object.fromEntries(kept), null, 1)}\n`);
}

const isNamed = ({ picture }: Look, name: string) => picture.replace(/\.\w+$/, '').endsWith(`/${name}`);

/**
 * Takes the pictures that are too old, or those that the command names by the ends of their paths, as in "large/33".
 */
export async function takeAll<Own extends Look>(
  noun: string,
  looks: readonly Own[],
  take: (studio: Studio, look: Own) => Promise<void>,
): Promise<void> {
  await runBuilders(SEEN);
  if (process.exitCode) process.exit();
  const names = process.argv.slice(2);
  const chosen = names.length
    ? looks.filter((look) => names.some((name) => isNamed(look, name)))
    : await findOutdated(looks);
  if (chosen.length) {
    const studio = await Studio.open();
    try {
      for (const look of chosen) {
        await take(studio, look);
        const { files, hidden = [] } = look.seen;
        const known = withPictures([...files, ...hidden]);
        const forgotten = studio.takeLoaded().filter((file) => !known.includes(file));
        // Nobody would notice when these change.
        if (forgotten.length) throw new Error(`${look.picture} shows more than it says: ${forgotten.join(', ')}`);
        await remember(look);
      }
    } finally {
      await studio.close();
    }
  }
  console.log(`${chosen.length} ${noun} taken`);
}
