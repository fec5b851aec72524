/** The card with which a player signs up: her picture, her name, and where she starts. */
import { button, dialog, group, image, label, panel, row, sprite, type ViewNode } from '../../kit';
import { FOLDER } from './pieces';

/**
 * The value starts at 80, just after the caption ends at 74. Two such boxes with a gap of 20 take
 * 400, which fits under the card of 410.
 */
const fact = (caption: string, value: string): ViewNode =>
  panel('well', { width: 190, height: 54 }, [
    label(caption, 'note', 64, { x: 10, y: 12, fontSize: 21 }),
    label(value, 'name', 100, { x: 80, y: 8, height: 38 }),
  ]);

/**
 * The five ranks stand 48 apart but are 50 wide, so neighbours overlap by 2. The last one ends at
 * 150 + 4 * 48 + 50 = 392, inside the card.
 */
export default dialog({
  title: '参赛卡',
  close: 'buttonClose',
  body: [
    panel('card_pink', { width: 410, height: 176 }, [
      sprite(124, 124, { name: 'headPlayer', x: 18, y: 22 }),
      label('名字：', 'name', 240, { name: 'labelName', x: 152, y: 40, height: 44 }),
      group(
        { x: 150, y: 96 },
        [0, 1, 2, 3, 4].map((rank) => image(`${FOLDER}/rank_${rank}.png`, { x: rank * 48, width: 50, height: 50 })),
      ),
    ]),
    row({ gap: 20 }, [fact('等级', '1级'), fact('赛区', '仙境')]),
  ],
  buttons: [button('报 名', { name: 'buttonJoin', size: 'large', width: 240 })],
});
