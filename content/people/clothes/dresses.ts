/** Outfits with a skirt. */
import { bow, edged, flower, heart, star, star4 } from '../../art/motifs';
import { disc, down, each, oval, times } from '../../art/svg';
import { limb, shin, thigh } from '../body';
import { clothTones, GOLD, paler, WHITE } from '../colors';
import { bead, both, fill, line, piece, stroke, strung, symmetric } from '../pen';
import {
  type Bell,
  boot,
  braid,
  buttons,
  garment,
  longCuff,
  longSleeve,
  type Outfit,
  onSkirt,
  petticoat,
  puffSleeve,
  ring,
  roundCollar,
  sash,
  seam,
  skirt,
  sock,
  strapShoe,
  TOPS,
} from './sewing';

/**
 * The points follow the top edge of TOPS.bodice: halfway along its first curve that edge is at
 * about 9.6,-39, next to the 10,-39 here. If the bodice changes, these have to move with it.
 */
const NECKLINE = '-19,-36.5 -10,-39 0,-34 10,-39 19,-36.5';
const neckLace = strung(NECKLINE, 11, (x, y) => disc(x, y, 2.6, { fill: '#fff', ...edged(WHITE, 0.7) }));
const gem =
  heart(0, -31, 10, { fill: clothTones.rose.main, stroke: GOLD.deep, 'stroke-width': 14 }) +
  oval(-1.7, -32.7, 1, 0.8, { fill: '#fff' });

/** A fairy's dress of flower petals. */
const petals: Outfit = ({ main, accent, skin }) => {
  const bell: Bell = { length: 47, half: 52, folds: 7 };
  // Depth is a fraction of the skirt: 1.04 puts the tip of the middle petal at -2 + 1.04 * 49,
  // about 49, just past the hem line at 47. Sides are painted in the order given, so later petals
  // overlap earlier ones.
  const row = (sides: readonly number[], depth: number, width: number, colors: readonly string[]) =>
    each(sides, (side) => {
      const shape = stroke(seam(bell, side, 0, depth), width, { belly: 0.58, root: 0.3 });
      return (
        fill(shape, down(...colors)) +
        line(`M${seam(bell, side, 0.15, depth * 0.75)}`, main.light, 0.9) +
        line(shape, main.line, 1.1)
      );
    });
  const laces = line('M-7,18 L6.5,24 L-6,30 L5.6,35 M7.4,18 L-6.5,24 L6,30 L-5.6,35', main.deep, 1.3);
  return {
    top:
      garment(
        TOPS.bodice,
        main,
        fill('M-7,-36 H7 L3,6 H-3Z', main.light, 0.8),
        line('M-5,-28 L4,-21 L-3,-14 L3,-8 M5,-28 L-4,-21 L3,-14 L-3,-8', '#fff', 1),
      ) +
      neckLace +
      sash(accent, 5) +
      flower(9, 1, 16) +
      flower(0, -33, 12),
    skirt:
      petticoat(bell) +
      skirt(bell, paler(main)) +
      row([-0.92, 0.92, -0.52, 0.52, 0], 1.04, 27, [main.deep, main.main, main.light]) +
      row([-0.82, 0.82, -0.27, 0.27], 0.68, 23, [main.deep, main.main, main.main, main.light]),
    sleeve: puffSleeve(paler(main), WHITE),
    shin: shin(skin, laces) + strapShoe(main, accent),
  };
};

/** A ball gown that is open over tiers of frills. */
const gown: Outfit = ({ main, accent, skin }) => {
  const bell: Bell = { length: 93, half: 68, folds: 9 };
  // Longest first, because later parts of an SVG lie on top and a shorter tier must leave the hem
  // of the longer one in view.
  const tiers = [1, 0.76, 0.52].map((depth) => {
    // The half width is read off the outer bell at the tier's depth, less 3, to keep the frills
    // within its sides. At 0.76 the tier is 70.7 long and 64.7 - 3 = 61.7 wide to either side.
    const tier = { length: bell.length * depth, half: onSkirt(bell, 1, depth)[0] - 3, folds: 11, scallop: 2.6 };
    return skirt(tier, paler(accent), line(`M${ring(tier, 1)}`, '#fff', 6));
  });
  // Shared by the train and its gold braid, so the trim stays on the cloth when the curve changes.
  const edge = 'M1,0 C10,24 22,62 44,84';
  // This is the right half, which both mirrors. The front edges are 2 apart at the waist and 88
  // near the hem, and the tiers show between them.
  const train = `${edge} Q60,86 71,77 C71,40 52,10 16,-2Z`;
  const folds = ['12,6 34,40 51,82', '17,4 47,36 63,78'].map((through) =>
    fill(stroke(through, 6, { belly: 0.8 }), main.deep, 0.55),
  );
  const glitter = star4(38, 36, 8) + star4(56, 60, 10) + star4(41, 62, 5) + star4(26, 18, 5);
  return {
    top:
      garment(TOPS.bodice, main, fill('M-9,-37 H9 L0,8Z', accent.light)) +
      both(braid('M9,-37 L0,5', GOLD, 1.2)) +
      neckLace +
      braid('M-16.5,0 Q-7,3 0,7 Q7,3 16.5,0', GOLD) +
      gem,
    skirt:
      tiers.join('') +
      both(
        piece(train, main, ...folds, fill(stroke('14,4 40,34 57,76', 6), main.light, 0.55), glitter),
        braid(`${edge} Q60,86 71,77`, GOLD),
        bow(20, 47, 15, accent, -15),
        bow(44, 83, 18, accent, -15),
      ),
    sleeve: puffSleeve(main, GOLD),
    cuff:
      limb('M-6.2,0 C-6.6,8 -5.4,17 -5.2,22 H5.2 C5.4,17 6.6,8 6.2,0', 5.6, WHITE) +
      strung('-4.6,22.5 0,23.5 4.6,22.5', 4, (x, y) => bead(x, y, 1.8, WHITE)),
    shin: shin(skin) + strapShoe(main, GOLD),
  };
};

/** A school uniform with a sailor's collar and a pleated skirt. */
const sailor: Outfit = ({ main, accent, skin }) => {
  // A low puff keeps the pleats nearly straight: at half depth the side is at 16 + 27 * 0.58,
  // about 31.7, where a cone would have 29.5 and a full bell 35.8.
  const bell: Bell = { length: 44, half: 43, folds: 9, scallop: 0.8, puff: 0.35 };
  const collar =
    piece('M0,-27 L8,-51 L23,-45 C22,-37 11,-31 0,-27Z', main) + line('M5,-31.5 Q16,-37 19.5,-45', '#fff', 1.1);
  return {
    top: garment(TOPS.shirt, WHITE, buttons(0, [-15, -8])) + both(collar) + sash(main, 5) + bow(0, -27, 23, accent),
    skirt: skirt(bell, main, line(`M${ring(bell, 0.86)}`, '#fff', 2.2), line(`M${ring(bell, 0.76)}`, '#fff', 0.9)),
    sleeve: puffSleeve(WHITE, main),
    shin: sock(skin, 10, main) + strapShoe(clothTones.cocoa, accent),
  };
};

/** A dotted dress with a frilled apron. */
const pinafore: Outfit = ({ main, accent }) => {
  const bell: Bell = { length: 48, half: 50, folds: 7 };
  // Odd rows shift by half a column. Even rows run from -4 / 4.3 to 4 / 4.3, but the last dot of
  // an odd row lands at 4.5 / 4.3, just past the seam at 1. The dots go to skirt as details, which
  // it draws inside its own shape.
  const dots = times(4, (row) =>
    times(9, (column) =>
      oval(...onSkirt(bell, (column - 4 + (row % 2) / 2) / 4.3, 0.3 + row * 0.21), 1.8, 1.8, {
        fill: '#fff',
        opacity: 0.9,
      }),
    ),
  );
  const frill = (x: number, y: number) => disc(x, y, 4, { fill: '#fff', ...edged(WHITE, 0.9) });
  // Both frills are strung before the bib straps and the apron, which cover the inner part of the
  // discs and leave a scalloped rim.
  return {
    back: bow(0, -2, 78, accent),
    top:
      garment(TOPS.shirt, main) +
      both(strung('17,-43 13,-26 10,-6', 7, frill), piece('M11,-48 L16.5,-46 L10,-2 H5Z', WHITE)) +
      piece('M-11,-27 Q0,-25 11,-27 L9,0 H-9Z', WHITE, buttons(0, [-19, -11], accent)) +
      sash(accent, 6) +
      roundCollar(WHITE) +
      bow(0, -42, 14, accent),
    skirt:
      petticoat(bell) +
      skirt(bell, main, dots) +
      strung('-20,9 -26,25 -16,36 0,39 16,36 26,25 20,9', 17, frill) +
      piece(symmetric('M0,0 L13,0 C22,8 27,20 24,27 C20,35 8,38 0,38'), WHITE) +
      heart(0, 21, 15, { fill: accent.main, stroke: accent.line, 'stroke-width': 6 }),
    sleeve: puffSleeve(main, WHITE),
    thigh: thigh(WHITE),
    shin: shin(WHITE) + strapShoe(accent, WHITE),
  };
};

/** A long robe with crossed lapels, wide sleeves and ribbons. */
const hanfu: Outfit = ({ main, accent }) => {
  const bell: Bell = { length: 92, half: 50, folds: 9, scallop: 2, puff: 0.6 };
  // Both skirts start equally wide, since onSkirt gives 16 at the waist for any bell. At y 41,
  // where the side of this one ends, it is about 3 wider than the long skirt on each side, so it
  // covers that skirt down to there.
  const over: Bell = { length: 48, half: 41, folds: 5, scallop: 5, puff: 0.6 };
  // After two steps the cloth's light has become the shade, and a mix of it with white the main
  // colour.
  const silk = paler(paler(main));
  const blossoms = times(7, (index) =>
    flower(...onSkirt(bell, (index - 3) / 3.5, index % 2 ? 0.74 : 0.87), index % 2 ? 8 : 12, index * 20),
  );
  // limb closes a shape with an arc back to -radius, so the path has to run from the left of the
  // elbow, round the hem, to the right of it.
  const wideSleeve = 'M-7.2,0 C-8,10 -15,20 -19,31 Q-4,27 11,23 C10,14 8,8 7.2,0';
  return {
    top:
      garment(TOPS.shirt, silk) +
      braid('M-8,-49 Q-4,-38 3,-31', accent, 4) +
      braid('M8,-49 Q3,-33 -12,-18', accent, 4) +
      sash(accent, 16) +
      braid('M-17,-5 Q0,-1 17,-5', GOLD, 1.2) +
      flower(0, -3, 15),
    skirt:
      skirt(bell, main, blossoms, line(`M${ring(bell, 0.98)}`, GOLD.main, 3)) +
      skirt(over, silk) +
      both(piece(stroke('2,0 8,24 6,48 12,72', 7, { belly: 0.7, root: 0.5 }), accent)) +
      line('M0,2 V30', GOLD.deep, 1.1) +
      bead(0, 30, 4.2, clothTones.mint),
    sleeve: longSleeve(silk),
    cuff: limb(wideSleeve, 6.6, silk) + braid('M-18.5,30.5 Q-4,27 10.6,23', accent, 3),
    shin: shin(WHITE) + strapShoe(accent, GOLD),
  };
};

/** Tiers of tulle with stars, for the stage. */
const starlight: Outfit = ({ main, accent, skin }) => {
  const tier = (length: number, half: number): Bell => ({ length, half, folds: 9, scallop: 3.2 });
  const golden = { fill: GOLD.main, ...edged(GOLD, 8) };
  const top = tier(27, 44);
  // Added after the skirts and not passed as a detail, so the folds do not shade the gold. The
  // sides are -0.77, -0.38, 0, 0.38 and 0.77, and the odd ones sit higher.
  const stars = times(5, (index) =>
    star(...onSkirt(top, (index - 2) / 2.6, index % 2 ? 0.55 : 0.82), 7, golden, index * 17),
  );
  return {
    back: bow(0, 0, 70, paler(accent)),
    top:
      garment(TOPS.bodice, main, star4(-8, -18, 7), star4(9, -12, 5), star4(7, -25, 4)) +
      braid('M-19.5,-36 C-14,-41 -5,-40 0,-33 C5,-40 14,-41 19.5,-36', accent) +
      strung('-16,1 0,5 16,1', 9, (x, y) => bead(x, y, 2.2, WHITE)) +
      star(0, -31, 12, golden),
    skirt: skirt(tier(50, 57), paler(accent)) + skirt(tier(39, 52), paler(main)) + skirt(top, main) + stars,
    sleeve: piece('M-8,3 Q0,0 9,2 Q13,8 11,13 Q7,11 5,15 Q1,12 -2,15 Q-5,12 -9,13Z', paler(accent)),
    cuff: strung('-4.6,20.5 0,21.5 4.6,20.5', 4, (x, y) => bead(x, y, 1.8, GOLD)),
    shin: shin(skin) + boot(main, paler(accent), 16) + star(0.5, 30, 7, golden),
  };
};

/** A winter coat with a short cape and fur. */
const coat: Outfit = ({ main, accent }) => {
  const bell: Bell = { length: 48, half: 43, folds: 5, scallop: 1, puff: 0.5 };
  // All the dark discs come before the first light one. For a radius of 5.4 they measure 6 and
  // 4.9, so a rim of 1.1 stays around the whole strip, while the light discs cover it where tufts
  // overlap. Outlining the tufts one by one would leave rings across the fur.
  const fur = (through: string, count: number, radius: number) =>
    strung(through, count, (x, y) => disc(x, y, radius + 0.6, { fill: WHITE.line })) +
    strung(through, count, (x, y) => disc(x, y, radius - 0.5, { fill: down('#ffffff', '#ffffff', WHITE.deep) }));
  return {
    top:
      garment(TOPS.shirt, main, both(buttons(6, [-24, -13]))) +
      sash(accent, 6) +
      fur('-17,-46 0,-41 17,-46', 7, 5.4) +
      bow(0, -35, 18, accent),
    skirt: skirt(bell, main, line('M0,0 V50', main.line, 1), both(buttons(7, [14, 27]))) + fur(ring(bell, 1), 15, 5.4),
    sleeve: longSleeve(main),
    cuff: longCuff(main, main) + fur('-5,20 0,21 5,20', 3, 4.2),
    thigh: thigh(WHITE),
    shin: shin(WHITE) + boot(main, WHITE, 22) + fur('-5.5,23 0,24 5.5,23', 3, 4),
  };
};

export const dresses = { petals, gown, sailor, pinafore, hanfu, starlight, coat };
