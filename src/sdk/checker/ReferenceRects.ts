import { host, type Sprite, stage } from '../../platform';
import { addBox, addLabel, getRootNode } from './layer';

/** Marks the places where a real channel would draw something of its own. */
export class ReferenceRects {
  private readonly nodeReferenceRects = new Map<string, Sprite>();

  /** Place and anchor in parts, from the lower left corner. */
  show(name: string, x: number, y: number, width: number, height: number, anchorX = 0.5, anchorY = 0.5) {
    this.hide(name);
    const left = x * stage.width - width * anchorX;
    const top = (1 - y) * stage.height - height * (1 - anchorY);
    const rect = addBox(getRootNode(), left, top, width, height, '#00000080');
    addLabel(rect, name, { width, height, align: 'center', valign: 'middle', fontSize: 30 });
    this.nodeReferenceRects.set(name, rect);
  }
  /** The middle of it is a point of the page, in the page's pixels from the top left corner. */
  showFromViewPoint(name: string, viewX: number, viewY: number, width: number, height: number) {
    const ratio = Math.min(host.screenWidth / stage.width, host.screenHeight / stage.height);
    this.show(name, viewX / (stage.width * ratio), 1 - viewY / (stage.height * ratio), width, height);
  }
  hide(name: string) {
    this.nodeReferenceRects.get(name)?.destroy();
    this.nodeReferenceRects.delete(name);
  }
}
