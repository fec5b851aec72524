/** Designs for one customer unlock her garment. */
import { QUEST_TYPE } from '../../src/tables/progress';
import { task } from '../cfg/quest_db/row';
import { characters, largeFigureOf } from '../models/wardrobe/characters';
import { garments, questOf } from './garments';

export const garmentTasks = garments.flatMap(({ id, way }) =>
  way && 'customer' in way
    ? [
        task(
          questOf(id),
          {
            type: QUEST_TYPE.garment,
            name: `为${characters[way.customer]!.name}设计${way.designs}件衣服`,
            icon: largeFigureOf(way.customer),
          },
          ['DIY_CLOTHES', way.designs, `${way.customer}`],
        ),
      ]
    : [],
);
