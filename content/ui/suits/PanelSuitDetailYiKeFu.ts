/*
 * Shows one suit's parts in two rows under a fixed title.
 */
import { partsBelow, preview, SUIT_PART } from './stage';

export default preview({ title: '伊珂芙套装', below: partsBelow(SUIT_PART, 2) });
