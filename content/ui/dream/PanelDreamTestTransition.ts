/** The transition to a dream. Code lets the moon swing past. */
import { backdrop, group, image, middle, root } from '../../kit';

export default root([
  backdrop('res/ui/bg/dream_bg.jpg'),
  group({ centerX: 0, centerY: -30 }, [image('res/ui/pnl_dream_test/gate.png', { name: 'spriteStart', ...middle })]),
]);
