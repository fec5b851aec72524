import type { OtherGame } from '../../contracts/messages';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { randomOne } from '../../core/tools/picks';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { loadFitted } from '../../ui/helper/loadFitted';
import { mgrSdk } from '../channel/mgrSdk';
import { MoreGameBanner } from './MoreGameBanner';

/** The dialog's slot in `more_game_banner_switch`, and how far it raises the strip. */
const STRIP = { slot: 3, offsetY: 100 };
/** The dialog requests this many games, and picks one of them. */
const CANDIDATES = 5;

const NODES = {
  cc_buttonGo: 'UIButton',
  cc_spriteJumpIcon: 'Sprite',
  cc_buttonYes: 'UIButton',
} as const;

/** Recommends one other game, picked at random. */
export class PanelJumpOherDialog extends withNodes(PanelBase, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  private game: OtherGame | null = null;

  override buildUi() {
    MoreGameBanner.setBannerVisible(this, true, STRIP.slot, STRIP.offsetY);
    this.registerMsg({
      SDK_OPEN_JUMP_RESULT: ({ type, jumpInfo }) => {
        if (type === 'list') this.drawGame(jumpInfo);
      },
    });
    mgrSdk.openJump('list', CANDIDATES);
  }
  private drawGame(games: readonly OtherGame[]) {
    this.game = randomOne(games.slice(0, CANDIDATES));
    if (this.game) loadFitted(this.spriteJumpIcon, this.game.url);
    else this.close();
  }

  on_click_buttonYes() {
    if (this.game) mgrSdk.jumpOtherGame(this.game.index, 'list');
  }
  on_click_buttonGo() {
    this.on_click_buttonYes();
  }
}
