import { clearTween, tween } from '../../core/motion/tween';
import type { XY } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { SimpleRichText } from '../../ui/widgets/SimpleRichText';

const TEXT_LOOK = { stroke: 2, strokeColor: '#ffffff', color: '#f35491', fontSize: 28, lineHeight: 5 };

const NODES = {
  cc_richTextContent: 'Sprite',
  cc_nodeName: 'Sprite',
  cc_labelName: 'Label',
} as const;

/** The box that shows a story's lines, with the speaker's name at its edge. */
export class vCinemaTalkBox extends withNodes(ViewBase<void>, NODES) {
  private readonly richText = this.own(new SimpleRichText('', TEXT_LOOK));

  constructor() {
    super();
    this.create();
  }
  override onCreateComplete() {
    this.richTextContent.addChild(this.richText);
  }

  /** Returns the width of the text in pixels, with all its lines end to end. */
  setRichString(text: string): number {
    clearTween(this.richText);
    this.richText.text = text;
    return this.richText.measure();
  }

  /** The position is relative to the box. Without it the name is hidden. */
  setNameBox(name: string, position: XY | null) {
    this.callIfLoaded(() => {
      this.nodeName.visible = position !== null;
      if (position) this.nodeName.pos(position.x, position.y);
      this.labelName.text = name;
    });
  }

  /** Types the text character by character. */
  playTyping(seconds: number) {
    this.richText.showShare(0);
    tween(this.richText, true)
      .during(seconds, (share) => this.richText.showShare(share))
      .start();
  }
  showAllContentInstant() {
    clearTween(this.richText);
    this.richText.showShare(1);
  }

  override dispose() {
    clearTween(this.richText);
    super.dispose();
  }
}
