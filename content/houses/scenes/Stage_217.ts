/** The crab's pearl is in one of the shells. */
import { opens, reveals, sound } from '../deeds';
import { seabed } from '../places';
import { find, give, puzzle } from '../recipes';
import { inside, thing } from '../scene';

const surprise = (name: string) => [opens, sound('fx_vanish'), reveals(name)];

export default puzzle(
  {
    name: '珍珠在哪里',
    task: '帮小螃蟹找回它的珍珠！',
    theme: 'peach',
    backdrop: seabed,
    ground: 420,
  },
  {
    pinkShell: thing('clam', [120, 560], { theme: 'candy', size: 1.25, tap: surprise('sock') }),
    violetShell: thing('clam', [430, 580], { theme: 'moon', size: 1.25 }),
    blueShell: thing('clam', [280, 700], { theme: 'sea', size: 1.25, tap: surprise('candy') }),
    sock: thing('socks', inside('pinkShell', 'inside'), { isUnseen: true }),
    candy: thing('candy', inside('blueShell', 'inside'), { isUnseen: true }),
    pearl: thing('pearlBall', inside('violetShell', 'inside')),
    crab: thing('mermaidCrab', [290, 870], { size: 1.35 }),
  },
  find('violetShell', 'pearl'),
  give({ pearl: 'crab' }),
);
