/** The sunny bay: a beach, a veranda above it, and the lookout of a lighthouse. */
import { also, appears, either, opens, sound, wobble } from '../deeds';
import { house } from '../house';
import { beach } from '../places';
import { prizesAt } from '../prizesAt';
import { dreamer, hides, keyTo, sleeper, worksWith } from '../riddles';
import { drag, inside, tap, thing } from '../scene';
import { terrace, windowed } from '../scenery';

/**
 * Things refer to each other by id strings, so renaming one means changing the riddles, inside
 * calls and ways that name it. The apple starts unseen, and the tree's tap makes it appear, so the
 * first way taps the tree before giving the apple to the hedgehog. The sand heap that hides key21
 * is tapped twice, and the clam is opened before key23 inside it is taken. Upstairs, one tap on
 * the cupboard serves both the bread and the scarf. In the lookout the monkey's reward is
 * ltw_glasses instead of a key, so that riddle appears in neither way.
 */
export default house({
  theme: 'sun',
  storeys: [
    {
      paper: beach,
      things: {
        ...prizesAt({
          penquan: [[326, 354], { size: 0.9, theme: 'sea', offers: '204', tipAt: [46, 40] }],
          ltw_fountain: [[326, 354], { size: 0.85 }],
          bc_07: [[610, 354], { size: 0.65, theme: 'candy' }],
          watermelon: [[214, 458], { size: 0.5 }],
        }),
        ltw_tree: thing('tree', [172, 352], {
          size: 0.88,
          theme: 'candy',
          tap: [sound('toy_rustle'), either([opens, also('ltw_apple', appears)], []), wobble],
        }),
        ltw_apple: thing('apple', [192, 380], { size: 0.8, isUnseen: true }),
        ltw_lounger: thing('lounger', [482, 354], { size: 0.78, theme: 'berry' }),
        ltw_sun: thing('sleepySun', [164, 150], { size: 0.66 }),
        ltw_cloud: thing('sleepyCloud', [420, 130], { size: 0.85 }),
        ltw_kite: thing('kite', [596, 150], { drags: false, size: 1.3, lockedByAd: '会飞的风筝' }),
        ltw_sand: thing('sandHeap', [154, 454], { size: 0.74, ...hides('key21', 'toy_rustle') }),
        ltw_hedgehog: dreamer('hedgehogWantsApple', [272, 452], 'ltw_apple', 'key22'),
        ltw_clam: thing('giantClam', [376, 452], { size: 0.78, theme: 'candy' }),
        ltw_picnic: thing('table', [498, 452], { size: 0.8, theme: 'sea' }),
        ltw_melon: thing('melon', inside('ltw_picnic', 'top', -46), { size: 0.85 }),
        ltw_juice: thing('juice', inside('ltw_picnic', 'top'), { size: 0.8 }),
        ltw_hat: thing('strawHat', inside('ltw_picnic', 'top', 44), { size: 0.75 }),
        key21: keyTo('2lock1', [154, 440]),
        key22: keyTo('2lock2', [322, 446]),
        key23: keyTo('2lock3', inside('ltw_clam', 'inside')),
      },
    },
    {
      paper: terrace('sea', beach),
      things: {
        ...prizesAt({
          qiuqian: [[178, 354], { size: 0.9, isToy: true, offers: '205', tipAt: [58, -74] }],
          bc_06: [[180, 354], { size: 0.85, isToy: true }],
          bc_08: [[612, 454], { size: 0.62, isToy: true }],
          bc_10: [[404, 456], { size: 0.52 }],
          ltw_present: [340, 452],
          ltw_slide: [[288, 454], { size: 0.62, theme: 'berry' }],
          ltw_drum: [[474, 456], { size: 0.7, theme: 'candy' }],
          ltw_parasol: [[538, 452], { size: 0.6 }],
        }),
        ltw_fish: thing('aquarium', [330, 354], { size: 0.8, ...worksWith('ltw_bread', 'key31', 'toy_bubbles') }),
        ltw_cupboard: thing('cupboard', [468, 354], { size: 0.88, theme: 'sea' }),
        ltw_bread: thing('bread', inside('ltw_cupboard', 'lower'), { size: 0.75 }),
        ltw_scarf: thing('scarf', inside('ltw_cupboard', 'upper'), { size: 0.8 }),
        ltw_bear: sleeper('sleepyBear', [596, 354], 'ltw_bell', 'key32'),
        ltw_parrot: thing('birdcage', [608, 14], { size: 0.9 }),
        ltw_small_chime: thing('smallChime', [290, 18]),
        ltw_middle_chime: thing('middleChime', [352, 18]),
        ltw_large_chime: thing('largeChime', [426, 18]),
        ltw_penguin: dreamer('penguinWantsScarf', [152, 452], 'ltw_scarf', 'key33', true),
        ltw_bell: thing('bell', [228, 456], { size: 0.8 }),
        key31: keyTo('3lock1', [330, 290]),
        key32: keyTo('3lock2', [540, 350]),
        key33: keyTo('3lock3', [208, 440]),
      },
    },
    {
      paper: windowed('sun', beach, 'rounds'),
      things: {
        ...prizesAt({
          head_flower: [[516, 456], { size: 0.85 }],
          bc_09: [[628, 354], { size: 0.68, isToy: true }],
        }),
        ltw_helm: thing('helm', [168, 354]),
        ltw_hammock: thing('hammock', [344, 354], { size: 0.84, theme: 'sea' }),
        ltw_books: thing('bookcase', [522, 354], { size: 0.95, offers: '206', tipAt: [-46, -66] }),
        ltw_map: thing('map', inside('ltw_books', 'lid', -26), { size: 0.85 }),
        ltw_banana: thing('banana', inside('ltw_books', 'upper'), { size: 0.7 }),
        ltw_jelly: thing('jellyLamp', [540, 14], { theme: 'berry' }),
        ltw_lantern: thing('lantern', [222, 14], { size: 0.9, theme: 'sea' }),
        ltw_armchair: thing('armchair', [164, 454], { size: 0.82, theme: 'berry' }),
        ltw_trumpet: thing('trumpet', [258, 454], { size: 0.85 }),
        ltw_boat: thing('boat', [330, 454], { size: 0.9 }),
        ltw_top_hat: thing('topHat', [398, 454], { size: 0.85 }),
        ltw_turtle: thing('turtle', [460, 454], { size: 0.85 }),
        ltw_monkey: dreamer('monkeyWantsBanana', [610, 452], 'ltw_banana', 'ltw_glasses'),
        ltw_glasses: thing('glasses', [560, 456], { size: 0.8, isUnseen: true }),
      },
    },
  ],
  ways: [
    [
      tap('ltw_sand'),
      tap('ltw_sand'),
      tap('key21'),
      tap('ltw_tree'),
      drag('ltw_apple', 'ltw_hedgehog'),
      tap('key22'),
      tap('ltw_clam'),
      tap('key23'),
    ],
    [
      tap('ltw_cupboard'),
      drag('ltw_bread', 'ltw_fish'),
      tap('key31'),
      drag('ltw_bell', 'ltw_bear'),
      tap('key32'),
      drag('ltw_scarf', 'ltw_penguin'),
      tap('key33'),
    ],
  ],
});
