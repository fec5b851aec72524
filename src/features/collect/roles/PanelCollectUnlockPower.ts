import type { AdPoint } from '../../../contracts/ads';
import type { PanelContexts } from '../../../contracts/panels';
import { POWER } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

/** What a power costs in diamonds. */
const PRICE = 150;

const POWERS = {
  [POWER.fire]: { word: '火', advName: 'unlock_fire_power_to_role' },
  [POWER.water]: { word: '水', advName: 'unlock_water_power_to_role' },
} as const satisfies Record<string, { word: string; advName: AdPoint }>;

const NODES = {
  cc_nodeNpcFire: 'Sprite',
  cc_nodeNpcWater: 'Sprite',
  cc_labelDesc: 'Label',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
} as const;

/** Gives a character the power of fire or water, for diamonds or an ad. */
export class PanelCollectUnlockPower extends withNodes(PanelBase<PanelContexts['PanelCollectUnlockPower']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly advName = POWERS[this.context.powerType].advName;
  private readonly powerAd = this.own(new AskedAd(this.advName, () => !this.isGranted && this.grant()));

  private get isGranted() {
    const { powerType, roleIdx } = this.context;
    return registry.mgrPowerTest.hasRolePower(roleIdx, powerType);
  }

  override buildUi() {
    const { powerType, roleIdx } = this.context;
    this.nodeNpcFire.visible = powerType === POWER.fire;
    this.nodeNpcWater.visible = powerType === POWER.water;
    const name = db.get_role_contract_db(roleIdx)?.name ?? '';
    this.labelDesc.text = `${name}还没有解锁${POWERS[powerType].word}契约，解锁后可以随时免费升级契约哦`;
    this.buttonAdvUnlock.node.visible = mgrAdv.offer(this.advName);
  }

  on_click_buttonBuyUnlock() {
    if (this.isGranted || mgrAlert.pay(CURRENCY.diamond, PRICE)) this.grant();
  }
  on_click_buttonAdvUnlock() {
    this.powerAd.play();
  }
  private grant() {
    const { powerType, roleIdx, fUnlockSuc } = this.context;
    registry.mgrPowerTest.setRolePower(roleIdx, powerType);
    this.closeWith(fUnlockSuc);
  }
}
