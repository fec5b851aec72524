/** What the pages of freed characters share: the contract's price, and how much of the suit is there. */
import { box, button, hidden, label, progress, type ViewNode } from '../../kit';
import { CARD, offer } from './page';

export const WIDTH = CARD.width - 44;

/** The offer of a contract, with her words over it. */
export const contract = (words: string, name = 'nodeContract'): ViewNode =>
  box({ name, x: 22, y: 20, width: WIDTH, height: 140 }, [
    label(words, 'name', WIDTH, { height: 44 }),
    offer({ node: '', layout: 'layout', buy: 'buttonBuy', adv: 'buttonAdv' }, 100, { x: 0, y: 58 }),
  ]);

/** Shows once she is the player's. */
export const suit = (words: string, others: readonly ViewNode[] = []): ViewNode =>
  hidden(
    box({ name: 'nodeSuit', x: 22, y: 20, width: WIDTH, height: 140 }, [
      label(words, 'name', WIDTH, { height: 38 }),
      progress(WIDTH - 212, 'pink', { name: 'barMaskSuit', y: 74, height: 38, value: 0 }),
      label('0/0', 'button', WIDTH - 212, { name: 'labelSuitProgress', y: 74, height: 38, fontSize: 22 }),
      button('去收集', { name: 'buttonGet', width: 190, x: WIDTH - 96, y: 93 }),
      ...others,
    ]),
  );
export const CONTRACT_CARD = 178;
