import type { Label, Sprite } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { mgrAdv } from '../mgrAdv';

/** Without a text the one of the view stays. */
export function setText(label: Label, text: string | undefined) {
  if (text) label.text = text;
}

/** What the dialogs that offer an ad or another way have in common. They only ask: their openers play the ad. */
export abstract class OfferDialog<Context extends { title?: string; desc?: string }> extends PanelBase<
  Context | null | undefined
> {
  override openAndCloseAnimEnabled = true;
  declare readonly titleLabel: Label;
  declare readonly descLabel: Label;
  declare readonly spriteAdFlag: Sprite;

  override buildUi() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    setText(this.titleLabel, this.context?.title);
    setText(this.descLabel, this.context?.desc || 'None');
  }
}
