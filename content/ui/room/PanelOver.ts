import { box, button, dialog, hidden, image, kit, label, rewardTick, sprite, stack } from '../../kit';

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

const view = dialog({
  title: '造型完成',
  width: 500,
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
const [mask, paper] = view.children!;

export default {
  ...view,
  children: [mask!, image(kit('clear'), { name: 'imageBg', left: 0, right: 0, top: 0, bottom: 0 }), paper!],
};
