/** The star of the show has lost her star. The player gets it back by swapping things. */
import { night } from '../places';
import { puzzle, trade } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '星星回来了',
    task: '实现大家的愿望，找回星星！',
    theme: 'moon',
    backdrop: night,
    ground: 420,
  },
  {
    tree: thing('tree', [80, 460]),
    banana: thing('banana', [80, 870], { size: 1.6 }),
    monkey: thing('monkeyWantsBanana', [115, 700], { size: 1.3 }),
    lantern: thing('paperLantern', [240, 740], { size: 1.4 }),
    owl: thing('owlWantsLantern', [430, 610], { size: 1.3 }),
    star: thing('glowingStar', [300, 580], { size: 1.5 }),
    unicorn: thing('unicornWantsStar', [380, 885], { size: 1.35 }),
  },
  trade(['banana', 'monkey'], ['lantern', 'owl'], ['star', 'unicorn']),
);
