import { mgrSuit } from '../../avatar/suits/mgrSuit';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { CURRENCY } from '../../tables/items';
import { UITip } from '../../ui/widgets/UITip';
import { mgrAccompany } from '../game/mgrAccompany';
import type { HubView } from './HubView';
import { hasDailyReward } from './waitingRewards';

/** Seconds between two checks of the sign-in, because a new day may start while the hub is open. */
const SIGN_PERIOD = 60;

const canSign = () => registry.mgrSign.canGetAward();
const canTakeOrder = () => models.mItem.isOwned(CURRENCY.clientTicket) || mgrAdv.getActive('weituo');
function canOpenBox() {
  const { maxCount, count, canGetItem } = registry.mgrMangHe;
  return maxCount > count && canGetItem;
}

type DotName = 'daily' | 'sign' | 'settings' | 'order' | 'box' | 'suit' | 'play';

/** The red dots on the buttons, which show that something is waiting there. */
export class RedDots {
  private readonly tips: Readonly<Record<DotName, UITip>>;

  constructor(hub: HubView) {
    this.tips = {
      daily: new UITip(hub.buttonDaily.node, hasDailyReward),
      sign: new UITip(hub.buttonSign.node, canSign, SIGN_PERIOD),
      settings: new UITip(hub.settingBox, canSign, SIGN_PERIOD),
      order: new UITip(hub.buttonEntrust.node, canTakeOrder),
      box: new UITip(hub.buttonBox.node, canOpenBox),
      suit: new UITip(hub.buttonSuit.node, () => mgrSuit.hasAwardSuit()),
      play: new UITip(hub.buttonPlay.node, () => mgrAccompany.getGameCount() > 0),
    };
  }

  /** Makes these dots check again whether they should be visible. */
  update(...names: readonly DotName[]) {
    for (const name of names) this.tips[name].updateTip();
  }
  /** Updates all dots, because the player may have taken what they point at. */
  updateAll() {
    for (const tip of Object.values(this.tips)) tip.updateTip();
  }
  dispose() {
    for (const tip of Object.values(this.tips)) tip.dispose();
  }
}
