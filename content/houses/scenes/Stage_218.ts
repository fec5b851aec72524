/** A submarine without its propeller, its periscope and a window. */
import { seabed } from '../places';
import { assemble, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '潜水艇出发',
    task: '装好零件，潜水艇就出发啦！',
    theme: 'peach',
    backdrop: seabed,
    ground: 420,
  },
  {
    submarine: thing('submarineHull', [285, 560], { size: 1.25 }),
    port: thing('submarinePort', [110, 720], { size: 1.25 }),
    scope: thing('submarineScope', [280, 740], { size: 1.25 }),
    screw: thing('submarineScrew', [450, 730], { size: 1.25 }),
    turtle: thing('turtle', [140, 870], { size: 1.2 }),
    crab: thing('mermaidCrab', [420, 880]),
  },
  assemble('submarine', { screw: 'screw', scope: 'scope', port: 'port' }),
);
