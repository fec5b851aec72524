/*
 * Names the nodes of the classroom screen and moves its buttons between two states. In the first
 * the start button, the left corner and the bottom bar are shown; in the second the student and
 * teacher buttons take their place. A subclass switches with uiFadeOut and uiFadeIn, which undo
 * each other's positions and scales, so a node moved in one needs its counterpart in the other.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';

/** The numbers in the names of the seats. */
const SEATS = [1, 2, 3, 4, 5, 6] as const;

/**
 * The code reaches these nodes without the prefix, so cc_nodeSeat1 is read as this.nodeSeat1.
 */
const NODES = {
  ...numbered('cc_nodeSeat', SEATS, 'Sprite'),
  ...numbered('cc_buttonFindSeat', SEATS, 'UIButton'),
  cc_nodeLayoutNewRole: 'UIHVLayout',
  cc_nodeNewRole1: 'Sprite',
  cc_nodeNewRole2: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_labelStart: 'Label',
  cc_buttonStartStudent: 'UIButton',
  cc_buttonStartTeacher: 'UIButton',
  cc_labelOperateTips: 'Label',
  cc_nodeLeftTop: 'Sprite',
  cc_nodeLeftTop2: 'Sprite',
  cc_buttonClose2: 'UIButton',
  ...numbered('cc_nodeGiftBag', [1, 2, 3], 'Sprite'),
  cc_spriteRoleHead: 'Sprite',
  cc_nodeLayout: 'UIHVLayout',
  cc_buttonGraduation: 'UIButton',
  cc_buttonFind: 'UIButton',
  cc_findRoleIcon: 'Sprite',
  cc_findAdv: 'Sprite',
  cc_barMaskFind: 'UIBarMask',
  cc_labelFindTime: 'Label',
  cc_gridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_gameIcon: 'Sprite',
} as const;

/** The nodes of the classroom, and how its buttons come and go. */
export abstract class ClassRoomView extends withNodes(PanelBase<PanelContexts['PanelClassRoom'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * Names count from 1 but the list from 0, so nodeSeat1 stands at index 0, the seat index used in
   * the seat data.
   */
  protected get seatNodes() {
    return SEATS.map((seat) => this[`nodeSeat${seat}`]);
  }
  protected get findButtons() {
    return SEATS.map((seat) => this[`buttonFindSeat${seat}`]);
  }

  /** Brings back the usual buttons: from outside the screen, or with `keep` from where they are now. */
  protected uiFadeIn(keep = false) {
    this.nodeLeftTop2.visible = false;
    tween(this.labelOperateTips, true).to(0.3, PROP.ALPHA0).start();
    const bottom = this.nodeLayout.node;
    const { node } = this.buttonStart;
    // Start takes no taps until the bottom bar has arrived, 0.3 + 0.3 = 0.6 seconds later.
    this.buttonStart.enabled = false;
    if (!keep) {
      this.nodeLeftTop.x = -150;
      bottom.y = 200;
      Object.assign(node, PROP.SCALE0);
    }
    tween(this.nodeLeftTop, true).delay(0.3).to(0.3, { x: 0 }, OPTION.BACK_OUT).start();
    tween(bottom, true)
      .delay(0.3)
      .to(0.3, { y: -60 })
      .call(() => {
        this.buttonStart.enabled = true;
      })
      .start();
    this.pulseStart();
    // At the first opening the mode buttons go in 0 seconds, so they don't visibly shrink.
    this.hideModes(keep ? 0.3 : 0);
  }
  /**
   * Grows the button to full size first, because the breathing swings around scale 1, from 0.93 to
   * 1.07.
   */
  protected pulseStart() {
    const { node } = this.buttonStart;
    const pulse = () => playBreathe(node, 0.93, 1.07, 0.5);
    tween(node, true).to(0.3, PROP.SCALE1).delay(0.7).call(pulse).start();
  }
  /** Replaces the usual buttons by the choice between student and teacher. */
  protected uiFadeOut() {
    tween(this.nodeLeftTop, true).to(0.3, { x: -150 }).start();
    tween(this.nodeLayout.node, true).to(0.3, { y: 200 }).start();
    this.buttonStart.enabled = false;
    tween(this.buttonStart.node, true).to(0.3, PROP.SCALE0).start();
    this.nodeLeftTop2.visible = true;
    for (const button of this.modes) {
      button.enabled = true;
      tween(button.node, true).to(0.3, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
  }
  private get modes() {
    return [this.buttonStartStudent, this.buttonStartTeacher];
  }
  protected hideModes(seconds = 0.3) {
    for (const button of this.modes) {
      // Taps stop at once, even while the button is still shrinking.
      button.enabled = false;
      tween(button.node, true).to(seconds, PROP.SCALE0).start();
    }
  }
}
