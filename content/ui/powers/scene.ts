/** What the screens of the fire and the water trial share. */
import { called, type Extra, holding, image, middle, type ViewNode } from '../../kit';

export const picture = (name: string) => `res/ui/pnl_power_test/${name}.png`;

/** A drop of the water trial with its count, which code writes. Its middle is the node's origin. */
export const token = (number: number, { count, ...extra }: Extra & { count: ViewNode }): ViewNode =>
  holding(image(`res/icon/power_test_water${number}.png`, { name: `imageIcon${number}`, ...middle, ...extra }), [
    called('count', count),
  ]);
