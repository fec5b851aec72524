/** The girl with the broken book. Her bubble grows out of its tail. */
import { button, label, otherGamesPlace, panel, plate, priced, roundButton } from '../../kit';
import { choice, condition, sealPage, WORDS } from './staffSeal';

/**
 * With anchorY 1, the y of the bubble is its bottom edge: it reaches from -772 to -640 and grows
 * upwards. The text ends at 10 + 92 = 102, which leaves the lowest 30 free for the tail.
 */
const BUBBLE = { width: 236, height: 132 };

/**
 * The text of the condition is fixed here and needs no name, while the bubble, the tips and the
 * row of offers have names by which they can be shown or hidden.
 */
export default sealPage({
  title: '修复霭霖之书',
  place: 'reading',
  corner: [roundButton('sound', { name: 'buttonCinema', x: 48, y: 136 }), otherGamesPlace({ y: 260 })],
  inside: [
    plate('pill', '修复4片碎片，才能获取霭霖之书', 500, 44, { name: 'nodeTips', x: -250, y: -258, fontSize: 22 }),
    condition({
      chip: 'alzs_chip',
      game: 'nails',
      words: label('完成互动美甲，获取碎片修复霭霖之书！', 'body', WORDS.width, {
        ...WORDS,
        wordWrap: true,
        fontSize: 20,
      }),
    }),
    choice('layoutGet', [
      priced('立即领取', 150, { name: 'buttonBuyGet', width: 230 }),
      button('免费领取', { name: 'buttonAdvGet', sign: 'video', width: 230 }),
    ]),
    panel('bubble', { name: 'nodeBubble', ...BUBBLE, anchorY: 1, x: 40, y: -640 }, [
      label('谢谢你帮我修复\n霭霖之书，\n我把它送给你吧！', 'body', 210, {
        x: 13,
        y: 10,
        height: 92,
        fontSize: 21,
        wordWrap: true,
      }),
    ]),
  ],
});
