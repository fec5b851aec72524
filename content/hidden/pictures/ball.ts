/*
 * Describes the ballroom: things and two dancing figures in front of a backdrop, and six questions
 * about them. The figures come from skeletons and the rest from named drawings, but both are
 * placed alike and drawn in the order of the list. The questions refer to the things by their
 * keys, from which the areas for the taps are worked out.
 */
import { gala } from '../../art/scenes/gala';
import che from '../../skeletons/spine/q_chewangzi';
import bride from '../../skeletons/spine/q_kecenhunsha';
import { hidden } from '../hidden';
import { someone, thing } from '../placed';

/**
 * The number 5 is skipped: the tiaras have 0 and 1, the roses 2 to 4, and the letter, sixth in
 * line, gets 6 instead of 5. Harp, violin, cake, ballOfGlass and wand follow as 7 to 11. An answer
 * added to an early question shifts all later numbers. The table is listed before the cake and
 * tiaraOnTable, which must be drawn over it. Bunny and pumpkin stand at 398 and 402, below the
 * limit of 396 that holds for answers, so they are only decoration.
 */
export default hidden({
  backdrop: gala,
  things: {
    chandelier: thing('chandelier', [0, -150], { size: 1.35 }),
    harp: thing('harp', [-214, 76], { size: 1.2 }),
    clock: thing('longcaseClock', [214, 60], { theme: 'moon', size: 0.95 }),
    prince: someone(che, [52, 130], { size: 1.15, isMirrored: true }),
    princess: someone(bride, [-50, 136], { size: 1.15 }),
    roseByHarp: thing('rose', [-128, 92], { size: 1.15 }),
    table: thing('table', [190, 226], { theme: 'berry', size: 1.05 }),
    cake: thing('cakeTower', [172, 154], { size: 0.78 }),
    tiaraOnTable: thing('tiara', [248, 156], { size: 0.85 }),
    ballOfGlass: thing('crystalBall', [-216, 218], { size: 0.95 }),
    shoes: thing('balletShoes', [-120, 212]),
    letter: thing('letter', [24, 226], { size: 1.15, turn: -8 }),
    violin: thing('violin', [-36, 310], { size: 1.1 }),
    mouse: thing('mouse', [-134, 340], { theme: 'moon', size: 0.95 }),
    roseOnFloor: thing('rose', [82, 306], { size: 1.15, turn: 20 }),
    wand: thing('wand', [222, 322], { size: 1.05 }),
    tiaraOnFloor: thing('tiara', [-226, 330], { size: 0.95 }),
    roseInFront: thing('rose', [-60, 384], { size: 1.15, turn: -14 }),
    gem: thing('gem', [28, 392], { size: 1.05 }),
    bunny: thing('bunny', [140, 398], { theme: 'berry', size: 0.9 }),
    pumpkin: thing('pumpkin', [232, 402]),
    mirror: thing('mirror', [-337, 240], { theme: 'sun', size: 0.9 }),
    dress: thing('dressForm', [337, 260], { theme: 'moon', size: 0.75 }),
    present: thing('present', [-230, 500], { theme: 'moon', size: 1.1 }),
    balloon: thing('balloon', [-320, -60], { theme: 'moon' }),
    candy: thing('candy', [-140, 500], { size: 1.2 }),
    ribbon: thing('ribbon', [150, 500], { size: 1.2 }),
    gift: thing('present', [238, 502], { theme: 'sun' }),
  },
  questions: [
    ['两顶王冠不见了，帮忙找找！', 'crown', 'tiaraOnTable', 'tiaraOnFloor'],
    ['三枝玫瑰要送给跳舞的人，在哪里？', 'rose', 'roseByHarp', 'roseOnFloor', 'roseInFront'],
    ['舞会的邀请信掉在哪里了？', 'envelope', 'letter'],
    ['没有音乐怎么跳舞？找出两件乐器！', 'musical-note', 'harp', 'violin'],
    ['哪个蛋糕高得像一座塔？', 'birthday-cake', 'cake'],
    ['哪两样东西能变魔法？', 'sparkles', 'ballOfGlass', 'wand'],
  ],
  skips: 5,
});
