/** The skies under which human characters come through the magic door. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { BackdropName } from '../../films/backdrops/backdrops';
import { sceneryOf } from '../../films/backdrops/scenery';
import { SceneTree } from '../../films/making/SceneTree';
import { tones } from '../../kit/theme/color';
import { type Effects, inRoom, stream } from '../kit';

/** They twinkle behind the door only: near the wide lens of these scenes they would be as large as she is. */
const twinkling = inRoom(
  stream('sparkle', {
    rate: 30,
    size: [6, 15],
    life: [2, 4],
    area: [560, 330, 160],
    at: [0, 190, -250],
    speed: [3, 12],
    colors: ['#ffffff', tones.gold.light],
  }),
);

function placeOf(name: BackdropName): ModelFile {
  const tree = new SceneTree();
  tree.model('place', sceneryOf(name));
  tree.model('air', twinkling);
  return tree.file;
}

export default { '258': placeOf('sunrise') } satisfies Effects;
