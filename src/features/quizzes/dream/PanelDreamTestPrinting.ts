import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Label, type Sprite } from '../../../platform';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { mgrRoleTest } from '../mgrRoleTest';

const FLASH = EFFECT_DB_ID['83_ui_once_recflash_01'];
/** The picture turns round to show its colours. */
const TURN = { delay: 0.3, away: 0.5, back: 0.4 };

/** Some prints are pale anyway, so prints that are not lit are also half transparent. */
const UNLIT_ALPHA = 0.4;

/** The numbers in the names of the prints. */
const PLACES = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

const NODES = {
  ...numbered('cc_spritePrinting', PLACES, 'Sprite'),
  cc_buttonOk: 'UIButton',
} as const;

/** The nine prints on the balloons. A dream lights up one of them. */
export class PanelDreamTestPrinting extends withNodes(PanelBase3D<PanelContexts['PanelDreamTestPrinting']>, NODES) {
  private get slots() {
    return PLACES.map((place) => this[`spritePrinting${place}`]);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(FLASH);
  }

  override buildUi() {
    const { printingId } = this.context;
    this.buttonOk.node.visible = false;
    for (const [index, { id, icon, name }] of Object.values(db.get_dream_printing_db_map()).entries()) {
      const slot = this.slots[index];
      const picture = slot?.getChildByName('imageIcon');
      if (!slot || !picture) continue;
      picture.loadImage(icon);
      // A new print is only lit up while the player watches.
      setLit(picture, id !== printingId && mgrRoleTest.checkIfPrintingLighted(id));
      slot.getChildByName('labelName', Label)!.text = name;
    }
    const picture = this.slots[printingId - 1]?.getChildByName('imageIcon');
    if (picture) this.light(picture);
    else this.buttonOk.node.visible = true;
  }
  private light(picture: Sprite) {
    tween(picture)
      .delay(TURN.delay)
      .to(TURN.away, { scaleX: 0 })
      .call(() => {
        if (this.isDisposed) return;
        setLit(picture, true);
        this.playEffectOn(FLASH, picture);
      })
      .to(TURN.back, { scaleX: 1 })
      .call(() => {
        if (!this.isDisposed) this.buttonOk.node.visible = true;
      })
      .start();
  }

  on_click_buttonOk() {
    const end = () => {
      this.context.fOnClose();
      this.close();
    };
    const { balloon: rewardPartId } = this.context;
    if (!rewardPartId) return end();
    mgrAlert.openPanelLoading('PanelDreamTestReward', { rewardPartId, fOnClose: end });
  }
}

function setLit(picture: Sprite, isLit: boolean) {
  picture.gray = !isLit;
  picture.alpha = isLit ? 1 : UNLIT_ALPHA;
}
