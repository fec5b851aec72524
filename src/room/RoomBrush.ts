import type { RoleAvatar } from '../avatar/doll/RoleAvatar';
import type { RoleOperate } from '../avatar/showcase/RoleOperate';
import type { PartId, PartType } from '../contracts/rows';
import { _G } from '../core/_G';
import { OPTION, tween } from '../core/motion/tween';
import { registry } from '../core/registry';
import { randomOne } from '../core/tools/picks';
import { MODEL_ANIM } from '../data/constants/MODEL_ANIM';
import { DbExt } from '../data/tables/DbExt';
import { db } from '../data/tables/db';
import { type PointerInput, type Sprite, stage } from '../platform';
import type { OptPaintPart } from '../render/paint/OptPaintPart';
import type { BrushRow } from '../tables/looks';
import type { UIDrag } from '../ui/components/UIDrag';
import { followPointer } from '../ui/helper/followPointer';
import { CAMERA_VIEW } from './scenes/CAMERA_VIEW';

const FADE = 0.1;
/** Beyond this distance from the middle, in pixels, the brush is on the doll's left or right cheek. */
const ASIDE = 60;
const PRAISES = [MODEL_ANIM.HUFU_ZANTONG1, MODEL_ANIM.HUFU_ZANTONG2] as const;

interface Nodes {
  /** This node slides in with the brush. */
  readonly brushAnimNode: Sprite;
  readonly brushIcon: UIDrag;
  readonly brushHead: Sprite;
  /** This node blocks all other touches while the doll is painted. */
  readonly lockToucNode: Sprite;
}

/**
 * The brush of the room: it lies beside the doll, and paints makeup wherever it touches her face. Nothing takes it out
 * yet: the lists put makeup on at once.
 */
export class RoomBrush {
  private brushDb: BrushRow | undefined;
  /** Whether the doll holds a pose for the brush. */
  private bFaceAnim = false;

  constructor(
    private readonly nodes: Nodes,
    private readonly avatar: RoleAvatar,
    private readonly painter: OptPaintPart,
    private readonly roleOpt: RoleOperate,
    private readonly currentType: () => PartType,
  ) {
    followPointer(nodes.brushIcon.owner, {
      press: (input) => this.press(input),
      drag: () => this.move(),
      release: () => this.release(),
    });
  }

  /** Takes out the brush for a part that is painted on. For any other part it puts the brush away. */
  take(partId: PartId | null) {
    this.brushDb = partId === null ? undefined : brushFor(partId);
    if (!this.brushDb) return this.putAway();
    this.painter.setPaintPart(partId);
    this.show(this.brushDb);
  }
  private show({ icon, head, holdOffset }: BrushRow) {
    const { brushAnimNode, brushIcon, brushHead } = this.nodes;
    brushIcon.owner.visible = true;
    brushIcon.owner.loadImage(icon);
    brushHead.loadImage(head);
    if (holdOffset) brushIcon.setOffset(holdOffset[0], holdOffset[1]);
    Object.assign(brushAnimNode, { x: 260, rotation: 40 });
    tween(brushAnimNode, true).to(0.4, { x: -39, rotation: 0 }, OPTION.BACK_OUT).start();
    registry.mgrGuide.registerGuideNode('PanelRoom.brush', brushIcon.owner, true);
  }
  putAway() {
    this.brushDb = undefined;
    this.nodes.brushIcon.cancelDrag();
    this.nodes.brushIcon.owner.visible = false;
    this.painter.setPaintPart(null);
  }

  private press(input: PointerInput) {
    input.stopPropagation();
    this.roleOpt.enable = false;
    this.painter.refreshBrushOffset(this.brushDb ? this.nodes.brushIcon.owner : null);
    this.painter.touchDown();
    this.startFaceAnim();
    if (_G.isGuiding) registry.mgrGuide.sendMsgKey('TOUCH_DOWN_BRUSH');
    else this.nodes.lockToucNode.visible = true;
  }
  private move() {
    this.painter.touchMove();
    if (this.bFaceAnim) this.turnFace();
  }
  private release() {
    this.roleOpt.enable = true;
    this.painter.touchUp();
    this.unlock();
    this.avatar.playAnimation(MODEL_ANIM.HUFU_IDLE);
  }
  private unlock() {
    if (!_G.isGuiding) this.nodes.lockToucNode.visible = false;
  }

  private get poses() {
    const { cameraIdx, leftAnim = [], rightAnim = [] } = db.get_part_type_db(this.currentType()) ?? {};
    const isNear = cameraIdx === CAMERA_VIEW.near;
    return { left: isNear ? leftAnim : [], right: isNear && rightAnim.length ? rightAnim : leftAnim };
  }
  private startFaceAnim() {
    const { left, right } = this.poses;
    this.bFaceAnim = left.length > 0 || right.length > 0;
    if (this.bFaceAnim) this.playPose(left);
  }
  /** Turns the doll's face towards the brush. */
  private turnFace() {
    const aside = stage.mouseX + this.painter.getBrushOffset().x - _G.centerX;
    if (Math.abs(aside) <= ASIDE) return;
    const pose = aside <= 0 ? this.poses.left : this.poses.right;
    if (pose[0] !== this.avatar.lastBodyAnim) this.playPose(pose);
  }
  private playPose([body, face]: readonly string[]) {
    if (!body || !face) return;
    this.avatar.playBodyAnim(body, FADE, false);
    this.avatar.playFaceAnim(face, FADE, true);
  }

  /** Lets the doll show her joy when everything is painted. */
  praise() {
    if (!this.bFaceAnim) return;
    this.bFaceAnim = false;
    this.avatar.playAnimation(randomOne(PRAISES));
    this.unlock();
  }
}

/** Parts that are not painted on have no brush. */
function brushFor(partId: PartId): BrushRow | undefined {
  const part = db.get_item_db(partId);
  if (!part || !db.get_part_type_db(part.gid)?.paintable) return undefined;
  const brushId = DbExt.getBrushId(part);
  return brushId ? db.get_brush_db(brushId) : undefined;
}
