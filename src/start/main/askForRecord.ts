import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { MsgHandler } from '../../core/MsgHandler';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { PATIENCE } from './waitUntil';

/** Seconds until the channel is asked again. */
const ASK_AGAIN = 30;

/**
 * Asks the channel for its copy of the player's record. If no answer comes, the game starts with the record of this
 * device.
 */
export function askForRecord(next: Done) {
  const messages = new MsgHandler();
  const goOnWithout = () => {
    messages.stopProcMsg();
    keepAsking();
    next();
  };
  const limit = Timer.callLater(PATIENCE, () => {
    Logger.warn('---> 等待超时:', 'getUserCloudStorage');
    goOnWithout();
  });
  messages.registerMsg({
    MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT: ({ bSuccess, storage }) => {
      limit.stop();
      if (!bSuccess) return goOnWithout();
      messages.stopProcMsg();
      FileRecord.receiveCloudRecord(storage, next);
    },
  });
  FileRecord.requestGetCloudStorage();
}

/** Nothing is sent to the channel until it has answered and its copy has proved not to be newer. */
function keepAsking() {
  const messages = new MsgHandler();
  const asking = Timer.callLoop(ASK_AGAIN, () => FileRecord.requestGetCloudStorage());
  messages.registerMsg({
    MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT: ({ bSuccess, storage }) => {
      if (!bSuccess || !FileRecord.receiveLateCloudRecord(storage)) return;
      messages.stopProcMsg();
      asking.stop();
    },
  });
}
