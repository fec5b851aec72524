/**
 * Where the picture of a character is in the review of the second anniversary: in the choice, and on the last page.
 * Both are counted from the middle of the screen.
 */
import type { RoleRow } from '../../../src/tables/roles';

export const reviewPlaces = {
  posSclectRole: [-147, -470],
  posEndRole: [-175, -440],
} as const satisfies Pick<RoleRow, 'posSclectRole' | 'posEndRole'>;
