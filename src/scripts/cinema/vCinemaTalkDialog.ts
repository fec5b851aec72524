import { registry } from '../../core/registry';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';

/** A longer line is broken. Every character counts as being as wide as it is high. */
const MOST_SIGNS = 10;
/** However short the text is, the bubble keeps enough width for its tail. */
const LEAST_SIGNS = 3;
/** The space on each side of the text. */
const EDGE = { x: 26, y: 16 };

const NODES = {
  /** The body of the bubble. Its bottom left corner stays in place. */
  cc_richTextContent: 'Sprite',
  cc_labelContext: 'Label',
} as const;

/**
 * A speech bubble that fits its text. Its position is the tip of its tail; a `scaleX` of -1 points the tail to the
 * left.
 */
export class vCinemaTalkDialog extends withNodes(ViewBase<void>, NODES) {
  constructor() {
    super();
    this.create();
  }

  /** Shows a plain text, and returns the width of its label: 0 while the view is loading. */
  setRichString(text: string): number {
    this.callIfLoaded(() => this.fitTo(text));
    return this.callable ? this.labelContext.width : 0;
  }
  private fitTo(text: string) {
    const { labelContext: label, richTextContent: body } = this;
    const lengths = text.split('\n').map(({ length }) => length);
    const columns = Math.min(MOST_SIGNS, Math.max(LEAST_SIGNS, ...lengths));
    const rows = lengths.reduce((sum, length) => sum + Math.max(1, Math.ceil(length / MOST_SIGNS)), 0);
    label.text = text;
    // The extra half character keeps a full line from breaking.
    label.width = (columns + 0.5) * label.fontSize;
    label.height = rows * (label.fontSize + label.leading);
    body.width = label.width + 2 * EDGE.x;
    body.height = label.height + 2 * EDGE.y;
    label.pos(body.width / 2, body.height / 2);
  }

  /** Mirrors the text, so that it can be read in a mirrored bubble. */
  flipText(isMirrored: boolean) {
    this.callIfLoaded(() => {
      this.labelContext.scaleX = isMirrored ? -1 : 1;
    });
  }

  /** A bubble shows no name. */
  setNameBox() {}
}

registry.vCinemaTalkDialog = vCinemaTalkDialog;
declare module '../../core/registry' {
  interface Registry {
    vCinemaTalkDialog: typeof vCinemaTalkDialog;
  }
}
