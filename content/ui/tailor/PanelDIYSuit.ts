/*
 * Shows two suits as cards, each with its progress and a button to look at it.
 */
import { box, button, dialog, image, label, ofCard, panel, progress, type ViewNode } from '../../kit';

const CARD = { width: 440, height: 190 };

/**
 * The name becomes the end of three node names: 'SuitRuiQiao' gives barMaskSuitRuiQiao,
 * labelProgressSuitRuiQiao and buttonSuitRuiQiao. Code finds the nodes by these.
 */
const suit = (id: string, name: string, words: string): ViewNode =>
  panel('card_pink', CARD, [
    image(`res/icon/suit/${id}.png`, { x: 40, y: 22, width: 102, height: 146 }),
    label(words, 'name', 236, { x: 182, y: 18, height: 34 }),
    progress(220, 'pink', { name: `barMask${name}`, countName: `labelProgress${name}`, x: 190, y: 62 }),
    ofCard(CARD, button('查看套装', { name: `button${name}`, size: 'small', width: 180, x: 300, y: 142 })),
  ]);

export default dialog({
  title: '套装奖励',
  width: 500,
  close: 'buttonClose',
  // The empty box leaves more room below the last card.
  body: [suit('45', 'SuitJiaoWei', '女王套装'), suit('43', 'SuitRuiQiao', '晨露套装'), box({ width: 10, height: 1 })],
});
