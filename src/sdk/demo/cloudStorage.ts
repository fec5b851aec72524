/** The demo channel keeps its copy of the save record on the device, beside the record itself. */
import { Mathf } from '../../core/tools/Mathf';
import { CVTimer } from '../tools/CVTimer';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

const KEY = 'cloudStorage_key';

export function answerCloudStorage(demo: CVModuleVuzirUrur) {
  const { sdk } = demo;
  // The game may ask before it knows the channel.
  const answer = (command: string, data: object) => sdk.response(command, data, true);

  demo.answer('/c/setUserCloudStorage', ({ data = '', userData }) => {
    const isStored = sdk.storage.setStorage(KEY, data);
    answer('/c/setUserCloudStorageResult', {
      code: isStored ? 1 : 0,
      msg: isStored ? '设置成功' : '设置失败',
      userData,
    });
  });

  demo.answer('/c/getUserCloudStorage', ({ userData }) => {
    const data = sdk.storage.getStorage(KEY) ?? '';
    const delay = Mathf.random(200, 2000) / 1000;
    CVTimer.callLater(delay, () =>
      answer('/c/getUserCloudStorageResult', { code: 1, msg: '获取成功', userData, data }),
    );
  });
}
