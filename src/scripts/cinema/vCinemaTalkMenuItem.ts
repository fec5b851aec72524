import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';

/** Runs with the step that the chosen entry leads to, if it has one. */
export type Chosen = (jumpStep: number | undefined) => void;

interface Context {
  readonly jumpStep: number | undefined;
  readonly text: string;
  readonly fOnClick: Chosen;
}

const NODES = { cc_buttonBg: 'UIButton', cc_labelText: 'Label' } as const;

/** One answer of a choice in a story. */
export class vCinemaTalkMenuItem extends withNodes(ViewBase<Context>, NODES) {
  constructor(context: Context) {
    super(context);
    this.create();
  }
  override onCreateComplete() {
    this.labelText.text = this.context.text;
  }

  on_click_buttonBg() {
    this.context.fOnClick(this.context.jumpStep);
  }
}
