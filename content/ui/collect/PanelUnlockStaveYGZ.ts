/** The staff behind three flowers. */
import { button, label } from '../../kit';
import { choice, condition, sealPage, WORDS } from './staffSeal';

export default sealPage({
  title: '瑶公主法杖',
  place: 'garden',
  inside: [
    condition({
      chip: 'ygz_staves_chip',
      game: 'phone',
      words: label('', 'body', WORDS.width, {
        ...WORDS,
        name: 'labelStageName',
        wordWrap: true,
        fontSize: 21,
        align: 'left',
      }),
    }),
    choice('layoutUnlock', [
      button('150 破除1次封印', { name: 'buttonBuyUnlock', tone: 'mint', cost: 'diamond', width: 280 }),
      button('免费', { name: 'buttonAdvUnlock', tone: 'gold', sign: 'video', width: 170 }),
    ]),
    button('立即召唤', { name: 'buttonGet', size: 'large', width: 260, y: -112 }),
  ],
});
