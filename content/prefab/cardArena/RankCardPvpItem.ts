/*
 * Builds the row with the shared rankRow, giving it the wins picture.
 */
import { rankRow } from '../ranks/rankRow';

export default rankRow('res/ui/pnl_card_pvp/wins.png');
