import { classroom } from '../../art/scenes/places';
import ningheng from '../../skeletons/spine/q_ningheng';
import { hidden } from '../hidden';
import { someone, thing } from '../placed';

export default hidden({
  backdrop: classroom,
  things: {
    teacher: someone(ningheng, [26, 84], { size: 1.1 }),
    bookcase: thing('bookcase', [-224, 96], { theme: 'sun', size: 1.1 }),
    globe: thing('starGlobe', [-224, -98], { theme: 'sea', size: 0.8 }),
    clock: thing('clockOfThree', [238, -130], { size: 0.9 }),
    guitar: thing('guitar', [224, 74], { size: 1.35 }),
    cat: thing('sleepyCat', [-128, 176], { theme: 'sun', size: 1.1 }),
    owl: thing('owl', [138, 176], { size: 1.1 }),
    deskLeft: thing('table', [-128, 232], { theme: 'meadow', size: 1.1 }),
    deskRight: thing('table', [138, 232], { theme: 'sea', size: 1.1 }),
    magnifier: thing('magnifier', [194, 146], { size: 0.95 }),
    pencilOnDesk: thing('pencil', [-36, 156], { size: 1.05, turn: -10 }),
    book: thing('blueBook', [84, 148]),
    bag: thing('backpack', [20, 262], { size: 1.15 }),
    xylophone: thing('xylophone', [-204, 318]),
    palette: thing('palette', [98, 330], { size: 1.15 }),
    drum: thing('drum', [216, 348], { theme: 'berry' }),
    pencilOnFloor: thing('pencil', [-70, 336], { size: 1.1, turn: 30 }),
    ball: thing('ball', [30, 388], { theme: 'sun', size: 1.1 }),
    robot: thing('robot', [-150, 402]),
    scissors: thing('scissors', [130, 410]),
    apple: thing('apple', [-206, 150], { size: 0.95 }),
    rocket: thing('rocket', [336, 330]),
    plant: thing('plant', [-337, 280], { theme: 'berry', size: 0.9 }),
    train: thing('toyTrain', [-194, 500], { size: 0.72 }),
    map: thing('map', [150, 496], { size: 1.2 }),
    trophy: thing('trophy', [238, 500], { size: 1.2 }),
    blocks: thing('dice', [320, 450], { size: 1.2 }),
  },
  questions: [
    ['谁上课偷偷睡着啦？', 'zzz', 'cat'],
    ['什么能让小蚂蚁看起来变大？', 'ant', 'magnifier'],
    ['两支铅笔躲起来了，在哪里？', 'pencil', 'pencilOnDesk', 'pencilOnFloor'],
    ['音乐课来啦！哪三样可以演奏？', 'musical-note', 'guitar', 'xylophone', 'drum'],
    ['想画彩虹，调色盘在哪里？', 'rainbow', 'palette'],
  ],
});
