/** The dialog that says where chips are won, with the button that leads there. */
import { box, button, dialog, image, kit, label, progress, rays, sprite, stack } from '../../kit';

const WIDTH = 400;

export const whereToGet = () =>
  dialog({
    title: '前往获取',
    titleName: 'labelTitle',
    titleWidth: 336,
    close: 'buttonClose',
    body: [
      stack({ width: WIDTH, height: 190 }, [
        rays({ width: 230, height: 230 }),
        image(kit('card_pink'), { width: 150, height: 150 }),
        sprite(126, 126, { name: 'spriteChipIcon' }),
      ]),
      box({ width: WIDTH, height: 40 }, [
        progress(WIDTH - 60, 'pink', { name: 'barMaskProgress', x: 30, y: 2, height: 36, value: 0 }),
        label('0/0', 'button', WIDTH - 60, { name: 'labelUnlockProgress', x: 30, y: 2, height: 36, fontSize: 22 }),
      ]),
      label('', 'body', WIDTH, { name: 'labelDescCankao', wordWrap: true, height: 70 }),
      label('', 'note', WIDTH, { name: 'labelNote', height: 26 }),
    ],
    buttons: [button('立即前往', { name: 'buttonGo', size: 'large', width: 290, textName: 'labelBtn' })],
  });
