import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { DESIGN } from '../../../../core/DESIGN';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, PROP, scaleTo, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { fadeBack, fadeOut, growIn, shrinkOut } from '../../../../ui/effects/entrances';
import { playBreathe } from '../../../../ui/effects/loops';
import { SpineNode } from '../../../../ui/spine/SpineNode';
import { MAKING_NODES } from './MakingBox';
import { FADE, hideAtOnce, slideIn, slideOut } from './motions';

export const ZOOM_SECONDS = 0.5;
/** The room's place and scale while a baby is being made: the magic cradle is in the middle. */
const NEAR = { scale: 3.2, x: 402, y: 308 };

const SEATS = [1, 2, 3, 4, 5, 6] as const;

const NODES = {
  ...MAKING_NODES,
  cc_bg: 'Sprite',
  cc_nodeSpine: 'Sprite',
  cc_nodeZYQ: 'Sprite',
  cc_nodeBox: 'Sprite',
  cc_nodeFloor: 'Sprite',
  cc_nodeSeats: 'Sprite',
  ...numbered('cc_nodeSeat', SEATS, 'Sprite'),
  cc_nodeRole1: 'Sprite',
  cc_nodeRole2: 'Sprite',
  ...numbered('cc_nodeParticle', [1, 2, 3], 'Sprite'),
  cc_buttonStart: 'UIButton',
  cc_nodeChangeRole: 'Sprite',
  cc_buttonChangeRole: 'UIButton',
  cc_buttonReduceTime: 'UIButton',
  cc_buttonMakeSure: 'UIButton',
  cc_nodeGiftBag1: 'Sprite',
  cc_nodeGiftBag2: 'Sprite',
  cc_nodeLeftTop: 'Sprite',
  cc_nodeLeftBottom: 'Sprite',
  cc_nodeRightBottom: 'Sprite',
  cc_buttonEat: 'UIButton',
  cc_buttonWear: 'UIButton',
  cc_buttonBook: 'UIButton',
  cc_buttonColorEgg: 'UIButton',
  cc_spriteAdFlagColorEgg: 'Sprite',
} as const;

/**
 * The nodes of the nursery, and how they come and go: its host, the cradle, the floor, and the buttons at the edges.
 */
export abstract class NurseryView extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected get seatNodes() {
    return SEATS.map((seat) => this[`nodeSeat${seat}`]);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(SPINE_DB_ID.q_yaogongzhu);
  }

  protected fitToTallScreens() {
    const lower = Math.max(0, _G.canvasHeight - DESIGN.height) / 2;
    for (const place of ['pos6', 'pos7', 'pos8', 'pos9']) this.nodeFloor.getChildByName(place)!.y += lower;
    for (const node of [this.layoutBtnTime.node, this.labelReduceCount]) node.y += lower;
    // The middle row of places moves half as far.
    for (const place of ['pos3', 'pos4', 'pos5']) this.nodeFloor.getChildByName(place)!.y += lower / 2;
  }
  protected placeHost() {
    const host = new SpineNode(SPINE_DB_ID.q_yaogongzhu);
    Object.assign(this.nodeSpine.addChildAt(host, 0), { scaleX: -0.8, scaleY: 0.8 });
  }

  /** At first, the room is empty. */
  protected clearAll() {
    const shownLater = [
      this.nodeSpine,
      this.nodeZYQ,
      this.nodeBox,
      this.nodeSeats,
      this.buttonStart.node,
      this.nodeFloor,
      this.nodeChangeRole,
      this.nodeLeftTop,
      this.nodeLeftBottom,
      this.nodeRightBottom,
    ];
    for (const node of shownLater) node.visible = false;
    this.bg.pos(this.node.width / 2, this.node.height / 2);
  }
  protected showQuietRoom() {
    for (const node of [this.nodeSpine, this.nodeZYQ, this.nodeFloor]) fadeBack(node);
    this.popStart();
    slideIn(this.nodeLeftTop, 'left');
    for (const corner of [this.nodeLeftBottom, this.nodeRightBottom]) slideIn(corner, 'bottom');
  }
  private popStart() {
    const { node } = this.buttonStart;
    growIn(node, { delay: FADE, grown: () => playBreathe(node, 0.96, 1.04) });
  }
  /** Hides what belongs to the quiet room while a baby is being made. The back button stays. */
  protected clearRoom() {
    fadeOut(this.nodeSpine);
    fadeOut(this.nodeFloor);
    hideAtOnce(this.buttonStart.node);
    for (const corner of [this.nodeLeftBottom, this.nodeRightBottom]) slideOut(corner);
  }
  /** While a baby comes out of the cradle, everything else is hidden, even the back button. */
  protected showOnlyCradle() {
    fadeOut(this.nodeSpine);
    fadeOut(this.nodeFloor);
    fadeBack(this.nodeZYQ);
    hideAtOnce(this.buttonStart.node);
    for (const corner of [this.nodeLeftTop, this.nodeLeftBottom, this.nodeRightBottom]) hideAtOnce(corner);
  }

  /** After some seconds, asks the player whether others should come. */
  protected openChoice(delay: number) {
    this.buttonChangeRole.node.mouseEnabled = true;
    growIn(this.nodeChangeRole, { delay, seconds: FADE });
  }
  /** Closes the question, which ignores taps from now on. */
  protected closeChoice() {
    this.buttonChangeRole.node.mouseEnabled = false;
    shrinkOut(this.nodeChangeRole, FADE);
  }

  protected zoomIn(done: Done) {
    const { width, height } = this.node;
    const place = { x: width / 2 + NEAR.x, y: height / 2 + NEAR.y, ...scaleTo(NEAR.scale) };
    tween(this.bg, true).to(ZOOM_SECONDS, place).call(done).start();
  }
  protected zoomOut(done: Done) {
    const { width, height } = this.node;
    const place = { x: width / 2, y: height / 2, ...PROP.SCALE1 };
    if (this.bg.scaleX > 1) return void tween(this.bg, true).to(ZOOM_SECONDS, place).call(done).start();
    clearTween(this.bg);
    done();
  }
}
