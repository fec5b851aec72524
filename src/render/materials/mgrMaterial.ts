import type { ModelId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { guarded } from '../../core/guarded';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { registry } from '../../core/registry';
import { getChild } from '../../core/tools/nodes';
import { compressToBase64, decompressArrToStr } from '../../core/tools/packing';
import { type Material, type Renderer, type Sprite3D, Texture2D, Vector3, Vector4 } from '../../platform';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { findAllMeshRenderers, findAllSkinnedMeshRenderers } from '../../ui/helper/nodes';
import { BoneManager } from '../bones/BoneManager';
import { rendererOf } from '../tools/rendererOf';
import { CartoonMaterial } from './CartoonMaterial';
import { LightMapMaterial } from './LightMapMaterial';
import { createMaterialInfo, type MaterialInfo } from './MaterialInfo';
import { MergeMaterial } from './MergeMaterial';
import { NormalMaterial } from './NormalMaterial';
import { PaintMaterial } from './PaintMaterial';
import { PaintMaterialTest } from './PaintMaterialTest';

/** How a chain of bones swings. */
export interface DynamicBoneInfo {
  /** The path from the model's root node to the chain's node, for `getChild`. */
  readonly route: string;
  /** Kept for the settings file; nothing reads it. */
  cr: number;
  /** The displacement factor: the share of the way back that a bone covers in each frame. */
  df: number;
  /** How far a bone lags behind at most. */
  dl: number;
  /** These six are the radii of the colliders that have the digits 1 to 6 in their names. */
  c1s: number;
  c2s: number;
  c3s: number;
  c4s: number;
  c5s: number;
  c6s: number;
  gravity: number;
  [setting: string]: unknown;
}

/** The contents of "res/cfg/3dConfig.txt". */
interface Settings {
  /** The settings of materials, by model, mesh node and material slot. */
  materialInfos: Record<ModelId, Record<string, Record<string, MaterialInfo>>>;
  dynamicBoneInfos: Record<ModelId, DynamicBoneInfo[]>;
  /** The rotation of the light, in degrees. */
  lightRotation: number[];
}

const FOLDER = 'res/cfg/';
const SETTINGS_FILE = `${FOLDER}3dConfig.txt`;
const VARIANTS_FILE = `${FOLDER}shaderVariant.txt`;
/** This file exists only on developers' machines. */
const EDITOR_FILE = `${FOLDER}editorConfig.json`;
const VERSION = { KEY_MATERIAL_INFO_VERSION: 1 };
const isCurrent = (file: unknown) =>
  (file as Partial<typeof VERSION> | null)?.KEY_MATERIAL_INFO_VERSION === VERSION.KEY_MATERIAL_INFO_VERSION;

/** What a painted material copies from the one in the file. */
const COPIED = [
  'name',
  'albedoTexture',
  'albedoColor',
  'depthWrite',
  'depthTest',
  'cull',
  'blend',
  'blendSrc',
  'blendDst',
  'renderQueue',
  'alphaTest',
  'alphaTestValue',
] as const;

/** Gives loaded models the game's own materials and swinging bones, as their settings say. */
export class mgrMaterial extends _mgrBase {
  /** One transparent pixel. */
  static readonly EMPTY_TEX2D = Object.assign(new Texture2D(1, 1), { lock: true });

  static materialInfos: Settings['materialInfos'] = {};
  /** Bones that swing, by model. */
  static dynamicBoneInfos: Settings['dynamicBoneInfos'] = {};
  static lightRotation: readonly number[] = [];
  /** For developers: where the editors show a model, and its rotation around y. */
  static editorConfig: { camera: Record<ModelId, number[]> } = { camera: {} };

  static override onload() {
    const materials = [
      CartoonMaterial,
      PaintMaterialTest,
      LightMapMaterial,
      PaintMaterial,
      NormalMaterial,
      MergeMaterial,
    ];
    for (const material of materials) material.initShader();
    this.loadFromText();
    this.loadVariantInfo();
    if (_G.H5_TEST) {
      mgrRes.loadJson(EDITOR_FILE, (file) => {
        if (isCurrent(file)) this.editorConfig = file as typeof this.editorConfig;
      });
    }
  }

  static loadFromText() {
    mgrRes.loadBuffer(SETTINGS_FILE, (bytes) => {
      if (!bytes) return;
      guarded('mgrMaterial.loadFromText:', () => {
        const file: Partial<Settings> = JSON.parse(decompressArrToStr(bytes));
        if (!isCurrent(file)) return;
        this.materialInfos = file.materialInfos ?? {};
        this.dynamicBoneInfos = file.dynamicBoneInfos ?? {};
        this.lightRotation = file.lightRotation ?? [];
        this.resetPanel3DLight();
      });
    });
  }
  /** Reads which shader programs each model and effect needs, if that was recorded. */
  static loadVariantInfo() {
    const bytes = mgrRes.tryLoadRes(VARIANTS_FILE, RES_TYPE.BUFFER);
    if (!bytes) return Logger.warn('找不到变体信息');
    guarded('mgrMateral.loadVariantInfo:', () => {
      _G.shaderVariantData = JSON.parse(decompressArrToStr(bytes));
    });
  }
  /** Passes the stored light to all panels with 3D. */
  static resetPanel3DLight() {
    const [x = 0, y = 0, z = 0] = this.lightRotation;
    if (this.lightRotation.length === 3) PanelBase3D.setDefaultLightEular(x, y, z);
  }

  static getDefaultCartonMateril(): MaterialInfo {
    return createMaterialInfo();
  }
  /** The settings of a material slot. With `create`, a slot without settings gets and keeps the usual ones. */
  static getMaterial(modelId: ModelId, mesh: string, slot: number): MaterialInfo;
  static getMaterial(modelId: ModelId, mesh: string, slot: number, create: boolean): MaterialInfo | undefined;
  static getMaterial(modelId: ModelId, mesh: string, slot: number, create = true): MaterialInfo | undefined {
    const known = this.materialInfos[modelId]?.[mesh]?.[slot];
    if (known || !create) return known;
    const info = this.getDefaultCartonMateril();
    this.setMaterial(modelId, mesh, slot, info);
    return info;
  }
  static setMaterial(modelId: ModelId, mesh: string, slot: number, info: MaterialInfo) {
    this.materialInfos[modelId] ??= {};
    this.materialInfos[modelId][mesh] ??= {};
    this.materialInfos[modelId][mesh][slot] = info;
  }

  /** Gives the meshes of a model toon materials. Without `create`, slots without settings keep their material. */
  static setCartonShader(root: Sprite3D, modelId: ModelId, create = true): CartoonMaterial[] {
    return root.children.flatMap((child) => {
      const renderer = rendererOf(child);
      const materials = renderer ? this.__setCartonMaterial(renderer, modelId, child.name, create) : [];
      return materials.filter((material) => material instanceof CartoonMaterial);
    });
  }
  static __setCartonMaterial(renderer: Renderer, modelId: ModelId, mesh: string, create = true) {
    renderer.sharedMaterials = renderer.sharedMaterials.map((source, slot) => {
      const info = this.getMaterial(modelId, mesh, slot, create);
      if (!info) return source;
      if (source) return this.createCartoonShader(info, source);
      Logger.error('__setCartonMaterial err');
      return null;
    });
    return renderer.sharedMaterials;
  }
  static createCartoonShader(info: MaterialInfo, { name, albedoTexture }: Material): CartoonMaterial {
    const material = Object.assign(new CartoonMaterial(), { name, albedoTexture });
    for (const [property, value] of Object.entries(info)) {
      if (Array.isArray(value)) Object.assign(material, { [property]: new Vector4(value[0], value[1], value[2], 1) });
      else if (value !== null) Object.assign(material, { [property]: value });
    }
    return material;
  }

  /** Gives paintable materials to the skinned meshes of a model, or to its plain meshes if it has none. */
  static setDrawShader(root: Sprite3D | null): PaintMaterialTest[] {
    if (!root) return [];
    const skinned = this.setDrawMaterials(findAllSkinnedMeshRenderers(root));
    return skinned.length ? skinned : this.setDrawMaterials(findAllMeshRenderers(root));
  }
  private static setDrawMaterials(renderers: readonly Renderer[]) {
    return renderers.flatMap((renderer) => {
      const materials = renderer.sharedMaterials.map((source) => this.createPaintShader(source));
      renderer.sharedMaterials = materials;
      return materials.filter((material) => material !== null);
    });
  }
  static createPaintShader(source: Material | null): PaintMaterialTest | null {
    if (!source) return null;
    const material = new PaintMaterialTest();
    for (const property of COPIED) Object.assign(material, { [property]: source[property] });
    material.maskTexture = this.EMPTY_TEX2D;
    return material;
  }

  /** Makes this model's bones swing, wherever they are below the node. Returns false if nothing new swings. */
  static useDynamicBone(node: Sprite3D, modelId: ModelId): boolean {
    let isAdded = false;
    for (const info of this.dynamicBoneInfos[modelId] ?? []) {
      const root = getChild(node, info.route);
      if (!root || root.getComponent(BoneManager)) continue;
      const manager = root.addComponent(BoneManager);
      manager.onStarted = () => this.setUpBones(manager, info);
      isAdded = true;
    }
    return isAdded;
  }
  private static setUpBones(manager: BoneManager, info: DynamicBoneInfo) {
    manager.setDisplacementFactor(info.df);
    manager.setMaxDisplacement(info.dl);
    manager.setCollider1Size(info.c1s);
    manager.setCollider2Size(info.c2s);
    manager.setCollider3Size(info.c3s);
    manager.setCollider4Size(info.c4s);
    manager.setCollider5Size(info.c5s);
    manager.setCollider6Size(info.c6s);
    manager.setColliderHair(0);
    manager.setGravity(new Vector3(0, -info.gravity, 0));
  }
  static unuseDynamicBone(node: Sprite3D | null, modelId: ModelId) {
    if (!node || node.destroyed) return;
    for (const { route } of this.dynamicBoneInfos[modelId] ?? []) {
      getChild(node, route)?.getComponent(BoneManager)?.destroy();
    }
  }

  /** For developers: the settings of a chain, created if it has none. */
  static getDynamicBone(modelId: ModelId, route: string): DynamicBoneInfo {
    this.dynamicBoneInfos[modelId] ??= [];
    const infos = this.dynamicBoneInfos[modelId];
    const known = infos.find((info) => info.route === route);
    if (known) return known;
    const usual = {
      route,
      cr: 0.05,
      df: 0.3,
      dl: 0.01,
      c1s: 0.05,
      c2s: 0.05,
      c3s: 0.05,
      c4s: 0.05,
      c5s: 0.05,
      c6s: 0.05,
      gravity: 0.02,
    };
    infos.push(usual);
    return usual;
  }
  static hasDynamicBone(modelId: ModelId, route: string): boolean {
    return this.dynamicBoneInfos[modelId]?.some((info) => info.route === route) ?? false;
  }
  static removeDynamicBone(modelId: ModelId, route: string) {
    const infos = this.dynamicBoneInfos[modelId] ?? [];
    this.dynamicBoneInfos[modelId] = infos.filter((info) => info.route !== route);
  }

  /** The contents for the settings file, plain and packed. */
  static getSaveData() {
    const { dynamicBoneInfos, lightRotation } = this;
    const settings = { materialInfos: this.specialMaterials(), dynamicBoneInfos, lightRotation, ...VERSION };
    return { settings, packed: compressToBase64(JSON.stringify(settings)) };
  }
  /** Every slot that was ever shown has settings. The usual ones need not be saved. */
  private static specialMaterials(): Settings['materialInfos'] {
    const usual = JSON.stringify(this.getDefaultCartonMateril());
    const special: Settings['materialInfos'] = {};
    for (const [modelId, meshes] of Object.entries(this.materialInfos)) {
      for (const [mesh, slots] of Object.entries(meshes)) {
        const all = Object.entries(slots);
        const kept = all.filter(([, info]) => JSON.stringify(info) !== usual);
        if (all.length > 0 && kept.length === 0) continue;
        special[modelId] = { ...special[modelId], [mesh]: Object.fromEntries(kept) };
      }
    }
    return special;
  }
  /** For developers: writes the settings to the game's files on their machine. */
  static saveToLocal() {
    const instance = registry.GameRemoteRouter?.instance;
    if (!instance) {
      registry.mgrAlert.alertText('未链接存档服务器，尝试连接中……');
      registry.GameRemoteRouter?.create();
      return;
    }
    const { settings, packed } = this.getSaveData();
    const files = [
      { filePath: SETTINGS_FILE, data: packed, bBase64: true },
      { filePath: `${FOLDER}3dConfig.json`, data: settings },
      { filePath: EDITOR_FILE, data: { ...this.editorConfig, ...VERSION } },
    ];
    for (const data of files) instance.sendMsgToServer({ route: 'keepInFile', data });
    this.resetPanel3DLight();
    registry.mgrAlert.alertText('保存数据成功！');
  }
}

registry.mgrMaterial = mgrMaterial;
declare module '../../core/registry' {
  interface Registry {
    mgrMaterial: typeof mgrMaterial;
  }
}
