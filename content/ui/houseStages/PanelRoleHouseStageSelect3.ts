/** The class stages on the blackboard of the fairy school, with their own energy. */
import { backdrop, box, group, image, label, list, pressable, redDot, root, sizeOf, toEdges } from '../../kit';
import stageItem from '../../prefab/houseStages/RoleHouseStageItem3';
import { head } from './selectPage';
import { sign } from './window';

const CELL = sizeOf(stageItem);

export default root([
  backdrop('res/ui/scene/classroom.jpg'),
  box({ width: 572, height: 828, centerX: 0, top: 92, bottom: 104 }, [image(sign('blackboard'), toEdges)]),
  image(sign('pupils'), { width: 448, height: 217, right: 4, bottom: -65 }),
  list('listStage', 720, { cell: CELL, columns: 3, centerX: 0, top: 164, bottom: 140 }),
  ...head('课堂解谜'),
  group({ centerX: 0, top: 118 }, [
    label('（教师节限定）', 'onNight', 220, { x: -240, y: 4, height: 38 }),
    label('次日恢复3点', 'onNight', 200, { x: 40, y: 4, height: 38 }),
  ]),
  group({ left: 0, bottom: 0 }, [
    pressable(
      box({ name: 'buttonTitle', width: 96, height: 104, x: 66, y: -70 }, [
        image(sign('title'), { x: 4, width: 88, height: 88 }),
        label('称号', 'caption', 96, { y: 74 }),
        redDot(84, 12),
      ]),
      1.12,
    ),
  ]),
]);
