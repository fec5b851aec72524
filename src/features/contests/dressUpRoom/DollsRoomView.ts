/*
 * Holds the nodes of the doll's room and moves them, while the deciding is left to the class that
 * extends it. The room has two states: finished, with groups of buttons at the edges, and being
 * furnished, with the lists below and the room drawn smaller. uiFadeOut and openEditor lead into
 * the second state, closeEditor and uiFadeIn back to the first. The groups share the places in
 * OUTSIDE, where they wait while they are not needed.
 */
import { _G } from '../../../core/_G';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import type { Sprite } from '../../../platform';
import { ROOM_ITEM } from '../../../tables/dress-up-room';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { popBubble } from '../../../ui/effects/entrances';
import type { DressUpRoomPartItem } from './DressUpRoomPartItem';
import type { DressUpRoomPartTypeItem } from './DressUpRoomPartTypeItem';

/** Seconds until the buttons appear; then the times of the speech bubble. */
export const FIRST_SIGHT = 3;
/**
 * The bubble must stay for less time than passes between two pops, or it would be asked to pop up
 * while it is still there.
 */
const BUBBLE = { every: 15, stays: 5 };
/** Where the groups of buttons wait outside the screen. */
const OUTSIDE = { left: -200, below: 250, editor: 520 };
const SLIDE = 0.3;
const EDITOR_SLIDE = 0.5;
/** While the player furnishes the room, it is drawn smaller, above the lists. */
const EDITED = { scale: 0.85, delay: 0.2 };

const NODES = {
  cc_bg: 'Sprite',
  cc_nodeWall: 'Sprite',
  cc_nodeFloor: 'Sprite',
  cc_imageLight: 'Sprite',
  cc_touchNode: 'Sprite',
  cc_centerNode: 'Sprite',
  cc_nodeBubble: 'Sprite',

  cc_topLeftNode: 'Sprite',
  cc_buttonBack: 'UIButton',
  cc_buttonAlbum: 'UIButton',
  cc_buttonPetDNDH: 'UIButton',
  cc_bottomLeftNode: 'Sprite',
  cc_bottomNode: 'Sprite',
  cc_buttonSwitchRole: 'UIButton',
  cc_buttonStart: 'UIButton',
  cc_buttonLottery: 'UIButton',
  cc_labelExchangeCount: 'Label',

  cc_nodeBack2: 'Sprite',
  cc_buttonBack2: 'UIButton',
  cc_bottomNode2: 'Sprite',
  cc_listType: listOf<DressUpRoomPartTypeItem>(),
  cc_listPart: listOf<DressUpRoomPartItem>(),
  cc_nodeOperation: 'Sprite',
  cc_buttonDelete: 'UIButton',
  cc_buttonFlip: 'UIButton',
  cc_buttonScaleUp: 'UIButton',
  cc_buttonScaleDown: 'UIButton',
  cc_nodeExchangeEnergy: 'Sprite',
  cc_labelExchangeCount2: 'Label',
  cc_nodeProgressWallHangings: 'Sprite',
  cc_barMaskProgressWallHangings: 'UIBarMask',
  cc_labelProgressWallHangings: 'Label',
  cc_nodeProgressFurniture: 'Sprite',
  cc_barMaskProgressFurniture: 'UIBarMask',
  cc_labelProgressFurniture: 'Label',
  cc_buttonSave: 'UIButton',
} as const;

/** The parts of the doll's room other than its furniture, and how its buttons and the editor come and go. */
export abstract class DollsRoomView extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The screen shows the middle strip of the background. */
  protected layOutRoom() {
    // The pivot cuts off the same amount above and below: with a background 2000 high and a screen
    // 1600 high, pivotY is 200, so 200 are hidden at each end. The pivot sits at the top middle of
    // the screen, so scaleRoom shrinks the room towards that point and leaves space for the lists
    // below.
    const { bg } = this;
    for (const area of [this.nodeWall, this.nodeFloor]) area.width = _G.canvasFitWidth;
    bg.pivotX = bg.width / 2;
    bg.pivotY = (bg.height - _G.canvasFitHeight) / 2;
    bg.pos(_G.canvasFitWidth / 2, 0);
  }
  protected refreshCount() {
    // Both labels show the same coins: one belongs to the finished room, the other to the editor.
    const count = `${models.mItem.getItemCount(ROOM_ITEM.coin)}`;
    this.labelExchangeCount.text = count;
    this.labelExchangeCount2.text = count;
  }

  protected startBubble() {
    const { nodeBubble } = this;
    // Without this the bubble would be visible from the start, before its first pop.
    Object.assign(nodeBubble, PROP.SCALE0);
    const pop = () => popBubble(nodeBubble, BUBBLE.stays);
    this.scheduleOnce(FIRST_SIGHT, pop);
    this.schedule(BUBBLE.every, pop);
  }

  /** The buttons slide away while the room is furnished, and while the characters change. */
  protected uiFadeOut() {
    tween(this.topLeftNode, true).to(SLIDE, { x: OUTSIDE.left }, OPTION.BACK_IN).start();
    for (const group of [this.bottomLeftNode, this.bottomNode]) {
      tween(group, true).to(SLIDE, { y: OUTSIDE.below }, OPTION.BACK_IN).start();
    }
    tween(this.centerNode, true).to(SLIDE, PROP.ALPHA0).start();
  }
  /**
   * Buttons are first put at their places outside, so they slide in correctly even when uiFadeOut
   * has not run, as on opening the panel. During the delay they wait there. The way back from the
   * editor is hidden at once, without a slide.
   */
  protected uiFadeIn(delay = 0) {
    this.imageLight.visible = false;
    this.nodeBack2.visible = false;
    this.topLeftNode.x = OUTSIDE.left;
    this.centerNode.alpha = 0;
    tween(this.topLeftNode, true).delay(delay).to(SLIDE, { x: 0 }, OPTION.BACK_OUT).start();
    for (const group of [this.bottomLeftNode, this.bottomNode]) {
      group.y = OUTSIDE.below;
      tween(group, true).delay(delay).to(SLIDE, { y: 0 }, OPTION.BACK_OUT).start();
    }
    tween(this.centerNode, true).delay(delay).to(SLIDE, PROP.ALPHA1).start();
  }

  protected openEditor() {
    // closeEditor hides this node at the end of its slide, so it has to be made visible again
    // before it slides in.
    this.bottomNode2.visible = true;
    this.bottomNode2.y = OUTSIDE.editor;
    tween(this.bottomNode2, true).to(EDITOR_SLIDE, { y: 0 }).start();
    this.scaleRoom(EDITED.scale, EDITED.delay);
  }
  protected closeEditor() {
    this.nodeBack2.visible = false;
    this.scaleRoom(1);
    // Hiding comes after the slide in the chain, so the lists stay visible on their way down.
    tween(this.bottomNode2, true).to(EDITOR_SLIDE, { y: OUTSIDE.editor }).hide().start();
  }
  /**
   * At 0.85 a strip of the screen 1600 high takes up 1360, measured from the top, because the
   * pivot lies on the upper edge.
   */
  private scaleRoom(scale: number, delay = 0) {
    tween<Sprite>(this.bg, true).delay(delay).to(SLIDE, scaleTo(scale)).start();
  }
}
