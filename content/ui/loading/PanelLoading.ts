/*
 * Shows the loading progress, the logos and the health advice, which carries the button for the
 * age notice.
 */
import { healthAdvice, image, label, logos, pressable, root, screen, waiting } from '../../kit';

/**
 * Starting 60 left of the middle centres the width of 120.
 */
const progress = label('0%', 'onNight', 120, {
  name: 'progressLabel',
  x: screen.maxWidth / 2 - 60,
  y: screen.maxHeight / 2 + 240,
  fontSize: 34,
});

export default root([
  waiting([progress]),
  logos,
  healthAdvice([
    pressable(
      image('res/ui/pnl_loading/tip_age.png', { name: 'buttonAgeTip', anchorX: 0, anchorY: 0, right: 16, bottom: 12 }),
    ),
  ]),
]);
