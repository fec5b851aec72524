import { host, type Sprite, stage, type XY } from '../../platform';
import type { StagePlace } from '../bus/commands';
import { addBox, addLabel, CENTRED, getRootNode } from '../screen/nodes';

const MIDDLE: XY = { x: 0.5, y: 0.5 };

/**
 * Marks the places where a real channel would draw something. The anchor is the point of a mark that is at its
 * position, in shares of the mark from its bottom left corner. Taps go through the marks.
 */
export class ReferenceRects {
  private readonly nodeReferenceRects = new Map<string, Sprite>();

  /** Shows a mark, and replaces an earlier one with the same name. */
  showReferenceRect(name: string, { x, y, width = 0, height = 0 }: StagePlace, anchor = MIDDLE) {
    this.hideReferenceRect(name);
    const left = x * stage.width - width * anchor.x;
    const top = (1 - y) * stage.height - height * (1 - anchor.y);
    const rect = addBox(getRootNode(), { x: left, y: top, width, height }, '#00000080');
    rect.name = name;
    addLabel(rect, name, { width, height, ...CENTRED, fontSize: 30 });
    this.nodeReferenceRects.set(name, rect);
  }

  /** Shows a mark at a point of the page, given in page pixels from the top left corner. */
  showReferenceRectFromViewPoint(name: string, point: XY, width: number, height: number, anchor = MIDDLE) {
    const ratio = Math.min(host.screenWidth / stage.width, host.screenHeight / stage.height);
    const x = point.x / (stage.width * ratio);
    const y = 1 - point.y / (stage.height * ratio);
    this.showReferenceRect(name, { x, y, width, height }, anchor);
  }

  hideReferenceRect(name: string) {
    this.nodeReferenceRects.get(name)?.destroy();
    this.nodeReferenceRects.delete(name);
  }

  /** @public For developers who check the positions of ads. */
  hideAllReferenceRects() {
    for (const name of this.nodeReferenceRects.keys()) this.hideReferenceRect(name);
  }
}
