/** The sunny bay: a beach, a veranda above it, and the lookout of a lighthouse. */
import { also, appears, either, opens, sound, wobble } from '../deeds';
import { house } from '../house';
import { beach } from '../places';
import { brings, dreamsOf, hides, keyTo, worksWith } from '../riddles';
import { drag, inside, tap, thing, toy } from '../scene';
import { terrace, windowed } from '../scenery';

const shore = {
  fruit_tree: thing('tree', [170, 352], {
    tap: [sound('toy_rustle'), either([opens, also('fallen_apple', appears)], []), wobble],
  }),
  fallen_apple: thing('apple', [252, 380], { size: 0.8, isUnseen: true }),
  penquan: thing('fountain', [382, 354], { size: 0.9, offers: '204' }),
  ltw_fountain: thing('whaleFountain', [382, 356], { size: 0.9, comesLater: true }),
  lounger: thing('lounger', [558, 354], { size: 0.95 }),
  bc_07: thing('iceCart', [280, 352], { size: 0.75, comesLater: true }),
  sand: thing('sandHeap', [170, 452], { size: 0.95, ...hides('key21b', 'toy_rustle') }),
  key21b: keyTo('2lock1', [170, 440]),
  hedgehog: thing('hedgehogWantsApple', [292, 452], { size: 0.85, ...dreamsOf('fallen_apple', 'key22b') }),
  key22b: keyTo('2lock2', [362, 446]),
  clam: thing('giantClam', [434, 452], { size: 0.85 }),
  key23b: keyTo('2lock3', inside('clam', 'inside')),
  picnic: thing('table', [580, 452], { size: 0.85 }),
  melon: thing('melon', inside('picnic', 'top', -46), { size: 0.85 }),
  cold_juice: thing('juice', inside('picnic', 'top', 0), { size: 0.8 }),
  ice: thing('iceCream', inside('picnic', 'top', 46), { size: 0.8 }),
  beach_hat: thing('strawHat', [240, 452], { size: 0.8 }),
  shell_horn: thing('seaShell', [500, 456], { size: 0.7 }),
  ltw_kite: thing('kite', [610, 130], { drags: false, size: 1.2, lockedByAd: '小风筝' }),
  watermelon: thing('watermelon', [496, 452], { size: 0.7, comesLater: true }),
} as const;

const veranda = {
  qiuqian: toy('swing', [184, 354], { size: 0.95, offers: '205' }),
  bc_06: toy('basketSwing', [186, 356], { size: 0.88, comesLater: true }),
  fish_tank: thing('aquarium', [350, 354], { size: 0.9, ...worksWith('crumbs', 'key31b', 'toy_bubbles') }),
  key31b: keyTo('3lock1', [350, 300]),
  cupboard_b: thing('cupboard', [486, 354], { size: 0.9 }),
  crumbs: thing('bread', inside('cupboard_b', 'lower'), { size: 0.75 }),
  bell_b: thing('bell', inside('cupboard_b', 'upper'), { size: 0.75 }),
  parrot: thing('birdcage', [610, 16]),
  chime_a: thing('smallChime', [290, 20]),
  chime_b: thing('middleChime', [352, 20]),
  chime_c: thing('largeChime', [424, 20]),
  sleeper: thing('sleepyBear', [622, 356], {
    size: 0.95,
    tap: [sound('toy_pillow'), wobble],
    takes: { bell_b: { way: 'uses', deeds: [sound('toy_bell'), either([opens, brings('key32b')], []), wobble] } },
  }),
  key32b: keyTo('3lock2', [566, 352]),
  penguin: thing('penguinWantsScarf', [158, 452], { size: 0.85, ...dreamsOf('warm_scarf', 'key33b') }),
  key33b: keyTo('3lock3', [232, 446]),
  toy_chest: thing('chest', [630, 452], { size: 0.8 }),
  warm_scarf: thing('scarf', inside('toy_chest', 'inside'), { size: 0.85 }),
  ltw_present: thing('present', [400, 450]),
  ltw_slide: thing('slide', [320, 452], { size: 0.78, comesLater: true, lockedByAd: '阳光滑梯' }),
  ltw_drum: thing('drum', [440, 456], { size: 0.85, comesLater: true, lockedByAd: '咚咚鼓' }),
  ltw_parasol: thing('parasol', [524, 452], { size: 0.75, comesLater: true, lockedByAd: '遮阳伞' }),
  bc_08: toy('sailBoat', [250, 354], { size: 0.7, comesLater: true }),
  bc_10: thing('sandCastle', [400, 356], { size: 0.65, comesLater: true }),
} as const;

const lookout = {
  wheel: thing('helm', [184, 354]),
  bunk: thing('hammock', [370, 354], { size: 0.95 }),
  porthole: thing('porthole', [384, 170], { size: 0.95 }),
  books: thing('bookcase', [556, 354], { offers: '206' }),
  sea_map: thing('map', inside('books', 'lid', -30), { size: 0.85 }),
  jelly: thing('jellyLamp', [650, 20]),
  storm_lamp: thing('lantern', [120, 20]),
  big_chair: thing('armchair', [170, 452], { size: 0.9 }),
  trumpet: thing('trumpet', [268, 452], { size: 0.85 }),
  sailor_boat: thing('boat', [340, 452]),
  captain_hat: thing('topHat', [414, 452], { size: 0.85 }),
  turtle: thing('turtle', [490, 452]),
  monkey: thing('monkeyWantsBanana', [610, 452], { size: 0.85, ...dreamsOf('banana', 'star_glasses') }),
  banana: thing('banana', inside('books', 'upper'), { size: 0.7 }),
  star_glasses: thing('glasses', [540, 452], { size: 0.85, isUnseen: true }),
  head_flower: thing('sunflowerClip', [452, 452], { size: 0.9, comesLater: true }),
  bc_09: toy('pinwheel', [262, 354], { size: 0.85, comesLater: true }),
} as const;

export default house({
  theme: 'sun',
  storeys: [
    { paper: beach, things: shore },
    { paper: terrace('sun', beach), things: veranda },
    { paper: windowed('sun', beach, 'rounds'), things: lookout },
  ],
  ways: [
    [
      tap('sand'),
      tap('sand'),
      tap('key21b'),
      tap('fruit_tree'),
      drag('fallen_apple', 'hedgehog'),
      tap('key22b'),
      tap('clam'),
      tap('key23b'),
    ],
    [
      tap('cupboard_b'),
      drag('crumbs', 'fish_tank'),
      tap('key31b'),
      drag('bell_b', 'sleeper'),
      tap('key32b'),
      tap('toy_chest'),
      drag('warm_scarf', 'penguin'),
      tap('key33b'),
    ],
  ],
});
