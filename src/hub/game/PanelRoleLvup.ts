import type { PanelContexts } from '../../contracts/panels';
import { MINUTE } from '../../core/tools/seconds';
import { iconOf } from '../../data/tables/items';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrAlert } from '../mgrAlert';
import { mgrOffline } from './mgrOffline';

const NODES = {
  cc_itemCount: 'Label',
  cc_itemIcon: 'Image',
  cc_perSecValue: 'Label',
  cc_buttonOk: 'UIButton',
} as const;

/** The player has reached a new level. Shows the present, and what the doll now earns per minute. */
export class PanelRoleLvup extends withNodes(PanelBase<PanelContexts['PanelRoleLvup']>, NODES) {
  override buildUi() {
    this.perSecValue.text = `${Math.floor(MINUTE * mgrOffline.offlinePerSecond)}`;
    const { itemId, count } = this.context;
    this.itemCount.text = `*${count}`;
    this.itemIcon.skin = iconOf(itemId);
    mgrAlert.celebrateThing(this.itemIcon);
  }

  /** The player already has the present; it is only shown here. */
  on_click_buttonOk() {
    this.closeWith(() => mgrAlert.alertItems(this.context));
  }
}
