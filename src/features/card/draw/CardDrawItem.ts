import type { PackId } from '../../../contracts/rows';
import { Vector3 } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { FIRST_PACK } from '../constants';
import { mgrCard } from '../mgrCard';
import { CardPack, type PackPlace } from './CardPack';

const MODEL_SCALE = 1.3;

const NODES = {
  cc_nodeCard: 'Sprite',
  cc_imageFlag: 'Sprite',
  cc_imageRange: 'Sprite',
  cc_nodePrice: 'Sprite',
  cc_labelPrice: 'Label',
  cc_nodeAd: 'Sprite',
  cc_nodeFree: 'Sprite',
  cc_nodeChipReward: 'Sprite',
  cc_labelChipCount: 'Label',
  cc_spriteNew: 'Sprite',
} as const;

/** The panel whose effect scene shows the pack, and what it does with a tap. */
interface Shop extends Pick<PanelBase3D, 'scene3DEffect' | 'node2Camera'> {
  onClickItem(packId: PackId, isFree: boolean): void;
}

/** A pack for sale. Its 3D model follows the item while the list scrolls. */
export class CardDrawItem extends withNodes(ViewBase<void>, NODES) {
  packId: PackId = 0;
  private pack: CardPack | null = null;
  private isPackShown = true;
  private readonly place = new Vector3();

  constructor(private readonly shop: Shop) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.shop.onClickItem(this.packId, this.nodeFree.visible));
  }

  refreshItem(packId: PackId) {
    this.callIfLoaded(() => {
      const row = mgrCard.getCardDraw(packId)!;
      this.packId = packId;
      // A new player's first pack is free, even if the guide that promises it has ended early.
      const isFree = !mgrGuide.isSkipAll && packId === FIRST_PACK && mgrCard.openCardDrawCount === 0;
      this.nodeFree.visible = isFree;
      this.nodeAd.visible = !isFree && !!row.advName;
      this.nodePrice.visible = !isFree && !row.advName;
      this.labelPrice.text = `${row.price}`;
      this.imageFlag.loadImage(row.nameIcon);
      this.imageRange.loadImage(row.rangeIcon);
      this.spriteNew.visible = !!row.bNewFlag;
      this.nodeChipReward.visible = !!row.festivalItemDropCount;
      this.labelChipCount.text = `*${row.festivalItemDropCount ?? 0}`;

      this.pack?.dispose();
      this.pack = new CardPack(row.modelId, this.shop.scene3DEffect.root);
      this.pack.visible = this.isPackShown;
      this.update();
    });
  }

  override update() {
    this.pack?.stand(this.packPlace);
  }
  /** Where the pack stands in the shop's effect scene. */
  get packPlace(): PackPlace {
    this.place.set(this.shop.node2Camera(this.nodeCard));
    this.place.z = 0;
    return { position: this.place, scale: MODEL_SCALE };
  }
  showPack(isShown: boolean) {
    this.isPackShown = isShown;
    if (this.pack) this.pack.visible = isShown;
  }

  override dispose() {
    this.pack?.dispose();
    this.pack = null;
    super.dispose();
  }
}
