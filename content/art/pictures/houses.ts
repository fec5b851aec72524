/** Everything that stands in a house or a stage, in the colours that it has there, and what is behind it. */
import { backdropOf } from '../../houses/build/nodes';
import { picturesOf } from '../../houses/playthings/all';
import type { Scene } from '../../houses/scene';
import { sceneSources } from '../../houses/scenes';
import type { Picture } from '../picture';

const things = ({ things, theme }: Scene): Picture[] =>
  Object.values(things).flatMap(({ what, theme: own }) =>
    typeof what === 'string' ? picturesOf(what, own ?? theme) : [],
  );
const backdrop = ([id, { width, height, backdrop }]: [string, Scene]): Picture => ({
  path: `res/house/${backdropOf(id)}`,
  width,
  height,
  draw: backdrop,
});

const pictures = [...Object.values(sceneSources).flatMap(things), ...Object.entries(sceneSources).map(backdrop)];
export default [...new Map(pictures.map((picture) => [picture.path, picture])).values()];
