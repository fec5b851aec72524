/**
 * A step on the way through the game's history. The shoe stands on a stone on the left or on the right, and the text
 * opens beside it. Code mirrors lines on the right, so they start at their right end.
 */
import { box, group, hidden, icon, image, label, middle, panel, type ViewNode } from '../../kit';
import { ENTRY } from '../../ui/anniversaries/review';

const picture = (name: string) => `res/ui/anniversary/${name}.png`;
/** From the edge of the page to the middle of the stones. */
const STONE = 60;
const TEXT = { x: ENTRY.width / 2, y: 92, width: 336, height: 148 };
const EDGE = (ENTRY.width - TEXT.width) / 2;

const at = (name: string, file: string, x: number, y: number, size: number): ViewNode =>
  image(file, { name, ...middle, x, y, width: size, height: size });
/** The footprints lead to the stone of the next step, on the other side. */
const prints = (name: string, file: string, scaleX: 1 | -1): ViewNode =>
  image(picture(file), { name, x: ENTRY.width / 2, y: 206, ...middle, width: 240, height: 59, scaleX });
const line = (name: string, file: 'line_short' | 'line_long', x: number, y: number): ViewNode =>
  image(picture(file), { name, x, y });

export default box(ENTRY, [
  group({ name: 'spriteLeft' }, [
    prints('spriteFootprintleft1', 'trail_gold', 1),
    prints('spriteFootprintleft2', 'trail', 1),
    at('spriteCircular1', picture('stone_gold'), STONE, 36, 56),
    at('sprite1', icon('star'), STONE, 34, 46),
    at('spriteCircular2', picture('stone'), STONE, 124, 84),
    line('spriteLine2', 'line_short', STONE + 36, 120),
  ]),
  group({ name: 'spriteRight' }, [
    prints('spriteFootprintRight1', 'trail_gold', -1),
    prints('spriteFootprintRight2', 'trail', -1),
    at('sprite2', picture('marker'), ENTRY.width - STONE, 36, 56),
    at('spriteCircular3', picture('stone'), ENTRY.width - STONE, 124, 84),
    line('spriteLine1', 'line_short', ENTRY.width - STONE - 36, 120),
  ]),
  panel('card_pink', { name: 'spriteBg', ...TEXT, ...middle }, [
    label('', 'name', 300, { name: 'labelTime', x: 18, y: 12, height: 36, fontSize: 23 }),
    image(picture('lantern'), { ...middle, x: TEXT.width - 16, y: 8, width: 68, height: 68, rotation: 10 }),
  ]),
  group({}, [
    line('spriteLine3', 'line_long', EDGE + 18, 66),
    line('spriteLine4', 'line_long', ENTRY.width - EDGE - 18, 66),
  ]),
  label('', 'body', 300, { name: 'labelDesc', ...middle, x: TEXT.x, y: 116, height: 80, wordWrap: true, fontSize: 21 }),
  hidden(
    label('接下来，\n由你来填补我们的足迹吧！', 'onNight', 336, {
      name: 'labelTip',
      ...middle,
      x: TEXT.x + 8,
      y: 122,
      height: 84,
      wordWrap: true,
      fontSize: 26,
    }),
  ),
  at('spritefootLeft2', picture('shoe'), STONE, 112, 70),
  at('spritefootRight2', picture('shoe'), ENTRY.width - STONE, 112, 70),
]);
