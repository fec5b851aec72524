/** A blind box is opened. Code puts the box behind the circle, and the stars into the middle node. */
import {
  backButton,
  box,
  button,
  celebration,
  group,
  hidden,
  image,
  label,
  pressable,
  root,
  wholeScreen,
} from '../../kit';

export default root([
  celebration(),
  box({ name: 'imageBg', ...wholeScreen }),
  group({ centerX: 0, centerY: 0 }, [
    image('res/ui/pnl_manghe/circle.png', { name: 'circleNode' }),
    group({ name: 'centerNode' }),
  ]),
  group({ centerX: 0, centerY: 320 }, [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', size: 'large', width: 190, x: -110 }),
    button('打开', {
      name: 'buttonOpenBox',
      size: 'large',
      width: 220,
      tone: 'pink',
      sign: 'video',
      signName: 'spriteButtonOpenBoxAdFlag',
    }),
    hidden(
      pressable(
        box({ name: 'buttonAdvThank', width: 180, height: 64, y: 100 }, [
          label('不了，谢谢', 'onNight', 180, { y: 14 }),
        ]),
      ),
    ),
  ]),
  backButton({ x: 43, y: 52 }),
]);
