/** The names of the characters as pictures, for the list of answers. */
import type { RoleId } from '../../src/tables/types';

export const titlePicture = (role: RoleId) => `res/icon_fate_name/${role}.png`;
