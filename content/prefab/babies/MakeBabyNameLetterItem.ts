/** A letter with which the family name can begin. */
import { label } from '../../kit';
import { NAME_CARD, nameCard } from '../../ui/babies/nameCard';

export default nameCard(label('', 'name', NAME_CARD, { name: 'letter', x: 3, y: 10, fontSize: 34 }));
