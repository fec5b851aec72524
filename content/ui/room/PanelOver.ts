import { box, button, dialog, hidden, image, kit, label, rewardTick, sprite, stack, wholeScreen } from '../../kit';

const ADD = { width: 196, height: 84 };
const addPoints = (holder: string, name: string, signName?: string) =>
  hidden(
    box({ name: holder, ...ADD }, [
      button('加10分', {
        name,
        size: 'large',
        sign: 'video',
        signName,
        width: ADD.width,
        x: ADD.width / 2,
        y: ADD.height / 2,
      }),
    ]),
  );

export default dialog({
  title: '造型完成',
  width: 500,
  behind: box({ name: 'imageBg', ...wholeScreen }),
  body: [
    stack({ width: 240, height: 230 }, [
      image(kit('doily'), { width: 230, height: 230 }),
      sprite(160, 160, { name: 'head' }),
    ]),
    label('', 'name', 420, { name: 'labelWish', height: 40 }),
  ],
  buttons: [
    addPoints('nodeAdv', 'buttonAdv', 'spriteAdFlag'),
    addPoints('nodeAdvStrict', 'buttonAdvStrict'),
    button('给客人看看', { name: 'buttonOk', size: 'large', width: 236 }),
  ],
  close: 'buttonClose',
  over: [rewardTick(250, 500)],
});
