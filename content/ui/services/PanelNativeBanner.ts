/** The native banner is a strip at the bottom edge of the screen. */
import { box, buttonFace, image, label, middle, panel, roundButton, screen, tappable } from '../../kit';

const height = 112;
const { width } = screen;

export default box({ width, height, touchThrough: true }, [
  tappable(
    panel('row', { name: 'buttonBg', width, height, ...middle, x: width / 2, y: height / 2 }, [
      image('', { name: 'icon', x: 56, y: 56, width: 84, height: 84, ...middle }),
      label('', 'name', 240, { name: 'title', x: 110, y: 12, align: 'left', fontSize: 22 }),
      label('', 'note', 240, { name: 'desc', x: 110, y: 44, align: 'left' }),
      label('广告', 'note', 44, { x: 110, y: 72, align: 'left' }),
      label('', 'note', 196, { name: 'labelAdSource', x: 154, y: 72, align: 'left' }),
      buttonFace('查看广告', { tone: 'gold', size: 'small', width: 140, x: width - 140, y: height / 2 }),
    ]),
  ),
  roundButton('close', { name: 'buttonClose', x: width - 32, y: 20 }),
]);
