/** The bones of the doll's face, and the places on it that code needs. */
import { GONE, SKULL, type Skeleton } from '../doll/bones';
import { fromHead, onFace } from '../doll/head';

const pair = (name: string, x: number, y: number, scale?: number): Skeleton => ({
  [`${name}_L`]: { place: fromHead(x, y, 0.4), parent: 'face', scale },
  [`${name}_R`]: { place: fromHead(-x, y, 0.4), parent: 'face', scale },
});
/** What a clip can do with the face: hide one kind of eye or mouth and show another, squash it, lift a brow. */
const faceBones: Skeleton = {
  face: { place: SKULL, parent: null },
  ...pair('eye', 0.2, 0.345),
  ...pair('shut', 0.2, 0.345, GONE),
  ...pair('joy', 0.2, 0.345, GONE),
  ...pair('brow', 0.206, 0.592),
  lips: { place: fromHead(0, 0.16, 0.4), parent: 'face' },
  laugh: { place: fromHead(0, 0.16, 0.4), parent: 'face', scale: GONE },
};

/** Places on the skin that skincare works on: [x, y] in head heights. */
const spots: Readonly<Record<string, readonly [number, number]>> = {
  doudou_bizi01: [0, 0.285],
  doudou_bizi02: [0.035, 0.25],
  doudou_bizi03: [-0.035, 0.25],
  doudou_etou01: [0, 0.74],
  doudou_etou02: [0.11, 0.72],
  doudou_etou03: [-0.11, 0.72],
  doudou_etou04: [0.06, 0.8],
  doudou_etou05: [-0.06, 0.8],
  doudou_meigong01: [0.02, 0.64],
  doudou_meigong02: [-0.02, 0.6],
  doudou_zuotaiyangxue01: [0.33, 0.58],
  doudou_zuotaiyangxue02: [0.37, 0.5],
  doudou_youtaiyangxue01: [-0.33, 0.58],
  doudou_youtaiyangxue02: [-0.37, 0.5],
  doudou_zuolianjia01: [0.26, 0.25],
  doudou_zuolianjia02: [0.2, 0.19],
  doudou_youlianjia01: [-0.26, 0.25],
  doudou_youlianjia02: [-0.2, 0.19],
  doudou_xiaba01: [0, 0.07],
  doudou_xiaba02: [0.08, 0.1],
  doudou_xiaba03: [-0.08, 0.1],
};
const spotNodes: Skeleton = Object.fromEntries(
  Object.entries(spots).map(([name, [x, y]]) => {
    const { z } = onFace(x, y);
    return [name, { place: fromHead(x, y, z), parent: 'face' }];
  }),
);
/**
 * The game puts foam on a dome of 0.14 around its anchor. With this scale and moved back, the dome is just in front of
 * the face.
 */
const FOAM_SCALE = 2.7;
const foamAnchor = SKULL.clone().setZ(-0.17);
/** The middle of the bare skin, the anchor of the foam, and a point at the side of the face in the anchor's units. */
const marks: Skeleton = {
  c_center: { place: fromHead(0, 0.41, 0), parent: 'face' },
  cc_paopao: { place: foamAnchor, parent: 'face', scale: FOAM_SCALE },
  face_side: { place: foamAnchor.clone().setX(0.053), parent: 'cc_paopao' },
};
export const faceSkeleton: Skeleton = { ...faceBones, ...spotNodes, ...marks };
