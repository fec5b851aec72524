/** What the quests share that pay for a character or for the new year. */
import { box, button, hidden, holding, progress, redDot, type ViewNode } from '../../kit';

/** How far the quest is. */
export const questProgress = (x: number, y: number): ViewNode =>
  box({ name: 'nodeProgress', width: 250, height: 32, x, y }, [
    progress(250, 'gold', { name: 'barMaskProgress', countName: 'labelProgress' }),
  ]);

/** One button leads to the quest, the other takes its reward. Code shows one of them. */
export const questButtons = (x: number, y: number): readonly ViewNode[] => {
  const at = { size: 'small', width: 112, x, y } as const;
  return [
    button('前往', { name: 'buttonGo', tone: 'lilac', ...at }),
    hidden(holding(button('领取', { name: 'buttonReceive', ...at }), [redDot(100, 12)])),
  ];
};
