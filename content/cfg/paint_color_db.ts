import type { TableContent } from '../../src/tables/registry';
import { colorIcon, colorPicture, colors } from '../garments/colors';
import { channelsOf } from '../kit/theme/color';
import { byId } from '../pipeline/byId';

/** Glitter is fine; colours that fade do so once from the neck to the hem. */
const GLITTER = [5, 5, 0, 0] as const;
const WHOLE = [1, 1, 0, 0] as const;

export default byId(
  colors.map(({ id, name, desc, tones, glitters, isFree }) => ({
    id,
    name,
    desc,
    icon: colorIcon(id),
    paint: colorPicture(id),
    tillingOffset: glitters ? GLITTER : WHOLE,
    color: channelsOf(tones[0]),
    defaultAmount: isFree ? 1 : 0,
  })),
) satisfies TableContent<'paint_color_db'>;
