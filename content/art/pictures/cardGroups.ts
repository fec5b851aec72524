/** The worlds in which the groups of cards meet, and the names of the groups. */
import { GROUP_PICTURE, groupPicture, groups, groupTitle } from '../../cards/groups';
import { backdrop, places } from '../../cards/places/places';
import { light } from '../../cards/places/space';
import { type ToneName, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import type { Picture } from '../picture';

const { width, height } = GROUP_PICTURE;
const colors: readonly ToneName[] = ['pink', 'sky', 'lilac', 'rose'];

export default groups.flatMap(({ id, world, name }): Picture[] => [
  {
    path: groupPicture(id),
    width,
    height,
    draw: () =>
      backdrop(world, id, { width, height, ground: 236, seed: id + 200 }) +
      light(width / 2, 130, 210, places[world].glow, 0.6),
  },
  {
    path: groupTitle(id),
    width: 220,
    height: 56,
    draw: () => letters(name, 110, 41, 38, tones[colors[id % colors.length]!]),
  },
]);
