/** Even with the heaviest part of every type, the doll must be drawn and loaded quickly. */
import { readFileSync } from 'node:fs';
import { unpack } from '../../src/platform/files3d/unpack';
import type { ModelFile } from '../../src/platform/files3d/write';
import { views, wardrobe } from '../models/wardrobe/wardrobe';
import type { Wear } from '../models/wardrobe/wear';
import { remembering } from '../pipeline/lazily';
import { fileOf, picturesOn } from '../studio/seen';

const MOST_TRIANGLES = 95_000;
const MOST_BYTES = 3 * 1024 * 1024;

interface Weight {
  readonly triangles: number;
  readonly bytes: number;
}
const sum = (weights: readonly Weight[]): Weight => ({
  triangles: weights.reduce((all, { triangles }) => all + triangles, 0),
  bytes: weights.reduce((all, { bytes }) => all + bytes, 0),
});

/**
 * Adds up a file and, for a model, the pictures on it, by calling itself for each. Three corners
 * make a triangle, so 300 indices count as 100; a file that isn't `.lh` weighs only its bytes.
 */
const weigh = remembering((path: string): Weight => {
  const file = readFileSync(`public/${path}`);
  if (!path.endsWith('.lh')) return { triangles: 0, bytes: file.length };
  const { meshes = [] } = unpack(file) as ModelFile;
  const corners = meshes.flatMap(({ indices }) => indices).reduce((all, list) => all + list.length, 0);
  return sum([{ triangles: corners / 3, bytes: file.length }, ...picturesOn(path).map(weigh)]);
});
const weighPart = ({ views: own, more }: Wear) => {
  // The set keeps a file that several views share from counting twice. Of the body textures only
  // the first counts, however many the part lists.
  const files = new Set([...own.map(fileOf), ...(more.bodyTextures ?? []).slice(0, 1)]);
  return sum([...files].map(weigh));
};

export function checkDoll(): string[] {
  const bare = ['body', 'face'].map((id) => weigh(fileOf(views.get(id)!)));
  const types = [...new Set(wardrobe.map(({ type }) => type))];
  // Picks the heaviest part of each type anew for each measure, so the two totals can belong to
  // different outfits: a part with 9000 triangles may count for one, and a part with fewer
  // triangles but more bytes for the other.
  const heaviest = (what: keyof Weight) =>
    sum([
      ...bare,
      ...types.map((type) => {
        // This list is never empty, since the types come from the wardrobe itself; `reduce`
        // without a start value would throw on an empty one.
        const all = wardrobe.filter((wear) => wear.type === type).map(weighPart);
        return all.reduce((most, one) => (one[what] > most[what] ? one : most));
      }),
    ])[what];
  const triangles = heaviest('triangles');
  const bytes = heaviest('bytes');
  return [
    ...(triangles > MOST_TRIANGLES ? [`the doll can have ${triangles} triangles, ${MOST_TRIANGLES} are allowed`] : []),
    ...(bytes > MOST_BYTES ? [`the doll can load ${bytes} bytes, ${MOST_BYTES} are allowed`] : []),
  ];
}
