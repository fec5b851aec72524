/**
 * The doll and her partners move, and their clothes come along: what a garment covers while they stand must never come
 * through.
 */
import { DoubleSide, FrontSide, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { designNames, designs } from '../../content/models/wardrobe/designs';
import { SLEEVED } from '../../content/models/wardrobe/sleeves';
import { FRONT, meet, partners, type Surface, wear } from './movingClothes';

/**
 * How much skin may come through each kind of garment, in square centimetres. Shoes, stockings, gloves and the trousers
 * of partners lie close to it, and hide all of it.
 */
const MOST_SKIN: Readonly<Record<string, number>> = { dresses: 20, garments: 20, shoes: 5, gloves: 5, partners: 5 };
/** These are narrow down to the ankles. When she crosses her legs, a shin still comes through. */
const NARROW: Readonly<Record<string, number>> = { mermaid: 40, hanfu: 40, scholar: 20 };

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

type Moving = Awaited<ReturnType<typeof wear>>;
function findBare({ skin, cloth, findScenes }: Moving, most: number) {
  const hidden = hiddenSkin(skin, cloth);
  return findScenes(most, (viewer) => bareSkin(hidden, skin, cloth, viewer));
}

test.each(designNames.filter((name) => designs[name].folder in MOST_SKIN))('%s', async (design) => {
  const most = NARROW[design] ?? MOST_SKIN[designs[design].folder]!;
  expect(await findBare(await wear(design), most)).toEqual({});
});
test.each(partners)('the partner %s', async (name) => {
  expect(await findBare(await meet(name), NARROW[name] ?? MOST_SKIN.partners!)).toEqual({});
});

/** How much of the dark line behind a sleeve may come through its lining, in square centimetres. */
const MOST_DARK = 5;
/** Where the arms are while somebody stands. */
const isAtArm = ({ x, y }: Vector3) => Math.abs(x) > 0.13 && y > 0.85;

function findDark({ skin, cloth, lines, findScenes }: Moving) {
  const behind = lines.triangles.filter((at) => isAtArm(lines.corner(at)));
  return findScenes(MOST_DARK, (viewer) => {
    const areas = behind.map((at) => {
      const triangle = lines.triangle(at);
      const facing = triangle.getNormal(new Vector3()).dot(viewer);
      // Around the sleeve, where it turns away from us, the line belongs.
      if (facing < 0.5) return 0;
      const middle = triangle.getMidpoint(new Vector3());
      const isHidden = cloth.isHit(middle, viewer, 1, DoubleSide) || skin.isHit(middle, viewer, 1, FrontSide);
      return isHidden ? 0 : triangle.getArea() * facing * 1e4;
    });
    return areas.reduce((sum, area) => sum + area, 0);
  });
}
test.each(SLEEVED)('the lining of the %s has no dark patches', async (design) => {
  expect(await findDark(await wear(design))).toEqual({});
});
test.each(partners)('the lining of the partner %s has no dark patches', async (name) => {
  expect(await findDark(await meet(name))).toEqual({});
});
