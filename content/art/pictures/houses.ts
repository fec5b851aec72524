/** Everything in a house or a stage, in the colours that it has there, and the backdrop. */
import { backdropOf } from '../../houses/build/nodes';
import { picturesOf } from '../../houses/playthings/all';
import type { Scene } from '../../houses/scene';
import { sceneSources } from '../../houses/scenes';
import type { Picture } from '../picture';

/** A thing that is enlarged more than this shows its pixels. */
const LARGEST_SIZE = 1.2;

const things = ({ things, theme }: Scene): Picture[] =>
  Object.values(things).flatMap(({ what, theme: own, size = 1, isToy }) => {
    // A toy is a 2D figure with its own pictures.
    if (typeof what !== 'string' || isToy) return [];
    const pictures = picturesOf(what, own ?? theme);
    return size > LARGEST_SIZE ? pictures.map((picture) => ({ ...picture, isEnlarged: true })) : pictures;
  });
const backdrop = ([id, { width, height, backdrop }]: [string, Scene]): Picture => ({
  path: `res/house/${backdropOf(id)}`,
  width,
  height,
  draw: backdrop,
});

const pictures = [...Object.values(sceneSources).flatMap(things), ...Object.entries(sceneSources).map(backdrop)];
/** A thing appears in many scenes; the one that enlarges it most decides. */
const enlargedLast = pictures.toSorted((a, b) => Number(a.isEnlarged ?? false) - Number(b.isEnlarged ?? false));
export default [...new Map(enlargedLast.map((picture) => [picture.path, picture])).values()];
