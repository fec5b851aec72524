/** The rabbit's jigsaw: each dream brings one piece, and the last one the rabbit itself. */
import { BOARD } from '../../art/jigsaw';
import { box, button, dialog, label } from '../../kit';
import { chipBoard } from '../collect/chipBoard';

export default dialog({
  title: '柚眠兔',
  width: 490,
  close: 'buttonClose',
  body: [
    box({ name: 'imageChip4', ...BOARD }, [
      chipBoard(4, { name: 'spriteFragment', folder: 'res/icon_pet_fragment/6' }),
    ]),
    label('做美梦，集齐碎片，就能召唤柚眠兔！', 'body', 420, { name: 'labelDesc', wordWrap: true, height: 66 }),
  ],
  buttons: [
    button('收 下', { name: 'buttonOk', size: 'large', width: 250 }),
    button('召唤柚眠兔', { name: 'buttonUnlock', size: 'large', width: 300 }),
  ],
});
