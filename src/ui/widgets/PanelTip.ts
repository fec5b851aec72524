import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Sprite } from '../../platform';
import { PanelBase } from '../base/PanelBase';
import { TextItem } from './TextItem';

/** How many texts are visible at once. */
const MOST = 4;
/** Where the newest text starts, relative to the middle of the screen; each older one is higher. */
const NEWEST_Y = -150;
const STEP_Y = -70;

/** Shows short messages in front of everything. It stays open for the whole run. */
export class PanelTip extends PanelBase {
  override resourceName = 'PanelTip';
  override panelLayer = PANEL_LAYER.TOP;
  override blocksWhileLoading = false;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;

  private readonly centerNode = new Sprite();
  /** The texts: first those that are visible, the newest before older ones. */
  private itemList: TextItem[] = [];

  protected override makeNodes() {
    const root = this.makeRoot();
    root.addChild(this.centerNode);
    this.centerNode.pos(_G.centerX, _G.centerY);
    return root;
  }

  override buildUi() {
    this.registerMsg({ UI_SHOW_TIP: (text) => this.playItem(`${text}`) });
  }
  /** A text that is already visible only pops up again. */
  playItem(text: string) {
    const same = this.itemList.find((item) => !item.isDone && item.equals(text));
    if (same) return same.keepAnim();
    // A long text may still be visible when later ones have faded.
    this.itemList.sort((one, other) => Number(one.isDone) - Number(other.isDone));
    const isFull = this.itemList.length === MOST;
    const item = isFull ? this.itemList.pop()! : this.centerNode.addChild(new TextItem());
    this.itemList.unshift(item);
    item.setText(text);
    item.play();
    for (const [index, shown] of this.itemList.entries()) {
      if (!shown.isDone) shown.y = NEWEST_Y + index * STEP_Y;
    }
  }
}
