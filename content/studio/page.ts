/** The page in which the doll is photographed: she stands alone, dressed by item ids, in the game's own materials. */
import { mgrRes } from '../../src/core/load/mgrRes';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { TrackScenery } from '../../src/features/fashion/track/TrackScenery';
import {
  AnimationClip,
  Animator,
  AnimatorState,
  Camera,
  DirectionLight,
  LitMaterial,
  loader,
  MeshRenderer,
  type Prefab3D,
  RenderTexture,
  Scene3D,
  SkinnedMeshRenderer,
  Sprite3D,
  stage,
  startPlatform,
  Vector3,
  Vector4,
} from '../../src/platform';
import type { ClipFile } from '../../src/platform/files3d/write';
import { BoneBinder } from '../../src/render/bones/BoneBinder';
import type { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { LightMapMaterial } from '../../src/render/materials/LightMapMaterial';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { findAllMeshRenderers } from '../../src/ui/helper/nodes';
import { resting } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';
import { type Power, powerPicture } from '../models/doll/powers';
import { slotOf } from '../models/face/layers';
import { FIGURE_MODELS, figureFile } from '../models/figures/figure';
import { NO_PICTURE } from '../models/wardrobe/nothing';
import { partPlaces } from '../models/wardrobe/places';
import { skincareParts } from '../models/wardrobe/skincare';
import { dynamicBoneInfos, materialInfos, wardrobe } from '../models/wardrobe/wardrobe';
import type { ModelView, PictureView } from '../models/wardrobe/wear';

export interface Shot {
  readonly from: readonly number[];
  readonly to: readonly number[];
  readonly fieldOfView: number;
  readonly width: number;
  readonly height: number;
  /** Where she stands, and degrees that she is turned. */
  readonly place?: readonly number[];
  readonly turn?: number;
  /** The background as red, green and blue. Without one the picture is transparent. */
  readonly ground?: readonly number[];
}

const load = <Found>(url: string, type: Parameters<typeof loader.load>[1]) =>
  new Promise<Found>((done, fail) => {
    loader.load(url, type, (found) => (found ? done(found as Found) : fail(new Error(`there is no ${url}`))));
  });
const find = (node: Sprite3D, name: string): Sprite3D | null =>
  node.name === name ? node : node.children.reduce<Sprite3D | null>((found, child) => found ?? find(child, name), null);

const USUAL_MAKEUP = ['18001', '19001', '20001', '21001', '22001', '23001'];
const BARE_SKIN = 'res/texture/other/ty_shenti01.png';
const SETTLE_FRAMES = 10;

function materialOf(model: Sprite3D, slot: number): CartoonMaterial {
  const kinds = [SkinnedMeshRenderer, MeshRenderer] as const;
  const renderer = model.children.flatMap((child) => kinds.map((kind) => child.getComponent(kind))).find(Boolean);
  return renderer?.sharedMaterials[slot] as CartoonMaterial;
}

/** Parts of this type and above can be painted on. */
const PAINTED = 18;

interface Held {
  readonly bone: string;
  readonly place: readonly number[];
  readonly turn: readonly number[];
}

/** What a clip can hold still. */
type Posed = 'body' | 'face' | 'companion' | 'friendBody' | 'friendFace';

class Studio {
  private readonly scene = stage.addChild(new Scene3D());
  private readonly camera = this.scene.root.addChild(new Camera());
  private readonly stand = this.scene.root.addChild(new Sprite3D());
  private body!: Sprite3D;
  private face!: Sprite3D;
  private readonly models = new Map<string, Sprite3D>();
  private companion: Sprite3D | null = null;
  private readonly given: Sprite3D[] = [];
  private trackParts: readonly { readonly model: Sprite3D; readonly scenery: TrackScenery }[] = [];
  private trackKey = '';
  private played: Sprite3D | null = null;
  private friendBody: Sprite3D | null = null;
  private friendFace: Sprite3D | null = null;
  /** The bone binders, by the view of their garment. */
  private readonly binders = new Map<string, BoneBinder>();

  constructor() {
    this.camera.active = false;
    const light = this.camera.addChild(new DirectionLight());
    light.transform.localRotationEuler = new Vector3(-5, -11, 0);
  }

  /** Sets the doll up anew, with these parts only. */
  async dress(parts: readonly string[], bodyPicture?: string): Promise<void> {
    for (const child of [...this.stand.children]) child.destroy();
    this.models.clear();
    this.binders.clear();
    this.body = this.stand.addChild((await load<Prefab3D>('res/model/doll/body.lh', 'hierarchy')).create());
    mgrMaterial.setCartonShader(this.body, 'body');
    await this.paint(this.body, 0, BARE_SKIN);
    this.face = (await load<Prefab3D>('res/model/doll/face.lh', 'hierarchy')).create();
    this.initFace();
    find(this.body, 'Guadian_toufa')!.addChild(this.face);
    for (const id of [...USUAL_MAKEUP, ...parts]) {
      const wear = [...wardrobe, ...skincareParts].find((one) => one.id === id);
      if (!wear) throw new Error(`there is no part ${id}`);
      for (const view of wear.views) {
        if ('file' in view) await this.addModel(view, wear.type);
        else await this.addPicture(view);
      }
      const [skin] = wear.more.bodyTextures ?? [];
      if (skin) await this.paint(this.body, 0, skin);
    }
    if (bodyPicture) await this.paint(this.body, 0, bodyPicture);
    // Without hair nothing throws a shadow on her forehead.
    if (!parts.some((id) => wardrobe.find((one) => one.id === id)?.type === PART_TYPE.hair)) {
      await this.paint(this.face, slotOf('hairShadow'), NO_PICTURE);
    }
  }
  /** Puts a figure up in her place. */
  async figure(name: string): Promise<void> {
    for (const child of [...this.stand.children]) child.destroy();
    [this.body, this.face] = await this.makeFigure(name);
  }
  /** Puts another figure up beside the one that stands there. */
  async friend(name: string): Promise<void> {
    this.friendBody?.destroy();
    [this.friendBody, this.friendFace] = await this.makeFigure(name);
  }
  private async makeFigure(name: string): Promise<[body: Sprite3D, face: Sprite3D]> {
    const [body, face, hair] = await Promise.all(
      FIGURE_MODELS.map(async (part) => {
        const model = (await load<Prefab3D>(figureFile(name, part), 'hierarchy')).create();
        mgrMaterial.setCartonShader(model, `${part}_${name}`);
        return model;
      }),
    );
    this.stand.addChild(body!);
    for (const part of [face!, hair!]) find(body!, 'toufa_guadian')!.addChild(part);
    return [body!, face!];
  }
  /** Puts a thing into the hand of one of the two, or between them. */
  async give(file: string, id: string, isHers: boolean, held?: Held) {
    const model = (await load<Prefab3D>(file, 'hierarchy')).create();
    mgrMaterial.setCartonShader(model, id);
    if (held) {
      model.transform.localPosition = new Vector3(...held.place);
      model.transform.localRotationEuler = new Vector3(...held.turn);
    }
    const holder = held && find((isHers ? this.body : this.friendBody)!, held.bone);
    (holder ?? this.stand).addChild(model);
    this.given.push(model);
  }
  takeAway() {
    for (const thing of this.given.splice(0)) thing.destroy();
  }
  /** Puts an animal beside her, in materials by mesh and slot. */
  async accompany(file: string, id: string, materials: object, [x = 0, y = 0, z = 0]: readonly number[], size = 1) {
    Object.assign(mgrMaterial.materialInfos, { [id]: materials });
    const model = (await load<Prefab3D>(file, 'hierarchy')).create();
    mgrMaterial.setCartonShader(model, id);
    model.transform.localPosition = new Vector3(x, y, z);
    model.transform.localScale = new Vector3(size, size, size);
    this.companion?.destroy();
    this.companion = this.stand.addChild(model);
  }
  /** Puts up a prop alone, in its own materials, turned by these angles. */
  async prop(file: string, turn: readonly number[] = [0, 0, 0]) {
    for (const child of [...this.stand.children]) child.destroy();
    this.companion = this.stand.addChild((await load<Prefab3D>(file, 'hierarchy')).create());
    this.companion.transform.localRotationEuler = new Vector3(...turn);
  }
  private initFace() {
    const { renderer } = this.face.getChildByName('ty_lian00') as unknown as { renderer: SkinnedMeshRenderer };
    renderer.sharedMaterials = renderer.sharedMaterials.map((source, slot) => {
      if (slot !== slotOf('pattern') && slot !== slotOf('skin')) return mgrMaterial.createPaintShader(source);
      const material = mgrMaterial.createCartoonShader(mgrMaterial.getMaterial('face', 'ty_lian00', slot)!, source!);
      if (slot === slotOf('pattern')) Object.assign(material, { isFacePart: true, renderMode: 4 });
      return material;
    });
  }
  private async addModel(view: ModelView, type: number) {
    const node = (await load<Prefab3D>(view.file, 'hierarchy')).create();
    this.models.set(view.id, node);
    if (type < PAINTED) mgrMaterial.setCartonShader(node, view.id);
    else mgrMaterial.setDrawShader(node);
    const holder = view.attachNode ?? partPlaces[type]?.attachNode;
    if (holder) {
      find(this.body, holder)!.addChild(node);
      return;
    }
    this.body.addChild(node);
    const binder = new BoneBinder();
    this.binders.set(view.id, binder);
    const renderers = node.children.flatMap((child) => child.getComponent(SkinnedMeshRenderer) ?? []);
    binder.rebindBone(this.body.getChildByName('Bip001')!, node.getChildByName('Bip001')!, renderers);
  }
  private addPicture({ on, slot, picture }: PictureView) {
    return this.paint(on === 'face' ? this.face : this.models.get(on)!, slot, picture);
  }
  private async paint(model: Sprite3D, slot: number, picture: string) {
    materialOf(model, slot).albedoTexture = await load(picture, 'texture2D');
  }
  /** Shows only the models of these views, or with an empty list all. */
  show(ids: readonly string[]): void {
    const isAll = ids.length === 0;
    for (const child of this.body.children) {
      if (child.getComponent(SkinnedMeshRenderer)) child.active = isAll || ids.includes('body');
    }
    this.face.active = isAll || ids.includes('face');
    for (const [id, node] of this.models) node.active = isAll || ids.includes(id);
  }

  /**
   * Puts a room round her, or a thing beside her. Below the node `map` it gets the material of rooms, which can be
   * dimmed.
   */
  async enter(file: string, map = '', light = 1): Promise<void> {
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

  /** Puts up the parts of a track as the running games do, and shows what is near a runner at `z`. */
  async track(
    parts: readonly { readonly file: string; readonly place: readonly number[] }[],
    z: number,
  ): Promise<void> {
    const key = JSON.stringify(parts);
    if (key !== this.trackKey) {
      this.trackKey = key;
      for (const { model } of this.trackParts) model.destroy();
      this.trackParts = await Promise.all(
        parts.map(async ({ file, place: [x = 0, y = 0, z = 0] }) => {
          const model = this.scene.root.addChild((await load<Prefab3D>(file, 'hierarchy')).create());
          model.transform.localPosition = new Vector3(x, y, z);
          return { model, scenery: new TrackScenery(model) };
        }),
      );
    }
    this.camera.farPlane = 200;
    for (const { scenery } of this.trackParts) scenery.follow(z);
  }

  /** Plays an effect for some seconds on somebody who runs away from us, and tells where it is then. */
  async play(file: string, seconds: number, speed: number): Promise<number> {
    this.played?.destroy();
    this.played = this.scene.root.addChild((await load<Prefab3D>(file, 'hierarchy')).create());
    const { transform } = this.played;
    transform.localRotationEulerY = 180;
    const start = performance.now();
    for (let time = 0; time < seconds; time = (performance.now() - start) / 1000) {
      transform.localPositionZ = -speed * time;
      await new Promise(requestAnimationFrame);
    }
    return transform.localPositionZ;
  }

  /** Holds her, and her face, still at a time of a clip. */
  async pose(clip: string, seconds: number, on: Posed = 'body'): Promise<void> {
    const file = await load<AnimationClip>(`res/animation/${clip}.lani`, 'animationClip');
    await this.freeze(this[on]!, clip, file, seconds);
  }
  /** Holds her still in a pose that no clip has. */
  async strike(pose: Pose, on: Posed = 'body'): Promise<void> {
    await this.freeze(this[on]!, JSON.stringify(pose), resting(pose, 1), 0);
  }
  private async freeze(model: Sprite3D, name: string, { duration, tracks }: ClipFile, seconds: number) {
    const animator = model.getComponent(Animator)!;
    const [layer] = animator.layers;
    const state = new AnimatorState(name, new AnimationClip(duration, false, tracks));
    if (!layer!.getState(name)) layer!.addState(state);
    animator.speed = 0;
    animator.play(name, 0, seconds / duration);
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
  }

  /** Turns her by so many degrees, and tells where one of her bones is then. */
  where(bone: string, turn: number): number[] {
    this.stand.transform.localRotationEuler = new Vector3(0, turn, 0);
    const { x, y, z } = find(this.body, bone)!.transform.position;
    return [x, y, z];
  }

  /** Lets her skirt hang and give way to her legs as in the game, and waits until it has come to rest. */
  async swing(): Promise<void> {
    for (const [id, binder] of this.binders) if (!binder.hasDyBone()) binder.useDyBone(this.body, id);
    for (let frame = 0; frame < SETTLE_FRAMES; frame++) await new Promise(requestAnimationFrame);
  }

  /** Holds a model that she wears still at a share of its own clip. */
  async scrub(id: string, share: number): Promise<void> {
    const animator = this.models.get(id)!.getComponent(Animator)!;
    animator.speed = 0;
    animator.play(animator.layers[0]!.defaultState?.name, 0, share);
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
  }

  /** Takes the picture, and gives its pixels in twice the size, as Base64. */
  shoot({ from, to, fieldOfView, width, height, place = [], turn = 0, ground }: Shot): string {
    const target = new RenderTexture(width * 2, height * 2);
    this.stand.transform.localPosition = new Vector3(...place);
    this.stand.transform.localRotationEuler = new Vector3(0, turn, 0);
    const { camera } = this;
    camera.transform.position = new Vector3(...from);
    camera.transform.lookAt(new Vector3(...to), new Vector3(0, 1, 0));
    Object.assign(camera, { fieldOfView, renderTarget: target, clearFlag: 'color' });
    const take = (clearColor: Vector4) => {
      camera.clearColor = clearColor;
      camera.render();
      return target.getPixels();
    };
    let pixels: Uint8Array;
    if (ground) pixels = take(new Vector4(ground[0], ground[1], ground[2], 1)).slice();
    else {
      // What differs between a black and a white ground is seen through.
      const black = take(new Vector4(0, 0, 0, 1)).slice();
      const white = take(new Vector4(1, 1, 1, 1));
      pixels = black;
      for (let i = 0; i < pixels.length; i += 4) {
        const alpha = 255 - Math.max(0, white[i + 1]! - black[i + 1]!);
        for (let part = 0; part < 3; part++)
          pixels[i + part] = alpha ? Math.min(255, (black[i + part]! * 255) / alpha) : 0;
        pixels[i + 3] = alpha;
      }
    }
    target.destroy();
    let text = '';
    for (let i = 0; i < pixels.length; i += 32768) text += String.fromCharCode(...pixels.subarray(i, i + 32768));
    return btoa(text);
  }
  /** Lets the signs of a power glow on her. */
  async glow(power: Power): Promise<void> {
    const burning = [
      [this.body, 0, 'body'],
      [this.face, slotOf('pattern'), 'face'],
    ] as const;
    for (const [model, slot, place] of burning) {
      const material = materialOf(model, slot);
      material.setState(256);
      material.maskTexture = await load(powerPicture(power, place), 'texture2D');
      material.fireTexture = await load(powerPicture(power, 'flow'), 'texture2D');
      material.noiseTexture = await load('res/texture/sf_noise_clouds_01.png', 'texture2D');
    }
  }

  /** Counts what there is to draw. */
  count(): { triangles: number; surfaces: number } {
    let triangles = 0;
    let surfaces = 0;
    const visit = (node: Sprite3D) => {
      const renderer = node.getComponent(SkinnedMeshRenderer) ?? node.getComponent(MeshRenderer);
      const mesh = node.active ? renderer?.mesh : null;
      for (const list of mesh?.data.indices ?? []) {
        triangles += list.length / 3;
        surfaces++;
      }
      for (const child of node.children) visit(child);
    };
    visit(this.stand);
    return { triangles, surfaces };
  }
}
export type StudioPage = Pick<
  Studio,
  | 'friend'
  | 'give'
  | 'takeAway'
  | 'accompany'
  | 'dress'
  | 'enter'
  | 'figure'
  | 'glow'
  | 'show'
  | 'play'
  | 'pose'
  | 'prop'
  | 'strike'
  | 'swing'
  | 'track'
  | 'where'
  | 'scrub'
  | 'shoot'
  | 'count'
>;

startPlatform(576, 1024, () => {
  mgrRes.loadBuffer('res/cfg/3dConfig.txt', () => {
    mgrMaterial.onload();
    // The studio uses the settings from the sources, not those of the last build.
    Object.assign(mgrMaterial, { materialInfos: { ...mgrMaterial.materialInfos, ...materialInfos }, dynamicBoneInfos });
    Object.assign(globalThis, { studio: new Studio() });
  });
});
