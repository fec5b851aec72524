/** The wand that calls the deer, and how the camera follows the deer when it comes and goes. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { tones } from '../../kit/theme/color';
import { ROOT } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { flower, tube } from '../../models/shape/forms';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { cameraRide } from './cameras';
import type { Props } from './props';
import { Ramps, shadesOf } from './ramps';
import { stone } from './stones';

/**
 * The keys are the names that the parts of the wand are painted with below. The last argument is
 * the colour of the outline.
 */
const ramps = new Ramps(
  {
    twig: ['#c98a4c', '#ffd98a', '#fff6d2'],
    crystal: [...shadesOf(tones.sky), '#ffffff'],
    blossom: shadesOf(tones.pink),
  },
  tones.sky.line,
);
const PICTURE = 'res/texture/prop/zhaohuanzuoqi.webp';
/** The distance from the doll's grip to the crystal. */
const REACH = 0.34;

/** The wand runs along +z through the doll's fist, and is forked like an antler around a crystal. */
function wand(): ModelFile {
  // Each twig thins to half its size at the far end: the stem goes from 0.012 to 0.006.
  const twig = (points: readonly Triple[], size: number) =>
    tube(
      points.map((place) => v(...place)),
      (along) => size * (1 - 0.5 * along),
      { rings: 12, sides: 8 },
    );
  // Only one branch is laid out, and withTwin adds the other. It starts at 0.2, inside the stem
  // that ends at 0.22, so the joint is hidden. It is widest at 0.33, next to the crystal at 0.34,
  // and then closes in.
  const prong = twig(
    [
      [0, 0, 0.2],
      [0.05, 0, 0.26],
      [0.058, 0, 0.33],
      [0.035, 0, 0.4],
    ],
    0.0085,
  );
  const { shape, light } = stone('crystal', 0.032);
  const crystal = ramps.paint('crystal', shape, light);
  // Lays the stone's upright axis along the wand, makes it 1.3 times as long, and centres it at
  // the crystal's distance.
  crystal.move(({ x, y, z }) => v(x, z, REACH + y * 1.3));
  const whole = ramps.outlined(
    ramps.paint(
      'twig',
      Shape.join(
        twig(
          [
            [0, 0, -0.12],
            [0.006, 0, 0.05],
            [0, 0, 0.22],
          ],
          0.012,
        ),
        prong.withTwin(),
      ),
    ),
    crystal,
    ramps.paint('blossom', flower(v(0.012, 0.012, 0.215), v(0.3, 1, 0.2), 0.026)),
  );
  const material = { type: 'unlit', texture: PICTURE } as const;
  // The whole shape hangs on wand_bip. The second bone carries no corners and only marks the
  // centre of the crystal.
  return modelOfShape('zhaohuanzuoqi', 'wand', whole.on('wand_bip'), material, {
    skeleton: {
      wand_bip: ROOT,
      zhaohuanzuoqi_guadian: { place: v(0, 0, REACH), parent: 'wand_bip' },
    },
  });
}

/**
 * In each ride the stations must be in order of time, because cameraRide searches for the
 * neighbours of the current second, and the last station sets the clip's length. The idle ride has
 * two equal stations, which hold the camera still for a second exactly where
 * SHEXIANGJI_BXCL_ZHAO_HUAN2 ends. Change both together, or the picture jumps between them.
 */
export default {
  models: { zhaohuanzuoqi: wand },
  pictures: { [PICTURE]: ramps.drawing },
  clips: {
    [MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN1]: cameraRide([
      [0, [0.5, 0.7, 4.4], [0, 1.1, 0]],
      [1.6, [0, 1.1, 3.5], [0, 0.95, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN2]: cameraRide([
      [0, [-0.3, 1.3, 2.3], [-0.05, 1.25, 0]],
      [1.5, [-0.15, 1.35, 2], [-0.05, 1.3, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_ZHAO_HUAN3]: cameraRide([
      [0, [0.4, 0.8, 3.6], [0, 0.95, 0]],
      [2.4, [0, 1, 3.9], [0, 0.95, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN1]: cameraRide([
      [0, [0, 0.8, 3.9], [0, 0.7, 0]],
      [2.4, [-0.3, 0.75, 2.7], [0, 0.68, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_HUAN2]: cameraRide([
      [0, [0.5, 0.55, 2.9], [0, 0.75, 0]],
      [2.3, [0, 0.85, 3.2], [0, 0.7, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_BXCL_ZHAO_IDLE]: cameraRide([
      [0, [0, 0.85, 3.2], [0, 0.7, 0]],
      [1, [0, 0.85, 3.2], [0, 0.7, 0]],
    ]),
    [MODEL_ANIM.SHEXIANGJI_BXCL_XIAO_SHI]: cameraRide([
      [0, [0.12, 0.55, 1.75], [0, 0.42, 0]],
      [0.75, [0.08, 0.5, 1.85], [0, 0.44, 0]],
      [2.5, [0.25, 0.5, 2.1], [1.1, 0.9, -1.5]],
      [3.4, [0.25, 0.5, 2.15], [1.1, 0.9, -1.8]],
    ]),
  },
} satisfies Props;
