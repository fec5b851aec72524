/*
 * Lists the dances over the same background that `PanelDanceWithMe` uses.
 */
import { danceList } from './list';

export default danceList('res/ui/pnl_dance_with_me/bg.jpg');
