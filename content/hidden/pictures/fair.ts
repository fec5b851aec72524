/*
 * Describes the fair: rides, stalls, animals and one figure from a skeleton in front of a
 * backdrop, with five questions. Where the same drawing appears several times, as with balloons,
 * tickets and lollipops, each copy has its own key and all of them are answers to one question.
 * The number of answers also chooses the sign, so three balloons need the image balloon_3.png.
 */
import { fair } from '../../houses/places';
import kecen from '../../skeletons/spine/q_kecen';
import { hidden, PICTURE } from '../hidden';
import { someone, thing } from '../placed';

/**
 * In the second question the first popcorn is the sign and the other the key of the thing; only
 * the position tells them apart. The areas are the balloons 0 to 2, popcorn 3, the tickets 4 and
 * 5, the lollipops 6 and 7, trophy 8 and medal 9. A turned thing leans around its foot, and its
 * area follows: ticketOnPath with a turn of -14 has its middle about 0.12 of its height to the
 * left of its foot and 0.49 above it.
 */
export default hidden({
  backdrop: () => fair(PICTURE.width, PICTURE.height, 570),
  things: {
    balloonHigh: thing('balloon', [-236, -146], { theme: 'sea', turn: -8 }),
    balloonMiddle: thing('balloon', [52, -128], { theme: 'sun', turn: 6 }),
    carousel: thing('carousel', [-166, 92], { size: 1.08 }),
    cart: thing('iceCart', [190, 84], { theme: 'sea' }),
    balloonLow: thing('balloon', [20, 62], { theme: 'berry', turn: 4 }),
    theatre: thing('puppetTheatre', [-186, 276], { theme: 'moon', size: 0.82 }),
    fox: thing('fox', [-186, 232], { theme: 'sea', size: 0.72 }),
    trophy: thing('trophy', [242, 176], { size: 1.05 }),
    girl: someone(kecen, [76, 238]),
    popcorn: thing('popcorn', [146, 196], { size: 1.1 }),
    lollipopByStage: thing('lollipop', [-62, 158], { size: 1.15 }),
    train: thing('toyTrain', [180, 312], { theme: 'berry', size: 0.95 }),
    ticketOnPath: thing('ticket', [-34, 316], { size: 1.2, turn: -14 }),
    medal: thing('medal', [-232, 380], { size: 1.1 }),
    lion: thing('lion', [-128, 392], { theme: 'berry', size: 0.95 }),
    lollipopInGrass: thing('lollipop', [46, 388], { size: 1.15, turn: 12 }),
    drum: thing('drum', [-36, 400], { theme: 'sea', size: 0.85 }),
    ticketByTrain: thing('ticket', [234, 386], { size: 1.2, turn: 10 }),
    pizza: thing('pizza', [136, 390], { size: 1.1 }),
    slide: thing('rainbowSlide', [-190, 616], { size: 0.5 }),
    cotton: thing('cottonCandy', [337, 250], { theme: 'moon', size: 0.66 }),
    horse: thing('rockingHorse', [337, 490], { theme: 'sun', size: 0.62 }),
    monkey: thing('monkey', [200, 500], { size: 1.1 }),
    present: thing('present', [-220, 500], { theme: 'sea', size: 1.1 }),
    pinwheel: thing('pinwheel', [-337, 330], { size: 0.72 }),
    hat: thing('partyHat', [-142, 500], { size: 1.2 }),
    yoyo: thing('yoyo', [-337, 490], { size: 1.2 }),
  },
  questions: [
    ['三个气球飞走啦，快找到它们！', 'balloon', 'balloonHigh', 'balloonMiddle', 'balloonLow'],
    ['香喷喷的爆米花在哪里？', 'popcorn', 'popcorn'],
    ['要坐旋转木马，两张门票掉在哪里了？', 'ticket', 'ticketOnPath', 'ticketByTrain'],
    ['两支棒棒糖插在哪里？', 'lollipop', 'lollipopByStage', 'lollipopInGrass'],
    ['比赛赢了！哪两样是颁给冠军的？', '1st-place-medal', 'trophy', 'medal'],
  ],
});
