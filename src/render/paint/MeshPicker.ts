import { Mathf } from '../../core/tools/Mathf';
import {
  LineSprite3D,
  type Matrix4x4,
  type Mesh,
  type Ray,
  type Sprite3D,
  Vector2,
  Vector3,
  type Vector4,
  type XYZ,
} from '../../platform';
import { rendererOf } from '../tools/rendererOf';
import { calcSkinnedMeshVerts, cornersOf, isSkinned, placeOf } from './meshCorners';

interface MeshHit {
  bHit: boolean;
  uv: Vector2;
  normal: Vector3;
  point: Vector3;
}

/**
 * Where a ray hits a triangle: `t` times the direction from its origin, with the shares of the second and third vertex.
 */
interface TriangleHit {
  t: number;
  u: number;
  v: number;
  p: Vector3;
}

/** A mesh and a ray in the same space. */
interface Aim {
  readonly mesh: Mesh;
  readonly places: Float32Array;
  readonly origin: Vector3;
  readonly direction: Vector3;
  /** The matrix from that space to the world, or null if they are the same. */
  readonly toWorld: Matrix4x4 | null;
  readonly subMeshes: readonly number[];
}

interface Corner {
  readonly index: number;
  /** The position in the world. */
  readonly position: Vector3;
}

/** A triangle with less area than this is seen edge-on, or is degenerate. */
const LEAST_AREA = 1e-8;

/**
 * Finds what a ray hits on a mesh as it is shown, with its bones, and which point of the picture is there. The ray is
 * infinite in both directions.
 */
export class MeshPicker {
  private static temp_lineSprite: LineSprite3D | null = null;

  /**
   * The first hit found, or with `all` every hit, closest first. If there is none, the list has one entry that says so.
   */
  static pick(node: Sprite3D, ray: Ray, facingOnly = true, subMeshes?: readonly number[], all = false): MeshHit[] {
    const aim = aimAt(node, ray, subMeshes);
    const hits = aim ? hitsOf(aim, facingOnly, all) : [];
    if (!hits.length) return [{ bHit: false, uv: new Vector2(), normal: new Vector3(), point: new Vector3() }];
    const distance = ({ point }: MeshHit) => ray.origin.distanceSqr(point);
    return hits.sort((one, other) => distance(one) - distance(other));
  }

  /**
   * The point of the picture under a ray. If the ray narrowly misses the mesh, it is the point of the closest vertex.
   */
  static pickUVInDistance(node: Sprite3D, ray: Ray, tolerance = 0.1, subMeshes?: readonly number[]): Vector2 | null {
    const aim = aimAt(node, ray, subMeshes);
    const nearest = aim && nearestCorner(aim, tolerance);
    if (!aim || nearest === null) return null;
    for (const corners of trianglesOf(aim)) {
      const hit = corners.includes(nearest) && meet(aim, corners, false);
      if (hit) return hit.uv;
    }
    return uvOf(aim.mesh, nearest);
  }
  /**
   * The vertex closest to the ray, within the tolerance; for meshes without bones this is in their own units.
   * @public For tools that grab a vertex.
   */
  static getMeshNearestVertInfo(
    node: Sprite3D,
    ray: Ray,
    tolerance = 0.1,
    subMeshes?: readonly number[],
  ): Corner | null {
    const aim = aimAt(node, ray, subMeshes);
    const index = aim && nearestCorner(aim, tolerance);
    if (!aim || index === null) return null;
    const position = placeOf(aim.places, index, new Vector3());
    return { index, position: aim.toWorld?.transformCoordinate(position) ?? position };
  }

  /**
   * Whether the ray hits the triangle, from either side. `out` receives where.
   * @public For tools that measure a mesh.
   */
  static intersectTriangle(origin: Vector3, direction: Vector3, a: XYZ, b: XYZ, c: XYZ, out?: Partial<TriangleHit>) {
    first.set(a);
    edge1.set(b).sub(first, edge1);
    edge2.set(c).sub(first, edge2);
    const hit = crossTriangle(origin, direction, false);
    if (hit && out) Object.assign(out, hit);
    return hit !== null;
  }
  /** The distance from a point to the infinite line through `a` and `b`. @public For tools that measure a mesh. */
  static point2line(a: XYZ, b: XYZ, point: XYZ) {
    return Mathf.point2line(a, b, point);
  }

  /** For developers: shows the triangles as lines, until the next call. */
  static debugSkinnedMesh(node: Sprite3D, color: Vector4, subMeshes?: readonly number[]) {
    this.temp_lineSprite?.destroy();
    const renderer = rendererOf(node);
    if (!renderer?.mesh || !isSkinned(renderer)) return;
    const parts = partsOf(renderer.mesh, subMeshes);
    const places = calcSkinnedMeshVerts(renderer, parts, true);
    const lines = new LineSprite3D();
    const connect = (one: number, other: number) =>
      lines.addLine(placeOf(places, one, new Vector3()), placeOf(places, other, new Vector3()), color);
    for (const [a, b, c] of trianglesOf({ mesh: renderer.mesh, subMeshes: parts })) {
      connect(a, b);
      connect(b, c);
      connect(c, a);
    }
    this.temp_lineSprite = node.scene?.root.addChild(lines) ?? null;
  }
}

/** The vertices of a triangle, by their indices. */
type Triangle = [number, number, number];

const partsOf = (mesh: Mesh, wanted?: readonly number[]) =>
  Mathf.makeArray(mesh.subMeshCount).filter((part) => wanted?.includes(part) ?? true);

function aimAt(node: Sprite3D, ray: Ray, wanted?: readonly number[]): Aim | null {
  const renderer = rendererOf(node);
  const mesh = renderer?.mesh;
  if (!renderer || !mesh) return null;
  const subMeshes = partsOf(mesh, wanted);
  if (isSkinned(renderer)) {
    const places = calcSkinnedMeshVerts(renderer, subMeshes);
    return { mesh, subMeshes, places, origin: ray.origin, direction: ray.direction, toWorld: null };
  }
  const toWorld = node.transform.worldMatrix;
  const toMesh = toWorld.invert();
  const origin = toMesh.transformCoordinate(ray.origin);
  const direction = toMesh.transformDirection(ray.direction);
  return { mesh, subMeshes, places: mesh.getPositions(), origin, direction, toWorld };
}

function* trianglesOf({ mesh, subMeshes }: Pick<Aim, 'mesh' | 'subMeshes'>): Generator<Triangle> {
  for (const part of subMeshes) {
    const corners = mesh.getIndices(part);
    for (let i = 0; i < corners.length; i += 3) yield [corners[i]!, corners[i + 1]!, corners[i + 2]!];
  }
}

function nearestCorner({ mesh, subMeshes, places, origin, direction }: Aim, tolerance: number): number | null {
  let nearest: number | null = null;
  let best = tolerance ** 2 * direction.magSqr();
  for (const part of subMeshes) {
    for (const corner of cornersOf(mesh, part)) {
      const distance = placeOf(places, corner, way).sub(origin, way).cross(direction, way).magSqr();
      if (distance > best) continue;
      nearest = corner;
      best = distance;
    }
  }
  return nearest;
}

const uvOf = (mesh: Mesh, corner: number) => new Vector2(mesh.getUVs()[corner * 2], mesh.getUVs()[corner * 2 + 1]);

// Vectors for temporary use: thousands of triangles are tested for one touch.
const first = new Vector3();
const edge1 = new Vector3();
const edge2 = new Vector3();
const face = new Vector3();
const way = new Vector3();
const cross = new Vector3();

/**
 * Where the ray hits the triangle stored in `first`, `edge1` and `edge2`, with the method of Möller and Trumbore. Its
 * edges count as hits. Stores the triangle's normal in `face`.
 */
function crossTriangle(origin: Vector3, direction: Vector3, facingOnly: boolean): TriangleHit | null {
  edge1.cross(edge2, face);
  // Twice the triangle's area as seen along the ray; negative from the front.
  const area = face.dot(direction);
  if ((facingOnly && area >= 0) || Math.abs(area) < LEAST_AREA) return null;
  origin.sub(first, way).cross(direction, cross);
  const u = -edge2.dot(cross) / area;
  const v = edge1.dot(cross) / area;
  if (u < 0 || v < 0 || u + v > 1) return null;
  const t = -face.dot(way) / area;
  return { t, u, v, p: direction.mul(t).add(origin) };
}

/** All hits, or only the first one that is found. */
function hitsOf(aim: Aim, facingOnly: boolean, all: boolean): MeshHit[] {
  const hits: MeshHit[] = [];
  for (const corners of trianglesOf(aim)) {
    const hit = meet(aim, corners, facingOnly);
    if (hit) hits.push(hit);
    if (hit && !all) break;
  }
  return hits;
}

function meet(aim: Aim, [a, b, c]: Triangle, facingOnly: boolean): MeshHit | null {
  const { mesh, places, origin, direction, toWorld } = aim;
  placeOf(places, a, first);
  placeOf(places, b, edge1).sub(first, edge1);
  placeOf(places, c, edge2).sub(first, edge2);
  const hit = crossTriangle(origin, direction, facingOnly);
  if (!hit) return null;
  const { u, v, p: point } = hit;
  const normal = face.normalize();
  const one = uvOf(mesh, a);
  const two = uvOf(mesh, b);
  const three = uvOf(mesh, c);
  const blend = (axis: 'x' | 'y') => one[axis] * (1 - u - v) + two[axis] * u + three[axis] * v;
  return {
    bHit: true,
    uv: new Vector2(blend('x'), blend('y')),
    point: toWorld?.transformCoordinate(point) ?? point,
    normal: toWorld?.transformDirection(normal) ?? normal,
  };
}
