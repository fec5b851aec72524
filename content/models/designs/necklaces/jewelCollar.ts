/** A wide collar of gold and stones. */
import { onBust } from '../../doll/figure';
import { stuff } from '../../sewing/materials';
import { wire } from '../../sewing/metal';
import { chain, necklace, ON_CLOTH } from '../../sewing/neck';
import { gem } from '../../shape/forms';
import { degrees } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default necklace(() => {
  const stones = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => {
    const place = onBust(i * 0.21, degrees(36 + 1.4 * i * i), ON_CLOTH);
    const size = 0.0115 - 0.0009 * Math.abs(i);
    return gem(place, v(Math.sin(i * 0.21), 0.45, Math.cos(i * 0.21)), size, {
      picture: stuff.on(i % 2 ? 'gemLight' : 'gem'),
      tall: 1.25,
      sides: 7,
    });
  });
  return {
    gold: Shape.join(
      wire(chain(66, 50), 0.0032, stuff.on('gold'), true),
      wire(chain(64, 26), 0.0026, stuff.on('gold'), true),
    ),
    gem: Shape.join(...stones),
  };
}, 1900);
