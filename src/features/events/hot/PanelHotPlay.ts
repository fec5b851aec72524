import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { AskedAd } from '../../../services/ads/AskedAd';
import { JUMP_PANEL } from '../../../tables/codes';
import { freeView } from '../../../ui/base/freeView';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const STORY_AD = 'find_true_love_start';
/** These pictures are freed for the next game, which needs the memory. */
const PICTURES = 'res/ui/pnl_hot/banner';

const NODES = {
  cc_buttonFashionShow3: 'UIButton',
  cc_buttonFashionShow: 'UIButton',
  cc_buttonSummerParkour: 'UIButton',
  cc_buttonFashionShow4: 'UIButton',
  cc_buttonStory: 'UIButton',
  cc_spriteAdFlagStory: 'Sprite',
} as const;

/** Four games that are offered as fun right now. */
export class PanelHotPlay extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly storyAd = this.own(new AskedAd(STORY_AD, () => this.isInFront && this.openStory()));

  private openStory() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.FIND_TRUE_LOVE);
  }

  on_click_buttonFashionShow3() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SHOW3);
  }
  on_click_buttonFashionShow() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SHOW);
  }
  on_click_buttonSummerParkour() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.SUMMER_PARKOUR);
  }
  on_click_buttonFashionShow4() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SHOW4);
  }
  on_click_buttonStory() {
    if (this.spriteAdFlagStory.visible) this.storyAd.play();
    else this.openStory();
  }
  override dispose() {
    super.dispose();
    freeView(this.resourceName, PICTURES);
  }
}
