/** No stamp or sticker may cover text that a child should read. */
import { openPicture } from '../../content/checks/openPicture';
import type { Cover } from '../../src/start/covers';

const OPAQUE = 150;
/** A picture hides something if it is opaque in this many places. */
const HIDDEN = 8;

/** How opaque a picture is, pixel by pixel. */
async function readAlpha(path: string) {
  const picture = await openPicture(path);
  const { data, info } = await picture
    .ensureAlpha()
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  return (x: number, y: number) => data[Math.floor(y * info.height) * info.width + Math.floor(x * info.width)] ?? 0;
}

/** Returns which of these pictures hide text, unless something that is allowed to hide it hides it too. */
export async function hiddenWords(covers: readonly Cover[], mayHide: readonly string[]): Promise<string[]> {
  const found = await Promise.all(
    covers.map(async (cover) => {
      const { picture, places } = cover;
      if (places.length < HIDDEN || !picture.startsWith('res/')) return [];
      const alphaAt = await readAlpha(picture);
      return places.filter(([x, y]) => alphaAt(x, y) > OPAQUE).length < HIDDEN ? [] : cover;
    }),
  );
  const hiding = found.flat();
  const gone = hiding.filter(({ picture }) => mayHide.includes(picture)).map(({ words }) => words);
  return hiding.filter(({ words }) => !gone.includes(words)).map(({ words, picture }) => `${picture}: ${words}`);
}
