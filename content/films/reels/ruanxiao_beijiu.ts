/** The round mirror opens, and the girl steps out of it. Then she waits for the contract. */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { after, doll, film, lotus, prop, shot } from '../language';
import { IN_ROUND_MIRROR } from '../things/magicMirror';
import { moonMirror } from '../things/seals';

const cues = FILM_CUES.ruanxiao_beijiu;
const her = doll(cues.figures[0], 'mint', { at: IN_ROUND_MIRROR });
const mirror = moonMirror();
const flower = prop('flower', lotus('pink'), { at: [0, -0.12, 0.7], size: 0.9 });

export default film(cues, undefined, 170, [
  shot(0, 'panel', mirror, her.does('dream', 'asleep'), mirror.magic('burst'), mirror.magic('sparkle'),
    after(20, her.looks('amazed'))),
  shot(34, 'panel', her, her.does('float', 'joy'), her.glides([0, 0.04, 0.7], 36), her.spins(1, 40), her.magic('ribbon'),
    flower.appears(), after(38, her.does('curtsy', 'laugh')), after(40, her.magic('petals'))),
  shot(90, 'panel', her, her.does('welcome', 'smile'), her.magic('sparkle'), mirror.magic('sparkle')),
]);
