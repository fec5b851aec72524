/** The chips of the bird. */
import { button, dialog } from '../../kit';
import { chipFoot, petChips } from './chips';

/**
 * With the two buttons of chipFoot, all five would need 1162 plus four gaps of 14, so 1218 in a
 * foot 440 wide. Code has to keep just a few visible.
 */
export default dialog({
  title: '珀羽雀碎片',
  width: 500,
  close: 'buttonClose',
  body: [petChips(4, 'pet_pyq_chip')],
  buttons: [
    chipFoot([
      button('确 定', { name: 'buttonSure', width: 250 }),
      button('去做衣服', { name: 'buttonToGo', width: 260 }),
      button('召唤珀羽雀', { name: 'buttonContract', width: 300 }),
    ]),
  ],
});
