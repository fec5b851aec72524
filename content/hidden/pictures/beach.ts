/*
 * Describes the beach: a backdrop, the things on it from the whale at the horizon to the front,
 * and five questions. A key is only the name by which a question finds its answer; what is drawn
 * depends on the first argument, so treasure is a sandHeap and snailShell a seaShell. Taps,
 * answers and picture all follow from the same entries, so moving a thing here moves its area too.
 */
import { beach } from '../../houses/places';
import { hidden, PICTURE } from '../hidden';
import { thing } from '../placed';

/**
 * The stool is listed before the cone, which therefore appears on top of it. The conch has its
 * foot at 390, only 6 above the lower limit of 396 for answers, so it can hardly go lower. The
 * areas are crab 0, the shells 1 to 3, duck 4, swimRing 5, cone 6 and treasure 7.
 */
export default hidden({
  // Wrapped in a function because the scene needs the size of the picture, while a backdrop is
  // called without arguments, and only for painting.
  backdrop: () => beach(PICTURE.width, PICTURE.height, 560),
  things: {
    whale: thing('whale', [-46, -72], { size: 0.95 }),
    boat: thing('sailBoat', [90, -72], { size: 0.9 }),
    palm: thing('palmTree', [-222, 66], { theme: 'meadow', size: 1.35 }),
    parasol: thing('parasol', [196, 118], { theme: 'berry', size: 1.25 }),
    lounger: thing('lounger', [196, 140], { theme: 'sea', size: 1.05 }),
    shellByPalm: thing('shell', [-128, 92], { size: 1.1 }),
    castle: thing('sandCastle', [-26, 204], { size: 1.25 }),
    duck: thing('duckRing', [-206, 232], { theme: 'sun', size: 1.02 }),
    stool: thing('stool', [132, 128], { theme: 'meadow', size: 0.9 }),
    cone: thing('iceCream', [132, 82], { size: 1.1 }),
    snailShell: thing('seaShell', [158, 224], { size: 1.15 }),
    bucket: thing('bucket', [234, 234], { size: 1.1 }),
    crab: thing('crab', [52, 300], { size: 0.95 }),
    treasure: thing('sandHeap', [-108, 328], { size: 0.95 }),
    ball: thing('beachBall', [150, 326], { theme: 'sea', size: 0.85 }),
    swimRing: thing('swimRing', [214, 386], { size: 0.98 }),
    conch: thing('conch', [-220, 390], { size: 0.85 }),
    star: thing('starfishClip', [-20, 388], { size: 1.1 }),
    melon: thing('melon', [84, 392], { size: 1.1 }),
    seal: thing('penguin', [-336, 360], { size: 0.9 }),
    hat: thing('strawHat', [336, 260], { size: 0.95 }),
    hammock: thing('hammock', [-190, 500], { theme: 'sea', size: 0.66 }),
    pineapple: thing('pineapple', [336, 490], { size: 1.2 }),
    sunglasses: thing('glasses', [150, 478], { size: 1.2 }),
    camera: thing('camera', [238, 496], { size: 1.1 }),
    kite: thing('kite', [-30, -206], { size: 1.1 }),
    towel: thing('beachBag', [190, 612], { theme: 'moon', size: 0.62 }),
    airBalloon: thing('hotAirBalloon', [214, -150], { size: 0.55 }),
  },
  questions: [
    ['谁走路总是横着走？', 'left-right-arrow', 'crab'],
    ['沙滩上有三个大贝壳，在哪里？', 'spiral-shell', 'shellByPalm', 'snailShell', 'conch'],
    ['和大人下水，要带哪两个游泳圈？', 'ring-buoy', 'duck', 'swimRing'],
    ['哪样点心不快点吃就会化掉？', 'ice', 'cone'],
    ['小海盗的宝藏埋在哪里？', 'pirate-flag', 'treasure'],
  ],
});
