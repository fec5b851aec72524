import type { ContextOf } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { payOwedReward } from './owedReward';

/**
 * Opens the client's post, and then leaves the previous screen. If the post fails to load, the player still gets the
 * reward, and goes home.
 */
export function openPost(context: ContextOf<'PanelFriends'>, leave: Done) {
  mgrAlert.openPanelLoading('PanelFriends', context, leave, () => {
    payOwedReward();
    mgrGame.tryEnterMain(leave);
  });
}
