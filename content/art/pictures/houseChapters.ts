/** The chapters of the detectives: where each takes place, and who asks for help there. */
import { drawFigure } from '../../houses/build/drawing';
import { type Chapter, chapterPictures } from '../../houses/cases';
import { palaceGarden, sunTemple } from '../../houses/kingdoms';
import { theatre } from '../../houses/places';
import { finished } from '../../houses/playthings/finish';
import type { Backdrop } from '../../houses/rooms';
import type { Picture } from '../picture';
import { at, box, clipped, down, moved } from '../svg';

const CARD = { width: 532, height: 432 };
const HERO = { width: 200, height: 210 };

function chapter(name: Chapter, place: Backdrop, hero: string): Picture[] {
  const [placePath, heroPath] = chapterPictures(name);
  return [
    {
      ...CARD,
      path: placePath,
      draw: () =>
        clipped(
          box(0, 0, CARD.width, CARD.height, 28),
          // The list of cases covers the bottom half, so the place must be visible above it.
          moved(0, -120, place(CARD.width, CARD.height + 120, 360)),
          box(0, 200, CARD.width, 232, 0, { fill: down('#fff/0', '#fff/.55') }),
        ),
    },
    { ...HERO, path: heroPath, draw: () => at(HERO.width / 2, HERO.height - 6, 0.63, 0, finished(drawFigure(hero))) },
  ];
}

export default [
  ...chapter('jade', palaceGarden, 'q_ningheng'),
  ...chapter('sun', sunTemple, 'q_luxinghe'),
  ...chapter('theatre', theatre, 'q_puwanjun'),
];
