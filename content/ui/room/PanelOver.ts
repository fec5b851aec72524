import { box, button, dialog, hidden, image, kit, label, rewardTick, sprite, stack, toEdges } from '../../kit';

const addPoints = (holder: string, name: string, width: number, flag?: string) =>
  hidden(
    box({ name: holder, width, height: 84 }, [
      button('加10分', {
        name,
        tone: 'gold',
        size: 'large',
        sign: 'video',
        signName: flag,
        width,
        x: width / 2,
        y: 42,
      }),
    ]),
  );

export default dialog({
  title: '造型完成',
  width: 500,
  behind: image(kit('clear'), { name: 'imageBg', ...toEdges }),
  body: [
    stack({ width: 240, height: 230 }, [
      image(kit('doily'), { width: 230, height: 230 }),
      sprite(160, 160, { name: 'head' }),
    ]),
    label('', 'name', 420, { name: 'labelWish', height: 40 }),
  ],
  buttons: [
    addPoints('nodeAdv', 'buttonAdv', 196, 'spriteAdFlag'),
    addPoints('nodeAdvStrict', 'buttonAdvStrict', 196),
    button('给她看看', { name: 'buttonOk', size: 'large', width: 210 }),
  ],
  close: 'buttonClose',
  over: [rewardTick(250, 500)],
});
