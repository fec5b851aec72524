/** The princess wants to look like her picture. */
import { castleHall } from '../places';
import { give, puzzle } from '../recipes';
import { person, thing } from '../scene';

export default puzzle(
  {
    name: '公主要出门',
    task: '看看墙上的画像，公主还缺了什么？',
    theme: 'berry',
    backdrop: castleHall('berry'),
    ground: 420,
  },
  {
    portrait: thing('portrait', [278, 330], { size: 1.1 }),
    princess: person('q_kecen', [278, 690], { size: 1.9 }),
    mirror: thing('mirror', [90, 600], { size: 1.3 }),
    plant: thing('plant', [480, 590], { size: 1.1 }),
    topHat: thing('topHat', [80, 800], { size: 1.5 }),
    crown: thing('tiara', [215, 880], { size: 1.4 }),
    carrot: thing('carrot', [350, 870], { size: 1.5 }),
    rose: thing('rose', [470, 800], { size: 1.7 }),
  },
  give({ crown: ['princess', 'onHead'], rose: ['princess', 'inHand'] }),
);
