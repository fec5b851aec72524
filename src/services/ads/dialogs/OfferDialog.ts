import type { AdOfQuestion } from '../../../contracts/panels';
import type { Label } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_titleLabel: 'Label', cc_descLabel: 'Label' } as const;

/** If no text is given, the label keeps the one from the view. */
export function setText(label: Label, text: string | undefined) {
  if (text) label.text = text;
}

/** What the dialogs share that offer an ad or another way. They only ask: their openers play the ad. */
export abstract class OfferDialog<
  Context extends { title?: string; desc?: string; ad: AdOfQuestion },
> extends withNodes(PanelBase, NODES)<Context> {
  protected override get isQuestion() {
    return true;
  }
  override buildUi() {
    this.context.ad.closeWhenPaid(this);
    setText(this.titleLabel, this.context.title);
    setText(this.descLabel, this.context.desc || 'None');
  }
}
