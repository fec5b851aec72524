/*
 * Describes the bedroom: furniture and toys in front of a drawn room, and four questions about
 * them. Large pieces are listed before the small things that lie on them, because later entries
 * cover earlier ones. Most of the things are never asked for and only make the search harder.
 */
import { room } from '../../houses/rooms';
import { hidden, PICTURE } from '../hidden';
import { thing } from '../placed';

/**
 * The bed comes before the bear, the nightstand before the clock and the chest before the phone;
 * turned round, the furniture would hide the answers. The areas follow the questions and not this
 * list: bear 0, clock 1, phone 2, wool 3, then blueBook 4, greenBook 5 and orangeBook 6, although
 * orangeBook is drawn before the other two.
 */
export default hidden({
  // The first call picks the look of the room and returns the function that draws it at a given
  // size.
  backdrop: () => room('moon', 'stars')(PICTURE.width, PICTURE.height, 640),
  things: {
    window: thing('bayWindow', [10, -66], { size: 1.25 }),
    lights: thing('fairyLights', [10, -208], { size: 1.15, theme: 'moon' }),
    plantLeft: thing('plant', [-337, 90], { theme: 'meadow', size: 0.9 }),
    cupboard: thing('cupboard', [-202, 56], { size: 1.12 }),
    vanity: thing('vanity', [200, 56], { size: 1.02 }),
    orangeBook: thing('orangeBook', [8, -62], { size: 1.1, turn: -8 }),
    blueBook: thing('blueBook', [-226, -172], { size: 1.1, turn: 6 }),
    hat: thing('strawHat', [-160, -172]),
    rug: thing('rug', [40, 356], { size: 2 }),
    bed: thing('bed', [-80, 214], { size: 1.5, theme: 'sea' }),
    bear: thing('sleepyBear', [-168, 136], { size: 0.95 }),
    nightstand: thing('stool', [150, 178], { size: 1.2, theme: 'moon' }),
    clock: thing('clock', [150, 108], { size: 0.85, theme: 'berry' }),
    lamp: thing('lamp', [246, 190], { theme: 'sun' }),
    horse: thing('rockingHorse', [200, 618], { theme: 'sea', size: 0.75 }),
    chest: thing('chest', [-206, 338], { size: 1.1, theme: 'sun' }),
    phone: thing('phone', [-206, 232], { theme: 'meadow' }),
    teddy: thing('teddy', [-108, 352], { theme: 'berry', size: 1.05 }),
    greenBook: thing('greenBook', [-22, 300], { size: 1.15, turn: 12 }),
    wool: thing('wool', [64, 352], { size: 1.15 }),
    kitten: thing('kitten', [168, 376], { size: 1.05 }),
    socks: thing('socks', [236, 300]),
    shoes: thing('balletShoes', [70, 268]),
    ball: thing('ball', [-262, 404]),
    drum: thing('drum', [-160, 490], { theme: 'sea' }),
    present: thing('present', [336, 300], { theme: 'moon' }),
    dollsHouse: thing('dollsHouse', [-336, 490], { theme: 'sun', size: 0.55 }),
    cushion: thing('heartChild', [160, 490], { size: 1.3 }),
  },
  questions: [
    ['谁还在床上呼呼睡懒觉？', 'zzz', 'bear'],
    ['哪两样东西会“叮铃铃”地响？', 'bell', 'clock', 'phone'],
    ['小猫的毛线球滚到哪里了？', 'yarn', 'wool'],
    ['三本书没有放好，它们在哪里？', 'open-book', 'blueBook', 'greenBook', 'orangeBook'],
  ],
});
