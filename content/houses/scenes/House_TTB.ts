/** The castle under the vines: a courtyard with a seesaw, a warm hall, and a tower where a dragon may hatch. */
import { also, appears, either, opens, sound, wobble } from '../deeds';
import { house } from '../house';
import { castleHall, night } from '../places';
import { prizesAt } from '../prizesAt';
import { dreamer, keyTo, worksWith } from '../riddles';
import { drag, inside, tap, thing, toy } from '../scene';
import { cottageGarden, windowed } from '../scenery';

/**
 * The clover starts unseen, and the stone's tap reveals it, so the first way taps the stone before
 * feeding the lamb. One tap on the larder serves both the corn for the pot and the cheese for the
 * mouse. The seesaw is two things, ttb_hinge and seesaw, which share x 332 with y 454 and 414, so
 * they should be moved together. The tower holds a chain outside the ways: the paper lantern given
 * to the owl brings ttb_star, which the unicorn wants in return for ttb_bow. Both rewards start
 * unseen, so the second riddle depends on the first.
 */
export default house({
  theme: 'meadow',
  gate: 'vineGate',
  storeys: [
    {
      paper: cottageGarden,
      things: {
        ...prizesAt({
          carousel_old: [[194, 354], { size: 0.82, isToy: true, offers: '213', tipAt: [48, -44] }],
          carousel: [[194, 354], { size: 0.82, isToy: true }],
          xin1_1: [[504, 354], { size: 0.68, isToy: true }],
          xin1_2: [[302, 358], { size: 0.72, theme: 'berry' }],
        }),
        ttb_tree: thing('tree', [372, 352], { size: 0.88, theme: 'berry' }),
        ttb_flowers: thing('hangingPlant', [528, 14], { size: 0.95, theme: 'berry', lockedByAd: '会跳舞的花篮' }),
        ttb_rain: thing('rainCloud', [330, 130], { drags: false, size: 0.95 }),
        ttb_mushroom: thing('mushroom', [618, 354], { size: 0.85, theme: 'berry' }),
        ttb_egg: thing('egg', inside('ttb_mushroom', 'seat'), { size: 0.75, tap: [sound('toy_squeak')] }),
        ttb_can: thing('wateringCan', [516, 384], { size: 0.72, theme: 'sea' }),
        ttb_lamb: dreamer('lambWantsClover', [152, 452], 'ttb_clover', 'key22'),
        ttb_hinge: thing('seesawFoot', [332, 454], { size: 0.9, theme: 'berry', tap: [sound('toy_creak')] }),
        seesaw: thing('seesaw', [332, 414], { size: 0.86, layer: 1376, tap: [sound('toy_creak')] }),
        ttb_honey: thing('honey', [224, 458], { size: 0.75 }),
        ttb_cherries: thing('cherries', [428, 460], { size: 0.75 }),
        ttb_stone: thing('stone', [472, 454], {
          size: 0.85,
          drags: false,
          steps: 2,
          tap: [sound('toy_wheel'), either([opens, also('ttb_clover', appears)], []), wobble],
        }),
        ttb_clover: thing('clover', [504, 458], { size: 0.75, isUnseen: true }),
        ttb_sprout: thing('seedling', [542, 452], { size: 0.8, ...worksWith('ttb_can', 'key21', 'toy_splash') }),
        ttb_nest: thing('nest', [406, 232], { size: 0.8, layer: 1276, ...worksWith('ttb_egg', 'key23', 'toy_squeak') }),
        key21: keyTo('2lock1', [542, 390]),
        key22: keyTo('2lock2', [210, 400]),
        key23: keyTo('2lock3', [462, 230]),
      },
    },
    {
      paper: castleHall('meadow'),
      things: {
        ...prizesAt({
          tv_down: [[582, 354], { size: 0.85, theme: 'sea', offers: '214' }],
          xin2_4: [[590, 354], { size: 0.68, theme: 'berry' }],
          xin2_1: [[482, 454], { size: 0.62 }],
          xin2_2: [[424, 456], { size: 0.62 }],
          xin2_3: [[538, 456], { size: 0.62 }],
          bose: [[258, 404], { size: 0.62 }],
          ttb_present: [344, 452],
          ttb_swing: [[354, 452], { size: 0.66, isToy: true }],
          ttb_xylophone: [[260, 456], { size: 0.72 }],
          ttb_bath: [[608, 456], { size: 0.58, theme: 'sea' }],
        }),
        ttb_fire: thing('fireplace', [178, 354], { size: 0.86, ...worksWith('ttb_log', 'key31', 'toy_sizzle') }),
        ttb_clock: thing('clock', inside('ttb_fire', 'mantel', -40), { size: 0.65, theme: 'berry' }),
        ttb_crown: thing('tiara', inside('ttb_fire', 'mantel', 36), { size: 0.85 }),
        ttb_log: thing('wood', [226, 456], { size: 0.8 }),
        ttb_pot: thing('cooker', [322, 354], {
          size: 0.85,
          theme: 'berry',
          ...worksWith('ttb_corn', 'key32', 'toy_sizzle'),
        }),
        ttb_larder: thing('cupboard', [450, 354], { size: 0.88, theme: 'sun' }),
        ttb_corn: thing('corn', inside('ttb_larder', 'upper'), { size: 0.75 }),
        ttb_cheese: thing('cheese', inside('ttb_larder', 'lower'), { size: 0.75 }),
        ttb_candles: thing('chandelier', [384, 14], { size: 0.95 }),
        ttb_plant: thing('hangingPlant', [612, 14], { size: 0.85 }),
        ttb_mouse: dreamer('mouseWantsCheese', [150, 452], 'ttb_cheese', 'key33'),
        key31: keyTo('3lock1', [178, 300]),
        key32: keyTo('3lock2', [322, 214]),
        key33: keyTo('3lock3', [206, 400]),
      },
    },
    {
      paper: windowed('moon', night, 'arches'),
      things: {
        ...prizesAt({
          xin3_1: [[536, 454], { size: 0.62 }],
          broom: [[436, 400], { size: 0.68 }],
        }),
        ttb_moon: toy('moonSwing', [172, 14], { size: 0.92 }),
        ttb_bed: thing('bed', [352, 354], { size: 0.85, theme: 'berry' }),
        ttb_stool: thing('stool', [234, 360], { size: 0.72, theme: 'berry' }),
        ttb_sand: thing('hourglass', [502, 354], { size: 0.9, theme: 'sun' }),
        ttb_globe: thing('starGlobe', [568, 354], { size: 0.62, theme: 'sea', offers: '215', tipAt: [0, -28] }),
        ttb_shelf: thing('shelf', [566, 190]),
        ttb_wizard_hat: thing('topHat', inside('ttb_shelf', 'top', -40), { size: 0.8 }),
        ttb_wand: thing('wand', inside('ttb_shelf', 'top', 30), { size: 0.8 }),
        ttb_lantern: thing('lantern', [300, 14], { size: 0.85, theme: 'sun' }),
        ttb_mobile: thing('starMobile', [428, 14], { theme: 'berry' }),
        ttb_owl: dreamer('owlWantsLantern', [152, 452], 'ttb_paper_light', 'ttb_star', true),
        ttb_paper_light: thing('paperLantern', [262, 456], { size: 0.8 }),
        ttb_star: thing('glowingStar', [212, 456], { size: 0.8, isUnseen: true }),
        ttb_pumpkin: thing('pumpkin', [328, 454], { size: 0.85 }),
        ttb_cookie: thing('cookie', [384, 456], { size: 0.8 }),
        ttb_unicorn: dreamer('unicornWantsStar', [612, 452], 'ttb_star', 'ttb_bow', true),
        ttb_bow: thing('ribbon', [464, 456], { isUnseen: true }),
      },
    },
  ],
  ways: [
    [
      drag('ttb_can', 'ttb_sprout'),
      tap('key21'),
      tap('ttb_stone'),
      drag('ttb_clover', 'ttb_lamb'),
      tap('key22'),
      drag('ttb_egg', 'ttb_nest'),
      tap('key23'),
    ],
    [
      drag('ttb_log', 'ttb_fire'),
      tap('key31'),
      tap('ttb_larder'),
      drag('ttb_corn', 'ttb_pot'),
      tap('key32'),
      drag('ttb_cheese', 'ttb_mouse'),
      tap('key33'),
    ],
  ],
});
