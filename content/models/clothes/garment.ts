/** How a piece of clothing is described, and how it becomes a model. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { castShadow, paintShadow, SKIN_SHADOW } from '../bake/castShadow';
import { outlineOf } from '../bake/outline';
import { Obstacles } from '../bake/rays';
import { lamplight, shade } from '../bake/shade';
import { bodyShape } from '../doll/body';
import { bodySkin, SKIN } from '../doll/bodySkin';
import { bones, type Skeleton } from '../doll/bones';
import { headShape } from '../doll/head';
import { modelOf } from '../file/model';
import { type Drawing, drawn, webp } from '../file/pictures';
import { clamp } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { simplify } from '../shape/surface';
import type { ClothColours } from './colours';

export interface Garment {
  readonly shape: () => Shape | Promise<Shape>;
  readonly picture: (colours: ClothColours) => Drawing;
  /** Bones of its own. */
  readonly bones?: Skeleton;
  /** Left when it is finished; its outline doubles them. */
  readonly triangles?: number;
}

interface Made {
  readonly model: ModelFile;
  /** Her skin with the shadow of the clothes. */
  readonly skin: Buffer;
}

/**
 * The cloth is simplified first, and the outline, the lamplight and the shadow on the skin are all
 * worked out from that reduced shape, so they fit the surface that ends up in the model. The
 * number of triangles has to be settled before anything is baked.
 */
export async function garment({ shape, bones: own = {}, triangles = 8500 }: Garment, picture: string): Promise<Made> {
  const cloth = (await simplify(await shape(), triangles, 0.003)).straighten();
  const line = outlineOf(cloth);
  const light = lamplight(cloth, new Obstacles(await bodyShape(2500), cloth));
  // The waist stays clean, where everything is narrow.
  const waist = (y: number) => clamp(1 - Math.abs(y - 0.935) / 0.1);
  // Lamplight is stretched and lifted a little, and the waist adds up to 1 at a height of 0.935,
  // fading to nothing 0.1 above and below. With light 0.5 at height 0.985 this gives 0.1 + 0.625 +
  // 0.5 = 1.225.
  shade(cloth, ({ place }, i) => 0.1 + light[i]! * 1.25 + waist(place.y));
  const material = { type: 'lit', texture: picture } as const;
  // A garment's own bones are spread last, so one with the same name as a bone of the doll
  // replaces it.
  const model = modelOf({
    name: 'clothes',
    skeleton: { ...bones, ...own },
    meshes: [{ name: 'part', slots: [{ shape: cloth, material }, { shape: line, material }] }],
  });  return { model, skin: await skinBelow(cloth) };
}

async function skinBelow(cloth: Shape): Promise<Buffer> {
  const size = { width: 288, height: 435 };
  // Here the head counts as an obstacle too, unlike in the lamplight on the cloth.
  const shadow = castShadow(await bodyShape(), new Obstacles(headShape(14), cloth), size);
  return webp(await paintShadow(await drawn(bodySkin(SKIN, false)), shadow, size, SKIN_SHADOW));
}
