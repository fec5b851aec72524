import { parseJson } from '../../core/tools/json';
import { PRIORITY } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { httpGet, httpPost } from '../tools/http';
import { CVModuleBase } from './CVModuleBase';

/** The server's code for success is 0, unlike that of the game. */
const SERVER_SUCCESS = '0';

function readAnswer(text: string) {
  const { code, data }: { code?: unknown; data?: unknown } = Object(parseJson(text));
  return { isGood: String(code) === SERVER_SUCCESS, data };
}

/** Saves a player's data on the user-data server. This game does not use that server, so the module is switched off. */
export class CVModuleUserData extends CVModuleBase {
  /** At `PRIORITY.MODULE` the module would answer the requests that the channel does not handle. */
  protected readonly priority: number = PRIORITY.DISABLE;

  override init() {
    super.init();
    const { bus, channelInfo } = this.sdk;
    bus.answer('/c/saveUserData', this.priority, ({ userData = '' }) => {
      const { uuid } = channelInfo.facts;
      if (uuid) this.requestUploadUserData(uuid, userData);
      else CVSDK.console.log('CVModuleUserData.onCmdSaveUserData userId not found!');
    });
    bus.answer('/c/getUserData', this.priority, () => this.requestDownloadUserData(channelInfo.facts.uuid));
  }

  private requestUploadUserData(userId: string, data: string) {
    const reply = (code: number, msg: string) => this.sdk.response('/c/saveUserDataResult', { code, msg });
    httpPost(CVConfig.getConfig().s_sdk_user_data_save_url, `${new URLSearchParams({ userId, data })}`, {
      success: (text) => (readAnswer(text).isGood ? reply(1, '存档成功') : reply(0, '存档失败')),
      fail: () => reply(0, '存档超时'),
    });
  }

  private requestDownloadUserData(userId: string) {
    const refuse = (msg: string) => this.sdk.response('/c/getUserDataResult', { code: 0, userData: {}, msg });
    httpGet(`${CVConfig.getConfig().s_sdk_user_data_get_url}?userId=${encodeURIComponent(userId)}`, {
      success: (text) => {
        const { isGood, data } = readAnswer(text);
        if (isGood) this.sdk.response('/c/getUserDataResult', { code: 1, userData: data, msg: '模拟成功' });
        else refuse('读取存档失败');
      },
      fail: () => refuse('读取存档超时'),
    });
  }
}
