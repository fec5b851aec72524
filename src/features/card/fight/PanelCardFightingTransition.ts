/*
 * Bridges the line-up screen and the fight. The portraits of both sides are preloaded, then the
 * fight's own files start loading while the rivals are introduced, and the callback of that
 * introduction opens the fight and closes this panel.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { introduceRivals, portraitOf } from '../../../hub/cast/introduceRivals';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addFightFiles } from './attacks';

const NODES = {
  cc_spriteEnemyRole: 'Sprite',
  cc_spriteMyRole: 'Sprite',
  cc_spriteVS: 'Sprite',
} as const;

/** Shows who fights whom, while the files of the fight load. */
export class PanelCardFightingTransition extends withNodes(
  PanelBase<PanelContexts['PanelCardFightingTransition']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override addPreloadRes(loader: ResLoader) {
    for (const character of [this.context.enemyRoleIdx, this.context.myRoleIdx]) loader.addImage(portraitOf(character));
  }
  override buildUi() {
    const loader = new ResLoader('PanelCardFighting');
    addFightFiles(loader, this.context);
    // Both what `keepFiles` returns and the loader itself are handed to the panel before
    // `loadAll`, so their lifetime is tied to this panel from the first file on.
    this.own(loader.keepFiles());
    this.own(loader);
    loader.loadAll();
    introduceRivals(this, this.context, 1, () =>
      mgrAlert.openPanelLoading('PanelCardFighting', this.context, () => this.close()),
    );
  }
}
