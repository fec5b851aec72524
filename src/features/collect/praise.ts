import type { Done } from '../../contracts/shared';
import { PanelDialogCat } from '../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../hub/game/afterGame';
import { mgrAlert } from '../../hub/mgrAlert';
import type { PanelBase } from '../../ui/base/PanelBase';

/**
 * Says what a piece of magic has changed on the page, as soon as nothing covers it. Sometimes the lucky cat comes after
 * that.
 */
export function praise(page: PanelBase, text: string, catSlot: number, confirm?: Done) {
  whenInFront(page, () => {
    mgrAlert.alertDialog({ desc: text, confirm });
    PanelDialogCat.tryOpenPanel(catSlot);
  });
}
