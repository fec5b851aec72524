/** What the pages of freed characters share: the contract's price, and how much of the suit the player has. */
import { box, button, hidden, label, progress, type ViewNode } from '../../kit';
import { offer, WIDTH } from './page';

export const CONTRACT_CARD = 160;

/** The offer of a contract, with the character's words above it. */
export const contract = (words: string, name?: string): ViewNode =>
  box({ name, y: 14, width: WIDTH, height: 136 }, [
    label(words, 'name', WIDTH, { height: 44 }),
    offer({ layout: 'layout', buy: 'buttonBuy', adv: 'buttonAdv' }, 100, { y: 56 }),
  ]);

/** Visible when the player has the character. */
export const suit = (words: string): ViewNode =>
  hidden(
    box({ name: 'nodeSuit', y: 14, width: WIDTH, height: 136 }, [
      label(words, 'name', WIDTH, { height: 38 }),
      progress(WIDTH - 212, 'pink', {
        name: 'barMaskSuit',
        countName: 'labelSuitProgress',
        y: 72,
        height: 38,
      }),
      button('去收集', { name: 'buttonGet', width: 190, x: WIDTH - 96, y: 91 }),
    ]),
  );
