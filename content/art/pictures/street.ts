/** The street: the flowers in the corners of its screen, and the bins and the waste of the sorting game. */
import { tones } from '../../kit/theme/color';
import { front, kindPictures } from '../../waste/bins';
import { thingPicture, things } from '../../waste/things';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { shaded, star } from '../motifs';
import type { Picture } from '../picture';
import { flowerBank } from '../scenes/nature';
import { each, mirrored, moved } from '../svg';

const pathOf = (name: string) => `res/ui/pnl_outside/${name}.png`;

const corner = (side: 'left' | 'right'): Picture => ({
  path: pathOf(`flowers_${side}`),
  width: 150,
  height: 180,
  draw: () => {
    const seed = side === 'left' ? 5 : 8;
    const bank = each([110, 142, 174], (y, row) => flowerBank(seed + row, -20, 96, y, 46));
    return side === 'left' ? bank : moved(150, 0, mirrored(bank));
  },
});

/** A special thing has a star. */
const badge = () => star(0, 0, 100, { fill: shaded(tones.gold) });
const waste = Object.values(things)
  .flat()
  .map((thing) => sticker(thingPicture(thing), thing.drawing, 120, thing.isSpecial ? badge : undefined));

const more = [
  sticker('res/ui/icon/sorting.png', emoji('recycling-symbol')),
  sticker(pathOf('egg_mask'), emoji('performing-arts')),
  sticker(pathOf('egg_horse'), emoji('carousel-horse')),
];

export default [corner('left'), corner('right'), front, ...kindPictures, ...waste, ...more];
