/** Two friends read in the book of rain. One of them tries a spell that is far too large, and the book flies apart. */
import { FILM_CUES } from '../../../src/features/collect/staves/filmCues';
import { doll, film, gem, prop, shot } from '../language';
import { bookPiece } from '../things/rainBook';
import { earned } from '../things/staves';

const cues = FILM_CUES.shouchi002;
const reader = doll(cues.figures[0], 'sky', { at: [-0.42, 0, 0], turn: 12 });
const friend = doll(cues.figures[1], 'lilac', { at: [0.42, 0, 0], turn: -12 });
const book = prop('book', earned('mistBook'), { at: [0, 0.95, 0.35], size: 1.5 });
const spell = prop('spell', gem('star', 'rose'), { at: [0.62, 1.3, 0.3], size: 0.6 });
/** Where each piece stops for a moment, and where it disappears. */
const PIECES = [
  { near: [-0.34, 1.86, 0.45], far: [-1.7, 3.4, -0.8] },
  { near: [0.34, 1.9, 0.45], far: [1.7, 3.5, -0.8] },
  { near: [-0.56, 0.78, 0.5], far: [-2.2, 2.4, -0.4] },
  { near: [0.58, 0.8, 0.5], far: [2.2, 2.5, -0.4] },
] as const;
const pieces = PIECES.map(({ near, far }, index) => ({
  near,
  far,
  piece: prop(`piece${index + 1}`, bookPiece(index), { at: [near[0] * 0.3, near[1] > 1 ? 1.95 : 0.75, 0.4], size: 2.2 }),
}));

export default film(cues, 'stars', 440, [
  shot(0, 'wide', [reader, friend], reader.does('welcome', 'glad'), friend.does('gasp', 'amazed'), book.magic('shimmer'),
    book.magic('sparkle')),
  shot(80, 'push', [reader, friend], reader.does('offer', 'laugh'), friend.does('wish', 'smile'), book.spins(1),
    book.magic('sparkle')),
  shot(133, 'portrait', friend, friend.does('conjure', 'brave'), spell.appears(), spell.magic('shimmer'), spell.grows(1.1, 40)),
  shot(195, 'wide', [reader, friend], spell.leaps([0, 1.5, 0.4], 44), spell.grows(1.8, 44), spell.magic('stardust'),
    friend.does('gasp', 'amazed'), reader.does('gasp', 'amazed')),
  shot(250, 'still', [reader, friend], spell.vanishes(), spell.magic('quietBurst', 'gold'), book.magic('petals'), book.vanishes(),
    reader.does('gasp', 'amazed'),
    pieces.flatMap(({ piece, near }, index) => [piece.appears(), piece.leaps(near, 30), piece.spins(index % 2 ? 1 : -1, 34)])),
  shot(296, 'wide', [reader, friend], reader.does('sad', 'sad'), friend.does('shy', 'sad'),
    pieces.flatMap(({ piece, far }) => [piece.glides(far, 36), piece.magic('stardust')])),
  shot(335, 'portrait', reader, reader.does('wish', 'smile'), reader.magic('hearts')),
  shot(378, 'hero', [reader, friend], friend.does('cheer', 'joy'), reader.does('idol', 'laugh'), friend.magic('hearts'),
    reader.magic('sparkle'), reader.magic('fireworks', 'sky')),
]);
