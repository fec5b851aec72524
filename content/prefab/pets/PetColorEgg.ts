/** One of the deer's eggs, with its clue or its time above, and its button below. It is centred on its place. */
import { box, button, group, image, label, pressable, progress } from '../../kit';

const EGG = { width: 130, height: 150 };
const BUTTON_Y = 92;

export default group({}, [
  pressable(
    box({ name: 'buttonEgg', ...EGG }, [group({ name: 'spriteEgg', x: EGG.width / 2, y: EGG.height / 2 })]),
    1.04,
  ),
  group({ name: 'nodeDesc' }, [
    image('res/ui/pnl_pet/bubble.png', { x: -110, y: -140 }),
    label('', 'name', 200, { name: 'labelDesc', x: -100, y: -129, height: 34, fontSize: 21 }),
  ]),
  group({ name: 'nodeTime' }, [
    progress(190, 'gold', { name: 'spriteBar', countName: 'labelTime', x: -95, y: -126, height: 38 }),
  ]),
  button('去寻找', { name: 'buttonGo', size: 'small', width: 150, y: BUTTON_Y }),
  button('打 开', { name: 'buttonGet', size: 'small', width: 150, y: BUTTON_Y }),
  button('马上打开', { name: 'buttonAdvGet', size: 'small', sign: 'video', width: 190, y: BUTTON_Y }),
]);
