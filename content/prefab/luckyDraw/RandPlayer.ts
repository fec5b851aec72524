/** A line of news about a winner. */
import { asWideAsText, box, type Extra, label, middleRow, palette } from '../../kit';

const SIZE = { width: 460, height: 30 };

/** A label that is as wide as its text. */
const word = (name: string, style: 'note' | 'name', extra: Extra = {}) =>
  asWideAsText(label('', style, SIZE.width, { name, height: SIZE.height, fontSize: 19, ...extra }));

export default box(SIZE, [
  middleRow({ gap: 6, x: SIZE.width / 2 }, [
    word('labelLeft', 'note'),
    word('labelMid', 'name'),
    word('labelRight', 'note'),
    word('labelRewardName', 'name', { color: palette.berry }),
  ]),
]);
