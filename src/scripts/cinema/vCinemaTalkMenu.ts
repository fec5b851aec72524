import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { type Chosen, vCinemaTalkMenuItem } from './vCinemaTalkMenuItem';

interface Context {
  readonly fOnClick: Chosen;
  readonly bIgnoreMenuCondition?: boolean;
}

const NODES = { cc_nodeMenuItems: 'UIHVLayout' } as const;

/** The answers with which the player chooses how a story continues. */
export class vCinemaTalkMenu extends withNodes(ViewBase<Context>, NODES) {
  private items: vCinemaTalkMenuItem[] = [];

  constructor(context: Context) {
    super(context);
    this.create();
  }

  /** Whether there is an answer to tap. There is none if the menu's files are missing. */
  get isOffering() {
    return this.enable && this.items.some((item) => item.callable);
  }

  /** Every answer is shown, whatever its condition is. */
  fillMenu(texts: readonly string[], jumpSteps: readonly number[], _conditions?: readonly unknown[]) {
    this.callIfLoaded(() => {
      this.removeItems();
      const { fOnClick } = this.context;
      this.items = texts.map((text, index) => new vCinemaTalkMenuItem({ text, jumpStep: jumpSteps[index], fOnClick }));
      for (const item of this.items) item.callIfLoaded(() => this.nodeMenuItems.addChild(item.node));
    });
  }
  private removeItems() {
    for (const item of this.items.splice(0)) item.dispose();
  }

  override dispose() {
    this.removeItems();
    super.dispose();
  }
}
