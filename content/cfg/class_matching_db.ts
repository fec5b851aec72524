import { MATCHING_GROUP } from '../../src/tables/classroom';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { cards } from './class_matching_item_db';

const numbered = cards.map((card, index) => ({ ...card, id: index + 1 }));
const lefts = numbered.filter(({ side }) => side === 'left');

export default byId(
  lefts.map(({ id, group, tone }, index) => {
    const partner = numbered.find((card) => card.side === 'right' && card.group === group && card.tone === tone)!;
    return { id: index + 1, gid: MATCHING_GROUP[group], itemId1: id, itemId2: partner.id };
  }),
) satisfies TableContent<'class_matching_db'>;
