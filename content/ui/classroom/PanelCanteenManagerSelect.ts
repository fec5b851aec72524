/** The choice of the classmate who is on duty today. */
import { button, group, list, paper, ribbon } from '../../kit';

export default paper({ width: 520, height: 640, close: 'buttonClose' }, [
  ribbon('今天谁值日？', { y: -30, width: 330 }),
  list('scrollView', 440, { cell: { width: 155, height: 178 }, columns: 3, x: 28, y: 70 }),
  group({ x: 260, y: 566 }, [
    button('关 闭', { name: 'buttonCancel', tone: 'lilac', width: 200 }),
    button('选好了', { name: 'buttonYes', width: 200, flag: 'spriteAdFlag' }),
  ]),
]);
