import { button, dialog, type ViewNode } from '../../kit';
import { buttonPlace, giftCard, giftRow, noThanks, postcard, promise, rewardedMark } from './offer';

interface GiftOffer {
  readonly title: string;
  readonly tone?: 'lilac';
  readonly card: string;
  readonly words: string;
  readonly buttonWords: string;
}

/** The view of the offers that promise two gifts. */
export const giftOffer = ({ title, tone, card, words, buttonWords }: GiftOffer): ViewNode =>
  dialog({
    title,
    tone,
    close: 'buttonClose',
    body: [
      postcard(card),
      promise(words),
      giftRow(24, [giftCard('item1', 'itemAmount1'), giftCard('item2', 'itemAmount2')]),
      buttonPlace([button(buttonWords, { name: 'buttonSub', width: 240 }), rewardedMark('labelRewarded')]),
    ],
    over: [noThanks],
  });
