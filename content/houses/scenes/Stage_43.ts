/** The monkey cook wants the sandwich exactly as on the menu, from bottom to top. */
import { street } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '照着菜单做汉堡',
    task: '看菜单，从最下面一层做起！',
    icon: 'menu',
    theme: 'peach',
    backdrop: street,
    ground: 400,
  },
  {
    menu: thing('menuBoard', [145, 560], { size: 1.15, theme: 'berry' }),
    monkey: thing('monkey', [430, 480], { size: 1.2 }),
    plate: thing('sandwichPlate', [410, 600], { size: 1.1 }),
    tomato: thing('tomatoSlice', [110, 700], { size: 1.15 }),
    roof: thing('breadRoof', [290, 770], { size: 1.15 }),
    salad: thing('saladSlice', [460, 730], { size: 1.15 }),
    bread: thing('breadSlice', [110, 840], { size: 1.15 }),
    cheese: thing('cheeseSlice', [450, 850], { size: 1.15 }),
  },
  order('plate', ['bread', 'cheese', 'tomato', 'salad', 'roof']),
);
