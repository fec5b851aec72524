/** Scattered things keep clear of what already stands somewhere, so that no tree grows out of a house. */
import { BufferGeometry, Float32BufferAttribute, Matrix4 } from 'three';
import { type ExtendedTriangle, MeshBVH } from 'three-mesh-bvh';
import { Shape } from '../models/shape/Shape';
import { type Piece, shapeOf } from '../rooms/build/piece';

function treeOf(pieces: readonly Piece[]): MeshBVH {
  const { corners, triangles } = Shape.join(...pieces.map((piece) => shapeOf(piece)));
  const places = corners.flatMap(({ place }) => place.toArray());
  const geometry = new BufferGeometry().setAttribute('position', new Float32BufferAttribute(places, 3));
  return new MeshBVH(geometry.setIndex(triangles));
}

/** Returns a function that tells whether a thing touches none of these. */
export function clearOf(fixed: readonly Piece[]): (thing: readonly Piece[]) => boolean {
  const tree = treeOf(fixed);
  const intersectsTriangles = (one: ExtendedTriangle, other: ExtendedTriangle) => one.intersectsTriangle(other);
  return (thing) => !tree.bvhcast(treeOf(thing), new Matrix4(), { intersectsTriangles });
}
