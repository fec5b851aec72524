/*
 * Extends the basic list entry with what only garments have: a mark for new ones, a lock and a
 * text about ads.
 */
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import type { MakeClothesModelRow } from '../../../../tables/make-clothes';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrDIY } from '../mgrDIY';
import { CustomDIYPart } from './CustomDIYPart';

const NODES = { cc_locked: 'Sprite', cc_labelAdv: 'Label', cc_spriteFlagNew: 'Sprite' } as const;
/** The garment at which the tutorial points. */
const GUIDED = 4;

/** A garment in the list. */
export class CustomDIYPartModel extends withNodes(CustomDIYPart<MakeClothesModelRow>, NODES) {
  override refreshItem(row: Readonly<MakeClothesModelRow>, isSelected: boolean, isFree: boolean) {
    super.refreshItem(row, isSelected, isFree);
    this.callIfLoaded(() => {
      const { id, bNew, bAdv } = row;
      this.spriteFlagNew.visible = !!bNew && !isFree;
      // The lock and the ad mark exclude each other: a garment neither free nor unlocked shows the
      // lock if bAdv is falsy, otherwise the ad mark through isForAds.
      this.locked.visible = !isFree && !bAdv && !mgrDIY.isPartUnlocked(id);
      this.labelAdv.text = mgrDIY.adLabelOf(row);
      if (id === GUIDED) mgrGuide.registerGuideNode('PANELDIY_MODEL', this.resNode, true);
    });
  }
  protected override isForAds({ bAdv }: MakeClothesModelRow) {
    return !!bAdv;
  }
}
