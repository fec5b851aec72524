import type { OtherGame } from '../../contracts/messages';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';
import { GameItem } from './GameItem';

const NODES = { cc_scroll: listOf<GameItem>(), cc_item: 'Sprite' } as const;

/** The base of the panels that request a list of other games from the channel, and show it. */
export abstract class GameListPanel extends withNodes(PanelBase, NODES) {
  protected abstract readonly listType: 'list' | 'reward';
  private games: readonly OtherGame[] = [];

  /** Leaves for the game that the player has tapped. */
  protected abstract visit(game: OtherGame): void;

  override buildUi() {
    this.scroll.onItemCreate = () => new GameItem(this.item, (game) => this.visit(game));
    this.scroll.onItemChange = (item, index) => item.setGameInfo(this.games[index]!);
    this.registerMsg({
      SDK_OPEN_JUMP_RESULT: ({ type, jumpInfo }) => {
        if (type === this.listType) this.showGames(jumpInfo);
      },
    });
    mgrSdk.openJump(this.listType);
  }
  protected showGames(games: readonly OtherGame[]) {
    this.games = games;
    this.scroll.updateList(games.length);
  }
}
