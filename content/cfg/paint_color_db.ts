import type { TableContent } from '../../src/tables/registry';
import { colourIcon, colourPicture, colours } from '../garments/colours';

/** Glitter is fine; colours that fade do so once from the neck to the hem. */
const GLITTER = [5, 5, 0, 0] as const;
const WHOLE = [1, 1, 0, 0] as const;
const channels = (hex: string) =>
  [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16)) as unknown as readonly [number, number, number];

export default Object.fromEntries(
  colours.map(({ id, name, desc, tones, glitters, isFree }) => [
    id,
    {
      id,
      name,
      desc,
      icon: colourIcon(id),
      paint: colourPicture(id),
      tillingOffset: glitters ? GLITTER : WHOLE,
      color: channels(tones[0]),
      defaultAmount: isFree ? 1 : 0,
    },
  ]),
) satisfies TableContent<'paint_color_db'>;
