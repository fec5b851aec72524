/** Builds the skies of the pets: a painted wall, and banks of slowly moving clouds in front of it. */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { modelOf } from '../../models/file/model';
import { sheet } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { withLights } from '../../rooms/props/lights';
import { playing } from '../../rooms/props/motion';
import type { Effects } from '../kit';
import { cloudPicture, type SkyName, skies, skyPicture } from './recipes';

/** Metres. */
const WALL = { z: -12, size: 17, middle: 1.1 };
/** From the back to the front: where each bank is, the height of its tops, and how far it moves. */
const BANKS = [
  { z: -9, top: -0.2, height: 2.6, drift: 0.5 },
  { z: -5.5, top: 0, height: 1.7, drift: -0.35 },
  { z: -3, top: 0.14, height: 1.4, drift: 0.22 },
  { z: -1.3, top: 0.12, height: 1.25, drift: -0.12 },
  { z: 0.55, top: 0.2, height: 0.8, drift: 0.08 },
];
/** The clouds are drawn before all other transparent things. */
const FIRST_QUEUE = 2890;
const SECONDS = 40;

const card = (left: number, top: number, width: number, height: number, z: number, repeats = 1) =>
  sheet((u, down) => v(left + u * width, top - down * height, z), {
    columns: repeats,
    rows: 1,
    repeats,
    // The top edge must not mix with the bottom edge.
    picture: (u, down) => [u, 0.01 + 0.98 * down],
  });

/** A bank, and its fog down to the ground. */
function bank(left: number, top: number, width: number, height: number, z: number) {
  const fog = sheet((u, down) => v(left + u * width, top - height - down * 9, z), { columns: 1, rows: 1 });
  return Shape.join(card(left, top, width, height, z, 4), fog.color(0.5, 0.985));
}

const drift: ClipFile = {
  duration: SECONDS,
  looping: true,
  tracks: BANKS.map(({ drift: way }, index) => {
    const times = Float32Array.from({ length: 17 }, (_, i) => (i / 16) * SECONDS);
    const values = Float32Array.from([...times].flatMap((time) => [way * Math.sin((time / SECONDS) * TURN), 0, 0]));
    return { path: [`bank${index}`], part: 'position', times, values };
  }),
};

function skyOf(name: SkyName): ModelFile {
  const { size, middle, z } = WALL;
  const model = modelOf({
    name: 'sky',
    animator: playing('drift', drift),
    meshes: [
      {
        name: 'wall',
        slots: [
          {
            shape: card(-size / 2, middle + size / 2, size, size, z),
            material: { type: 'unlit', texture: skyPicture(name), renderQueue: 1000 },
          },
        ],
      },
      ...BANKS.map(({ z: depth, top, height }, index) => {
        const width = (height / 0.3) * 4;
        return {
          name: `bank${index}`,
          slots: [
            {
              shape: bank(-width / 2 + index * 0.37, top + height * 0.3, width, height, depth),
              material: {
                type: 'unlit',
                texture: cloudPicture(name),
                mode: 'transparent',
                renderQueue: FIRST_QUEUE + index,
              } as const,
            },
          ],
        };
      }),
    ],
  });
  return withLights(model, 'wall', { air: skies[name].air });
}

export default {
  '234': skyOf('deer'),
  e_wymx_sky: skyOf('bear'),
  e_hl_sky: skyOf('sunset'),
  tuzi_zhao_huan_sky: skyOf('rabbit'),
} satisfies Effects;
