/** What the trader says to an offer, and the face that she makes. */
import type { Picture } from '../../../contracts/rows';

interface Reaction {
  readonly face: Picture;
  readonly words: string;
}

/** The trader's answers, each with the ways in which she says it. */
export type Answer = 'agrees' | 'leaves' | 'wantsMore';
export const REACTIONS: Readonly<Record<Answer, readonly Reaction[]>> = {
  agrees: [
    { face: 'res/ui/pnl_card_deal_operation/icon21.png', words: '和我交换吧！' },
    { face: 'res/ui/pnl_card_deal_operation/icon22.png', words: '和我交换吧！' },
  ],
  leaves: [
    { face: 'res/ui/pnl_card_deal_operation/icon11.png', words: '不满意，才不换呢！' },
    { face: 'res/ui/pnl_card_deal_operation/icon12.png', words: '太没诚意，不跟你换！' },
  ],
  wantsMore: [
    { face: 'res/ui/pnl_card_deal_operation/icon11.png', words: '不够！再来点。' },
    { face: 'res/ui/pnl_card_deal_operation/icon12.png', words: '还要加卡' },
    { face: 'res/ui/pnl_card_deal_operation/icon13.png', words: '再加些吧' },
  ],
};

/** A trader who is offered enough agrees, however little patience she has left. */
export function answerTo(offered: number, asked: number, patience: number): Answer {
  if (offered >= asked) return 'agrees';
  return patience <= 0 ? 'leaves' : 'wantsMore';
}
