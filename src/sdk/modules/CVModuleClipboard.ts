import { PRIORITY } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVModuleBase } from './CVModuleBase';

/** Answers the game's clipboard requests, and tells the game whether the channel has a clipboard. */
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

    // This listener receives the request before the SDK manager answers it with the facts about the channel.
    sdk.bus.addListener('/c/setVersion', PRIORITY.MODULE, () => {
      const isSupported = sdk.clipboard.isSupport();
      sdk.channelInfo.facts.isSupportClipboardData = isSupported;
      CVSDK.console.log(`CVModuleClipboard.onCmdSetVersion mark isSupportClipboardData = ${isSupported}`);
    });
  }
}
