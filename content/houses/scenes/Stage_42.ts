/** Baby animals have lost their mothers, who look just like them. */
import { sunDunes } from '../kingdoms';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '宝宝找妈妈',
    task: '宝宝走散了，谁是谁的妈妈？',
    theme: 'sun',
    backdrop: sunDunes,
    ground: 380,
  },
  {
    elephant: thing('motherElephant', [100, 540]),
    lion: thing('motherLion', [455, 540]),
    fox: thing('motherFox', [278, 620]),
    smallFox: thing('fox', [455, 820], { theme: 'candy' }),
    smallLion: thing('lion', [100, 820], { theme: 'candy' }),
    smallElephant: thing('elephant', [278, 840], { theme: 'candy' }),
  },
  give({ smallFox: 'fox', smallElephant: 'elephant', smallLion: 'lion' }),
);
