/** The current games: a card for each, and its picture on the hub's button. */
import { activities, iconPath } from '../../hot/activities';
import { bannerOf } from '../../hot/banner';
import { hotPlays } from '../../hot/plays';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';

export default [
  ...activities.flatMap(({ id, poster, later, icon }) => [
    bannerOf(id, poster),
    ...(later ? [bannerOf(`${id}_2`, later.poster)] : []),
    sticker(iconPath(id), emoji(icon, { grey: 330 }), 72),
  ]),
  ...Object.entries(hotPlays).map(([button, poster]) => bannerOf(button, poster)),
] satisfies Picture[];
