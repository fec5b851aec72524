/** Outfits with trousers. */
import { bow, edged, star } from '../../art/motifs';
import { times } from '../../art/svg';
import { limb, shin, thigh } from '../body';
import { clothTones, GOLD, paler, WHITE } from '../colors';
import { bead, both, fill, line, piece, stroke, symmetric } from '../pen';
import {
  boot,
  braid,
  buttons,
  garment,
  longCuff,
  longSleeve,
  type Outfit,
  roundCollar,
  shortsLeg,
  sock,
  TOPS,
  trouserLeg,
  trouserSeat,
} from './sewing';

/** A prince's uniform with a sash and a cape. */
const prince: Outfit = ({ main, accent }) => {
  // The hem from 54,68 to 0,77 is repeated as the gold braid in back; change both together, or the
  // trim leaves the cloth.
  const cape = symmetric('M0,-48 L22,-45 C36,-16 48,30 54,68 Q40,78 26,74 Q12,80 0,77');
  // The five tassels hang at x -6, -2.4, 1.2, 4.8 and 8.4, each 6 long. The shoulder piece is
  // added after them and covers their upper ends.
  const tassels = times(5, (index) => braid(`M${index * 3.6 - 6},-1 v6`, GOLD, 1.6));
  // The shin begins 9.4 to either side, the radius at which trouserLeg ends, so the knee has no
  // step. The boot starts at 13 while the trouser runs down to 20, so the two overlap and no gap
  // opens.
  return {
    isTight: true,
    back:
      garment(cape, accent, both(fill(stroke('20,-20 30,30 33,76', 9, { belly: 0.8 }), accent.line, 0.3))) +
      both(braid('M54,68 Q40,78 26,74 Q12,80 0,77', GOLD)),
    top:
      garment(
        TOPS.jacket,
        main,
        ...[-33, -24, -15].map((y) => braid(`M-8,${y} H8`, GOLD, 1.2) + both(bead(9, y, 2, GOLD))),
      ) +
      both(braid('M24,15.5 Q14,20.5 4,19.5 L0,13', GOLD, 1.6)) +
      both(piece('M0,-43 L1,-49 L9,-53 L11,-46Z', accent)) +
      piece('M-21.6,-5 Q0,-1 21.6,-5 L22.2,1.5 Q0,6 -22.2,1.5Z', accent) +
      bead(0, 0.5, 4.6, GOLD),
    skirt: trouserSeat(WHITE),
    sleeve: longSleeve(main) + tassels + piece('M-8,-1 C-8,-10 10,-11 10.5,-1 Q1,2 -8,-1Z', GOLD),
    cuff: longCuff(main, GOLD),
    thigh: trouserLeg(WHITE),
    shin: limb('M-9.4,0 L-8,20 H8 L9.4,0', 8.8, WHITE) + boot(clothTones.navy, GOLD, 13),
  };
};

/** A school blazer with a bow tie, shorts and knee socks. */
const blazer: Outfit = ({ main, accent, skin }) => ({
  isTight: true,
  top:
    garment(
      TOPS.jacket,
      main,
      fill('M-9,-52 H9 L0,-16Z', '#fff'),
      line('M0,-16 V13', main.line, 1),
      both(line('M10,6 L19,5', main.light, 1.4)),
    ) +
    both(piece('M0,-16 L8,-50 L14,-47 L15.5,-38 L12,-36 L13,-32Z', paler(main))) +
    buttons(3, [-9, 0]) +
    star(14, -21, 7, { fill: GOLD.main, ...edged(GOLD, 8) }) +
    bow(0, -42, 17, accent),
  skirt: trouserSeat(clothTones.navy),
  sleeve: longSleeve(main),
  cuff: longCuff(main, WHITE),
  thigh: thigh(skin) + shortsLeg(clothTones.navy),
  shin: sock(skin, 11, accent) + boot(clothTones.cocoa, clothTones.cocoa, 35),
});

/** Dungarees over a striped shirt, for girls and boys. */
const dungarees: Outfit = ({ main, accent, skin }) => {
  // Stripes are 7 apart and 48 wide, wider than the cloth, and are drawn inside its shape as
  // details. Seven from -43 reach down to -1; the sleeve takes three, at -3, 4 and 11.
  const stripes = (count: number, top: number) =>
    times(count, (index) => line(`M-24,${top + index * 7} q24,4 48,0`, accent.main, 3));
  // In shin the trouser leg comes after the boot, and its turn-up ends near y 27. The boot's cuff
  // starts at 32, so a strip of bare skin shows between them.
  return {
    isTight: true,
    top:
      garment(TOPS.shirt, WHITE, stripes(7, -43)) +
      both(braid('M14,-46 L9.5,-27', main, 3.6)) +
      piece('M-12,-29 H12 Q12,-10 18,-6 L18.6,4 Q0,8 -18.6,4 L-18,-6 Q-12,-10 -12,-29Z', main) +
      both(bead(9, -26, 2.4, GOLD)) +
      piece('M-6.5,-19 H6.5 V-11 Q0,-5 -6.5,-11Z', paler(main)) +
      roundCollar(accent),
    skirt: trouserSeat(main) + both(line('M11,5 Q12,13 21,13', main.light, 1, { 'stroke-dasharray': '2 2' })),
    sleeve: piece('M-8,15 V0 C-8,-10 9,-10 9,0 L9.6,15 Q0,18 -8,15Z', WHITE, stripes(3, -3)),
    thigh: trouserLeg(main),
    shin:
      shin(skin) +
      boot(accent, WHITE, 34) +
      limb('M-9.4,0 L-9,22 H9.4 L9.4,0', 8.8, main) +
      piece('M-10,19 H10.4 V26 Q0,28.5 -10,26Z', paler(main)),
  };
};

export const suits = { prince, blazer, dungarees };
