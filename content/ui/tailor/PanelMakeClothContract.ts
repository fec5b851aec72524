/** The characters who can try on the garments of the handmade wardrobe. */
import { adFlag, button, dialog, holding, list } from '../../kit';

export default dialog({
  title: '让谁来试穿自制服装？',
  width: 536,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 484, 610, { cell: [121, 172], columns: 4 })],
  buttons: [
    holding(button('确认更换', { name: 'buttonSur', size: 'large', width: 240 }), [
      adFlag(44, { name: 'spriteAdFlag', x: 206, y: -12 }),
    ]),
  ],
});
