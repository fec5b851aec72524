import type { PartId } from '../../contracts/rows';
import { ROLEIDX_NAME_MAP as ROLE } from './collectIds';

/**
 * The garments that come with the chips of some characters, one with each chip. These characters wear them in their
 * pictures.
 */
export const CHIP_GIFTS: Readonly<Record<number, readonly PartId[]>> = {
  [ROLE.JGZ]: ['19067', '20067', '18067', '23067', '21067', '25067'],
  [ROLE.LTWJ]: ['18068', '19068', '21068', '22068', '23068', '24068'],
  [ROLE.DaGZ]: ['13077'],
};
