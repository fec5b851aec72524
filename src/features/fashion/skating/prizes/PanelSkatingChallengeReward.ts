import { partsOfSuit } from '../../../../avatar/parts/outfits';
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { SkatingChallengePartItem } from './SkatingChallengePartItem';
import { showSuit } from './suitTexts';

const NODES = {
  cc_spriteRole: 'Sprite',
  cc_labelName: 'Label',
  cc_labelDesc: 'Label',
  cc_scrollView: listOf<SkatingChallengePartItem>(),
  cc_buttonSure: 'UIButton',
} as const;

/** The parts of a suit that is won by skating or dancing. */
export class PanelSkatingChallengeReward extends withNodes(
  PanelBase<PanelContexts['PanelSkatingChallengeReward']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { suitId } = this.context;
    showSuit(suitId, 'list', this);
    const parts = partsOfSuit(suitId);
    this.scrollView.onItemCreate = () => fadeInEntry(new SkatingChallengePartItem());
    this.scrollView.onItemChange = (item, index) => item.setData(parts[index]!);
    this.scrollView.updateList(parts.length);
  }
  on_click_buttonSure() {
    this.close();
  }
}
