import { PRIORITY } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVModuleBase } from './CVModuleBase';

/** Answers the game's requests for the clipboard, and tells the game whether the channel has one. */
export class CVModuleClipboard extends CVModuleBase {
  override init() {
    super.init();
    const { sdk } = this;

    sdk.bus.answer('/c/setClipboardData', PRIORITY.MODULE, ({ clipboardData, userData }) =>
      sdk.clipboard.setClipboardData(clipboardData, (isStored) => {
        const outcome = isStored ? { code: 1, msg: '保存成功' } : { code: 0, msg: '保存失败' };
        sdk.response('/c/setClipboardDataResult', { ...outcome, clipboardData, userData });
      }),
    );

    sdk.bus.answer('/c/getClipboardData', PRIORITY.MODULE, ({ userData }) =>
      sdk.clipboard.getClipboardData((text) => {
        const outcome = text ? { code: 1, msg: '获取成功' } : { code: 0, msg: '获取失败' };
        sdk.response('/c/getClipboardDataResult', { ...outcome, clipboardData: text || null, userData });
      }),
    );

    // This listener hears the request before the SDK manager answers it with the channel's facts.
    sdk.bus.addListener('/c/setVersion', PRIORITY.MODULE, () => {
      const isSupported = sdk.clipboard.isSupport();
      sdk.channelInfo.facts.isSupportClipboardData = isSupported;
      CVSDK.console.log(`CVModuleClipboard.onCmdSetVersion mark isSupportClipboardData = ${isSupported}`);
    });
  }
}
