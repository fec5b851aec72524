/** A line of news about a winner. */
import { asWideAsText, box, label, middleRow, palette, type text } from '../../kit';

const SIZE = { width: 460, height: 30 } as const;

/** A label that is as wide as its text. */
const word = (name: string, style: keyof typeof text, tint?: string) =>
  asWideAsText(label('', style, SIZE.width, { name, height: SIZE.height, fontSize: 19, ...(tint && { color: tint }) }));

export default box(SIZE, [
  middleRow({ gap: 6, x: SIZE.width / 2 }, [
    word('labelLeft', 'note'),
    word('labelMid', 'name'),
    word('labelRight', 'note'),
    word('labelRewardName', 'name', palette.berry),
  ]),
]);
