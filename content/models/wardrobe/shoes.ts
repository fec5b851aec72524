/** Shoes and stockings. */
import { designNames, designs, sewnPart } from './designs';

/**
 * Fallback ids count up from 90000 after the filter, so adding or removing a design earlier in the
 * list renumbers the later ones.
 */
export const shoeParts = [
  sewnPart('13001', '缎带花舞鞋', 'slippers', 'pink', [1, 'sweet', 'elegant']),
  sewnPart('13002', '薄荷花舞鞋', 'slippers', 'mint', [2, 'fresh', 'elegant'], ['1001', 600]),
  ...designNames.filter((n) => designs[n].type !== 12 && n !== 'slippers').map((n, i) => sewnPart(`${90000 + i}`, n, n, designs[n].colour, [1, 'sweet', 'cute'])),
];
