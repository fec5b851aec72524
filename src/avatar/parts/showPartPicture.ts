import type { PartId } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import type { UIHVLayout } from '../../ui/components/UIHVLayout';
import { setStars } from '../../ui/effects/stars';

/** Shows a part in a list: its picture and its stars. */
export function showPartPicture(partId: PartId, picture: Sprite, stars: UIHVLayout) {
  const { icon = '', quality = 0 } = db.get_item_db(partId) ?? {};
  picture.loadImage(icon);
  setStars(stars, quality);
}
