/*
 * Lists the dances over the same background that `PanelDancePreview` uses.
 */
import { danceList } from './list';

export default danceList('res/ui/pnl_dance/bg.jpg');
