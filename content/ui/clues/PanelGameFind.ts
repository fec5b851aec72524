/** A place with three shadows in it, and below it the clues that belong to them. */
import { backButton, group, label, middle, otherGamesPlace, panel, pictureBox, root, screen } from '../../kit';
import { thingIn } from './pieces';

const SLOTS = [-150, 0, 150];

export default root([
  pictureBox(screen.maxWidth, screen.maxHeight, { name: 'bg', ...middle, centerX: 0, centerY: 0 }),
  group({ name: 'nodeItems', centerX: 0, centerY: 0 }),
  group({ name: 'nodeAnswers', centerX: 0, bottom: 0 }, [
    panel('dialog', { width: 500, height: 200, x: -250, y: -206 }),
    label('找出拿钥匙的人的线索', 'name', 440, { x: -220, y: -190, height: 38, fontSize: 25 }),
    ...SLOTS.map((x) => panel('card', { width: 116, height: 116, x: x - 58, y: -146 })),
    ...SLOTS.map((x, index) => thingIn(`imageAnswer${index + 1}`, x, -88)),
  ]),
  backButton({ name: 'btnClose' }),
  // The strip of other games is short here: further down it would hide a clue.
  otherGamesPlace({ right: 104, top: 8 }),
]);
