/** Sews the body of a 3D figure with its clothes into one model file, and paints the shadows on its skin. */
import { writeModel } from '../../../src/platform/files3d/write';
import { bodySlots } from '../../models/doll/body';
import { bones, SKULL } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import type { SurfaceName } from '../../models/file/surfaces';
import { type Design, skinBelow, slotsOf } from '../../models/sewing/design';
import { eachShape } from '../../models/sewing/eachShape';
import { Shape } from '../../models/shape/Shape';
import { onAnyCore } from '../../pipeline/cores';

/**
 * A design by its path from content/models/figures, the path of its picture, and the bone on which it is worn, if any.
 */
type Garment = {
  readonly source: string;
  readonly surfaces: readonly SurfaceName[];
  readonly picture: string;
  readonly bone?: string;
};

export default onAnyCore(import.meta.url, async (clothes: readonly Garment[], skinPicture: string) => {
  const designs = await Promise.all(
    clothes.map(async ({ source, surfaces, picture, bone }) => {
      const { default: design } = (await import(`../../models/figures/${source}`)) as { default: Design };
      return { design: bone ? wornOn(bone, design) : design, surfaces, picture };
    }),
  );
  const sewn = await Promise.all(designs.map(slotsOf));
  const model = modelOf({
    name: 'body',
    skeleton: {
      ...Object.assign({}, bones, ...designs.map(({ design }) => design.bones)),
      toufa_guadian: { place: SKULL, parent: 'Bip001 Head' },
    },
    animator,
    meshes: [
      { name: 'ty_shenti', slots: await bodySlots(skinPicture) },
      { name: 'part', slots: sewn.flatMap(({ slots }) => slots) },
    ],
  });
  return { model: writeModel(model), skin: await skinBelow(Shape.join(...sewn.map(({ whole }) => whole))) };
});

/** The design as a stiff thing on one bone. */
const wornOn = (bone: string, { bones: _bones, ...design }: Design): Design => ({
  ...design,
  shapes: async () => eachShape(await design.shapes(), (shape) => shape.on(bone)),
});
