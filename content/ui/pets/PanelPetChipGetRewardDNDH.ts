/** A chip of the fox is the reward. */
import { button, dialog, label } from '../../kit';
import { chipFoot, petChips } from './chips';

/**
 * The words speak of four chips, which is how many places petChips draws, so the two have to
 * change together.
 */
export default dialog({
  title: '缎狐碎片',
  width: 500,
  close: 'buttonClose',
  body: [
    petChips(3, 'pet_dndh_chip'),
    label('集齐四块碎片，就能召唤缎狐哦', 'body', 440, { name: 'labelTips', height: 40, fontSize: 23 }),
  ],
  buttons: [
    chipFoot([
      button('确 定', { name: 'buttonSure', width: 250 }),
      button('召唤缎狐', { name: 'buttonContract', width: 280 }),
    ]),
  ],
});
