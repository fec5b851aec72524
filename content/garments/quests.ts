/** Designs for one customer unlock her garment. */
import { QUEST_TYPE } from '../../src/tables/progress';
import { task } from '../cfg/quest_db/row';
import { characters, largeFigureOf } from '../models/wardrobe/characters';
import { garments, questOf } from './garments';

/**
 * A garment without a customer gives an empty list, which flatMap drops, so it has no task. Each
 * customer's id must be in characters, or reading the name throws as soon as this module loads.
 */
export const garmentTasks = garments.flatMap(({ id, customer }) =>
  customer
    ? [
        task(
          questOf(id),
          {
            type: QUEST_TYPE.garment,
            name: `为${characters[customer.id]!.name}设计${customer.designs}件衣服`,
            icon: largeFigureOf(customer.id),
          },
          ['DIY_CLOTHES', customer.designs, `${customer.id}`],
        ),
      ]
    : [],
);
