/** The probability of each prize. Code copies a line for each of them. */
import { box, button, dialog, hidden, label, panel, withScript } from '../../kit';

const ROWS = 12;
const LINE = 34;
const WELL = { width: 440, height: ROWS * LINE + 24 };

const column = (name: string, width: number, x: number) =>
  withScript(box({ name, width, height: ROWS * LINE, x, y: 12 }), 'UIHVLayout', { horizon: false, align: 'head' });
const template = (name: string, width: number, align: 'left' | 'right') =>
  hidden(label('', 'body', width, { name, height: LINE, fontSize: 22, align }));

export default dialog({
  title: '概率说明',
  width: 500,
  body: [
    panel('well', WELL, [
      column('layoutName', 250, 24),
      column('layoutRate', 130, 286),
      template('templateName', 250, 'left'),
      template('templateRate', 130, 'right'),
    ]),
  ],
  buttons: [button('确认', { name: 'buttonClose' })],
});
