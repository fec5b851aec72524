/** The partners and pairs of the partner test: who they are, and which symbols lead to them. */
import type { SceneClips } from '../../src/tables/partners';
import { PAIR_ACTS, PARTNER_ACTS } from '../models/clips/friends/acts';
import { friendClips } from '../models/clips/friends/duet';

/** The symbols by their places in the three rows. */
const SYMBOL = { castle: 0, flower: 1, rocket: 2, music: 3, book: 4, ball: 5, cake: 6, cat: 7, gem: 8 };
type SymbolName = keyof typeof SYMBOL;
type Likes = readonly [SymbolName, SymbolName, SymbolName];

export interface Partner {
  readonly name: string;
  readonly isBoy: boolean;
  /** The 3D figure. */
  readonly figure: string;
  readonly effect: string;
  /** One symbol from each row. */
  readonly likes: Likes;
}
const boy = (name: string, figure: string, effect: string, ...likes: Likes): Partner => ({
  name,
  isBoy: true,
  figure,
  effect,
  likes,
});
const girl = (...info: Parameters<typeof boy>): Partner => ({ ...boy(...info), isBoy: false });

/** By id. The book shows the first eight, and only these can result from a test; the others are guests elsewhere. */
export const partners: readonly Partner[] = [
  boy('小王子安澜', 'royal', 'partner_light', 'castle', 'ball', 'gem'),
  boy('运动小将小跃', 'npc02', 'partner_confetti', 'rocket', 'ball', 'cake'),
  girl('茶会少女花铃', 'tea', 'partner_petals', 'castle', 'music', 'cake'),
  boy('小书生墨言', 'scholar', 'partner_petals', 'flower', 'book', 'gem'),
  girl('星空天使星眠', 'angel', 'partner_snow', 'rocket', 'music', 'gem'),
  boy('小宇航员阿宇', 'astronaut', 'partner_stars', 'rocket', 'book', 'cat'),
  girl('猫耳歌手咪可', 'kitten', 'partner_notes', 'castle', 'music', 'cat'),
  girl('小园丁橙子', 'gardener', 'partner_bubbles', 'flower', 'ball', 'cake'),
  boy('滑板少年阿轮', 'skater', 'partner_confetti', 'rocket', 'ball', 'cat'),
  girl('灯笼少女小锦', 'dancer', 'partner_light', 'flower', 'book', 'cake'),
];
export const IN_TEST = 8;

export interface Pair {
  readonly name: string;
  readonly boy: string;
  readonly girl: string;
  readonly effect: string;
  readonly likes: Likes;
}
export const pairs: readonly Pair[] = [
  { name: '王子与公主', boy: 'prince', girl: 'princess', effect: 'partner_hearts', likes: ['castle', 'music', 'gem'] },
  { name: '诗人与小姐', boy: 'poet', girl: 'maiden', effect: 'partner_petals', likes: ['flower', 'book', 'cake'] },
  { name: '星星与海洋', boy: 'pilot', girl: 'mermaid', effect: 'partner_bubbles', likes: ['rocket', 'music', 'cat'] },
  {
    name: '同桌好朋友',
    boy: 'classmate',
    girl: 'sailor',
    effect: 'partner_confetti',
    likes: ['flower', 'ball', 'cat'],
  },
];

/** All 27 ways to pick one symbol from each row. */
export const PICKS = [0, 1, 2].flatMap((first) =>
  [3, 4, 5].flatMap((second) => [6, 7, 8].map((third) => [first, second, third] as const)),
);

/** For each way to pick, the ids of those who like most of its symbols. */
export const matches = (all: readonly { readonly likes: Likes }[]) =>
  PICKS.map((picks, index) => {
    const scores = all.map(({ likes }) => likes.filter((name) => picks.some((pick) => pick === SYMBOL[name])).length);
    const best = Math.max(...scores);
    const ids = scores.flatMap((score, id) => (score === best ? [id] : []));
    return { id: index + 1, selectedItemIds: picks, ids };
  });

/** The clips of one side of all acts, as the tables need them. */
export function sceneClips(acts: readonly string[], part: 'body' | 'face'): SceneClips {
  const clips = (when: 'intro' | 'idle') => acts.map((act) => friendClips(act, when)[part]);
  return [clips('intro'), clips('idle')];
}
/** The names of the clips of a partner and of the player's character, and those of a boy and a girl. */
export const actsOf = (isBoy: boolean) => ({
  npc: PARTNER_ACTS.map(([left]) => left.replace('?', isBoy ? 'nan' : 'nv')),
  role: PARTNER_ACTS.map(([, right]) => right),
});
export const pairActs = { boy: PAIR_ACTS.map(([left]) => left), girl: PAIR_ACTS.map(([, right]) => right) };

export const headPicture = (id: number) => `res/icon_head/partner${id}.png`;
export const bookPicture = (kind: 'partner' | 'pair', id: number) => `res/icon/${kind}/${id}.png`;
