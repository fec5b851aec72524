import type { Done } from '../../../../contracts/shared';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { createPart } from '../../../../render/models/createPart';
import type { GModel } from '../../../../render/models/GModel';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { MakeClothesModelRow } from '../../../../tables/make-clothes';
import { hangOrnament } from '../garmentModels';
import { mgrDIY } from '../mgrDIY';
import type { BegunGarment } from '../saved';
import { CustomDIYPartModel } from './CustomDIYPartModel';
import { GarmentPainting } from './GarmentPainting';
import type { PanelDIYOperationMain } from './PanelDIYOperationMain';

/** The light on a garment that is hung on the stand. */
export const CHOSEN = EFFECT_DB_ID.eff_ui_choose;

/** The player chooses the garment, which hangs on the stand from then on. */
export class ModelStep {
  constructor(private readonly bench: PanelDIYOperationMain) {}

  enter() {
    this.bench.slides.models.slideIn();
    this.open();
  }
  leave() {
    const { bench } = this;
    bench.slides.models.slideOut();
    bench.slides.next.slideOut();
    bench.models.isOut = true;
    bench.refreshGou();
  }

  /** Hangs up a garment that the player can use. `hung` runs when it is there. */
  open(hung?: Done) {
    const { bench } = this;
    const { models } = bench;
    bench.showWish('model');
    const painting = this.begin();
    const isAdOpen = mgrAdv.checkActive('unlock_diy_part');
    models.open(({ questId, bAdv }) => !!questId || (!!bAdv && isAdOpen));
    models.fill(bench.listModels, () => new CustomDIYPartModel((row) => this.choose(row)), bench.wishes.model);
    painting.prepare(() => {
      const { firstGarment } = this;
      if (firstGarment && !bench.isDisposed) this.choose(firstGarment, false, hung);
    });
  }
  /**
   * The first garment that the player can use. The wardrobe holds only one of each, so what she makes for herself
   * starts with one that is not there yet, and replaces nothing.
   */
  private get firstGarment() {
    const { isOwn, models } = this.bench;
    const isMissing = ({ id, itemId }: Readonly<MakeClothesModelRow>) =>
      mgrDIY.isPartUnlocked(id) && !mgrDIY.isDiy(itemId);
    return (isOwn && models.rows.find(isMissing)) || models.firstUnlocked;
  }
  /** Shows for whom the garment is, and creates its painting. */
  private begin(): GarmentPainting {
    const { bench } = this;
    bench.slides.back.slideIn();
    if (!bench.isOwn) bench.showCustomer();
    bench.painting = bench.own(new GarmentPainting(bench.scene3DBack));
    return bench.painting;
  }
  /** Hangs up an unfinished garment, with everything that is on it. */
  goOnWith({ paintCommands }: BegunGarment, row: Readonly<MakeClothesModelRow>, hung: Done) {
    const { bench } = this;
    const painting = this.begin();
    const garment = this.hang(row);
    garment.callIfLoaded(() => painting.repeat(paintCommands, bench.cloth, hung));
    hangOrnament(garment, bench.hangings.selected?.id);
  }
  choose(row: Readonly<MakeClothesModelRow>, isTap = true, hung?: Done) {
    const { bench } = this;
    const { models, partModel } = bench;
    if (row.id === models.selected?.id || !bench.painting) return;
    if (!bench.mayTake(models, row, isTap)) return;
    partModel?.dispose();
    this.hang(row).callIfLoaded(() => {
      bench.painting?.showOn(bench.cloth);
      bench.celebrate(CHOSEN);
      hung?.();
      bench.nextIn();
    });
  }
  private hang(row: Readonly<MakeClothesModelRow>): GModel {
    const { bench } = this;
    bench.models.select(row);
    const garment = bench.own(createPart(row.modelId));
    bench.partModel = garment;
    bench.stand?.hang(garment);
    return garment;
  }
}
