/** The actors of the shadow play have lost their screens. */
import { theatre } from '../places';
import { give, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '影子戏开场',
    task: '谁该站到哪个影子前面呢？',
    theme: 'berry',
    backdrop: theatre,
    ground: 400,
  },
  {
    owlScreen: thing('owlScreen', [160, 400], { size: 1.05 }),
    bunnyScreen: thing('bunnyScreen', [395, 400], { size: 1.05 }),
    kittenScreen: thing('kittenScreen', [160, 620], { size: 1.05 }),
    elephantScreen: thing('elephantScreen', [395, 620], { size: 1.05 }),
    elephant: thing('elephant', [80, 820]),
    bunny: thing('bunny', [215, 835]),
    kitten: thing('kitten', [345, 820]),
    owl: thing('owl', [475, 835]),
  },
  give({ owl: 'owlScreen', bunny: 'bunnyScreen', kitten: 'kittenScreen', elephant: 'elephantScreen' }),
);
