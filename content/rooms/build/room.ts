/** Makes the file of a room: the map in one picture, including the light, and the named places that the game needs. */
import { Matrix4, Quaternion } from 'three';
import type { ClipFile, MaterialFile, ModelFile, NodeFile, Track } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { inPicture, layOut } from '../../models/file/charts';
import { type MeshNode, modelOf } from '../../models/file/model';
import { webp } from '../../models/file/pictures';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { Light, type LightPlan } from './light';
import { paint } from './paint';
import { type Piece, shapeOf } from './piece';

/** Pieces that share one picture, in one node. */
export interface Part {
  readonly node: string;
  /** The node of an earlier part that contains this one. */
  readonly inside?: string;
  readonly pieces: readonly Piece[];
  readonly picture: string;
  /** Width and height of the picture in pixels. */
  readonly size: number;
  readonly material: 'lit' | 'unlit';
}

const KEYS_A_SECOND = 20;

/** A camera's position and what it shows. */
export interface View {
  readonly from: Triple;
  readonly to: Triple;
  readonly fieldOfView: number;
}
interface RoomCamera extends View {
  /** A flight that its animator contains as a clip. `share` is the fraction of the way, from 0 to 1. */
  readonly flight?: { readonly seconds: number; readonly at: (share: number) => Omit<View, 'fieldOfView'> };
}

/** Named nodes that only mark places. */
interface Marks {
  readonly places?: Readonly<Record<string, Triple>>;
  /** Nodes with a child at each place. */
  readonly paths?: Readonly<Record<string, readonly Triple[]>>;
  /** Nodes that contain marks of their own. */
  readonly groups?: Readonly<Record<string, Marks>>;
}

export interface Room extends Marks {
  readonly name: string;
  readonly light: LightPlan;
  readonly parts: readonly Part[];
  readonly cameras: Readonly<Record<string, RoomCamera>>;
  /** What a panel's own camera sees. These views are only for looking at the room. */
  readonly views?: Readonly<Record<string, View>>;
  /** The number by which the game knows the material with holes. */
  readonly cutout?: string;
}

interface RoomFiles {
  readonly model: ModelFile;
  readonly pictures: ReadonlyMap<string, Buffer>;
}

/** How pieces are drawn, by what their paint is like. */
export const MODES = [
  { see: undefined, mode: undefined },
  { see: 'through holes', mode: 'cutout' },
  { see: 'as mist', mode: 'transparent' },
  { see: 'as light', mode: 'additive' },
] as const;

export async function roomFiles(room: Room): Promise<RoomFiles> {
  const { name, light, parts, cameras, cutout = '02' } = room;
  const numbers = ['01', cutout, '03', '04'];
  const pictures = new Map<string, Buffer>();
  const meshes: MeshNode[] = [];
  for (const part of parts) {
    const charts = layOut(part.pieces, part.size);
    const picture = await paint(charts, part.size, new Light(part.pieces, light));
    pictures.set(part.picture, await webp(picture, 93));
    const slots = MODES.flatMap(({ see, mode }, i) => {
      const seen = charts.filter(({ piece }) => piece.see === see);
      if (!seen.length) return [];
      const shape = Shape.join(...seen.map((chart) => shapeOf(chart.piece, inPicture(chart, part.size))));
      const { node, material: type, picture: texture } = part;
      const material: MaterialFile = { type, name: `${node}_${numbers[i]}`, texture, mode };
      return [{ shape, material }];
    });
    meshes.push({ name: `${part.node}_mesh`, slots });
  }
  const model = modelOf({ name, meshes });
  const { root } = model;
  // The game scales, hides and dims the nodes above the meshes.
  const partNode = ({ node }: Part, index: number): NodeFile => ({
    name: node,
    children: [
      root.children![index]!,
      ...parts.flatMap((part, place) => (part.inside === node ? [partNode(part, place)] : [])),
    ],
  });
  const children = [
    ...parts.flatMap((part, index) => (part.inside ? [] : [partNode(part, index)])),
    ...Object.entries(cameras).map(([camera, view]) => cameraNode(camera, view)),
    ...markNodes(room),
  ];
  return { model: { ...model, root: { ...root, children } }, pictures };
}

function markNodes({ places = {}, paths = {}, groups = {} }: Marks): NodeFile[] {
  return [
    ...Object.entries(places).map(([place, position]) => ({ name: place, position })),
    ...Object.entries(paths).map(([path, points]) => ({
      name: path,
      children: points.map((position, i) => ({ name: `${path}_${i}`, position })),
    })),
    ...Object.entries(groups).map(([group, marks]) => ({ name: group, children: markNodes(marks) })),
  ];
}

function cameraNode(name: string, { from, to, fieldOfView, flight }: RoomCamera): NodeFile {
  const animator = flight && {
    layers: [
      { name: '', default: 'flight', playOnWake: false, states: [{ name: 'flight', clip: flightClip(flight) }] },
    ],
  };
  return {
    name,
    position: from,
    rotation: lookingAt(from, to),
    camera: { fieldOfView, near: 0.01, far: 100 },
    animator,
  };
}
const lookingAt = (from: Triple, to: Triple) =>
  new Quaternion().setFromRotationMatrix(new Matrix4().lookAt(v(...from), v(...to), v(0, 1, 0))).toArray();

function flightClip({ seconds, at }: NonNullable<RoomCamera['flight']>): ClipFile {
  const last = Math.ceil(seconds * KEYS_A_SECOND);
  const shares = Array.from({ length: last + 1 }, (_, key) => key / last);
  const times = Float32Array.from(shares, (share) => share * seconds);
  const track = (part: Track['part'], valuesAt: (share: number) => readonly number[]): Track => ({
    path: [],
    part,
    times,
    values: Float32Array.from(shares.flatMap(valuesAt)),
  });
  const turnAt = (share: number) => lookingAt(at(share).from, at(share).to);
  return { duration: seconds, tracks: [track('position', (share) => at(share).from), track('rotation', turnAt)] };
}
