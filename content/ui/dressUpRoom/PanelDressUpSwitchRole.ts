/** The choice of the character who stands in the room. */
import { button, list, paper, ribbon, sizeOf } from '../../kit';
import characterItem from '../../prefab/powers/PowetTestContractItem';

const PAPER = { width: 536, height: 798 };

export default paper({ ...PAPER, close: 'buttonClose' }, [
  ribbon('换人', { width: 300, y: -16 }),
  list('scrollView', 608, { cell: sizeOf(characterItem), columns: 4, x: 18, y: 66 }),
  button('换 她', { name: 'buttonOk', width: 220, x: PAPER.width / 2, y: 730 }),
]);
