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

/** Something that a finger or a tool does to the doll's face. Subclass it, and report each touch to it. */
export class OperateBase {
  /** All operations share this mask. It is destroyed with the first operation that is disposed of. */
  static renderMask: RenderMask | null = null;

  // The current touch: the tip of the tool on the stage, and the ray through it.
  static readonly anchorPos = new Vector2();
  static readonly touchRay = new Ray();
  static readonly rayStart = new Vector3();
  static readonly rayEnd = new Vector3();

  /** The radius of the face in metres, and in pixels on the screen. */
  static FACE_RADIUS = 0.053;
  static FACE_SCREEN_RADIUS = 150;
  /** Nodes of the face: nose, forehead, between the brows, temples, cheeks, chin. */
  static readonly FACE_ATTACH_NODE = [
    'doudou_bizi01',
    'doudou_bizi02',
    'doudou_bizi03',
    'doudou_etou01',
    'doudou_etou02',
    'doudou_etou03',
    'doudou_etou04',
    'doudou_etou05',
    'doudou_meigong01',
    'doudou_meigong02',
    'doudou_youtaiyangxue01',
    'doudou_youtaiyangxue02',
    'doudou_zuotaiyangxue01',
    'doudou_zuotaiyangxue02',
    'doudou_zuolianjia01',
    'doudou_youlianjia01',
    'doudou_zuolianjia02',
    'doudou_youlianjia02',
    'doudou_xiaba01',
    'doudou_xiaba02',
    'doudou_xiaba03',
  ];

  /** Whether the touch started on the tool that lies ready. */
  isHold = false;
  /** Whether there is a touch that counts for this operation. */
  isTouched = false;
  isFinish = false;
  /** Whether moves on the right half of the screen are ignored. */
  lockRight = false;
  /** The timers that the operation owns end when this is set. */
  destroyed = false;
  protected brushDb: BrushRow | null = null;
  /** The nodes in `FACE_ATTACH_NODE`, found when they are first needed. */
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

  // Subclasses override these four. Their setup belongs in their constructor, because their fields do not exist before
  // it.
  protected onFinish() {}
  /** A subclass may refuse the touch here, by clearing `isTouched`. */
  protected onTouchDown() {}
  protected onTouchMove() {}
  protected onTouchUp() {}

  /** Finishes the operation. Further calls do nothing until it is started again. */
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
    if (this.lockRight && OperateBase.anchorPos.x > _G.centerX) return;
    if (this.brushDb) OperateBase.renderMask?.drawBrush();
    this.onTouchMove();
  }
  touchUp() {
    if (!this.isTouched) return;
    this.isTouched = false;
    OperateBase.renderMask?.endDraw();
    this.onTouchUp();
  }
  /** Refuses a touch that did not start on the tool. */
  protected checkHold() {
    if (!this.isHold) this.isTouched = false;
  }
  /** Refuses a touch that started on the tool, for steps that need a bare finger. */
  protected checkEmpty() {
    if (this.isHold) this.isTouched = false;
  }

  setBrush(id: BrushId | null) {
    this.brushDb = id === null ? null : (db.get_brush_db(id) ?? null);
    OperateBase.renderMask?.setBrush(id);
  }
  /** Measures the offset from the finger to the tip of the tool that this node shows. */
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
  protected convertWorldToScreen(point: XYZ, out?: XY): XY {
    return worldToScreen(this.camera, point, out);
  }
  /**
   * The names of the face's nodes within this distance of the touch. `from` and `to` limit the search to a part of
   * their list.
   */
  protected testFaceNode(distance: number, from = 0, to = OperateBase.FACE_ATTACH_NODE.length): string[] {
    this.faceAttachNodes ??= OperateBase.FACE_ATTACH_NODE.map((name) => this.avatar.baseFace.findChild(name));
    return this.faceAttachNodes.slice(from, to).flatMap((node) => {
      if (!node) return [];
      const { rayStart, rayEnd } = OperateBase;
      return Mathf.point2line(rayStart, rayEnd, node.transform.position) <= distance ? [node.name] : [];
    });
  }
}
