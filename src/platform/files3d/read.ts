/** Adds 3D files to the loader: creates their nodes, materials and clips. */
import { AnimationClip } from '../3d/animation/AnimationClip';
import { Animator } from '../3d/animation/Animator';
import { AnimatorState } from '../3d/animation/AnimatorState';
import { Camera } from '../3d/Camera';
import { DirectionLight } from '../3d/DirectionLight';
import { EffectMaterial } from '../3d/effects/EffectMaterial';
import { ParticleSystem } from '../3d/effects/ParticleSystem';
import { TrailNode3D } from '../3d/effects/TrailNode3D';
import { Mesh } from '../3d/Mesh';
import { MeshSprite3D, SkinnedMeshSprite3D } from '../3d/MeshSprite3D';
import { LitMaterial, type Material, setRenderMode, UnlitMaterial } from '../3d/material';
import { Prefab3D } from '../3d/Prefab3D';
import type { Renderer } from '../3d/Renderer';
import { Scene3D } from '../3d/Scene3D';
import { Sprite3D } from '../3d/Sprite3D';
import { loader } from '../files/loader';
import { guardReader, type Reader, readers } from '../files/readers';
import type { ResourceType } from '../files/resourceTypes';
import { Quaternion, Vector3, Vector4 } from '../math';
import { Texture2D } from '../pictures/textures';
import type { AnimatorFile, CameraFile, ClipFile, MaterialFile, MeshData, ModelFile, NodeFile } from './format';
import { readWhole, unzipPacked } from './unpack';

interface Request {
  readonly url: string;
  readonly type: ResourceType;
  /** Whether the work continues if this file fails to load. */
  readonly isOptional?: boolean;
}

/**
 * Creates something when the files it needs have loaded: inside this call if they are cached. If a required one is
 * missing it fails, because the result stays in the cache as it is.
 */
function makeWith<Made>(requests: readonly Request[], make: () => Made, done: (made: Made | Error) => void): void {
  const findMissing = () => requests.filter(({ url, type }) => !loader.getRes(url, type));
  const tryToMake = () => {
    const lost = findMissing().find(({ isOptional }) => !isOptional);
    if (lost) return new Error(`it lacks ${lost.url}`);
    try {
      return make();
    } catch (error) {
      return error as Error;
    }
  };
  // Somebody may have destroyed a file while the others loaded, so all are checked again.
  const onLoaded = (success: boolean) => (success ? makeWith(requests, make, done) : done(tryToMake()));
  // Those that are there are requested too: so they stay until the others have come.
  if (findMissing().length > 0) loader.loadAll(requests, onLoaded);
  else done(tryToMake());
}

const MODES = {
  cutout: UnlitMaterial.RENDERMODE_CUTOUT,
  transparent: UnlitMaterial.RENDERMODE_TRANSPARENT,
  additive: UnlitMaterial.RENDERMODE_ADDTIVE,
} as const;

function createMaterial(file: MaterialFile): Material {
  const { type, mode, texture, color } = file;
  let material: Material;
  if (type === 'particles' || type === 'trail') {
    material = Object.assign(new EffectMaterial(type), { isAdditive: mode === 'additive' });
  } else {
    material = type === 'lit' ? new LitMaterial() : new UnlitMaterial();
    if (mode) setRenderMode(material, MODES[mode]);
    if (file.bothSides) material.cull = 'none';
  }
  material.name = file.name ?? '';
  // If a picture is missing, solid things are plain white, and transparent ones show nothing.
  const plain = mode ? Texture2D.none : Texture2D.white;
  if (texture) material.albedoTexture = loader.getRes(texture, 'texture2D') ?? plain;
  if (color) material.albedoColor = new Vector4(...color);
  material.renderQueue = file.renderQueue ?? material.renderQueue;
  return material;
}

const createMesh = (data: MeshData) =>
  new Mesh({ ...data, boneIndices: data.boneIndices && Float32Array.from(data.boneIndices) });
const createClip = ({ duration, looping = false, tracks }: ClipFile) => new AnimationClip(duration, looping, tracks);

const createCamera = ({ near, far, fieldOfView = 60 }: CameraFile) =>
  Object.assign(new Camera(0, near, far), { fieldOfView });

/** One file's nodes, created once; the game gets copies. */
class Builder {
  readonly materials: readonly (Material | null)[];
  readonly meshes: readonly Mesh[];
  /** Meshes whose bones have not been created yet. */
  private readonly skinned: [SkinnedMeshSprite3D, NodeFile][] = [];

  constructor(file: ModelFile) {
    this.meshes = (file.meshes ?? []).map(createMesh);
    this.materials = (file.materials ?? []).map((material) =>
      typeof material === 'string' ? loader.getRes(material, 'material') : createMaterial(material),
    );
  }

  /** Creates the nodes below `root`, which is the file's own root node or, in a scene, the scene's. */
  build(file: NodeFile, root = this.createNode(file)): Sprite3D {
    this.addChildren(file, root);
    for (const [{ renderer }, { bones = [] }] of this.skinned) {
      renderer.bones = bones.map((path) => this.find(root, path));
    }
    return root;
  }
  private addChildren({ children = [] }: NodeFile, parent: Sprite3D) {
    for (const child of children) this.addChildren(child, parent.addChild(this.createNode(child)));
  }
  private find(top: Sprite3D, path: readonly string[]): Sprite3D {
    const node = top.getChildByPath(path);
    if (!node) throw new Error(`there is no bone ${path.join('/')}`);
    return node;
  }

  private createNode(file: NodeFile): Sprite3D {
    const { name, active = true, layer = 0, position, rotation, scale, particles, animator } = file;
    const node = Object.assign(this.createKind(file), { name, active, layer });
    if (position) node.transform.localPosition = new Vector3(...position);
    if (rotation) node.transform.localRotation = new Quaternion(...rotation);
    if (scale) node.transform.localScale = new Vector3(...scale);
    if (particles) node.addComponent(ParticleSystem).setUp(particles.particles, this.effect(particles.material));
    if (animator) this.addAnimator(node, animator);
    return node;
  }
  private createKind(file: NodeFile): Sprite3D {
    const { mesh, bones, camera, light, trail } = file;
    if (camera) return createCamera(camera);
    if (light) return Object.assign(new DirectionLight(), { color: new Vector3(...light) });
    if (trail) {
      const node = new TrailNode3D();
      node.setUp(trail.trail, this.effect(trail.material));
      return node;
    }
    if (!mesh) return new Sprite3D();
    const node = bones ? new SkinnedMeshSprite3D() : new MeshSprite3D();
    if (node instanceof SkinnedMeshSprite3D) this.skinned.push([node, file]);
    const renderer: Renderer = node.renderer;
    renderer.mesh = this.meshes[mesh.mesh] ?? null;
    renderer.sharedMaterials = mesh.materials.map((index) => (index === null ? null : (this.materials[index] ?? null)));
    return node;
  }
  private effect(index: number): EffectMaterial | null {
    const material = this.materials[index];
    return material instanceof EffectMaterial ? material : null;
  }
  private addAnimator(node: Sprite3D, file: AnimatorFile) {
    const animator = node.addComponent(Animator);
    for (const { name, playOnWake = true, states, default: first } of file.layers) {
      const layer = animator.addLayer(name);
      layer.playOnWake = playOnWake;
      for (const { name: state, clip } of states) {
        const made = typeof clip === 'string' ? loader.getRes(clip, 'animationClip') : createClip(clip);
        if (made) layer.addState(new AnimatorState(state, made));
      }
      layer.defaultState = first === undefined ? null : layer.getState(first);
    }
  }
}

/** The files that a node and those below it play. */
function clipsOf({ animator, children = [] }: NodeFile): Request[] {
  const own = animator?.layers.flatMap(({ states }) => states.map(({ clip }) => clip)) ?? [];
  const urls = own.filter((clip) => typeof clip === 'string');
  return [...urls.map((url) => ({ url, type: 'animationClip' as const })), ...children.flatMap(clipsOf)];
}
/** Effects show their picture in the same way as 2D nodes. */
function picturesOf({ type, texture }: MaterialFile, isOptional = false): Request[] {
  const isEffect = type === 'particles' || type === 'trail';
  return texture ? [{ url: texture, type: isEffect ? 'image' : 'texture2D', isOptional }] : [];
}
function filesOf({ root, materials = [] }: ModelFile, arePicturesOptional: boolean): Request[] {
  const others = materials.flatMap((material): Request[] => {
    if (typeof material === 'string') return [{ url: material, type: 'material' }];
    return picturesOf(material, arePicturesOptional);
  });
  return [...others, ...clipsOf(root)];
}

/** A reader for packed files, which creates its resource from their data. */
function packed<Data, Type extends ResourceType>(
  make: (data: Data, url: string, done: Parameters<Reader<Type>>[2]) => void,
): Reader<Type> {
  return (bytes, url, done) =>
    unzipPacked(bytes, (whole) =>
      guardReader(done, () => {
        if (whole) make(readWhole(whole) as Data, url, done);
        else done(null);
      }),
    );
}

readers.hierarchy = packed<ModelFile, 'hierarchy'>((file, url, done) => {
  const isScene = url.endsWith('.ls');
  const make = () => {
    const builder = new Builder(file);
    const own = builder.materials.filter((material) => material !== null).filter(({ url }) => !url);
    const resources = [...builder.meshes, ...own];
    if (isScene) {
      const scene = new Scene3D();
      scene.resources.push(...resources);
      scene.name = file.root.name;
      scene.outlivesParent = true;
      builder.build(file.root, scene.root);
      return scene;
    }
    return new Prefab3D(builder.build(file.root), resources);
  };
  makeWith(filesOf(file, isScene || loader.irreplaceable.has(url)), make, done);
});
readers.material = packed<MaterialFile, 'material'>((file, _url, done) => {
  makeWith(picturesOf(file), () => createMaterial(file), done);
});
readers.animationClip = packed<ClipFile, 'animationClip'>((file, _url, done) => done(createClip(file)));
readers.mesh = packed<MeshData, 'mesh'>((data, _url, done) => done(createMesh(data)));
