/** A friend listens at a clock. At twelve its face opens, and out comes not a cuckoo but a girl with cat's ears. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, gemRing, prop, shot } from '../language';
import { clock, clockCase, clockFace } from '../things/clock';

const cues = FILM_CUES.ykfqy;
const friend = doll(cues.figures[0], 'pink', { at: [-0.72, 0, 0.6], turn: 30 });
const her = doll(cues.figures[1], 'sky', { at: [0.3, 0.2, -0.35] });
const ring = prop('xianshi', clockCase('sky'), { at: [0.3, 0, 0] });
const face = prop('jingzhong', clockFace('sky'), { at: [0.3, 0, 0] });
const star = prop('star', gem('star', 'gold'), { at: [0.9, 2.4, 0.3] });
const hours = prop('hours', gemRing('star', 'gold'), { at: [0, 0.4, 0] });

export default film(cues, 'stars', 840, [
  shot(0, 'push', [friend, face], ring.stands(), face.repeats(clock.ticks), friend.does('listen', 'asleep'), friend.magic('sparkle'),
    after(30, friend.looks('amazed')), after(20, star.appears(), star.invites())),
  shot(131, 'push', [friend, face], star.magic('burst'), star.vanishes(), face.plays(clock.strikes), face.magic('waves'),
    friend.does('gasp', 'amazed')),
  shot(196, 'push', face, her.does('wave', 'joy'), after(14, face.magic('burst', 'gold'))),
  shot(240, 'push', her, her.does('skip', 'laugh'), her.leaps([0.3, 0, 0.7], 30), her.magic('sparkle')),
  shot(296, 'wide', her, friend.glides([-0.24, 0, 0.35], 30), friend.does('reach', 'laugh'), her.does('welcome', 'laugh'), star.appears(), star.invites()),
  shot(402, 'circle', [friend, her], star.magic('burst'), star.glides([0, 2.6, 0]), friend.does('hug', 'joy'), her.does('hug', 'joy'),
    friend.turns(60), her.turns(-60), friend.glides([-0.34, 0, 0.6]), her.glides([0.3, 0, 0.6])),
  shot(470, 'overhead', [friend, her], friend.does('twirl', 'joy'), her.does('twirl', 'joy'), friend.spins(3), her.spins(-3),
    friend.magic('ribbon', 'pink'), her.magic('ribbon', 'sky'), hours.appears(), hours.spins(2), hours.glides([0, 2.1, -1])),
  shot(560, 'wide', [her, friend], friend.does('wave', 'laugh'), her.does('wave', 'smile'), friend.turns(0), her.turns(0),
    friend.leaps([-0.95, 1.9, -0.2], 78), friend.magic('stardust'), after(80, friend.magic('burst', 'lilac'), friend.vanishes())),
  shot(655, 'push', her, her.does('blush', 'joy'), her.magic('hearts')),
  shot(740, 'portrait', her, her.turns(0, 1), her.does('listen', 'wink'), her.magic('hearts')),
  shot(780, 'hero', her, her.does('idol', 'laugh'), her.magic('fireworks', 'sky'), her.magic('sparkle')),
]);
