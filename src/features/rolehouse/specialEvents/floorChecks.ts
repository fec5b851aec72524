/** Checks whether the floor for a special event is open. The rows of the events name these checks. */
import { Timer } from '../../../core/Timer';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { HouseScene } from '../../../tables/types';
import { mgrRoleHouse } from '../mgrRoleHouse';

/** Seconds until the dialog opens, so that the page that asked has closed. */
const PAUSE = 0.5;
const FLOOR_NAMES = ['一', '二', '三'];

/** With `show`, a dialog says that the floor is closed. */
const check =
  (houseId: HouseScene, houseName: string, floor: number) =>
  (show = false): boolean => {
    const isOpen = mgrRoleHouse.isFloorUnlock(houseId, floor);
    const place = `第${FLOOR_NAMES[floor - 1]}层`;
    const text = `特殊事件在${houseName}${place}，需要解锁${place}才能完成！`;
    if (!isOpen && show) Timer.callLater(PAUSE, () => mgrAlert.alertDialog(text));
    return isOpen;
  };

export const floorChecks = {
  checkSPG1: check('House_TGZ', '凇珀宫', 1),
  checkSPG2: check('House_TGZ', '凇珀宫', 2),
  checkSPG3: check('House_TGZ', '凇珀宫', 3),
  checkLTW1: check('House_LTW', '芦汀湾', 1),
  checkLTW2: check('House_LTW', '芦汀湾', 2),
  checkLTW3: check('House_LTW', '芦汀湾', 3),
  checkWGL1: check('House_WGL', '五更漏', 1),
  checkWGL2: check('House_WGL', '五更漏', 2),
  checkWGL3: check('House_WGL', '五更漏', 3),
  checkTTB1: check('House_TTB', '藤苔堡', 1),
  checkTTB2: check('House_TTB', '藤苔堡', 2),
  checkTTB3: check('House_TTB', '藤苔堡', 3),
};
