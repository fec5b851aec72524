/*
 * Describes the bakery as data: a backdrop, things with their places, and five questions that name
 * some of these things as answers. Places are measured from the middle of the picture to the foot
 * of a thing, with y growing downwards. The order of the things is the order of drawing, while the
 * order of the questions decides the numbers of the areas.
 */
import { bakery } from '../../art/scenes/places';
import { hidden } from '../hidden';
import { thing } from '../placed';

/**
 * The table comes after the baker and before cake, doughnut, fruit and juice, so it hides part of
 * him and they stand in front of it. The areas are numbered mouse 0, doughnut 1, the eggs 2 to 4,
 * milk 5, juice 6 and cuckoo 7. All three eggs are answers; a fourth would have to join them, or a
 * tap on it would not count. Crate, lemon or butter lie outside the part that every screen shows,
 * so no question may ask for them.
 */
export default hidden({
  backdrop: bakery,
  things: {
    cuckoo: thing('cuckooClock', [212, 40], { theme: 'sun', size: 0.95 }),
    board: thing('menuBoard', [-200, 36], { theme: 'meadow', size: 0.62 }),
    fridge: thing('fridge', [-218, 244], { theme: 'sea', size: 1.08 }),
    milk: thing('milk', [-240, 40], { size: 1.1 }),
    oven: thing('oven', [212, 250], { theme: 'berry', size: 1.12 }),
    bread: thing('bread', [178, 98], { size: 1.1 }),
    eggOnOven: thing('egg', [248, 98], { size: 1.05 }),
    baker: thing('bear', [-10, 190], { theme: 'berry', size: 1.45 }),
    table: thing('table', [0, 296], { theme: 'peach', size: 1.7 }),
    cake: thing('cake', [-98, 172]),
    doughnut: thing('doughnut', [-18, 176], { size: 1.15 }),
    fruit: thing('fruitBowl', [58, 172], { theme: 'sea', size: 0.9 }),
    juice: thing('juice', [124, 172], { theme: 'sun' }),
    basket: thing('appleBasket', [-206, 350], { size: 0.8 }),
    cheese: thing('cheese', [-56, 376], { size: 1.1 }),
    mouse: thing('mouse', [-126, 386], { size: 0.9 }),
    eggOnFloor: thing('egg', [24, 348], { size: 1.05, turn: 70 }),
    honey: thing('honey', [94, 386], { size: 1.1 }),
    eggByOven: thing('egg', [176, 316], { size: 1.05, turn: -14 }),
    croissant: thing('croissant', [244, 374], { size: 1.2 }),
    crate: thing('crate', [336, 400], { theme: 'sun', size: 0.7 }),
    cupcake: thing('cupcake', [336, 336], { theme: 'moon', size: 1.2 }),
    lemon: thing('lemon', [-330, 420], { size: 1.1 }),
    broom: thing('broom', [190, 492], { theme: 'moon', size: 0.85 }),
    cookie: thing('cookie', [336, 490], { size: 1.1 }),
    strawberry: thing('strawberry', [-180, 470], { size: 1.1 }),
    tower: thing('birthdayCake', [-200, 618], { size: 0.48 }),
    butter: thing('butter', [-336, 490], { size: 1.2 }),
  },
  questions: [
    ['谁闻到奶酪的香味，偷偷溜进来了？', 'cheese-wedge', 'mouse'],
    ['哪个点心中间有个圆圆的洞？', 'hollow-red-circle', 'doughnut'],
    ['三个鸡蛋都滚走啦，快找到它们！', 'egg', 'eggOnOven', 'eggOnFloor', 'eggByOven'],
    ['口渴了，哪两样可以喝？', 'cup-with-straw', 'milk', 'juice'],
    ['谁会“布谷布谷”地报时？', 'bird', 'cuckoo'],
  ],
});
