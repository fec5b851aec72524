import { _G } from '../core/_G';
import { _mgrBase } from '../core/_mgrBase';
import { mgrPanel } from '../core/panel/mgrPanel';
import { PANEL_LAYER } from '../core/panel/PANEL_LAYER';
import { registry } from '../core/registry';
import { host, native, type XY } from '../platform';
import { mgrAdv } from '../services/ads/mgrAdv';
import * as celebrations from './alerts/celebrations';
import * as dialogs from './alerts/dialogs';
import * as effects from './alerts/effects';
import * as flights from './alerts/flights';
import { NetworkNotice } from './alerts/NetworkNotice';
import * as offers from './alerts/offers';
import * as rewards from './alerts/rewards';
import * as transitions from './alerts/transitions';
import { openUnasked, whenInFront } from './game/afterGame';

class Alerts extends _mgrBase {
  private static ReconnectDialog: NetworkNotice | null = null;

  static override onload() {
    effects.createEffectScene();
    _G.showReconnectDialog = Alerts.showReconnectDialog;
    _G.hideReconnectDialog = Alerts.hideReconnectDialog;
  }

  static get scene3dfont() {
    return _G.effectScene!;
  }
  static get camerafont() {
    return _G.effectCamera!;
  }

  // Where flying icons land.
  static get uiCoinPos() {
    return flights.placeOf('coin');
  }
  /** @public For diamonds that fly to their counter. */
  static get uiDiamondPos() {
    return flights.placeOf('diamond');
  }
  /** Where flying experience lands. @public For experience that flies to its count. */
  static get uiVitPos() {
    return flights.displays.experience;
  }
  /** Where flying crystals land. The duel's result sets it. */
  static get uiShuijingPos() {
    return flights.displays.crystal;
  }
  static set uiShuijingPos(place: XY | null) {
    flights.displays.crystal = place;
  }

  static readonly isCoinGiftEnable = true;
  static get isDiamondGiftEnable() {
    return mgrAdv.getActive('shop_item');
  }

  /** Tells the player that a file could not be loaded, and that only a restart helps. */
  static showReconnectDialog = () => {
    if (Alerts.ReconnectDialog) return;
    const exit = () => {
      Alerts.ReconnectDialog = null;
      // A page can't close itself.
      if (native) native.exit();
      else host.reload();
    };
    const notice = new NetworkNotice('restart', exit);
    Alerts.ReconnectDialog = mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(notice);
  };
  /** Whether the player has been told that only a restart helps. */
  static get isRestartAsked() {
    return Alerts.ReconnectDialog !== null;
  }
  static hideReconnectDialog = () => {
    Alerts.ReconnectDialog?.destroy();
    Alerts.ReconnectDialog = null;
  };
}

/** Dialogs, rewards and transitions for the whole game. Each file in `alerts` covers one topic. */
export const mgrAlert = Object.assign(Alerts, {
  ...dialogs,
  ...transitions,
  ...rewards,
  ...flights,
  ...effects,
  ...celebrations,
  ...offers,
  openUnasked,
  whenInFront,
});

registry.mgrAlert = mgrAlert;
declare module '../core/registry' {
  interface Registry {
    mgrAlert: typeof mgrAlert;
  }
}
