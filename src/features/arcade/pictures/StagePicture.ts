import { type Sprite, stage, type XY } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent, addUIButtonClick } from '../../../ui/helper/taps';

interface StagePictureContext {
  /** An area was tapped. */
  readonly fOnClickBtn: (answerId: number, area: Sprite) => void;
  /** The picture was tapped where nothing is asked for. */
  readonly fOnClickBg: (place: XY) => void;
}

const AREA = /^cc_button(\d+)$/;

/** A picture in which things are found. Invisible areas cover the things that its questions ask for. */
export abstract class StagePicture extends withNodes(ViewBase<StagePictureContext>, { cc_bg: 'Sprite' }) {
  private readonly areas = new Map<number, Sprite>();

  override onCreateComplete() {
    for (const node of this.resNode.children) {
      const [, number] = AREA.exec(node.name) ?? [];
      if (!number) continue;
      this.areas.set(Number(number), node);
      addUIButtonClick(node, () => this.context.fOnClickBtn(Number(number), node));
    }
    addClickEvent(this.bg, () => this.context.fOnClickBg(stage.mouse));
  }
  getArea(answerId: number): Sprite | undefined {
    return this.areas.get(answerId);
  }
}
