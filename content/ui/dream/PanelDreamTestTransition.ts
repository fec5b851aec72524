/** The transition to a dream. Code lets the moon swing past. */
import { group, image, middle, root } from '../../kit';

export default root([
  image('res/ui/bg/dream_bg.jpg', { centerX: 0, centerY: 0 }),
  group({ centerX: 0, centerY: -30 }, [image('res/ui/pnl_dream_test/gate.png', { name: 'spriteStart', ...middle })]),
]);
