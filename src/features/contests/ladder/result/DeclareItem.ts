import { _G } from '../../../../core/_G';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

/** Statistics event: words are tapped. */
const TAPPED = 6006;
const SKIN = { on: 'res/ui/pnl_pvp/text_bg_off.png', off: 'res/ui/pnl_pvp/art_03.png' } as const;

const NODES = { cc_spritePlate: 'Image', cc_labelText: 'Label' } as const;

/** One of the mottoes. */
export class DeclareItem extends withNodes(ViewBase<void>, NODES) {
  text = '';

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      GameStatistics.statisCommonEvent(TAPPED);
      _G.sendMsg('UI_CLICK_DECLARE_ITEM', this);
    });
  }

  setData(text: string, isSelected: boolean) {
    this.text = text;
    this.labelText.text = text;
    this.spritePlate.skin = isSelected ? SKIN.on : SKIN.off;
  }
}
