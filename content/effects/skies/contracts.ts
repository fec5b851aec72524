/** The skies of contracts: that of the magic door, and those of fire and water. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { BackdropName } from '../../films/backdrops/backdrops';
import { sceneryOf } from '../../films/backdrops/scenery';
import { SceneTree } from '../../films/making/SceneTree';
import { type Effects, GLITTER, inRoom, STEADY, stream } from '../kit';

/** They twinkle only behind the door: near the wide lens of these scenes they would be as large as the character. */
const FAR = { life: [2, 4], area: [560, 330, 160], at: [0, 190, -250] } as const;
const twinkling = stream('sparkle', {
  ...FAR,
  rate: 30,
  size: [6, 15],
  speed: [3, 12],
  colors: GLITTER,
});
const bubbling = stream('bubble', { ...FAR, rate: 16, size: [6, 20], speed: [20, 60], grow: STEADY });

function placeOf(name: BackdropName, ...air: Parameters<typeof inRoom>): ModelFile {
  const tree = new SceneTree();
  tree.model('place', sceneryOf(name));
  tree.model('air', inRoom(...air));
  return tree.file;
}

export default {
  '258': placeOf('sunrise', twinkling),
  '202': placeOf('embers', twinkling),
  '221': placeOf('sea', bubbling),
} satisfies Effects;
