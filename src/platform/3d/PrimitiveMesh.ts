/** Simple meshes, created by code. */
import { DEGREE, Vector3, type XYZ } from '../math';
import { Mesh } from './Mesh';

/** A quad, given by its centre, its size and its rotation in degrees, counter-clockwise. */
export interface Quad {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly rotation?: number;
}

const QUAD_CORNERS = [0, 1].flatMap((v) => [0, 1].map((u) => ({ u, v })));
const QUAD_TRIANGLES = [0, 2, 1, 1, 2, 3];

export const PrimitiveMesh = {
  /** An upright rectangle that faces +z, with the top of its picture up. */
  createQuad(width: number, height: number): Mesh {
    return PrimitiveMesh.createQuads([{ x: 0, y: 0, width, height }]);
  },
  /** Many quads in one mesh. Each shows the whole picture, and later ones lie over earlier ones. */
  createQuads(quads: readonly Quad[]): Mesh {
    const positions = new Float32Array(quads.length * 12);
    const normals = new Float32Array(quads.length * 12);
    const uvs = new Float32Array(quads.length * 8);
    const indices = new Uint32Array(quads.length * 6);
    for (const [index, { x, y, width, height, rotation = 0 }] of quads.entries()) {
      const sine = Math.sin(rotation * DEGREE);
      const cosine = Math.cos(rotation * DEGREE);
      for (const [corner, { u, v }] of QUAD_CORNERS.entries()) {
        const right = (u - 0.5) * width;
        const up = (0.5 - v) * height;
        const at = index * 4 + corner;
        positions[at * 3] = x + right * cosine - up * sine;
        positions[at * 3 + 1] = y + right * sine + up * cosine;
        normals[at * 3 + 2] = 1;
        uvs[at * 2] = u;
        uvs[at * 2 + 1] = v;
      }
      for (const [i, corner] of QUAD_TRIANGLES.entries()) indices[index * 6 + i] = index * 4 + corner;
    }
    return new Mesh({ positions, normals, uvs, indices: [indices] });
  },
  /** A flat rectangle that faces up, with the top of its picture at -z. */
  createPlane(width: number, length: number, segmentsX = 1, segmentsZ = 1): Mesh {
    const normal = new Vector3(0, 1, 0);
    return grid(segmentsX, segmentsZ, (u, v) => ({
      place: new Vector3((u - 0.5) * width, 0, (v - 0.5) * length),
      normal,
    }));
  },
};

/** A sphere, for developers' tools. */
export function createSphere(radius: number, slices: number, stacks: number): Mesh {
  return grid(slices, stacks, (u, v) => {
    const normal = new Vector3(
      -Math.cos(u * 2 * Math.PI) * Math.sin(v * Math.PI),
      Math.cos(v * Math.PI),
      Math.sin(u * 2 * Math.PI) * Math.sin(v * Math.PI),
    );
    return { place: normal.mul(radius), normal };
  });
}

/** A mesh of columns and rows; `at` returns the vertex for a point of the picture. */
function grid(columns: number, rows: number, at: (u: number, v: number) => { place: XYZ; normal: XYZ }): Mesh {
  const positions: number[] = [];
  const normals: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];
  for (let row = 0; row <= rows; row++) {
    for (let column = 0; column <= columns; column++) {
      const u = column / columns;
      const v = row / rows;
      const { place, normal } = at(u, v);
      positions.push(place.x, place.y, place.z);
      normals.push(normal.x, normal.y, normal.z);
      uvs.push(u, v);
      if (row === rows || column === columns) continue;
      const corner = row * (columns + 1) + column;
      const below = corner + columns + 1;
      indices.push(corner, below, corner + 1, corner + 1, below, below + 1);
    }
  }
  return new Mesh({
    positions: Float32Array.from(positions),
    normals: Float32Array.from(normals),
    uvs: Float32Array.from(uvs),
    indices: [Uint32Array.from(indices)],
  });
}
