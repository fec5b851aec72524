import { mgrSound } from '../../core/sound/mgrSound';

/** The sounds for right and wrong answers, the same in all games. */
export function playVerdict(isRight: boolean) {
  mgrSound.playSound(isRight ? 'dui' : 'cuo');
}
