/** The page in which the doll is photographed: she stands alone, dressed by item ids, in the game's own materials. */
import { mgrRes } from '../../src/core/load/mgrRes';
import { TrackScenery } from '../../src/features/fashion/track/TrackScenery';
import {
  AnimationClip,
  Animator,
  AnimatorState,
  Camera,
  DirectionLight,
  LitMaterial,
  MeshRenderer,
  type Prefab3D,
  Scene3D,
  SkinnedMeshRenderer,
  Sprite3D,
  stage,
  startPlatform,
  Vector3,
} from '../../src/platform';
import type { ClipFile } from '../../src/platform/files3d/write';
import { LightMapMaterial } from '../../src/render/materials/LightMapMaterial';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { findAllMeshRenderers } from '../../src/ui/helper/nodes';
import { screen } from '../kit/theme/metrics';
import { resting } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';
import { LIGHT } from '../models/light';
import { dynamicBoneInfos, materialInfos } from '../models/wardrobe/wardrobe';
import { find, load, loadModel } from './scene/files';
import { Model } from './scene/Model';
import { photograph, type Shot } from './scene/photograph';

const SETTLE_FRAMES = 10;

/** A thing that somebody holds: on which bone, and how it lies there. */
interface Held {
  readonly bone: string;
  readonly place: readonly number[];
  readonly turn: readonly number[];
}

/** What a clip can keep still. */
type Posed = 'body' | 'face' | 'companion' | 'friendBody' | 'friendFace';

async function pass(frames: number) {
  for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
}

/** The scene in front of the camera, and the camera. A script calls the methods by their names, through `Studio`. */
export class StudioPage {
  private readonly scene = stage.addChild(new Scene3D());
  private readonly camera = this.scene.root.addChild(new Camera());
  private readonly stand = this.scene.root.addChild(new Sprite3D());
  private model: Model | null = null;
  private partner: Model | null = null;
  private companion: Sprite3D | null = null;
  private readonly given: Sprite3D[] = [];
  private trackParts: readonly { readonly model: Sprite3D; readonly scenery: TrackScenery }[] = [];
  private trackKey = '';
  private played: Sprite3D | null = null;

  constructor() {
    this.camera.active = false;
    this.camera.nearPlane = 0.1;
    const light = this.camera.addChild(new DirectionLight());
    light.transform.localRotationEuler = new Vector3(...LIGHT);
  }

  // The figures.

  /** Builds the doll again, with these parts only. */
  async dress(parts: readonly string[], bodyPicture?: string) {
    this.stand.destroyChildren();
    this.model = await Model.doll(parts, bodyPicture, this.stand);
  }
  /** Replaces the doll with a figure. */
  async figure(name: string) {
    this.stand.destroyChildren();
    this.model = await Model.figure(name, this.stand);
  }
  /** Puts another figure beside the one that is already there. */
  async friend(name: string) {
    this.partner?.body.destroy();
    this.partner = await Model.figure(name, this.stand);
  }
  /** Puts a thing into the hand of one of the two, or between them. */
  async give(file: string, id: string, isHers: boolean, held?: Held) {
    const thing = await loadModel(file);
    mgrMaterial.setCartonShader(thing, id);
    if (held) {
      thing.transform.localPosition = new Vector3(...held.place);
      thing.transform.localRotationEuler = new Vector3(...held.turn);
    }
    const holder = held && find((isHers ? this.model : this.partner)!.body, held.bone);
    (holder ?? this.stand).addChild(thing);
    this.given.push(thing);
  }
  takeAway() {
    for (const thing of this.given.splice(0)) thing.destroy();
  }
  /** Puts an animal beside the doll, in materials by mesh and slot. */
  async accompany(file: string, id: string, materials: object, place: readonly number[]) {
    Object.assign(mgrMaterial.materialInfos, { [id]: materials });
    const animal = await loadModel(file);
    mgrMaterial.setCartonShader(animal, id);
    animal.transform.localPosition = new Vector3(...place);
    this.companion?.destroy();
    this.companion = this.stand.addChild(animal);
  }
  /** Shows a prop alone, in its own materials, turned by these angles. */
  async prop(file: string, turn: readonly number[] = [0, 0, 0]) {
    this.stand.destroyChildren();
    this.companion = this.stand.addChild(await loadModel(file));
    this.companion.transform.localRotationEuler = new Vector3(...turn);
  }

  // The surroundings.

  /**
   * Puts a room around the doll, or a thing beside her. If a node `map` is given, everything in it gets the material of
   * rooms, which can be dimmed.
   */
  async enter(file: string, map: string, light: number) {
    const found = await load<Prefab3D | Scene3D>(file, 'hierarchy');
    const room = this.scene.root.addChild(found instanceof Scene3D ? found.root.clone() : found.create());
    for (const child of room.children) if (child instanceof Camera || child.name === 'skybox') child.active = false;
    const mapNode = room.getChildByName(map);
    // Lamps go on when it is dark.
    const lamps = mapNode?.getChildByName('lights');
    if (lamps) lamps.active = light < 1;
    for (const renderer of mapNode ? findAllMeshRenderers(mapNode, null, true) : []) {
      renderer.sharedMaterials = renderer.sharedMaterials.map((source) => {
        if (!(source instanceof LitMaterial)) return source;
        const { albedoTexture, alphaTest } = source;
        const renderMode = alphaTest ? LightMapMaterial.RENDERMODE_CUTOUT : LightMapMaterial.RENDERMODE_OPAQUE;
        return Object.assign(new LightMapMaterial(), { albedoTexture, renderMode, albedoIntensity: light });
      });
    }
  }
  /** Shows the parts of a track as the running games do, and the things near a runner at `z`. */
  async track(parts: readonly { readonly file: string; readonly place: readonly number[] }[], z: number) {
    const key = JSON.stringify(parts);
    if (key !== this.trackKey) {
      this.trackKey = key;
      for (const { model } of this.trackParts) model.destroy();
      this.trackParts = await Promise.all(
        parts.map(async ({ file, place }) => {
          const model = this.scene.root.addChild(await loadModel(file));
          model.transform.localPosition = new Vector3(...place);
          return { model, scenery: new TrackScenery(model) };
        }),
      );
    }
    this.camera.farPlane = 200;
    for (const { scenery } of this.trackParts) scenery.follow(z);
  }
  /** Plays an effect for some seconds on somebody who runs away from the camera, and returns where it is then. */
  async play(file: string, seconds: number, speed: number): Promise<number> {
    this.played?.destroy();
    this.played = this.scene.root.addChild(await loadModel(file));
    const { transform } = this.played;
    transform.localRotationEulerY = 180;
    const start = performance.now();
    for (let time = 0; time < seconds; time = (performance.now() - start) / 1000) {
      transform.localPositionZ = -speed * time;
      await pass(1);
    }
    return transform.localPositionZ;
  }

  // The poses.

  private posed(what: Posed): Sprite3D {
    const nodes = {
      body: this.model?.body,
      face: this.model?.face,
      companion: this.companion,
      friendBody: this.partner?.body,
      friendFace: this.partner?.face,
    };
    return nodes[what]!;
  }
  /** Holds the doll, and her face, still at a time of a clip. */
  async pose(clip: string, seconds: number, on: Posed = 'body') {
    const file = await load<AnimationClip>(`res/animation/${clip}.lani`, 'animationClip');
    await this.freeze(this.posed(on), clip, file, seconds);
  }
  /** Holds the doll still in a pose that is not in any clip. */
  async strike(pose: Pose, on: Posed = 'body') {
    await this.freeze(this.posed(on), JSON.stringify(pose), resting(pose, 1), 0);
  }
  private async freeze(model: Sprite3D, name: string, { duration, tracks }: ClipFile, seconds: number) {
    const animator = model.getComponent(Animator)!;
    const layer = animator.layers[0]!;
    if (!layer.getState(name)) layer.addState(new AnimatorState(name, new AnimationClip(duration, false, tracks)));
    animator.speed = 0;
    animator.play(name, 0, seconds / duration);
    await pass(2);
  }
  /** Turns the doll by this many degrees, and returns where one of her bones is then. */
  where(bone: string, turn: number): number[] {
    this.stand.transform.localRotationEuler = new Vector3(0, turn, 0);
    const { x, y, z } = find(this.model!.body, bone)!.transform.position;
    return [x, y, z];
  }

  /** Shows only the models of these views, or all if the list is empty. */
  show(ids: readonly string[]) {
    this.model!.show(ids);
  }
  /** Lets the skirt hang and avoid the legs as in the game, and waits until it does not move any more. */
  async swing() {
    this.model!.swing();
    await pass(SETTLE_FRAMES);
  }

  /** Takes the picture, and returns its pixels in twice the size, as Base64. */
  shoot(shot: Shot): string {
    const { place = [], turn = 0 } = shot;
    this.stand.transform.localPosition = new Vector3(...place);
    this.stand.transform.localRotationEuler = new Vector3(0, turn, 0);
    return photograph(this.camera, shot);
  }

  /** Counts what must be drawn. */
  count(): { triangles: number; surfaces: number } {
    let triangles = 0;
    let surfaces = 0;
    const visit = (node: Sprite3D) => {
      const renderer = node.getComponent(SkinnedMeshRenderer) ?? node.getComponent(MeshRenderer);
      const mesh = node.active ? renderer?.mesh : null;
      for (const list of mesh?.data.indices ?? []) {
        triangles += list.length / 3;
        surfaces += 1;
      }
      for (const child of node.children) visit(child);
    };
    visit(this.stand);
    return { triangles, surfaces };
  }
}

startPlatform(screen.width, screen.height, () => {
  mgrRes.loadBuffer('res/cfg/3dConfig.txt', () => {
    mgrMaterial.onload();
    // The studio uses the settings from the sources, not those of the last build.
    Object.assign(mgrMaterial, { materialInfos: { ...mgrMaterial.materialInfos, ...materialInfos }, dynamicBoneInfos });
    Object.assign(globalThis, { studio: new StudioPage() });
  });
});
