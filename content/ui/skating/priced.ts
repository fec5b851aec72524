import { type ButtonOptions, button, holding, icon, image, label, panel, type ViewNode } from '../../kit';

const TAG = { width: 102, height: 38 };

/** A button that costs diamonds. The price hangs on its upper edge. */
export const priced = (words: string, diamonds: number, options: ButtonOptions & { width: number }): ViewNode =>
  holding(button(words, { tone: 'mint', ...options }), [
    panel('pill', { x: (options.width - TAG.width) / 2, y: -29, ...TAG }, [
      image(icon('diamond'), { x: 4, y: -1, width: 40, height: 40 }),
      label(`${diamonds}`, 'count', 52, { x: 44, y: 3 }),
    ]),
  ]);
