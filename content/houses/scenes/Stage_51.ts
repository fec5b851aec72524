/** The lion's crown is gone. The magnifying glass shows tracks in the dust, which lead to the key of the trunk. */
import { theatre } from '../places';
import { give, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '消失的皇冠',
    task: '皇冠不见了！用放大镜找线索吧。',
    theme: 'candy',
    backdrop: theatre,
    ground: 420,
  },
  {
    drum: thing('drum', [70, 470], { theme: 'moon' }),
    ball: thing('ball', [480, 440], { theme: 'sun' }),
    tracks: thing('tracks', [150, 590], { size: 1.25 }),
    key: thing('oldKey', [250, 690], { size: 1.5 }),
    trunk: thing('chest', [420, 610], { size: 1.3, theme: 'berry' }),
    crown: thing('tiara', inside('trunk', 'inside'), { size: 1.2 }),
    magnifier: thing('magnifier', [440, 840], { size: 1.6 }),
    lion: thing('lionWantsCrown', [150, 880], { size: 1.35 }),
  },
  work('magnifier', 'tracks', 'key'),
  work('key', 'trunk', 'crown'),
  give({ crown: 'lion' }),
);
