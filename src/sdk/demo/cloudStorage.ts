/** The demo channel saves its copy of the save record on the device, next to the record itself. */
import { Mathf } from '../../core/tools/Mathf';
import { CVTimer } from '../tools/CVTimer';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

/** The storage item with the copy, from which a damaged record is repaired. */
export const CLOUD_COPY = 'cloudStorage_key';

/** Reading takes a while, as with a real server. */
const SHORTEST_MS = 200;
const LONGEST_MS = 2000;

export function answerCloudStorage(demo: CVModuleVuzirUrur) {
  const { sdk } = demo;

  // These answers are sent at once, because the game may request them before it knows its channel.
  demo.answer('/c/setUserCloudStorage', ({ data = '', userData }) => {
    const isStored = sdk.storage.setStorage(CLOUD_COPY, data);
    sdk.responseAtOnce('/c/setUserCloudStorageResult', {
      code: isStored ? 1 : 0,
      msg: isStored ? '设置成功' : '设置失败',
      userData,
    });
  });

  demo.answer('/c/getUserCloudStorage', ({ userData }) => {
    const data = sdk.storage.getStorage(CLOUD_COPY) ?? '';
    const delay = Mathf.random(SHORTEST_MS, LONGEST_MS) / 1000;
    CVTimer.callLater(delay, () =>
      sdk.responseAtOnce('/c/getUserCloudStorageResult', { code: 1, msg: '获取成功', userData, data }),
    );
  });
}
