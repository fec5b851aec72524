/** Above the clouds she plays the harp. Her last note, a tap, calls a whole flock of white birds. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { craneRing } from '../things/crane';
import { harp } from '../things/harp';
import { trinket, trinketRing } from '../things/small';

const cues = FILM_CUES.shengshaogongzhuqy;
const her = doll(cues.figures[0], 'lilac', { at: [-0.3, 1.5, 0] });
const strings = prop('harp', harp('lilac'), { at: [0.32, 0, 0.1], size: 0.85 });
const note = prop('note', trinket('note', 'gold'), { at: [0.4, 1.6, 0.3] });
const notes = prop('notes', trinketRing('note', 'gold'), { at: [0, 0.5, 0] });
const birds = prop('birds', craneRing('lilac'), { at: [0, 0.6, 0] });

export default film(cues, 'sunrise', 500, [
  shot(0, 'descend', her, her.does('float', 'asleep'), her.glides([-0.3, 0, 0]), her.magic('sparkle')),
  shot(76, 'push', [her, strings], her.does('pluck', 'smile'), her.turns(20), strings.magic('notes', 'gold'), strings.sounds('toy_strings'), after(32, strings.sounds('toy_strings'))),
  shot(140, 'closeUp', her, her.does('shy', 'glad'), her.magic('sparkle')),
  shot(180, 'still', [her, strings], her.does('pluck', 'laugh'), strings.sounds('toy_strings'), note.appears(), note.invites()),
  shot(321, 'push', [her, strings], note.magic('burst', 'gold'), note.glides([0, 2.5, -0.2]), strings.magic('waves', 'gold'), her.does('lookUp', 'amazed'), her.turns(0)),
  shot(370, 'rise', her, her.does('float', 'joy'), her.glides([0, 0.7, 0.1]), strings.glides([0.6, 0, -0.6]), birds.appears(), birds.sounds('pwjsbdjqy'), birds.spins(1), birds.glides([0, 0.85, 0]),
    notes.appears(), notes.spins(-1), notes.glides([0, 3, -0.7])),
  shot(440, 'hero', her, her.does('welcome', 'laugh'), her.magic('glory', 'gold'), after(4, her.magic('sparkle'))),
]);
