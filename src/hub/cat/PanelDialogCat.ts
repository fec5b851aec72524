import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { offerInTurn } from '../game/afterGame';
import { mgrAlert } from '../mgrAlert';
import { CatDialog } from './CatDialog';
import { countCatGame } from './catGame';

/** Seconds between two invitations. */
const PAUSE = 60;

/** The lucky cat appears and invites the player to its game. She can only accept. */
export class PanelDialogCat extends CatDialog {
  protected readonly greeting = ['drop', 'wave'] as const;

  /** There is no invitation before this time. */
  static nextTime = 0;

  /** Sometimes opens the dialog. Online parameters set the chance for the caller's slot. */
  static tryOpenPanel(slot: number) {
    if (_G.isGuiding || Timer.time < PanelDialogCat.nextTime) return;
    if (!Mathf.randomEnable(db.cop.cat_ratios[slot])) return;
    PanelDialogCat.nextTime = Timer.time + PAUSE;
    offerInTurn(() => {
      mgrAlert.openUnasked(PanelDialogCat, {
        desc: '招财猫出现了！快速点击摇晃\n招财猫，摇得越快，获得金币越多！',
        confirm: () => mgrAlert.openPanelLoading('PanelCat'),
      });
      countCatGame('invited');
    });
  }
}

registry.PanelDialogCat = PanelDialogCat;
declare module '../../core/registry' {
  interface Registry {
    PanelDialogCat: typeof PanelDialogCat;
  }
}
