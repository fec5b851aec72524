import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { scaleTo } from '../../../../core/motion/tween';
import { db } from '../../../../data/tables/db';
import type { Sprite } from '../../../../platform';
import { type ManicureShopSuitRow, MPartType } from '../../../../tables/manicure';
import { ManicureAvatar } from '../hand/ManicureAvatar';
import { sManicureAvatar } from '../hand/sManicureAvatar';

type Suit = Readonly<Pick<ManicureShopSuitRow, 'partIds' | 'parts'>>;

/** Puts a suit on a bare hand: as its row says, or else each part where it shows completely. */
function wearSuit(hand: sManicureAvatar, { parts, partIds }: Suit): sManicureAvatar {
  hand.setToDefault();
  const isWhole = Object.keys(parts?.[MPartType.SHAPE] ?? {}).length > 0;
  return isWhole ? hand.fillByParts(parts) : hand.showParts(partIds);
}

/** Loads the pictures of a suit, so that its hand is complete at once. */
export function preloadSuit(loader: ResLoader, { partIds }: Suit) {
  for (const id of partIds) {
    const nails = db.get_manicure_shape_db_map()[id];
    const rows = nails ?? [db.get_manicure_part_db(id)];
    for (const [, url] of rows.flatMap((row) => row?.resources ?? [])) loader.addImage(url);
  }
}

/** A hand that shows one suit after another. */
export class SuitHand {
  private readonly structAvatar = new sManicureAvatar();
  private readonly view = new ManicureAvatar({ structAvatar: this.structAvatar });

  constructor(parent: Sprite, scale: number) {
    Object.assign(parent, scaleTo(scale));
    this.view.addTo(parent);
  }
  /** `shown` runs when the hand is complete. After `preloadSuit`, that is at once. */
  show(suit: Suit, shown?: Done) {
    wearSuit(this.structAvatar, suit);
    this.view.refreshAll();
    if (shown) this.view.callIfLoaded(shown);
  }
  dispose() {
    this.view.dispose();
  }
}
