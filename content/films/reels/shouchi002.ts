/** Two friends read in the book of rain. One of them tries a spell that is far too large, and the book flies apart. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { bookPiece } from '../things/rainBook';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi002;
const reader = doll(cues.figures[0], 'sky', { at: [-0.42, 0, 0], turn: 12 });
const friend = doll(cues.figures[1], 'lilac', { at: [0.42, 0, 0], turn: -12 });
const book = prop('book', earned('mistBook'), { at: [0, 0.95, 0.35], size: 1.5 });
const spell = prop('spell', gem('star', 'rose'), { at: [0.62, 1.3, 0.3], size: 0.6 });
const WAYS = [[-1.5, 2.6, -0.6], [1.5, 2.7, -0.6], [-1.3, 0.5, 0.5], [1.3, 0.5, 0.5]] as const;
const pieces = WAYS.map((_, index) => prop(`piece${index + 1}`, bookPiece(index), { at: [0, 1.3, 0.35], size: 1.5 }));

export default film(cues, 'stars', 440, [
  shot(0, 'wide', [reader, friend], reader.does('welcome', 'glad'), friend.does('gasp', 'amazed'), book.magic('shimmer'),
    book.magic('sparkle')),
  shot(80, 'push', [reader, friend], reader.does('offer', 'laugh'), friend.does('wish', 'smile'), book.spins(1),
    book.magic('sparkle')),
  shot(133, 'portrait', friend, friend.does('conjure', 'brave'), spell.appears(), spell.magic('shimmer'), spell.grows(1.1, 40)),
  shot(195, 'wide', [reader, friend], spell.leaps([0, 1.5, 0.4], 44), spell.grows(1.8, 44), spell.magic('stardust'),
    friend.does('gasp', 'amazed'), reader.does('gasp', 'amazed')),
  shot(250, 'still', [reader, friend], spell.vanishes(), spell.magic('burst', 'gold'), book.magic('dazzle'), book.magic('petals'),
    after(5, book.vanishes(), pieces.flatMap((piece, index) => [piece.appears(), piece.leaps(WAYS[index]!, 46), piece.spins(index % 2 ? 2 : -2, 46), piece.magic('stardust')]))),
  shot(302, 'push', [reader, friend], reader.does('sad', 'sad'), friend.does('shy', 'sad')),
  shot(335, 'portrait', reader, reader.does('wish', 'sad')),
  shot(378, 'hero', [reader, friend], friend.does('wish', 'brave'), reader.does('lookUp', 'smile'), reader.magic('hearts'),
    reader.magic('sparkle')),
]);
