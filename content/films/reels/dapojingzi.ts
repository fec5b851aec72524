/** A girl sleeps in a mirror behind five false memories. Each key breaks one, and she wakes a little more. */
import { FILM_CUES } from '../../../src/features/collect/seals/filmCues';
import { after, doll, film, prop } from '../language';
import { glass, IN_MIRROR, key } from '../things/magicMirror';
import { memories, roseMirror } from '../things/seals';
import { fiveKeys } from './fiveKeys';

const cues = FILM_CUES.dapojingzi;
const her = doll(cues.figures[0], 'pink', { at: IN_MIRROR });
const mirror = roseMirror();
const pane = prop('glass', glass('pink'));
const plates = memories();
const keys = plates.map((_, index) => prop(`key${index}`, key('rose'), { at: [1.1, 0.6, 1.3], size: 1.3 }));

/** How the girl feels when this many memories are gone. */
const moods = [
  her.does('dream', 'asleep'),
  her.does('sad', 'asleep'),
  her.does('shy', 'sad'),
  her.does('wish', 'smile'),
  her.does('reach', 'laugh'),
  her.does('welcome', 'joy'),
];

export default film(cues, undefined, 1560, fiveKeys({
  seal: mirror,
  scene: [moods[0]!, pane.stands(), mirror.magic('sparkle'), plates.map((plate) => plate.stands())],
  breaks: (number) => {
    const plate = plates[number - 1]!;
    const golden = keys[number - 1]!;
    return {
      subject: mirror,
      near: [golden.appears(), golden.glides([0.1, 1.05, 0.62], 22), golden.spins(1, 24), golden.magic('stardust'),
        after(24, plate.magic('quietBurst'), plate.vanishes(), golden.vanishes(), plate.magic('petals'))],
      far: [moods[number]!,
        ...(number === 5
          ? [pane.vanishes(), her.glides([0, -0.1, 0.9], 26), her.grows(1.3, 26), her.magic('fireworks', 'pink'), her.magic('sparkle')]
          : [mirror.magic('sparkle')])],
    };
  },
}));
