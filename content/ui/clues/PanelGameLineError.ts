/** Shows which thing belongs to whom. */
import { button, panel, paper, ribbon } from '../../kit';
import { child, thingIn } from './pieces';

const WIDTH = 530;
const MIDDLE = WIDTH / 2;

export default paper({ width: WIDTH, height: 550 }, [
  ribbon('答错啦，根据答案找线索吧', { width: 500, y: -30 }),
  ...[1, 2, 3].flatMap((place) => {
    // Place 2 is in the middle: the three are at 101, 265 and 429, which leaves 14 between
    // children 150 wide. The thing at 354 is in the middle of its card, 296 + 58.
    const x = MIDDLE + (place - 2) * 164;
    return [
      child(`imageRole${place}`, x, 178),
      panel('card', { width: 116, height: 116, x: x - 58, y: 296 }),
      thingIn(`imageCell${place}`, x, 354),
    ];
  }),
  button('继 续', { name: 'buttonSure', size: 'large', width: 220, x: MIDDLE, y: 480 }),
]);
