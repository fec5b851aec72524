import { expect, test } from 'vitest';
import { createSphere, type Mesh, PrimitiveMesh, Vector3 } from '..';

/** For each triangle, the direction that its front faces, and the centre of its position and picture. */
function triangles(mesh: Mesh) {
  const positions = mesh.getPositions();
  const uvs = mesh.getUVs();
  const indices = [...mesh.getIndices(0)];
  return Array.from({ length: indices.length / 3 }, (_, triangle) => {
    const corners = indices.slice(triangle * 3, triangle * 3 + 3);
    const [a, b, c] = corners.map((corner) => new Vector3(...positions.subarray(corner * 3, corner * 3 + 3)));
    const middle = a!
      .add(b!)
      .add(c!)
      .mul(1 / 3);
    const v = corners.reduce((sum, corner) => sum + uvs[corner * 2 + 1]! / 3, 0);
    const front = b!.sub(a!).cross(c!.sub(a!));
    return { front: front.normalize(), area: front.mag() / 2, middle, v };
  });
}

test('a quad faces +z with the top of its picture up', () => {
  for (const { front, middle, v } of triangles(PrimitiveMesh.createQuad(2, 4))) {
    expect(front.z).toBeCloseTo(1);
    expect(middle.y > 0).toBe(v < 0.5);
  }
});
test('a plane faces up with the top of its picture at -z', () => {
  const found = triangles(PrimitiveMesh.createPlane(2, 4, 3, 2));
  expect(found).toHaveLength(12);
  for (const { front, middle, v } of found) {
    expect(front.y).toBeCloseTo(1);
    expect(middle.z < 0).toBe(v < 0.5);
  }
});
test('a sphere faces outwards', () => {
  const faces = triangles(createSphere(2, 8, 6)).filter(({ area }) => area > 0.01);
  expect(faces).toHaveLength(80);
  for (const { front, middle } of faces) expect(front.dot(middle)).toBeGreaterThan(1);
});
