/** The runway of the fashion duel: a gala evening in pink and violet. */
import { catwalk } from './shows/catwalk';
import { heartScreen } from './shows/hall';

export default catwalk('fashion_show_stage', {
  air: ['#6b55c8', '#c78ae6', '#9a6fd6'],
  lights: ['#ffd9f0', '#ffe9b0', '#c9f0ff', '#ffb3dc'],
  curtain: ['#ff9fd0', '#d85fa8'],
  beams: ['#fff0c0', '#ffc4ec', '#c9e8ff'],
  carpet: { middle: '#ffe2f1', edge: '#ff94c6', pattern: '#ffb4d8' },
  flowers: ['pink', 'lilac', 'gold', 'rose'],
  screen: heartScreen(['#a880f0', '#ff9fd2', '#ff6fae']),
});
