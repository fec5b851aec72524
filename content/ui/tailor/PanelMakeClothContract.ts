/** The characters who can try on the garments of the handmade wardrobe. */
import { button, dialog, list, sizeOf } from '../../kit';
import modelItem from '../../prefab/tailor/makeCllothContractIem';

export default dialog({
  title: '让谁来试穿自制服装？',
  width: 536,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 610, { cell: sizeOf(modelItem), columns: 4 })],
  buttons: [button('确认更换', { name: 'buttonSur', size: 'large', width: 240, flag: 'spriteAdFlag' })],
});
