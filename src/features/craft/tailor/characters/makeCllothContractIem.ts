/*
 * Draws one character of a list and reports taps on her. The item decides nothing itself:
 * refreshItem hands it an index and three marks, and a tap passes the latest index to the callback
 * from the constructor.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

const NODES = {
  cc_spriteBar: 'Sprite',
  cc_btnGo: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_adv: 'Sprite',
} as const;

/**
 * The list works these out for each refresh, since they depend on the position and on the current
 * choice.
 */
interface Marks {
  readonly isFirstOfRow: boolean;
  readonly isChosen: boolean;
  readonly isForAd: boolean;
}

/** A character who can try on the garments of the handmade wardrobe. */
export class makeCllothContractIem extends withNodes(ViewBase<void>, NODES) {
  private idx!: ContractIdx;

  constructor(private readonly tapped: (idx: ContractIdx) => void) {
    super();
  }
  override onCreateComplete() {
    // The handler reads the index at the moment of the tap, so it stays right when the item is
    // refreshed for another character.
    addScrollViewClick(this.btnGo, () => this.tapped(this.idx));
  }

  refreshItem(idx: ContractIdx, { isFirstOfRow, isChosen, isForAd }: Marks) {
    this.callIfLoaded(() => {
      this.idx = idx;
      const row = db.get_role_contract_db(idx);
      if (!row) return;
      this.labelName.text = row.name;
      this.spriteIcon.loadImage(row.headIcon);
      this.spriteBar.visible = isFirstOfRow;
      this.spriteClick.visible = isChosen;
      this.adv.visible = isForAd;
    });
  }
}
