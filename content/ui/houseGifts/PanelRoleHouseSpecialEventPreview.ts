/** How long it takes until the first special quest. */
import { button, image, label, middle, paper, ribbon } from '../../kit';
import { countdown } from './countdown';

/**
 * The width has to stay 500, because `countdown` puts itself at x 250. Its digits are 104 high and
 * end at 390. Box and lid share one scale to fit each other.
 */
export default paper({ width: 500, height: 520 }, [
  ribbon('开启倒计时：', { y: -30, width: 300 }),
  image('res/ui/pnl_house_gifts/box.png', { ...middle, x: 250, y: 148, scale: 0.62 }),
  image('res/ui/pnl_house_gifts/lid.png', { ...middle, x: 250, y: 76, scale: 0.62 }),
  label('', 'body', 430, { name: 'labelDesc', x: 35, y: 226, height: 44 }),
  countdown(286),
  button('好的', { name: 'buttonSure', width: 200, x: 250, y: 450 }),
]);
