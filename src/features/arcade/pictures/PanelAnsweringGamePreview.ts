/*
 * Brings in the front page of the picture quiz piece by piece and leads on to the choice of a
 * stage or back to the collection. The whole entrance is started at once in buildUi, where growing
 * delays put the pieces in order. Both ways out pass the closing of this panel along as a
 * callback.
 */
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeIn, growIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';

/** Statistics events. */
const EVENT = { opened: 25003, started: 25004 };
/** Everything comes in after the one before, and takes this long. */
const SECONDS = 0.3;

const NODES = {
  ...numbered('cc_sprite', [1, 2, 3], 'Sprite'),
  cc_nodeBubble: 'Sprite',
  cc_nodeBtn: 'Sprite',
  cc_buttonStart: 'UIButton',
} as const;

/** The way into the picture quiz. */
export class PanelAnsweringGamePreview extends withNodes(PanelBase, NODES) {
  override buildUi() {
    // The delays run 0, 0.3, 0.6, 0.9 and 1.2 seconds, so the button is fully there after 1.5. In
    // fadeIn the duration comes before the delay, unlike in playUiBackOutFrom.
    playUiBackOutFrom(this.sprite1, -450, 0, 0, SECONDS);
    playUiBackOutFrom(this.sprite2, 450, 0, SECONDS, SECONDS);
    playUiBackOutFrom(this.sprite3, 0, 800, 2 * SECONDS, SECONDS);
    growIn(this.nodeBubble, { delay: 3 * SECONDS, seconds: SECONDS });
    fadeIn(this.nodeBtn, SECONDS, 4 * SECONDS);
    playBreathe(this.buttonStart.node);
    GameStatistics.statisCommonEvent(EVENT.opened);
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(EVENT.started);
    mgrAlert.openPanelLoading('PanelAnsweringGameStageSelect', undefined, () => this.close());
  }
  override on_click_buttonClose() {
    backToCollection(ROLEIDX_NAME_MAP.NH, () => this.close());
  }
}
