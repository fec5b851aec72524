/** A star sign under which the baby can be born. */
import { sprite } from '../../kit';
import { nameCard } from '../../ui/babies/nameCard';

export default nameCard(sprite(54, 54, { name: 'spriteIcon', x: 9, y: 8 }));
