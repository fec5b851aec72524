/** Before the party the room must be tidy: toys on the shelf, clothes on the hooks. */
import { puzzle, sort } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

/**
 * In `sort` the place is the key and its things are the list, the other way round than in `give`,
 * where the thing is the key. The names must be keys of the things above, and each thing stands in
 * one list.
 */
export default puzzle(
  {
    name: '房间大扫除',
    task: '玩具放柜子，衣帽上挂钩！',
    icon: 'teddy',
    theme: 'peach',
    backdrop: room('peach', 'hearts'),
    ground: 560,
  },
  {
    hooks: thing('coatRack', [278, 230], { size: 1.2 }),
    shelf: thing('toyShelf', [278, 560], { size: 1.4 }),
    scarf: thing('scarf', [80, 700], { size: 1.3 }),
    ball: thing('ball', [215, 690], { size: 1.25 }),
    strawHat: thing('strawHat', [460, 700], { size: 1.15 }),
    drum: thing('drum', [330, 740]),
    beanie: thing('beanie', [130, 830], { size: 1.2 }),
    teddy: thing('teddy', [450, 830], { size: 1.1, theme: 'sun' }),
  },
  sort({ hooks: ['scarf', 'strawHat', 'beanie'], shelf: ['ball', 'drum', 'teddy'] }),
);
