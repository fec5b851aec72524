/** The dialog that says where chips are won, with the button that leads there. */
import { button, dialog, label, panel, progress, rays, sprite, stack } from '../../kit';

const WIDTH = 400;

export const whereToGet = dialog({
  title: '前往获取',
  titleName: 'labelTitle',
  titleWidth: 336,
  close: 'buttonClose',
  body: [
    stack({ width: WIDTH, height: 190 }, [
      rays({ width: 230, height: 230 }),
      panel('card_pink', { width: 150, height: 150 }),
      sprite(126, 126, { name: 'spriteChipIcon' }),
    ]),
    progress(WIDTH - 60, 'pink', { name: 'barMaskProgress', countName: 'labelUnlockProgress', height: 40 }),
    label('', 'body', WIDTH, { name: 'labelDescCankao', wordWrap: true, height: 70 }),
    label('', 'note', WIDTH, { name: 'labelNote' }),
  ],
  buttons: [button('立即前往', { name: 'buttonGo', size: 'large', width: 290, textName: 'labelBtn' })],
});
