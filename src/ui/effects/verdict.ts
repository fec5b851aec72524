import { mgrSound } from '../../core/sound/mgrSound';

/** An answer sounds right or wrong in the same way in all games. */
export function playVerdict(isRight: boolean) {
  mgrSound.playSound(isRight ? 'dui' : 'cuo');
}
