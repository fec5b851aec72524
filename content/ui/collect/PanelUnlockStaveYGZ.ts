/** The staff behind three flowers. */
import { button, label, priced } from '../../kit';
import { choice, condition, sealPage, WORDS } from './staffSeal';

/**
 * The condition's text starts empty and has a name, because it is set from outside. One offer
 * breaks a single seal, so the row may be needed several times before buttonGet, which stands
 * apart from it.
 */
export default sealPage({
  title: '瑶公主法杖',
  place: 'garden',
  inside: [
    condition({
      chip: 'ygz_staves_chip',
      game: 'phone',
      words: label('', 'body', WORDS.width, { ...WORDS, name: 'labelStageName', wordWrap: true, fontSize: 21 }),
    }),
    choice('layoutUnlock', [
      priced('破除1次封印', 150, { name: 'buttonBuyUnlock', width: 260 }),
      button('免费', { name: 'buttonAdvUnlock', sign: 'video', width: 170 }),
    ]),
    button('立即召唤', { name: 'buttonGet', size: 'large', width: 260, y: -112 }),
  ],
});
