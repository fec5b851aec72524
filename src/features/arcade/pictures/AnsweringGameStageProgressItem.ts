import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_line: 'Sprite', cc_focus: 'Sprite', cc_finished: 'Sprite' } as const;

/** The mark of a question above the picture. It can be told what to show before it has loaded. */
export class AnsweringGameStageProgressItem extends withNodes(ViewBase<void>, NODES) {
  setFocus() {
    this.look(true, false);
  }
  setFinished() {
    this.look(false, true);
  }
  private look(isFocused: boolean, isFinished: boolean) {
    this.callIfLoaded(() => {
      this.focus.visible = isFocused;
      this.finished.visible = isFinished;
    });
  }
  /** Hides the line to the next mark, which the last one does not have. */
  hideLine() {
    this.callIfLoaded(() => {
      this.line.visible = false;
    });
  }
}
