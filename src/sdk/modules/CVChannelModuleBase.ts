import { PRIORITY } from '../bus/CVEventDispatcher';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { createRandomUserId } from '../tools/userIds';
import { CVModuleBase } from './CVModuleBase';

/** Base of the module that speaks for the channel. Every build has one. */
export abstract class CVChannelModuleBase extends CVModuleBase {
  protected abstract _hook_getStorage(key: string): string | null;
  /** Throws when the text cannot be kept. */
  protected abstract _hook_setStorage(key: string, text: string): void;

  override init() {
    super.init();
    const { bus } = this.sdk;
    bus.addListener('/sdk/getStorge', PRIORITY.NONE, (event) =>
      event.setReturnValue(this._hook_getStorage(event.data.key)),
    );
    bus.addListener('/sdk/setStorge', PRIORITY.NONE, (event) => {
      event.stopImmediatePropagation();
      this._hook_setStorage(event.data.key, event.data.data);
    });
    this.identifyUser();
  }

  /** The player keeps the id for as long as the storage lasts. */
  private identifyUser() {
    const { s_sdk_megadata_game_id, s_sdk_cop_game_id, s_sdk_cop_channel_id } = CVConfig.getConfig();
    const { channelInfo, storage } = this.sdk;
    const key = `mUserId_${s_sdk_megadata_game_id}`;
    const known = storage.getStorage(key);
    channelInfo.facts.isNewUser = !known;
    channelInfo._sdkUserId = known || `${s_sdk_cop_game_id}_${createRandomUserId()}_${s_sdk_cop_channel_id}`;
    if (!known) storage.setStorage(key, channelInfo._sdkUserId);
    CVSDK.console.log('CVChannelModuleBase.init isNewUser:', channelInfo.facts.isNewUser);
  }
}
