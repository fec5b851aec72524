/** Makes the file of a room: the map in one picture, light included, and the named places that the game looks for. */
import { Matrix4, Quaternion } from 'three';
import type { MaterialFile, ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import { type MeshNode, modelOf } from '../../models/file/model';
import { webp } from '../../models/file/pictures';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { inPicture, layOut } from './charts';
import { Light, type LightPlan } from './light';
import { paint } from './paint';
import { type Piece, shapeOf } from './piece';

type Place = readonly [x: number, y: number, z: number];

/** Pieces that share one picture, below one node. */
export interface Part {
  readonly node: string;
  readonly pieces: readonly Piece[];
  readonly picture: string;
  /** Width and height of the picture in pixels. */
  readonly size: number;
  readonly material: 'lit' | 'unlit';
}

export interface Room {
  readonly name: string;
  readonly light: LightPlan;
  readonly parts: readonly Part[];
  readonly cameras: Readonly<
    Record<string, { readonly from: Place; readonly to: Place; readonly fieldOfView: number }>
  >;
  readonly places: Readonly<Record<string, Place>>;
  /** Nodes with a child at each place. */
  readonly paths?: Readonly<Record<string, readonly Place[]>>;
}

export interface RoomFiles {
  readonly model: ModelFile;
  readonly pictures: ReadonlyMap<string, Buffer>;
}

/** The game knows the cut-out material of a map by its number. */
const MATERIALS = [
  { number: '01', see: undefined, mode: undefined },
  { number: '02', see: 'through holes', mode: 'cutout' },
  { number: '03', see: 'as mist', mode: 'transparent' },
] as const;

export async function roomFiles({ name, light, parts, cameras, places, paths = {} }: Room): Promise<RoomFiles> {
  const pictures = new Map<string, Buffer>();
  const meshes: MeshNode[] = [];
  for (const part of parts) {
    const charts = layOut(part.pieces, part.size);
    const picture = await paint(charts, part.size, new Light(part.pieces, light));
    pictures.set(part.picture, await webp(picture, 93));
    const slots = MATERIALS.flatMap(({ number, see, mode }) => {
      const seen = charts.filter(({ piece }) => piece.see === see);
      if (!seen.length) return [];
      const shape = Shape.join(...seen.map((chart) => shapeOf(chart.piece, inPicture(chart, part.size))));
      const { node, material: type, picture: texture } = part;
      const material: MaterialFile = { type, name: `${node}_${number}`, texture, mode };
      return [{ shape, material }];
    });
    meshes.push({ name: `${part.node}_mesh`, slots });
  }
  const model = modelOf({ name, meshes });
  const { root } = model;
  const children: NodeFile[] = [
    // The game scales, hides and dims the nodes above the meshes.
    ...parts.map(({ node }, i) => ({ name: node, children: [root.children![i]!] })),
    ...Object.entries(cameras).map(([camera, { from, to, fieldOfView }]) => {
      const turn = new Matrix4().lookAt(v(...from), v(...to), v(0, 1, 0));
      const rotation = new Quaternion().setFromRotationMatrix(turn).toArray();
      return { name: camera, position: from, rotation, camera: { fieldOfView, near: 0.01, far: 100 } };
    }),
    ...Object.entries(places).map(([place, position]) => ({ name: place, position })),
    ...Object.entries(paths).map(([path, points]) => ({
      name: path,
      children: points.map((position, i) => ({ name: `${path}_${i}`, position })),
    })),
  ];
  return { model: { ...model, root: { ...root, children } }, pictures };
}
