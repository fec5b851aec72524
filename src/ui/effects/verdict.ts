import { mgrSound } from '../../core/sound/mgrSound';

/** The sounds for right and wrong answers, the same in all games. */
export function playVerdict(isRight: boolean) {
  mgrSound.playSound(isRight ? 'dui' : 'cuo');
}

/** The sounds for a game that is won or lost. */
export function playEnding(isWon: boolean) {
  mgrSound.playSound(isWon ? 'zlvsd_22' : 'zlvsd_23');
}
