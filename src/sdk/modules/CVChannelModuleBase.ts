/*
 * Connects the SDK's requests for storage and the clipboard to hooks that each concrete channel
 * implements, and then settles the player's id. Requests arrive on the bus, and `init` maps each
 * one to a single hook. The id is read and saved through `sdk.storage` at the very end of `init`,
 * once the storage listeners are registered, so that order has to stay.
 */
import { PRIORITY } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { createRandomUserId } from '../tools/ids';
import { CVModuleBase } from './CVModuleBase';

/**
 * The base of the module that represents the channel. Every build has one; it gives the SDK storage and a clipboard.
 */
export abstract class CVChannelModuleBase extends CVModuleBase {
  protected abstract _hook_getStorage(key: string): string | null;
  /** Throws if the text cannot be saved. */
  protected abstract _hook_setStorage(key: string, text: string): void;
  protected abstract _hook_getClipboardData(finish: (text: string | null) => void): void;
  protected abstract _hook_setClipboardData(text: string, finish: (isStored: boolean) => void): void;
  protected abstract _hook_isSupportClipboard(): boolean;

  override init() {
    super.init();
    const { bus } = this.sdk;
    // Storage reads and the support check return their result within the event itself. The
    // clipboard hooks get a callback instead, so they may finish later.
    bus.addListener('/sdk/getStorge', PRIORITY.NONE, (event) =>
      event.setReturnValue(this._hook_getStorage(event.data.key)),
    );
    bus.answer('/sdk/setStorge', PRIORITY.NONE, ({ key, data }) => this._hook_setStorage(key, data));
    bus.answer('/sdk/getClipboardData', PRIORITY.NONE, ({ finishCallback }) =>
      this._hook_getClipboardData(finishCallback),
    );
    bus.answer('/sdk/setClipboardData', PRIORITY.NONE, ({ data, finishCallback }) =>
      this._hook_setClipboardData(data, finishCallback),
    );
    bus.addListener('/sdk/isSupportClipboard', PRIORITY.NONE, (event) =>
      event.setReturnValue(this._hook_isSupportClipboard()),
    );
    this.identifyUser();
  }

  /** The player keeps the id as long as the storage exists. */
  private identifyUser() {
    const { s_sdk_megadata_game_id, s_sdk_cop_game_id, s_sdk_cop_channel_id } = CVConfig.getConfig();
    const { channelInfo, storage } = this.sdk;
    const key = `mUserId_${s_sdk_megadata_game_id}`;
    const known = storage.getStorage(key);
    // True only in the run that creates the id; an empty stored id counts as none.
    channelInfo.facts.isNewUser = !known;
    // With the game id 1 and the channel id 0, a new id is `1_<random>_0`. A known id is kept as
    // it is, even if those settings have changed since.
    channelInfo._sdkUserId = known || `${s_sdk_cop_game_id}_${createRandomUserId()}_${s_sdk_cop_channel_id}`;
    if (!known) storage.setStorage(key, channelInfo._sdkUserId);
    CVSDK.console.log('CVChannelModuleBase.init isNewUser:', channelInfo.facts.isNewUser);
  }
}
