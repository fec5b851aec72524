/** The review of the first anniversary. It ends with a birthday cake. */
import { icon, image, middle } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { reviewPage } from './review';

export default reviewPage('周年回顾', {
  words: '谢谢你陪我们走过这一年',
  picture: [
    image(largeFigureOf(21), { ...middle, x: -70, y: -190, width: 336, height: 480 }),
    image(icon('birthday'), { ...middle, x: 142, y: -40, width: 150, height: 150 }),
  ],
});
