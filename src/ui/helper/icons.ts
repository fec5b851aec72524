/** Pictures and texts that depend on data: style tags, prices, the logo, times. */
import type { PartId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { formatDate } from '../../core/tools/dates';
import { DAY, HOUR, MINUTE } from '../../core/tools/seconds';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { host, Image, type Label, type Sprite } from '../../platform';

function setPicture(node: Sprite, url: string) {
  if (node instanceof Image) node.skin = url;
  else node.loadImage(url);
}

/** Shows the icon of a style tag. Tag 0 removes the picture. */
export function loadTagIcon(tag: number | undefined, picture: Sprite | null | undefined) {
  if (!picture) return;
  if (!tag) return setPicture(picture, '');
  const row = db.get_tag_type_db(tag - 1);
  if (!row) return;
  picture.visible = true;
  setPicture(picture, row.icon);
}
/** Shows the two tags of a part. */
export function loadTagIconWithPart(part: PartId, one: Sprite, two: Sprite) {
  const row = db.get_item_db(part);
  if (!row) return;
  loadTagIcon(DbExt.getTag1(row), one);
  loadTagIcon(DbExt.getTag2(row), two);
}
/** Shows the two tags of a level or an outfit. */
export function loadTagIconWithData(
  { tag1, tag2 }: { readonly tag1: number; readonly tag2: number },
  one: Sprite,
  two: Sprite,
) {
  loadTagIcon(tag1, one);
  loadTagIcon(tag2, two);
}

/** Shows an item, and how many of it there are: "*3". */
export function showItem({ itemId, count }: ItemInfo, amount: Label, icon: Sprite) {
  amount.text = `*${count}`;
  icon.loadImage(iconOf(itemId));
}
/** Shows what something costs; without a price a 0, and no picture. */
export function showPrice(price: ItemInfo | null, count: Label, icon: Sprite) {
  count.text = `${price?.count ?? 0}`;
  icon.loadImage(iconOf(price?.itemId));
}

/** Shows the logo, which is the same whatever title the channel gives to the game. */
export function setLogoImage(picture: Sprite) {
  setPicture(picture, 'res/ui/pnl_loading/logo.png');
}

/** How long ago a time in milliseconds was; after a day, its date. @public For lists of what has happened. */
export function formatLastTime(time: number) {
  const seconds = (host.now() - time) / 1000;
  if (seconds > DAY) return formatDate(time);
  if (seconds >= HOUR) return `${Math.round(seconds / HOUR)}小时前`;
  if (seconds >= MINUTE) return `${Math.round(seconds / MINUTE)}分钟前`;
  return '刚刚';
}
