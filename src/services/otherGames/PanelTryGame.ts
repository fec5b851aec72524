import type { OtherGame } from '../../contracts/messages';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';
import { GameListPanel } from './GameListPanel';

const NODES = { cc_btnClose: 'UIButton' } as const;

/**
 * Lists the games that give diamonds for trying them. The channel knows which ones have paid, and `mgrSdk` adds the
 * diamonds.
 */
export class PanelTryGame extends withNodes(GameListPanel, NODES) {
  protected readonly listType = 'reward';

  override buildUi() {
    this.registerMsg({ SDK_JUMP_GAME_REWARD: () => this.close(true) });
    super.buildUi();
  }

  protected visit({ index }: OtherGame) {
    mgrSdk.jumpOtherGame(index, 'reward', index);
  }
  on_click_btnClose() {
    this.close();
  }
}
