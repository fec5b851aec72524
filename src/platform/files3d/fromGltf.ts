/** Turns glTF models and animations into 3D files, for the scripts that make the game's content. */
import {
  type Accessor,
  type Animation,
  type Material,
  type Mesh,
  type Node,
  NodeIO,
  type Skin,
} from '@gltf-transform/core';
import { ALL_EXTENSIONS } from '@gltf-transform/extensions';
import { MeshoptDecoder } from 'meshoptimizer';
import type { ClipFile, MaterialFile, MeshData, ModelFile, NodeFile, Track } from './format';

export interface GltfModel {
  readonly model: ModelFile;
  /** By their names. */
  readonly clips: Readonly<Record<string, ClipFile>>;
  /** The pictures of its materials, as files by their urls. */
  readonly pictures: Readonly<Record<string, Uint8Array>>;
}

export interface GltfOptions {
  /** The url under which the picture of that name will be kept; `ending` is "png", "webp" or "jpeg". */
  readonly pictureUrl: (name: string, ending: string) => string;
  /** Colours of the corners tint the picture; models for other programs use them for other things. */
  readonly withColors?: boolean;
}

export async function fromGltf(file: Uint8Array, options: GltfOptions): Promise<GltfModel> {
  const io = new NodeIO()
    .registerExtensions(ALL_EXTENSIONS)
    .registerDependencies({ 'meshopt.decoder': MeshoptDecoder });
  const root = (await io.readBinary(file)).getRoot();
  const top = root.listScenes()[0]?.listChildren()[0];
  if (!top) throw new Error('The file has no nodes');

  const materials = root.listMaterials();
  const meshNodes = root.listNodes().filter((node) => node.getMesh());
  const pictures: Record<string, Uint8Array> = {};
  const convertNode = (node: Node): NodeFile => {
    const mesh = node.getMesh();
    const skin = node.getSkin();
    return {
      name: node.getName(),
      position: node.getTranslation(),
      rotation: node.getRotation(),
      scale: node.getScale(),
      mesh: mesh
        ? { mesh: meshNodes.indexOf(node), materials: mesh.listPrimitives().map((part) => indexOf(materials, part)) }
        : undefined,
      bones: skin?.listJoints().map((bone) => pathOf(bone, top)),
      children: node.listChildren().map(convertNode),
    };
  };
  return {
    model: {
      root: convertNode(top),
      meshes: meshNodes.map((node) => convertMesh(node.getMesh()!, node.getSkin(), options.withColors ?? false)),
      materials: materials.map((material) => convertMaterial(material, options, pictures)),
    },
    clips: Object.fromEntries(root.listAnimations().map((clip) => [clip.getName(), convertClip(clip, top)])),
    pictures,
  };
}

function indexOf(materials: Material[], part: { getMaterial(): Material | null }): number | null {
  const material = part.getMaterial();
  return material ? materials.indexOf(material) : null;
}

/** Names from `top` down to the node. */
function pathOf(node: Node, top: Node): string[] {
  const path: string[] = [];
  for (let at: Node | null = node; at && at !== top; at = at.getParentNode()) path.unshift(at.getName());
  return path;
}

/** Corners of all parts in one list; a part that lacks something gets `missing` for it. */
function joined(mesh: Mesh, semantic: string, size: number, missing = 0): Float32Array {
  const element: number[] = [];
  return Float32Array.from(
    mesh.listPrimitives().flatMap((part) => {
      const numbers: number[] = [];
      const list = part.getAttribute(semantic);
      const count = part.getAttribute('POSITION')!.getCount();
      for (let index = 0; index < count; index++) {
        list?.getElement(index, element);
        for (let column = 0; column < size; column++) numbers.push(list ? (element[column] ?? 1) : missing);
      }
      return numbers;
    }),
  );
}

function convertMesh(mesh: Mesh, skin: Skin | null, withColors: boolean): MeshData {
  let first = 0;
  const indices = mesh.listPrimitives().map((part) => {
    const start = first;
    const count = part.getAttribute('POSITION')!.getCount();
    first += count;
    const list = part.getIndices()?.getArray() ?? Uint32Array.from({ length: count }, (_, index) => index);
    return Uint32Array.from(list as ArrayLike<number>, (index) => index + start);
  });
  return {
    positions: joined(mesh, 'POSITION', 3),
    normals: joined(mesh, 'NORMAL', 3),
    uvs: joined(mesh, 'TEXCOORD_0', 2),
    colors: withColors ? joined(mesh, 'COLOR_0', 4, 1) : undefined,
    boneIndices: skin ? joined(mesh, 'JOINTS_0', 4) : undefined,
    boneWeights: skin ? joined(mesh, 'WEIGHTS_0', 4) : undefined,
    bindPoses: skin ? floatsOf(skin.getInverseBindMatrices()) : undefined,
    indices,
  };
}
const floatsOf = (list: Accessor | null) => (list ? Float32Array.from(list.getArray()!) : undefined);

function convertMaterial(
  material: Material,
  { pictureUrl }: GltfOptions,
  pictures: Record<string, Uint8Array>,
): MaterialFile {
  const picture = material.getBaseColorTexture();
  const image = picture?.getImage();
  const ending = picture?.getMimeType().replace('image/', '') ?? '';
  const texture = image ? pictureUrl(picture?.getName() || material.getName(), ending) : undefined;
  if (image && texture) pictures[texture] = image;
  const mode = material.getAlphaMode();
  return {
    type: material.getExtension('KHR_materials_unlit') ? 'unlit' : 'lit',
    name: material.getName(),
    texture,
    color: material.getBaseColorFactor(),
    mode: mode === 'BLEND' ? 'transparent' : mode === 'MASK' ? 'cutout' : undefined,
    alphaTestValue: mode === 'MASK' ? material.getAlphaCutoff() : undefined,
    bothSides: material.getDoubleSided() || undefined,
  };
}

const PARTS = { translation: 'position', rotation: 'rotation', scale: 'scale' } as const;

function convertClip(clip: Animation, top: Node): ClipFile {
  const tracks = clip.listChannels().flatMap((channel): Track[] => {
    const node = channel.getTargetNode();
    const part = PARTS[channel.getTargetPath() as keyof typeof PARTS];
    const times = floatsOf(channel.getSampler()?.getInput() ?? null);
    const output = channel.getSampler()?.getOutput();
    if (!node || !part || !times || !output) return [];
    const values: number[] = [];
    for (let key = 0; key < output.getCount(); key++) values.push(...output.getElement(key, []));
    return [{ path: pathOf(node, top), part, times, values: Float32Array.from(values) }];
  });
  return { duration: Math.max(0, ...tracks.map(({ times }) => times.at(-1) ?? 0)), looping: true, tracks };
}
