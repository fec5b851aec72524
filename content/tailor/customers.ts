/** The customers of the tailor's shop: how each shows her new dress, and who comes to whose shop. */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import type { EffectId } from '../../src/tables/types';

const CLIP = ANIMATION_DB_ID;

interface Act {
  readonly body: string;
  readonly face: string;
}
/** First the customer shows the dress, and then how she likes it. */
const manners = {
  cheerful: {
    shows: { body: CLIP.jiesuan_phzhanshi01, face: CLIP.face_jiesuan_phzhanshi01 },
    settles: { body: CLIP.jiesuan_phjiesuan01, face: CLIP.face_jiesuan_phjiesuan01 },
  },
  /** She wants everybody to see her. */
  star: {
    shows: { body: CLIP.xianmu_zhujue_xianmu_zhujue_come, face: 'face_xianmu-star' },
    settles: { body: CLIP.xianmu_zhujue_xianmu_zhujue_idle, face: 'face_xianmu-star' },
  },
  /** She cannot believe that it is hers. */
  shy: {
    shows: { body: CLIP.xianmu_npc_xianmu_npc_come, face: 'face_xianmu-friend' },
    settles: { body: CLIP.xianmu_npc_xianmu_npc_idle, face: 'face_xianmu-friend' },
  },
  graceful: {
    shows: { body: MODEL_ANIM.SHOW02, face: CLIP.face_jiesuan_phzhanshi01 },
    settles: { body: CLIP.jiesuan_phjiesuan05, face: CLIP.face_jiesuan_phjiesuan01 },
  },
} satisfies Record<string, { readonly shows: Act; readonly settles: Act }>;
type Manner = keyof typeof manners;

/** Each has an effect of its own, such as "tailor_petals". */
type Light = 'petals' | 'hearts' | 'stars' | 'bubbles' | 'confetti';

/** By contract index: the customer's manner, and what falls around her. */
const customers: readonly (readonly [Manner, Light])[] = [
  ['cheerful', 'hearts'],
  ['graceful', 'petals'],
  ['shy', 'stars'],
  ['graceful', 'petals'],
  ['cheerful', 'confetti'],
  ['star', 'bubbles'],
  ['shy', 'hearts'],
  ['star', 'stars'],
  ['cheerful', 'confetti'],
  ['star', 'petals'],
  ['shy', 'stars'],
  ['cheerful', 'hearts'],
  ['graceful', 'stars'],
  ['graceful', 'bubbles'],
  ['cheerful', 'confetti'],
  ['star', 'stars'],
  ['shy', 'bubbles'],
  ['graceful', 'petals'],
  ['cheerful', 'hearts'],
  ['shy', 'stars'],
  ['star', 'confetti'],
  ['graceful', 'bubbles'],
  ['star', 'petals'],
  ['shy', 'stars'],
  ['cheerful', 'petals'],
  ['graceful', 'stars'],
  ['star', 'hearts'],
  ['graceful', 'petals'],
  ['star', 'confetti'],
  ['shy', 'bubbles'],
  ['cheerful', 'confetti'],
  ['graceful', 'hearts'],
  ['shy', 'stars'],
  ['star', 'bubbles'],
  ['graceful', 'hearts'],
  ['cheerful', 'confetti'],
  ['star', 'stars'],
  ['graceful', 'petals'],
];

export const mannersOf = (customer: number) => {
  const [manner, light] = customers[customer]!;
  return { ...manners[manner], light: `tailor_${light}` satisfies EffectId };
};
export const customerIds = customers.map((_, idx) => idx);

/** How many friends come besides those whose garments can be won. */
const FRIENDS = 6;
/** The owner of the shop is never her own customer. */
export function friendsOf(owner: number, first: readonly number[]): number[] {
  const others = customerIds.filter((idx) => idx !== owner && !first.includes(idx));
  const step = Math.floor(others.length / FRIENDS);
  const friends = Array.from({ length: FRIENDS }, (_, i) => others[(owner + i * step) % others.length]!);
  return [...first.filter((idx) => idx !== owner), ...friends];
}
