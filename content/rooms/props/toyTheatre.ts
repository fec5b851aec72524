/** The figures of the toy theatre, with everything that they get and everything that they do. */
import { kitten, pig, robot } from '../../toys/cast';
import { kittenClips } from '../../toys/clips/kitten';
import { pigClips } from '../../toys/clips/pig';
import { robotClips } from '../../toys/clips/robot';
import { FACE_PICTURE, facesDrawing } from '../../toys/faces';
import { partModel, toyModel } from '../../toys/figure';
import { ITEMS_PICTURE, itemModels, itemsDrawing } from '../../toys/items';
import type { Props } from './props';

const toys = [robot, kitten, pig];

export default {
  models: {
    ...itemModels,
    ...Object.fromEntries(toys.map((toy) => [toy.id, () => toyModel(toy)])),
    story_mtr_tui: () => partModel(robot, 'legR'),
    story_tz_tou: () => partModel(kitten, 'finery'),
    story_tz_shoubi: () => partModel(kitten, 'armR'),
    story_jz_shoubi: () => partModel(pig, 'armR'),
  },
  pictures: {
    [ITEMS_PICTURE]: itemsDrawing,
    [FACE_PICTURE]: facesDrawing,
    ...Object.fromEntries(toys.map(({ picture, ramps }) => [picture, ramps.drawing])),
  },
  clips: { ...robotClips, ...kittenClips, ...pigClips },
} satisfies Props;
