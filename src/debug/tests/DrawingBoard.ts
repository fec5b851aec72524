/*
 * Lays a large sprite over the page, follows the pointer on it and hands each press and drag to
 * the subclass as a point on the board. The subclass decides what to draw there.
 */
import { _G } from '../../core/_G';
import { type PointerInput, Sprite, type XY } from '../../platform';
import { GConfig } from '../../sdk/GConfig';
import { PanelBase } from '../../ui/base/PanelBase';
import { followPointer } from '../../ui/helper/followPointer';
import { create_btn } from '../kit/widgets';

const SIZE = 2000;

/** A board that covers the whole screen, on which a developer draws. */
export abstract class DrawingBoard extends PanelBase<void> {
  /**
   * Takes the name of the concrete subclass, so each board has its own without declaring it.
   */
  override resourceName = this.constructor.name;
  protected readonly board = new Sprite();

  protected abstract press(point: XY): void;
  /** Runs when the pointer moves while it is pressed. */
  protected abstract drag(point: XY): void;

  protected override makeNodes() {
    const root = this.makeRoot();
    root.addChild(Object.assign(new Sprite(), { name: 'cc_mask' })).loadImage(GConfig.img_alpha_mask);
    return root;
  }
  override buildUi() {
    this.node.addChild(Object.assign(this.board, { width: SIZE, height: SIZE })).pos(-_G.left, -_G.top);
    // Turns a place on the stage into the board's own coordinates, which undoes the shift above.
    // The points can go straight into its graphics.
    const placeOf = ({ stageX, stageY }: PointerInput) => this.board.globalToLocal({ x: stageX, y: stageY });
    followPointer(this.board, {
      press: (input) => this.press(placeOf(input)),
      drag: (input) => this.drag(placeOf(input)),
    });
    // Added after the board, so it lies on top; otherwise the board would take its clicks.
    this.node.addChild(create_btn('X', this, () => this.close(), 50, 50)).pos(10, 10);
  }
}
