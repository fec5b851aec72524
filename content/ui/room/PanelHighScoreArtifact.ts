import { button, dialog, image, kit, label, sprite, stack } from '../../kit';

export default dialog({
  title: '魅力法宝',
  body: [
    stack({ width: 250, height: 236 }, [
      image(kit('doily'), { width: 250, height: 250 }),
      sprite(140, 140, { name: 'spriteIcon' }),
    ]),
    label('', 'body', 400, { name: 'labelDesc', wordWrap: true, height: 70 }),
  ],
  buttons: [
    button('戴上它', { name: 'buttonAdv', size: 'large', width: 240, sign: 'video', signName: 'spriteAdFlag' }),
  ],
  close: 'buttonClose',
});
