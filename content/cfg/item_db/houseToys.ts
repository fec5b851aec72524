/** What can be won for the houses. When the player receives a toy, it appears in its house. */
import { ITEM_TYPE } from '../../../src/tables/items';
import { gifts, pictureOfItem, prizes } from '../../houses/prizes';
import { item, table } from './row';

const FLOORS = ['一', '二', '三'];

export default table([
  ...prizes.map(({ event, name, floor, houseId, house }) =>
    item(ITEM_TYPE.house, event, name, {
      icon: pictureOfItem(event),
      subType: 1,
      order: floor,
      desc: `快去${house.name}第${FLOORS[floor - 1]}层看看！`,
      bShowDesc: true,
      events: [houseId, event],
    }),
  ),
  // These are only announced, and then wait in their house.
  ...Object.values(gifts).flatMap((house) =>
    'specials' in house
      ? Object.entries(house.specials.brings).map(([node, [, name]]) =>
          item(ITEM_TYPE.house, node, name, { icon: pictureOfItem(node) }),
        )
      : [],
  ),
]);
