import type { Image } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { addScrollViewClick } from '../../ui/helper/taps';

type Answer = (index: number) => void;
export interface Answers {
  readonly onClick?: Answer;
  readonly onClickClose?: Answer;
  readonly onRightClick?: Answer;
}

/** The space beside the text, without and with the close button. */
const EDGE = { plain: 8, withClose: 26 };

const NODES = { cc_labelName: 'Label', cc_buttonClose: 'UIButton' } as const;

/** A line of text in the lists of editors. */
export class EditorScrollText extends withNodes(ViewBase<Answers>, NODES) {
  index = 0;

  constructor(context: Answers) {
    super(context);
    this.create();
  }
  override onCreateComplete() {
    const { onClick, onRightClick, onClickClose } = this.context;
    if (onClick) addScrollViewClick(this.node, () => onClick(this.index));
    if (onRightClick) this.node.on('rightclick', this, () => onRightClick(this.index));
    this.buttonClose.node.visible = !!onClickClose;
    this.buttonClose.stopPropagation = true;
  }
  on_click_buttonClose() {
    this.context.onClickClose?.(this.index);
  }

  setData(index: number, text: string) {
    this.index = index;
    this.callIfLoaded(() => {
      this.labelName.text = text;
    });
  }
  override setSize(width: number, height: number) {
    super.setSize(width, height);
    this.callIfLoaded(() => {
      this.labelName.width = width - (this.context.onClickClose ? EDGE.withClose : EDGE.plain);
      this.labelName.height = height;
    });
  }
  setCenter() {
    this.callIfLoaded(() => {
      this.labelName.align = 'center';
    });
  }
  setFontSize(size: number) {
    this.callIfLoaded(() => {
      this.labelName.fontSize = size;
    });
  }
  setFontColor(color: string) {
    this.callIfLoaded(() => {
      this.labelName.color = color;
    });
  }
  /** Whether the line is the chosen one. */
  setFocus(isFocused: boolean) {
    this.callIfLoaded(() => {
      (this.node as Image).skin = isFocused ? 'res/debug/c1_png.png' : 'res/debug/c2_png.png';
    });
  }
}
