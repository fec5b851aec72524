/** The ad's picture, its text and its button. The channel decides which further areas can be tapped. */
import { box, button, image, label, middle, panel, paper, tappable } from '../../kit';

const width = 500;
const height = 600;
const iconWidth = 440;
const iconHeight = 250;

export default paper({ width, height, close: 'buttonClose' }, [
  panel('well', { x: 24, y: 26, width: width - 48, height: iconHeight + 20 }),
  image('', { name: 'icon', width: iconWidth, height: iconHeight, x: width / 2, y: 36 + iconHeight / 2, ...middle }),
  label('广告', 'note', 60, { x: 30, y: 304, align: 'left' }),
  label('', 'note', 260, { name: 'labelAdSource', x: width - 290, y: 304, align: 'right' }),
  label('', 'name', 430, { name: 'title', x: 35, y: 334 }),
  label('', 'body', 430, { name: 'desc', x: 35, y: 374, wordWrap: true, height: 100, fontSize: 22 }),
  tappable(box({ name: 'buttonPnlBig', width, height: height - 20, ...middle, x: width / 2, y: height / 2 })),
  tappable(box({ name: 'buttonPnlSmall', width: 440, height: 150, ...middle, x: width / 2, y: 400 })),
  button('点击下载', { name: 'buttonClick', textName: 'textBtn', tone: 'gold', width: 280, x: width / 2, y: 528 }),
]);
