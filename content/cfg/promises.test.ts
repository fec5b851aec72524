/*
 * Collects the garments that each guaranteed source gives, straight from the game's own tables and
 * constants, then turns the lists around into a map from garment to sources. A garment with two
 * sources fails the test.
 */
import { expect, test } from 'vitest';
import { CHARACTERS } from '../../src/data/constants/CHARACTERS';
import { roleTestRewardParts } from '../../src/data/constants/features';
import { GARMENT_DROPS } from '../../src/data/constants/garmentDrops';
import drops from './drop_db/clothes';
import levels from './level_db/clients';
import catShop from './pay_db/catShop';
import ladder from './pvp_part_award_db';
import levelUps from './role_up_db';
import signIn from './sign_db';

const dropped = (...ids: (keyof typeof drops)[]) => ids.flatMap((id) => drops[id]!.items.map((item) => item.id));

test('a garment that one source always gives is not promised by any other', () => {
  const certain: Readonly<Record<string, readonly (string | undefined)[]>> = {
    clients: Object.values(levels).map(({ itemId }) => itemId),
    ladder: Object.keys(ladder),
    'sign-in': Object.values(signIn).flatMap(({ items }) => items.map(([id]) => id)),
    'level-ups': Object.values(levelUps).flatMap((rows) => rows.map(({ itemId }) => itemId)),
    eggs: dropped('31', '32', '33'),
    cat: Object.values(catShop).map(({ getItemId }) => getItemId),
    chips: Object.values(CHARACTERS).flatMap(({ gifts = [] }) => gifts),
    fate: roleTestRewardParts,
    plot: dropped(GARMENT_DROPS.queensPlot),
    cakes: dropped(GARMENT_DROPS.cakes),
    nails: dropped(GARMENT_DROPS.nails),
    company: dropped('59'),
    trial: dropped(GARMENT_DROPS.trial),
    runway: dropped(GARMENT_DROPS.runway),
  };
  // Five digits starting with 1 or 2, such as 12001. An id like 2001 is too short, and a missing
  // id becomes an empty string, so neither counts.
  const isGarment = (id: string | undefined) => /^[12]\d{4}$/.test(id ?? '');
  const givers = new Map<string, string[]>();
  for (const [giver, ids] of Object.entries(certain)) {
    // The set counts a source once even if it lists a garment twice, so only different sources
    // clash.
    for (const id of new Set(ids.filter(isGarment))) givers.set(id!, [...(givers.get(id!) ?? []), giver]);
  }
  // Comparing with an empty list makes a failure show each clashing garment and its sources.
  expect([...givers].filter(([, those]) => those.length > 1)).toEqual([]);
});
