/** The character asks for her contract on a frozen pond. She stands in front of the picture, behind the other nodes. */
import { backButton, backdrop, button, group, plate, ribbon, root } from '../../kit';
import { characters } from '../../models/wardrobe/characters';

export default root([
  backdrop('res/ui/pnl_concludeacontract/bg.jpg'),
  ribbon(characters[21]!.name, { width: 360, top: 4 }),
  group({ centerX: 0, top: 78 }, [plate('pill', '我们签订契约，做好朋友吧！', 370, 50, { x: -185, style: 'body' })]),
  group({ centerX: 0, bottom: 58 }, [button('签订契约', { name: 'buttonGo', size: 'large', width: 280 })]),
  backButton({ name: 'btnClose', y: 52, slider: 'topLeftNode' }),
]);
