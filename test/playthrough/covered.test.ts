/** The doll moves, and her clothes come along: what a garment covers while she stands must never come through. */
import { DoubleSide, FrontSide, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { type DesignName, designNames, designs } from '../../content/models/wardrobe/designs';
import { FRONT, type Surface, wear } from './movingClothes';

/** How much skin may come through, in square centimetres. */
const MOST_SKIN = 20;
/** These are narrow down to the ankles. When she crosses her legs, a shin still comes through. */
const NARROW: Partial<Record<DesignName, number>> = { mermaid: 40, hanfu: 40 };

/** From where somebody could look at her while she stands. */
const AROUND = Array.from({ length: 16 }, (_, i) =>
  FRONT.clone().applyAxisAngle(new Vector3(0, 1, 0), (i * Math.PI) / 8),
);

/** The triangles of her skin that are hidden from all sides. */
const hiddenSkin = (skin: Surface, cloth: Surface) =>
  skin.triangles.filter((at) => {
    const triangle = skin.triangle(at);
    const middle = triangle.getMidpoint(new Vector3());
    const normal = triangle.getNormal(new Vector3());
    const sides = AROUND.filter((way) => normal.dot(way) > 0.1);
    return (
      sides.length > 0 &&
      sides.every((way) => cloth.isHit(middle, way, 1, DoubleSide) || skin.isHit(middle, way, 1, FrontSide))
    );
  });

/** How much of this skin is in front of the cloth that should cover it, in square centimetres. */
function bareSkin(hidden: readonly number[], skin: Surface, cloth: Surface, viewer: Vector3): number {
  const away = viewer.clone().negate();
  const areas = hidden.map((at) => {
    const triangle = skin.triangle(at);
    const facing = triangle.getNormal(new Vector3()).dot(viewer);
    const middle = triangle.getMidpoint(new Vector3());
    const isBare =
      facing > 0.1 && cloth.isHit(middle, away, 0.045, FrontSide) && !cloth.isHit(middle, viewer, 1, DoubleSide);
    return isBare ? triangle.getArea() * facing * 1e4 : 0;
  });
  return areas.reduce((sum, area) => sum + area, 0);
}

const KINDS = ['dresses', 'garments', 'shoes', 'gloves'];
test.each(designNames.filter((name) => KINDS.includes(designs[name].folder)))('%s', async (design) => {
  const { skin, cloth, findScenes } = await wear(design);
  const hidden = hiddenSkin(skin, cloth);
  const most = NARROW[design] ?? MOST_SKIN;
  expect(await findScenes(most, (viewer) => bareSkin(hidden, skin, cloth, viewer))).toEqual({});
});
