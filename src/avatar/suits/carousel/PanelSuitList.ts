/*
 * Shows suits on a ring of four cells that a finger turns. The opening tween, a drag and the throw
 * after it all write to the offset setter, which places the cells and hands them their suits
 * through placeOf. buildUi therefore fills the suits and cells before it first sets the offset.
 * Touches are heard only once the opening turn has ended.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { SuitId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../core/motion/tween';
import { stage } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { registerTouchEventSafe } from '../../../ui/helper/taps';
import { mgrSuit } from '../mgrSuit';
import { MouseInertiaCalculator } from './MouseInertiaCalculator';
import { ORIGINS, placeOf, throwFrom } from './ring';
import { CAROUSEL_CELL, SuitCarouselItem } from './SuitCarouselItem';

/** The ring turns around once while it opens. */
const OPENING = { from: -4, seconds: 0.6 };
/** How many pixels the finger moves to turn the ring by one place. */
const PLACE_WIDTH = 400;

const NODES = { cc_centerNode: 'Sprite' } as const;

/** A carousel of suits that a finger turns. Four cells are enough for any number of suits. No way leads here yet. */
export class PanelSuitList extends withNodes(PanelBase<PanelContexts['PanelSuitList']>, NODES) {
  private suits: SuitId[] = [];
  private cells: SuitCarouselItem[] = [];
  /** How far the ring is turned. */
  private curOffset = OPENING.from;

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(CAROUSEL_CELL);
  }

  override buildUi() {
    this.suits = mgrSuit.getAllSuits(this.context);
    this.cells = ORIGINS.map((origin) => {
      const cell = this.own(new SuitCarouselItem(() => this.close()));
      cell.setParent(this.centerNode);
      cell.setAlpha(0);
      // The delay falls as the origin rises: origin 3 starts at once, origin 0 after 0.15 * 3 =
      // 0.45 seconds.
      cell.callIfLoaded(() => {
        tween(cell.resNode)
          .delay(0.15 * (ORIGINS.length - 1 - origin))
          .to(0.1, PROP.ALPHA1)
          .start();
      });
      return cell;
    });
    // The field already holds this value, but only the setter places the cells and gives them
    // suits.
    this.offset = OPENING.from;
    tween<PanelSuitList>(this)
      .to(OPENING.seconds, { offset: 0 }, OPTION.SINE_OUT)
      .call(() => this.listen())
      .start();
  }
  private listen() {
    const finger = new MouseInertiaCalculator();
    let offsetAtPress = 0;
    const press = () => {
      finger.onTouchStart(stage.mouseX, stage.mouseY);
      offsetAtPress = this.offset;
      // Stops a throw that is still running, which would otherwise fight the finger over the
      // offset.
      clearTween(this);
    };
    const move = () => {
      if (!finger.isTouched) return;
      finger.onTouchMove(stage.mouseX, stage.mouseY);
      // Counted from the press, so each move replaces the result of the one before: 200 pixels to
      // the right from offset 0 give -0.5.
      this.offset = offsetAtPress - finger.totalDeltaX / PLACE_WIDTH;
    };
    const release = () => {
      if (!finger.isTouched) return;
      finger.onTouchEnd(stage.mouseX, stage.mouseY);
      // Read after onTouchEnd, which records the final move, so a finger that rested before
      // lifting throws more slowly.
      const { offset, seconds } = throwFrom(this.offset, finger.velocity.x);
      tween<PanelSuitList>(this, true).to(seconds, { offset }, OPTION.QUINT_OUT).start();
    };
    registerTouchEventSafe(this.resNode, this, press, move, release);
  }

  get offset() {
    return this.curOffset;
  }
  /** Turns the ring. */
  set offset(offset: number) {
    this.curOffset = offset;
    for (const [origin, cell] of this.cells.entries()) {
      const { x, y, nearness, scale, suit } = placeOf(origin, offset, this.suits.length);
      cell.setPosition(x, y);
      cell.setScale(scale);
      cell.setZorder(scale);
      cell.setNearness(nearness);
      // Without suits placeOf gives -1, which finds nothing here, and the cell gets no data.
      const suitId = this.suits[suit];
      if (suitId) cell.setData(suitId);
    }
  }

  override dispose() {
    // The tween writes to the cells through the setter, so it has to stop before they are disposed
    // of.
    clearTween(this);
    super.dispose();
  }
}
