import { db } from '../../../data/tables/db';
import { type Label, Sprite } from '../../../platform';
import { mgrCard } from '../mgrCard';

const LENS = { middle: 50, radius: 47 };

/** Cuts a head's picture to a circle. */
export function roundOff(head: Sprite) {
  const mask = new Sprite();
  mask.graphics.drawCircle(LENS.middle, LENS.middle, LENS.radius, '#ffffff');
  head.mask = mask;
}

/** Shows the face and name of the current trader. */
export function showTrader(head: Sprite, name: Label) {
  const trader = mgrCard.getCardDealEnemyData();
  const row = db.get_rank_name_db(trader?.nameId);
  if (!row) return;
  head.loadImage(row.icon);
  name.text = row.name;
}
