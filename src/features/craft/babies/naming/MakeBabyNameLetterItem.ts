import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addClickEvent } from '../../../../ui/helper/taps';

interface Context {
  readonly fOnClickLetter: (letter: string) => void;
}

const NODES = { cc_bg: 'Sprite', cc_letter: 'Label', cc_focus: 'Sprite' } as const;

/** A first letter for the family name. */
export class MakeBabyNameLetterItem extends withNodes(ViewBase<Context>, NODES) {
  override onCreateComplete() {
    addClickEvent(this.bg, () => this.context.fOnClickLetter(this.letter.text), null, 0.5, true);
  }
  setData(letter: string, isSelected: boolean) {
    this.callIfLoaded(() => {
      this.letter.text = letter;
      this.focus.visible = isSelected;
    });
  }
}
