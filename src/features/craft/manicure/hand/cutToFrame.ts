import { Sprite } from '../../../../platform';

/** Shows a hand only inside a frame, because the arm and the tablecloth end there. */
export function cutToFrame(hand: Sprite, frame: Sprite, margin = 16) {
  const window = frame.addChild(new Sprite());
  const { width, height } = frame;
  window.graphics.drawRoundRect(margin, margin, width - 2 * margin, height - 2 * margin, margin, '#ffffff');
  hand.mask = window;
}
