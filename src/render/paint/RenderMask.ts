import type { BrushId } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import {
  type Camera,
  RenderTexture,
  Sprite,
  type Sprite3D,
  stage,
  timer,
  Vector2,
  Vector4,
  type XY,
} from '../../platform';
import { debug_sprite } from '../../ui/helper/debugViews';
import { drawToRtx } from '../../ui/helper/pictures';
import { convertScreenToCanvas } from '../../ui/helper/places';
import { MATERIAL_STATE } from '../materials/MATERIAL_STATE';
import { mgrMaterial } from '../materials/mgrMaterial';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';
import type { GModel } from '../models/GModel';
import { FillRecoreder } from './FillRecoreder';
import { MeshPicker } from './MeshPicker';
import { UVCamera } from './UVCamera';

/** Canvas pixels between two stamps of a stroke. */
const STAMP_DISTANCE = 10;
/** How many metres the brush may miss the model by. */
const TOLERANCE = 0.3;
/** Cells per mask pixel, if no area is known. */
const CELL_RATIO = 0.3;

/** For developers: the colour of the triangles that are painted on. */
const RED = new Vector4(1, 0, 0, 1);

/** The halves of a mask that are mostly uncovered. `both` is the sum of the two. */
export const HALVES = { none: 0, left: 1, right: 2, both: 3 } as const;

/** What is being uncovered. */
interface Target {
  readonly model: GModel;
  readonly slot: number;
  readonly material: PaintMaterialTest;
  readonly meshSprite: Sprite3D;
  /** Red is what has been uncovered. */
  readonly mask: RenderTexture;
  readonly fillChecker: FillRecoreder;
}

/** Uncovers a second picture on a slot of a model wherever the brush passes, and knows how much of it is visible. */
export class RenderMask {
  /** For developers: shows what the second camera has seen. */
  static debug = false;
  /** Whether a mask exists. Two do not disturb each other, but only one should be needed. */
  private static bWorlking = false;

  private readonly uvCamera: UVCamera;
  private target: Target | null = null;
  /** The latest request for a target whose picture is still loading. */
  private request: object | null = null;
  private brushId: BrushId | null = null;
  private brush: Sprite | null = null;
  /** The offset from the finger to the tip of the brush, in stage units. */
  brushOffset = new Vector2();

  /** The end of the stroke so far, on the canvas and on the mask. */
  private last: { readonly screen: XY; readonly point: XY } | null = null;
  private bDirty = false;

  constructor(private readonly normalCamera: Camera) {
    if (RenderMask.bWorlking) Logger.warn('RenderMask is working.');
    RenderMask.bWorlking = true;
    this.uvCamera = new UVCamera();
    normalCamera.parent?.addChild(this.uvCamera);
    this.syncCamera();
  }

  /** Starts on a slot of the model, once the picture that will be uncovered there has loaded. */
  setPaintMaterail(model: GModel, slot: number, url: string, scale = 0.5) {
    const request = {};
    this.request = request;
    mgrRes.loadTexture2D(url, (texture) => {
      const material = model.sharedMaterials[slot];
      const { skinnedMeshSprite } = model;
      if (!texture || this.request !== request || model.isDisposed) return;
      if (!(material instanceof PaintMaterialTest) || !skinnedMeshSprite) return;
      this.dropTarget();
      const mask = new RenderTexture(texture.width * scale, texture.height * scale);
      const area = registry.mgrPart.getPaintData(url) ?? null;
      const fillChecker = new FillRecoreder(mask.width, mask.height, area, CELL_RATIO);
      this.target = { model, slot, material, meshSprite: skinnedMeshSprite, mask, fillChecker };
      model.setLayer(UVCamera.LAYER);
      Object.assign(material, { newTexture: texture, maskTexture: mask });
      material.setState(MATERIAL_STATE.masked);
    });
  }
  /** Selects a row of `brush_db`, or puts the brush away. */
  setBrush(id: BrushId | null) {
    this.clearBrush();
    if (id === null) {
      this.target?.material.setToNormal();
      return;
    }
    this.brushId = id;
    const row = db.get_brush_db(id);
    if (!row) return;
    mgrRes.loadImage(row.resPath, (texture) => {
      if (!texture || this.brushId !== id) return;
      this.brush = new Sprite();
      this.brush.texture = texture;
    });
  }
  private clearBrush() {
    this.brushId = null;
    this.brush?.destroy();
    this.brush = null;
  }
  /** Measures how far the tip of the brush is from the finger. This node shows the brush. */
  refreshBrushOffset(node: Sprite | null) {
    const anchor = db.get_brush_db(this.brushId)?.anchor;
    this.brushOffset = new Vector2();
    if (!node || !anchor) return;
    const tip = node.localToGlobal(new Vector2(...anchor));
    this.brushOffset = new Vector2(tip.x - stage.mouseX, tip.y - stage.mouseY);
  }

  /** Follows the tip. The new piece of the stroke is drawn in the next frame; until then further moves wait. */
  drawBrush() {
    if (!this.target || !this.brush || this.bDirty) return;
    const point = this.pickUVFromPicker();
    if (!point) return;
    this.bDirty = true;
    timer.frameOnce(1, this, this.render, this.stampsTo(this.tip, point));
  }
  /** Ends a stroke, so that the next one is not joined to it. */
  endDraw() {
    this.last = null;
  }
  private stampsTo(screen: Vector2, point: XY): XY[] {
    const from = this.last;
    this.last = { screen, point };
    if (!from) return [point];
    const steps = Mathf.distance(from.screen, screen) / STAMP_DISTANCE;
    const stamps: XY[] = [];
    for (let step = 1; step < steps; step++) {
      const along = (axis: keyof XY) => Mathf.lerp(from.point[axis], point[axis], step / steps);
      stamps.push({ x: along('x'), y: along('y') });
    }
    return [...stamps, point];
  }
  private render(points: readonly XY[]) {
    this.bDirty = false;
    const { target, brush } = this;
    if (!target || !brush) return;
    const { width, height } = brush;
    for (const { x, y } of points) {
      target.fillChecker.fill(x, y, width / 2, height / 2);
      drawToRtx(brush, x - width / 2, y - height / 2, target.mask);
    }
  }

  /** The position of the brush's tip, in canvas pixels. */
  private get tip(): Vector2 {
    const { x, y } = this.brushOffset;
    return convertScreenToCanvas({ x: stage.mouseX + x, y: stage.mouseY + y });
  }
  /** The pixel of the mask under the tip. */
  pickUVFromPicker(): XY | null {
    if (!this.target) return null;
    const { meshSprite, slot, mask } = this.target;
    const ray = this.normalCamera.viewportToRay(this.tip);
    const uv = MeshPicker.pickUVInDistance(meshSprite, ray, TOLERANCE, [slot]);
    return uv && { x: uv.x * mask.width, y: uv.y * mask.height };
  }
  /**
   * Like `pickUVFromPicker`, but by drawing the model: this is slower and less exact, and finds only what is visible.
   * @public For models without a readable mesh.
   */
  pickUVFromCamera(): XY | null {
    if (!this.target) return null;
    const { model, material, mask } = this.target;
    const uv = this.uvCamera.pick(this.normalCamera.viewportToRay(this.tip), model, material);
    if (RenderMask.debug) debug_sprite(this.uvCamera.pixel);
    return uv && { x: Math.floor(uv.x * mask.width), y: Math.floor(uv.y * mask.height) };
  }
  /** Puts the second camera where the room's camera is. */
  syncCamera() {
    const { fieldOfView, transform } = this.normalCamera;
    this.uvCamera.fieldOfView = fieldOfView;
    this.uvCamera.transform.position = transform.position;
    this.uvCamera.transform.rotation = transform.rotation;
  }

  /** The share that is uncovered. */
  get fillPercent(): number {
    return this.target?.fillChecker.percent ?? 0;
  }
  /** Returns which `HALVES` are uncovered by more than these shares. */
  checkPercent(left: number, right: number): number {
    if (!this.target) return HALVES.none;
    const { leftPercent, rightPercet } = this.target.fillChecker;
    return (leftPercent > left ? HALVES.left : 0) + (rightPercet > right ? HALVES.right : 0);
  }
  /** Uncovers the left or the right half. */
  fillMask(left: boolean) {
    if (!this.target) return;
    const { mask, fillChecker } = this.target;
    const { width, height } = mask;
    const half = new Sprite();
    half.graphics.drawRect(left ? 0 : width / 2, 0, width / 2, height, '#ffffff');
    fillChecker.fill(Math.floor(width * (left ? 0.25 : 0.75)), height / 2, width / 4, height / 4);
    drawToRtx(half, 0, 0, mask);
    half.destroy();
  }

  /** Restores the model, and puts the brush away. */
  clear() {
    this.request = null;
    this.dropTarget();
    this.clearBrush();
  }
  private dropTarget() {
    if (!this.target) return;
    const { model, material, mask } = this.target;
    this.target = null;
    timer.clear(this, this.render);
    this.bDirty = false;
    this.last = null;
    model.setLayer(0);
    Object.assign(material, { maskTexture: mgrMaterial.EMPTY_TEX2D, newTexture: null });
    material.setState(MATERIAL_STATE.normal);
    mask.destroy();
  }
  dispose() {
    this.clear();
    this.uvCamera.destroy();
    RenderMask.bWorlking = false;
  }

  /** For developers: the target of the second camera. */
  get seen(): RenderTexture {
    return this.uvCamera.pixel;
  }
  /** For developers: the triangles that are painted on. */
  debugMesh() {
    if (this.target) MeshPicker.debugSkinnedMesh(this.target.meshSprite, RED, [this.target.slot]);
  }
}
