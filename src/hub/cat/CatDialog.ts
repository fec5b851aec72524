import type { ResLoader } from '../../core/load/ResLoader';
import { mgrSound } from '../../core/sound/mgrSound';
import { withNodes } from '../../ui/base/withNodes';
import { PanelDialog } from '../../ui/dialogs/PanelDialog';
import { type CatMotion, LuckyCat } from './LuckyCat';

const NODES = { cc_spriteCat: 'Sprite' } as const;

/** A dialog with the lucky cat on it. */
export abstract class CatDialog extends withNodes(PanelDialog, NODES) {
  override resourceName = 'res/ui/PanelDialogCat.json';
  override panelName = 'PanelDialogCat';

  /** What the cat does when the dialog opens. */
  protected abstract readonly greeting: readonly CatMotion[];

  override addPreloadRes(loader: ResLoader) {
    LuckyCat.addPreloadRes(loader);
  }

  override buildUi() {
    super.buildUi();
    new LuckyCat().sitIn(this.spriteCat).act(...this.greeting);
    mgrSound.playSound('fx_meow');
  }
}
