/** The owl can't read without its glasses. The mouse has found them in the dark, but it wants cheese first. */
import { night } from '../places';
import { puzzle, trade } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '猫头鹰的眼镜',
    task: '猫头鹰老师的眼镜在谁那里？',
    theme: 'moon',
    backdrop: night,
    ground: 420,
  },
  {
    mushroom: thing('mushroom', [60, 480], { theme: 'candy' }),
    carrot: thing('carrot', [75, 890], { size: 1.6 }),
    bunny: thing('bunnyWantsCarrot', [110, 700], { size: 1.25 }),
    cheese: thing('cheese', [235, 740], { size: 1.5 }),
    mouse: thing('mouseWantsCheese', [430, 630], { size: 1.25 }),
    glasses: thing('glasses', [290, 590], { size: 1.4 }),
    book: thing('greenBook', [500, 885], { size: 1.2 }),
    owl: thing('owlWantsGlasses', [370, 890], { size: 1.4 }),
  },
  trade(['carrot', 'bunny'], ['cheese', 'mouse'], ['glasses', 'owl']),
);
