/** The doll's face: the head's skin, and ten layers that lie on it like onion skins. */
import type { MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import { SKULL } from '../doll/bones';
import { ear, headShape, toHead } from '../doll/head';
import { animator, modelOf } from '../file/model';
import { type Corner, Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { v } from '../shape/vectors';
import { type FaceLayer, faceLayers, piledUp } from './layers';
import { faceSkeleton } from './skeleton';

/** The distance between two layers. At equal depth the depth test would hide one of them. */
const LAYER = 0.0003;
/** Eyes and brows stay this far from the middle of the face. */
const BRIDGE = 24;

export async function faceModel(pictures: Readonly<Record<string, string>>): Promise<ModelFile> {
  const head = headShape(18);
  const oneEar = await surfaceOf(ear, {
    from: v(0.11, 1.29, -0.08),
    to: v(0.19, 1.42, 0.03),
    cell: 0.0025,
    triangles: 420,
  });
  const skin = Shape.join(head, oneEar.color(0.01, 0.99).withTwin()).on('face');
  return modelOf({
    name: 'face',
    skeleton: faceSkeleton,
    origin: SKULL,
    animator,
    meshes: [
      {
        name: 'ty_lian00',
        slots: faceLayers.map((layer, slot) => {
          const material: MaterialFile = { type: 'unlit', name: layer.name, texture: pictures[layer.name] };
          if (layer.name === 'skin') return { shape: skin, material };
          return { shape: layerShape(head, layer, slot), material: { ...material, mode: 'transparent' } };
        }),
      },
    ],
  });
}

function layerShape(head: Shape, { aside, strips }: FaceLayer, slot: number): Shape {
  const { starts, height } = piledUp(strips);
  const shapes = strips.map(({ bottom, top, drawn = [bottom, top], bones = ['face', 'face'] }, i) => {
    const shape = head.only((...corners) => {
      if (corners.some(({ normal, place }) => normal.z < 0.1 || place.z < 0)) return false;
      const places = corners.map(onPicture);
      const xs = places.map(({ x }) => x);
      const ys = places.map(({ y }) => y);
      // A triangle between two bones would be stretched to a line when both eyes shut.
      // The bridge of the nose stays free.
      if (bones[0] !== bones[1] && Math.max(...xs) > -BRIDGE && Math.min(...xs) < BRIDGE) return false;
      return (
        Math.max(...ys) > drawn[0] && Math.min(...ys) < drawn[1] && Math.max(...xs) > -aside && Math.min(...xs) < aside
      );
    });
    for (const corner of shape.corners) {
      const { x, y } = onPicture(corner);
      corner.u = (x + aside) / (2 * aside);
      corner.v = (starts[i]! + top - y) / height;
      corner.bones = [[bones[x > 0 ? 0 : 1], 1]];
      corner.place.addScaledVector(corner.normal, LAYER * (slot + 1));
    }
    return shape;
  });
  return Shape.join(...shapes);
}

/** Where a corner is on the face, in the units of its pictures. */
function onPicture({ place }: Corner) {
  const { x, y } = toHead(place);
  return { x: x * 1000, y: y * 1000 };
}
