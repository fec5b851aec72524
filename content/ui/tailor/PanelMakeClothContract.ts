/** The characters who can try on the garments of the handmade wardrobe. */
import { button, dialog, list } from '../../kit';

export default dialog({
  title: '让谁来试穿自制服装？',
  width: 536,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 484, 610, { cell: { width: 121, height: 172 }, columns: 4 })],
  buttons: [button('确认更换', { name: 'buttonSur', size: 'large', width: 240, flag: 'spriteAdFlag' })],
});
