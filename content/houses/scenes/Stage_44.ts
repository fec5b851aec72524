/** What is for sunny days, and what is for rain? */
import { puzzle, sort } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '晴天和雨天',
    task: '晴天用的给太阳，雨天给小云！',
    icon: 'umbrella',
    theme: 'sea',
    backdrop: room('sea', 'stars'),
    ground: 560,
  },
  {
    sunny: thing('sunnyShelf', [142, 470], { size: 1.05 }),
    rainy: thing('rainyShelf', [413, 470], { size: 1.05 }),
    umbrella: thing('umbrella', [90, 680], { size: 1.5 }),
    hat: thing('strawHat', [275, 680], { size: 1.3 }),
    boots: thing('rainBoots', [465, 690], { size: 1.2 }),
    coat: thing('rainCoat', [95, 850], { size: 1.2 }),
    glasses: thing('glasses', [280, 830], { size: 1.3, theme: 'candy' }),
    ice: thing('iceCream', [455, 850], { size: 1.5 }),
  },
  sort({ sunny: ['hat', 'glasses', 'ice'], rainy: ['umbrella', 'boots', 'coat'] }),
);
