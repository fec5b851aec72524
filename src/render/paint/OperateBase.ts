import type { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import type { BrushId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import {
  type Camera,
  Ray,
  type Sprite,
  type Sprite3D,
  stage,
  Vector2,
  Vector3,
  type XY,
  type XYZ,
} from '../../platform';
import type { BrushRow } from '../../tables/looks';
import { screenToRay, worldToScreen } from '../../ui/helper/places';
import { RenderMask } from './RenderMask';

/** Something that a finger or a tool does to the doll's face. Extend it, and tell it of each touch. */
export class OperateBase {
  /** All operations share it. It goes with the first one that is disposed. */
  static renderMask: RenderMask | null = null;

  // The present touch: the tip of the tool on the stage, and the ray through it.
  static anchorPos = new Vector2();
  static readonly touchRay = new Ray();
  static readonly rayStart = new Vector3();
  static readonly rayEnd = new Vector3();

  /** Metres, and pixels on the screen. */
  static FACE_RADIUS = 0.053;
  static FACE_SCREEN_RADIUS = 150;
  /** Nodes of the face: nose, forehead, between the brows, temples, cheeks, chin. */
  static readonly FACE_ATTACH_NODE = [
    ...['doudou_bizi01', 'doudou_bizi02', 'doudou_bizi03'],
    ...['doudou_etou01', 'doudou_etou02', 'doudou_etou03', 'doudou_etou04', 'doudou_etou05'],
    ...['doudou_meigong01', 'doudou_meigong02'],
    ...['doudou_youtaiyangxue01', 'doudou_youtaiyangxue02', 'doudou_zuotaiyangxue01', 'doudou_zuotaiyangxue02'],
    ...['doudou_zuolianjia01', 'doudou_youlianjia01', 'doudou_zuolianjia02', 'doudou_youlianjia02'],
    ...['doudou_xiaba01', 'doudou_xiaba02', 'doudou_xiaba03'],
  ];

  /** The touch began on the tool that lies ready. */
  isHold = false;
  /** A touch goes on that counts here. */
  isTouched = false;
  isFinish = false;
  /** Nothing happens right of the middle of the screen. */
  lockRight = false;
  destroyed = false;
  protected brushDb: BrushRow | null = null;
  /** In the order that the names had at first. */
  private faceAttachNodes: readonly (Sprite3D | null)[] | null = null;

  constructor(
    protected readonly avatar: RoleAvatar,
    protected readonly scene: Sprite3D,
    protected readonly camera: Camera,
  ) {
    OperateBase.renderMask ??= new RenderMask(camera);
  }
  dispose() {
    this.destroyed = true;
    OperateBase.renderMask?.dispose();
    OperateBase.renderMask = null;
  }

  // For subclasses. What they do at first belongs into their constructor: before it their fields are not there.
  protected onFinish() {}
  /** It may take back `isTouched`. */
  protected onTouchDown() {}
  protected onTouchMove() {}
  protected onTouchUp() {}

  /** Once, until it is begun anew. */
  finish() {
    if (this.isFinish) return;
    this.isFinish = true;
    OperateBase.renderMask?.clear();
    this.onFinish();
    _G.sendMsg('OPT_FINISH');
  }

  setHoldState(hold: boolean) {
    this.isHold = hold;
  }
  touchDown() {
    this.isTouched = true;
    this.synchMousePoint();
    this.onTouchDown();
  }
  touchMove() {
    if (!this.isTouched) return;
    this.synchMousePoint();
    if (this.lockRight && OperateBase.anchorPos.x > _G.canvasWidth / 2) return;
    if (this.brushDb) OperateBase.renderMask?.drawBrush();
    this.onTouchMove();
  }
  touchUp() {
    if (!this.isTouched) return;
    this.isTouched = false;
    OperateBase.renderMask?.endDraw();
    this.onTouchUp();
  }
  /** For what needs the tool. */
  protected checkHold() {
    if (!this.isHold) this.isTouched = false;
  }
  /** For what needs a bare finger. */
  protected checkEmpty() {
    if (this.isHold) this.isTouched = false;
  }

  setBrush(id: BrushId | null) {
    this.brushDb = id === null ? null : (db.get_brush_db(id) ?? null);
    OperateBase.renderMask?.setBrush(id);
  }
  /** Of the tip from the finger, measured while the tool is held by this node. */
  refreshBrushOffset(node: Sprite | null) {
    OperateBase.renderMask?.refreshBrushOffset(node);
  }
  getBrushOffset(): Vector2 {
    return OperateBase.renderMask?.brushOffset ?? new Vector2();
  }

  private synchMousePoint() {
    const { anchorPos, touchRay, rayStart, rayEnd } = OperateBase;
    const { x, y } = this.getBrushOffset();
    anchorPos.x = stage.mouseX + x;
    anchorPos.y = stage.mouseY + y;
    screenToRay(anchorPos, this.camera, touchRay);
    rayStart.set(touchRay.origin);
    rayStart.add(touchRay.direction, rayEnd);
  }
  protected convertWorldToScreen(point: XYZ, out: XY) {
    worldToScreen(this.camera, point, out);
  }
  /** The names of the face's nodes, from one place in their list up to another, that the touch comes so near to. */
  protected testFaceNode(distance: number, from = 0, to = OperateBase.FACE_ATTACH_NODE.length): string[] {
    this.faceAttachNodes ??= OperateBase.FACE_ATTACH_NODE.map((name) => this.avatar.baseFace.findChild(name));
    return this.faceAttachNodes.slice(from, to).flatMap((node) => {
      if (!node) return [];
      const { rayStart, rayEnd } = OperateBase;
      return Mathf.point2line(rayStart, rayEnd, node.transform.position) <= distance ? [node.name] : [];
    });
  }
}
