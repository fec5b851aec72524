/**
 * Draws pictures side by side: `npx tsx content/hidden/look.ts FILE bedroom beach`. "beach:areas" also shows where taps
 * count.
 */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { at, box, clipped, contour, each, moved, toSvg } from '../art/svg';
import { areasOf, FREE, PICTURE, paint } from './hidden';
import { type PictureName, pictures } from './pictures';

/**
 * The first word is always taken as the output file, so picture names count only from the second
 * on. The default applies only when there are no words at all.
 */
const [file = 'hidden.png', ...shown] = process.argv.slice(2);
const { width, height } = PICTURE;
const frame = contour('#ff0060', 3);

const body = shown.map((word, index) => {
  const [name, mode] = word.split(':');
  const picture = pictures[name as PictureName];
  // Blue shows the part that is free on every screen, red the areas. Both are measured from the
  // middle of the picture, which is why the marks are moved by half its size below.
  const marks =
    mode === 'areas'
      ? box(FREE.left, FREE.top, FREE.right - FREE.left, FREE.bottom - FREE.top, 0, { ...frame, stroke: '#3060ff' }) +
        each([...areasOf(picture).values()], (area) =>
          at(
            area.x,
            area.y,
            1,
            area.rotation,
            box(-area.width / 2, -area.height / 2, area.width, area.height, 0, frame),
          ),
        )
      : '';
  const drawing = clipped(box(0, 0, width, height, 0), paint(picture), moved(width / 2, height / 2, marks));
  // Each picture starts its width plus a gap of 12 after the one before; the total width counts
  // the same step.
  return moved(index * (width + 12), 0, drawing);
});
writeFileSync(file, (await renderAsync(toSvg(shown.length * (width + 12), height, body.join('')))).asPng());
