/** The princesses of the slipper game. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { wornBy } from '../shoes/parts';
import { princesses } from '../shoes/princesses';

const NEW = ['月亮公主', '天鹅公主'];

const rows = princesses.map((princess, index) => {
  const { name, plays, isByAd } = princess;
  const id = `${index + 1}`;
  const picture = (kind: string) => `res/ui/shoe_icons/${kind}_${id}.png`;
  return {
    id,
    order: index + 1,
    name,
    head: picture('head'),
    headBig: picture('card'),
    ...(NEW.includes(name) && { bNew: true }),
    ...(plays && { unlockNeedCount: plays }),
    ...(isByAd && { bAd: true }),
    soleIcon: picture('sole'),
    vampIcon: picture('vamp'),
    decorationIcon: picture('ornament'),
    ...wornBy(princess, index),
  };
});

export default byId(rows) satisfies TableContent<'shoe_suit_db'>;
