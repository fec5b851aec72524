/** Photos fly into the three frames; then code lifts the row to y 228 of its holder, for the player to choose. */
import { button, group, hidden, image, label, middle, root, screen, sprite, toggle, withScript } from '../../kit';

const frame = (name: string) => {
  const look = (state: 'on' | 'off') => image(`res/ui/pnl_phone/photo_${state}.png`);
  return hidden(toggle(look('on'), look('off'), { name, width: 126, height: 132, ...middle, isChecked: false }));
};
const frames = group({ name: 'photoList', y: 336 }, ['photo0', 'photo1', 'photo2'].map(frame));

export default root([
  sprite(screen.width, screen.height, { name: 'bg' }),
  group({ centerX: 0, bottom: 428 }, [
    withScript(withScript(frames, 'UIHVLayout', { space: 18 }), 'UIToggleGroup', { allowSwitchOff: true }),
    hidden(
      label('选一张最喜欢的照片吧！', 'onNight', 420, { name: 'tip', fontSize: 30, height: 44, ...middle, y: 352 }),
    ),
    hidden(button('就选这张', { name: 'buttonOk', size: 'large', width: 230, y: 356 })),
  ]),
]);
