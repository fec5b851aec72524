import { Logger } from '../../core/Logger';
import { compressToBase64 } from '../../core/tools/packing';
import { eventFileOf, type HouseEventData, setHouseEventData } from '../../features/rolehouse/events/eventFile';
import { mgrAlert } from '../../hub/mgrAlert';
import { GameRemoteRouter } from '../editors/link/GameRemoteRouter';

/**
 * Writes the house's event file through the save server. The game uses the new events from the next visit to the house.
 */
export function saveHouseEventData(houseId: string | null, data: HouseEventData | null) {
  if (!houseId || !data) {
    Logger.error('saveHouseEventData 数据不能为空!!');
    return;
  }
  setHouseEventData(houseId, data);
  const { instance } = GameRemoteRouter;
  if (!instance) {
    mgrAlert.alertDialog('未链接存档服务器，尝试连接中……');
    GameRemoteRouter.create();
    return;
  }
  const file = { bBase64: true, filePath: eventFileOf(houseId), data: compressToBase64(JSON.stringify(data)) };
  instance.sendMsgToServer({ route: 'keepInFile', data: file });
  instance.sendMsgToServer({ route: 'updateAllRoleHouseNames', data: {} });
  mgrAlert.alertText('保存娃娃屋事件配置成功.');
}
