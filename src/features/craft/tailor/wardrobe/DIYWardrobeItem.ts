/*
 * Draws one entry of the wardrobe list and reports taps on it. The list calls refreshItem with a
 * table row, which stores the garment's id, sets the markers and then draws either an ordinary
 * icon or a masked design in the older format. Both ways share one picture sprite, so each must
 * set everything that the other may have changed.
 */
import type { PartId } from '../../../../contracts/rows';
import { iconOf } from '../../../../data/tables/items';
import { Sprite, type Texture2D } from '../../../../platform';
import type { MakeClothesModelRow } from '../../../../tables/make-clothes';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addToggleClick } from '../../../../ui/helper/taps';
import { mgrDIY } from '../../garments/mgrDIY';

/** A garment that was never painted is pale. */
const PALE = 0.8;
/** A design in the old format is one large picture. The mask shows the part of it that the garment uses. */
const OLDER_DESIGN = { place: -25, scale: 0.15, mask: -40 };

const NODES = { cc_icon: 'Sprite', cc_falg: 'Sprite', cc_select: 'Sprite' } as const;

/** A garment of the handmade wardrobe. */
export class DIYWardrobeItem extends withNodes(ViewBase<void>, NODES) {
  private partId!: PartId;
  private readonly picture = new Sprite();
  private readonly cut = new Sprite();

  constructor(private readonly tapped: (partId: PartId) => void) {
    super();
  }
  override onCreateComplete() {
    this.icon.addChild(this.picture);
    // The id is read at the moment of the tap, so an item that has been refreshed with another row
    // reports its current garment.
    addToggleClick(this.resNode, () => this.tapped(this.partId));
  }

  refreshItem(row: Readonly<MakeClothesModelRow>, isTriedOn: boolean) {
    this.callIfLoaded(() => {
      this.partId = row.itemId;
      const isPainted = mgrDIY.isDiy(row.itemId);
      this.falg.visible = !isPainted;
      this.select.visible = isTriedOn;
      this.picture.alpha = isPainted ? 1 : PALE;
      const design = mgrDIY.getPartTexture(row.itemId);
      // An older design goes before any icon. Without one, a painted garment gets its item icon
      // and an unpainted one the icon of its row.
      if (design) this.showOlderDesign(design, row.iconMask);
      else this.showIcon(isPainted ? iconOf(row.itemId) : row.icon);
    });
  }
  private showIcon(icon: string) {
    // An earlier refresh may have left a mask, an offset and a scale of 0.15 on the picture.
    // Without this reset the icon would be drawn small and cut.
    this.picture.mask = null;
    const { width, height } = this.icon;
    Object.assign(this.picture, { x: 0, y: 0, scaleX: 1, scaleY: 1, width, height });
    this.picture.loadImage(icon);
  }
  private showOlderDesign(design: Texture2D, mask: string) {
    // With these numbers, the point 400 of the picture lands at 400 * 0.15 - 25 = 35 inside the
    // icon.
    const { place, scale, mask: maskPlace } = OLDER_DESIGN;
    this.cut.pos(maskPlace, maskPlace);
    this.cut.loadImage(mask);
    Object.assign(this.picture, { texture: design, x: place, y: place, scaleX: scale, scaleY: scale, mask: this.cut });
  }
}
