/*
 * Shoots rays at a small mesh of two squares and checks which part is hit, at which point and with
 * which texture coordinates. The same mesh serves plain, moved and skinned nodes, so the expected
 * numbers can be worked out by hand. The last test checks the triangle formula by itself.
 */
import { expect, test } from 'vitest';
import {
  Mesh,
  MeshSprite3D,
  PrimitiveMesh,
  Ray,
  Scene3D,
  SkinnedMeshSprite3D,
  Sprite3D,
  Vector3,
} from '../../platform';
import { passTime } from '../../platform/testing';
import { MeshPicker } from './MeshPicker';
import { UVPickerByMesh } from './UVPickerByMesh';

/** Two squares behind each other, each a separate part: the far one comes first. All vertices belong to bone 0. */
const mesh = (() => {
  // Each square has four vertices with three numbers each, so the first 12 positions belong to the
  // far one. Every third number is z and becomes -1 or 1. The 32 bone values are four for each of
  // the eight vertices.
  const { positions, normals, uvs, indices } = PrimitiveMesh.createQuads([
    { x: 0, y: 0, width: 2, height: 2 },
    { x: 0, y: 0, width: 2, height: 2 },
  ]).data;
  const far = indices[0]!.slice(0, 6);
  const near = indices[0]!.slice(6);
  return new Mesh({
    positions: positions.map((value, i) => (i % 3 === 2 ? (i < 12 ? -1 : 1) : value)),
    normals,
    uvs,
    boneIndices: new Float32Array(32),
    boneWeights: Float32Array.from({ length: 32 }, (_, i) => (i % 4 === 0 ? 1 : 0)),
    indices: [far, near],
  });
})();

/** A ray through a point of the picture plane, along -z or back. */
function rayAt(x: number, y: number, z = 9, way = -1): Ray {
  const ray = new Ray();
  ray.origin.setTo(x, y, z);
  ray.direction.setTo(0, 0, way);
  return ray;
}
/**
 * A miss is also an entry, with `bHit` false, and becomes null here.
 */
const hitsOf = (hits: ReturnType<typeof MeshPicker.pick>) =>
  hits.map(({ bHit, uv, point }) =>
    bHit ? [uv.x, uv.y, point.z].map((value) => Math.round(value * 100) / 100) : null,
  );

// The squares reach from -1 to 1, and v runs downwards: the point (0.5, 0.5) gives u = 1.5 / 2 =
// 0.75 and v = 0.5 / 2 = 0.25.
test.each([
  ['the first part counts, even if it is farther away', rayAt(0.5, 0.5), true, undefined, [[0.75, 0.25, -1]]],
  ['in a chosen part', rayAt(0.5, 0.5), true, [1], [[0.75, 0.25, 1]]],
  ['on a vertex', rayAt(-1, 1), true, [1], [[0, 0, 1]]],
  ['from behind, if only fronts count', rayAt(0, 0, -9, 1), true, undefined, [null]],
  ['from behind', rayAt(0, 0, -9, 1), false, undefined, [[0.5, 0.5, -1]]],
  ['behind the start of the ray', rayAt(0, 0, -9), true, [0], [[0.5, 0.5, -1]]],
  ['past it', rayAt(1.01, 0), true, undefined, [null]],
])('a ray meets a mesh: %s', (_, ray, facingOnly, subMeshes, wanted) => {
  expect(hitsOf(MeshPicker.pick(new MeshSprite3D(mesh), ray, facingOnly, subMeshes))).toEqual(wanted);
});

test('all hits come closest first, in the world of a moved and scaled node', () => {
  const node = new MeshSprite3D(mesh);
  node.transform.localPosition = { x: 10, y: 0, z: 0 };
  node.transform.localScale = { x: 2, y: 2, z: 2 };
  // World x 11 is (11 - 10) / 2 = 0.5 on the mesh, so u is 0.75. The planes at z 1 and -1 lie at 2
  // and -2 in the world.
  const hits = UVPickerByMesh.pick(rayAt(11, 0), node);
  expect(hitsOf(hits)).toEqual([
    [0.75, 0.5, 2],
    [0.75, 0.5, -2],
  ]);
  expect(hits[0]!.normal.z).toBeGreaterThan(0);
  expect(UVPickerByMesh.pick(rayAt(0, 0), node)).toMatchObject([{ bHit: false }]);
});

test('a touch that narrowly misses gets the closest vertex, measured on the original mesh', () => {
  const node = new MeshSprite3D(mesh);
  node.transform.localScale = { x: 10, y: 10, z: 10 };
  // The corner lies at 10 in the world. A miss by 0.9 is 0.09 on the mesh and still finds it,
  // while 1.1 is 0.11 and too far.
  expect(MeshPicker.pickUVInDistance(node, rayAt(10.9, 10))).toEqual({ x: 1, y: 0 });
  expect(MeshPicker.pickUVInDistance(node, rayAt(11.1, 10))).toBeNull();
  // This ray meets the mesh, so it gets the exact point, (0.95 + 1) / 2 = 0.975, and not the
  // corner.
  expect(MeshPicker.pickUVInDistance(node, rayAt(9.5, 9.5))).toMatchObject({ x: expect.closeTo(0.975) });
  expect(MeshPicker.getMeshNearestVertInfo(node, rayAt(10, 10), 0.1, [1])).toMatchObject({ position: { z: 10 } });
});

test('each skinned mesh is hit where it is now, whatever was touched a moment ago', () => {
  const scene = new Scene3D();
  const add = (x: number) => {
    const node = scene.root.addChild(new SkinnedMeshSprite3D());
    const bone = scene.root.addChild(new Sprite3D());
    node.renderer.mesh = mesh;
    node.renderer.bones = [bone];
    bone.transform.localPositionX = x;
    return { node, bone };
  };
  // Both nodes share one mesh and differ only in their bones, so positions worked out for one must
  // not be used for the other.
  const one = add(10);
  const other = add(20);
  const isHit = ({ node }: typeof one, x: number, part: number) =>
    MeshPicker.pick(node, rayAt(x, 0), true, [part])[0]!.bHit;
  expect([isHit(one, 10, 0), isHit(other, 20, 0), isHit(other, 20, 1)]).toEqual([true, true, true]);
  one.bone.transform.localPositionX = 30;
  // The skinned positions are kept for a moment, so the old place is still hit right after the
  // bone has moved. After 0.11 seconds they are worked out anew.
  expect(isHit(one, 10, 0)).toBe(true);
  passTime(0.11);
  expect([isHit(one, 10, 0), isHit(one, 30, 0)]).toEqual([false, true]);
});

test('a single triangle is hit from either side, even behind the origin', () => {
  const corners = [new Vector3(0, 0, 0), new Vector3(2, 0, 0), new Vector3(0, 4, 0)] as const;
  const meet = (x: number, towards: number) => {
    const out = {};
    return MeshPicker.intersectTriangle(new Vector3(x, 1, 3), new Vector3(0, 0, towards), ...corners, out) && out;
  };
  // At (1, 1) u is 1 / 2 and v is 1 / 4. At x 1.6 they are 0.8 and 0.25, more than 1 together,
  // which is outside. A negative t means that the triangle lies behind the origin.
  const place = { u: 0.5, v: 0.25, p: new Vector3(1, 1, 0) };
  expect([meet(1, -1), meet(1, 1), meet(1.6, -1)]).toEqual([{ t: 3, ...place }, { t: -3, ...place }, false]);
});
