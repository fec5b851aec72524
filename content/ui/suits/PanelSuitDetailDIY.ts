/*
 * Builds a page from the shared preview, with two rows of parts.
 */
import { arrows, partsBelow, preview, SUIT_PART } from './stage';

export default preview({ title: { textName: 'labelSuit' }, below: partsBelow(SUIT_PART, 2), more: arrows });
