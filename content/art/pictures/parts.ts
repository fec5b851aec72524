/** The picture for wearing nothing of a kind. All other parts of the doll have photographs. */
import { tones } from '../../kit/theme/color';
import { bareParts } from '../../models/wardrobe/nothing';
import { itemRow } from '../../models/wardrobe/wear';
import { sticker } from '../items/sticker';
import { line, path, ring } from '../svg';

const nothing = () => {
  const { light, main } = tones.lilac;
  return (
    ring(0, 0, 36, main, 13) +
    path('M-24,24 L24,-24', { stroke: main, 'stroke-width': 13 }) +
    line('M-30,-14 A34,34 0 0 1 -10,-32', light, 5)
  );
};

export default bareParts.map((wear) => sticker(itemRow(wear).icon, nothing));
