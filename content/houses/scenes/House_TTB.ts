/** The castle under the vines: a courtyard with a seesaw, a warm hall, and a tower where a dragon may hatch. */
import { also, appears, either, opens, sound, wobble } from '../deeds';
import { house } from '../house';
import { castleHall, night } from '../places';
import { dreamsOf, keyTo, worksWith } from '../riddles';
import { drag, inside, tap, thing, toy } from '../scene';
import { cottageGarden, windowed } from '../scenery';

const court = {
  carousel_old: toy('oldCarousel', [196, 354], { size: 0.85, offers: '213' }),
  carousel: toy('carousel', [196, 356], { size: 0.82, comesLater: true }),
  oak: thing('tree', [380, 352], { size: 0.95 }),
  stump: thing('mushroom', [500, 354]),
  foot: thing('seesawFoot', [400, 450]),
  seesaw: thing('seesaw', [400, 404], { layer: 460, tap: [sound('toy_creak')] }),
  sprout: thing('seedling', [606, 354], { ...worksWith('garden_can', 'key21c', 'toy_splash') }),
  key21c: keyTo('2lock1', [660, 350]),
  garden_can: thing('wateringCan', [300, 356], { size: 0.85 }),
  lamb: thing('lambWantsClover', [156, 452], { size: 0.85, ...dreamsOf('clover', 'key22c') }),
  key22c: keyTo('2lock2', [222, 446]),
  boulder: thing('stone', [556, 452], {
    drags: false,
    steps: 2,
    tap: [sound('toy_wheel'), either([opens, also('clover', appears)], []), wobble],
  }),
  clover: thing('clover', [518, 458], { size: 0.8, isUnseen: true }),
  nest: thing('nest', [628, 452], { ...worksWith('lost_egg', 'key23c', 'toy_squeak') }),
  key23c: keyTo('2lock3', [664, 400]),
  lost_egg: thing('egg', inside('stump', 'seat'), { size: 0.8 }),
  honey_pot: thing('honey', [250, 456], { size: 0.8 }),
  berries: thing('cherries', [268, 380], { size: 0.75 }),
  ttb_cage: thing('hangingPlant', [520, 16], { lockedByAd: '会跳舞的花篮' }),
  xin1_1: toy('toyTrain', [500, 356], { size: 0.75, comesLater: true }),
  xin1_2: thing('owlMailbox', [300, 354], { size: 0.85, comesLater: true }),
} as const;

const hall = {
  hearth: thing('fireplace', [192, 354], { ...worksWith('log', 'key31c', 'toy_sizzle') }),
  key31c: keyTo('3lock1', [192, 180]),
  log: thing('wood', [290, 452], { size: 0.85 }),
  kettle: thing('cooker', [350, 354], { size: 0.9, ...worksWith('corn', 'key32c', 'toy_sizzle') }),
  key32c: keyTo('3lock2', [350, 190]),
  larder: thing('cupboard', [480, 354], { size: 0.9 }),
  corn: thing('corn', inside('larder', 'lower', -16), { size: 0.75 }),
  cheese: thing('cheese', inside('larder', 'lower', 24), { size: 0.75 }),
  tv_down: thing('television', [610, 354], { size: 0.9, offers: '214' }),
  xin2_4: thing('puppetTheatre', [604, 356], { size: 0.72, comesLater: true }),
  mouse: thing('mouseWantsCheese', [156, 452], { size: 0.85, ...dreamsOf('cheese', 'key33c') }),
  key33c: keyTo('3lock3', [226, 446]),
  candles: thing('chandelier', [384, 16]),
  ttb_present: thing('present', [420, 450]),
  ttb_swing: toy('swing', [384, 356], { size: 0.8, comesLater: true, lockedByAd: '藤蔓秋千' }),
  ttb_xylophone: thing('xylophone', [400, 456], { size: 0.85, comesLater: true, lockedByAd: '彩虹木琴' }),
  ttb_bath: thing('bath', [590, 456], { size: 0.72, comesLater: true, lockedByAd: '露珠浴缸' }),
  xin2_1: thing('mushroomTable', [470, 452], { size: 0.7, comesLater: true }),
  xin2_2: thing('mushroomStool', [380, 452], { size: 0.8, comesLater: true }),
  xin2_3: thing('mushroomStool', [560, 452], { size: 0.8, comesLater: true }),
  bose: thing('harp', [270, 354], { size: 0.75, comesLater: true }),
  crown_c: thing('tiara', inside('hearth', 'mantel', 40), { size: 0.85 }),
  clock_c: thing('clock', inside('hearth', 'mantel', -40), { size: 0.7 }),
  big_chair_c: thing('armchair', [620, 452], { size: 0.85 }),
} as const;

const tower = {
  moon_bed: toy('moonSwing', [190, 16], { size: 0.95 }),
  bed_c: thing('bed', [400, 354], { size: 0.95, theme: 'moon' }),
  sand_glass: thing('hourglass', [566, 354]),
  globe: thing('starGlobe', [640, 354], { size: 0.9, offers: '215' }),
  lantern_c: thing('lantern', [330, 16]),
  star_mobile: thing('starMobile', [450, 16]),
  spell_books: thing('bookcase', [190, 354], { size: 0.9 }),
  wizard_hat: thing('topHat', inside('spell_books', 'lid'), { size: 0.85 }),
  wand: thing('wand', [260, 452], { size: 0.85 }),
  owl: thing('owlWantsLantern', [160, 452], { size: 0.85, ...dreamsOf('paper_light', 'star_gem') }),
  paper_light: thing('paperLantern', [330, 452], { size: 0.85 }),
  star_gem: thing('glowingStar', [230, 452], { size: 0.85, isUnseen: true }),
  unicorn_c: thing('unicornWantsStar', [620, 452], { size: 0.85, ...dreamsOf('star_gem', 'bow_c') }),
  bow_c: thing('ribbon', [540, 452], { isUnseen: true }),
  pumpkin: thing('pumpkin', [460, 452], { size: 0.9 }),
  cookies: thing('cookie', [400, 456], { size: 0.8 }),
  xin3_1: thing('dragonEgg', [520, 356], { size: 0.75, comesLater: true }),
  broom: thing('broom', [400, 400], { size: 0.85, comesLater: true }),
} as const;

export default house({
  theme: 'meadow',
  storeys: [
    { paper: cottageGarden, things: court },
    { paper: castleHall('meadow'), things: hall },
    { paper: windowed('meadow', night, 'arches'), things: tower },
  ],
  ways: [
    [
      drag('garden_can', 'sprout'),
      tap('key21c'),
      tap('boulder'),
      drag('clover', 'lamb'),
      tap('key22c'),
      drag('lost_egg', 'nest'),
      tap('key23c'),
    ],
    [
      drag('log', 'hearth'),
      tap('key31c'),
      tap('larder'),
      drag('corn', 'kettle'),
      tap('key32c'),
      drag('cheese', 'mouse'),
      tap('key33c'),
    ],
  ],
});
