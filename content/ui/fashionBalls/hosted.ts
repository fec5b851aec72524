/**
 * What the new-year show and the quiz share: a character who says what comes next, and boxes that wait below the
 * screen.
 */
import {
  called,
  group,
  hidden,
  image,
  label,
  middle,
  panel,
  pictureBox,
  progress,
  ribbon,
  type ViewNode,
} from '../../kit';
import { choice } from '../runway/pieces';

const FIGURE = { width: 216, height: 308 };

/** Code loads the character's picture and writes the title. */
export const titleBox = (words = ''): ViewNode =>
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'imageTitleBox', width: 548, height: 196, x: -274, y: -222 }, [
      pictureBox(FIGURE.width, FIGURE.height, { name: 'spriteRole', x: 2, y: 184 - FIGURE.height }),
      label('', 'name', 300, { name: 'labelTitle', x: 218, y: 26, height: 42, fontSize: 31, color: '#d8508c' }),
      label(words, 'body', 296, { name: 'labelDesc', x: 220, y: 72, height: 100, fontSize: 23, wordWrap: true }),
    ]),
  ]);

interface Choices {
  readonly box: string;
  readonly button: string;
  readonly countDown: string;
  readonly title: string;
  readonly titleName?: string;
  readonly areNew?: boolean;
}
/** Three things to choose from, with a bar that shows the remaining time. */
export const choices = ({ box, button, countDown, title, titleName, areNew }: Choices): ViewNode => {
  const news = areNew
    ? [called('spriteNew', hidden(image('res/ui/pnl_fashion_show3/new.png', { ...middle, x: 132, y: 16 })))]
    : [];
  return group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: box, width: 496, height: 236, x: -248, y: -252 }, [
      progress(400, 'gold', { name: countDown, value: 1, x: 48, y: 12 }),
      ...[1, 2, 3].map((number) => choice(number, 81 + (number - 1) * 167, button, news)),
      ribbon(title, { textName: titleName, width: 380, y: -66 }),
    ]),
  ]);
};
