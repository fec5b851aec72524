/*
 * Fills a card with the player's head and name; its button closes the card, signs her up and goes
 * on to the ladder.
 */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrPvp } from './mgrPvp';

/** Statistics event: the player has signed up. */
const SIGNS_UP = 6002;

const NODES = {
  cc_headPlayer: 'Sprite',
  cc_labelName: 'Label',
  cc_buttonJoin: 'UIButton',
} as const;

/** The card with which the player signs up for the ladder. */
export class PanelPvpCard extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    this.headPlayer.loadImage(mgrGame.head);
    this.labelName.text = `名字：${mgrRank.playerName}`;
  }

  on_click_buttonJoin() {
    // The steps are handed to closeWith, which ties them to the closing of the card. join comes
    // before PanelPvp is opened, so the ladder starts with the player already signed up.
    this.closeWith(() => {
      mgrPvp.join();
      mgrAlert.openGameLoading('PanelPvp');
      GameStatistics.statisCommonEvent(SIGNS_UP);
    });
  }
}
