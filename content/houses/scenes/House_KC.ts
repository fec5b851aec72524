/** The little cottage: a kitchen, a tailor's room, and a garden for weddings. */
import { asks, counts, either, opens, says, sound, turns, wobble } from '../deeds';
import { house } from '../house';
import { tiled } from '../places';
import { materialAt, prizesAt } from '../prizesAt';
import { dreamer, keyTo, sleeper, whenCounted, worksWith } from '../riddles';
import { drag, inside, type Spot, tap, thing, toy } from '../scene';
import { cottageGarden, windowed } from '../scenery';

/**
 * Makes one of the three eggs on the kitchen shelf. The squeak and the wobble stand outside the
 * choice, so they belong to a press whichever branch is taken, while counting and opening share
 * the first branch and the second is empty. All three eggs add to the one counter 'chicks', and
 * key23 waits for 3 of it: adding or removing an egg means changing that number and the egg taps
 * in the first way as well.
 */
const egg = (at: Spot) =>
  thing('egg', at, { drags: false, tap: [sound('toy_squeak'), either([counts('chicks'), opens], []), wobble] });

/**
 * The two ways give the solving moves in order, for the first and second storeys; the garden has
 * no keys and no way. Containers come first: the fridge is tapped before the carrot in it is
 * dragged, and one tap on the chest serves both the thread and the hat. The soap lies on the table
 * and needs no opening. key33 waits for 2 of 'music', one each from the gramophone and the
 * birdcage. In kc_bunny, kc_piglet and kc_fox, tap is written after the spread, so it replaces a
 * tap the helper may bring; the other order could lose the question.
 */
export default house({
  theme: 'berry',
  hasEvents: true,
  storeys: [
    {
      paper: tiled('berry'),
      things: {
        ...prizesAt({
          cj1_1: [[150, 452], { size: 0.7 }],
          banzi: [[228, 452], { size: 0.8 }],
          cj1_2: [[494, 452], { size: 0.66 }],
        }),
        kc_board: thing('drawingBoard', [600, 196], {
          kind: 'HousePartTuYa',
          // It ignores presses.
          whenLetGo: [sound('toy_click'), wobble],
        }),
        kc_shelf: thing('shelf', [190, 170]),
        kc_egg1: egg(inside('kc_shelf', 'top', -44)),
        kc_egg2: egg(inside('kc_shelf', 'top')),
        kc_egg3: egg(inside('kc_shelf', 'top', 44)),
        kc_pot: thing('cooker', [182, 362], { offers: '219' }),
        kc_sink: thing('washstand', [326, 362], { lockedByAd: '泡泡洗手台' }),
        kc_fridge: thing('fridge', [454, 362]),
        kc_carrot: thing('carrot', inside('kc_fridge', 'upper')),
        kc_milk: thing('milk', inside('kc_fridge', 'lower')),
        kc_table: thing('table', [592, 362], { size: 0.84 }),
        kc_cake: thing('cake', inside('kc_table', 'top', -34)),
        kc_soap: thing('soap', inside('kc_table', 'top', 44)),
        kc_bunny: {
          ...dreamer('bunnyWantsCarrot', [312, 454], 'kc_carrot', 'key21'),
          tap: [asks('冰箱里有胡萝卜吗？')],
        },
        kc_piglet: { ...sleeper('cryingPiglet', [408, 452], 'kc_soap', 'key22'), tap: [asks('我想洗香香', 'left')] },
        key21: keyTo('2lock1', [360, 420]),
        key22: keyTo('2lock2', [462, 430]),
        key23: keyTo('2lock3', [190, 230], whenCounted('chicks', 3)),
      },
    },
    {
      paper: windowed('berry', cottageGarden, 'arches'),
      things: {
        ...prizesAt({
          cj2_1: [[584, 362], { size: 0.92 }],
          shiping3: [446, 452],
          cj2_2: [[620, 452], { size: 0.75 }],
        }),
        kc_sewing: thing('sewingMachine', [184, 362], worksWith('kc_thread', 'key31', 'toy_wheel')),
        kc_dress: thing('dressForm', [326, 362], { offers: '220' }),
        kc_mirror: thing('mirror', [440, 362], { lockedByAd: '试衣镜' }),
        kc_bird: thing('birdcage', [282, 14], { tap: [sound('toy_giggle'), counts('music'), turns] }),
        kc_plant: thing('hangingPlant', [486, 14]),
        kc_music: thing('gramophone', [170, 452], { size: 0.8, tap: [sound('toy_musicbox'), counts('music'), turns] }),
        kc_chest: thing('chest', [284, 452], { size: 0.9 }),
        kc_thread: thing('thread', inside('kc_chest', 'inside', -34)),
        kc_shoes: thing('balletShoes', inside('kc_chest', 'inside'), { size: 0.8 }),
        kc_hat: thing('topHat', inside('kc_chest', 'inside', 34)),
        kc_fox: {
          ...dreamer('foxWantsHat', [540, 454], 'kc_hat', 'key32', true),
          tap: [asks('我的帽子呢？', 'left')],
        },
        kc_petals: materialAt('petals', [372, 452]),
        key31: keyTo('3lock1', [184, 300]),
        key32: keyTo('3lock2', [480, 420]),
        key33: keyTo('3lock3', [384, 200], whenCounted('music', 2)),
      },
    },
    {
      paper: cottageGarden,
      things: {
        ...prizesAt({ cj3_1: [380, 362] }),
        kc_bells: thing('weddingBells', [536, 14]),
        kc_swing: toy('swing', [188, 364], { lockedByAd: '花园秋千' }),
        kc_fountain: thing('fountain', [578, 366], { offers: '221', tipAt: [50, 46] }),
        kc_tree: thing('tree', [612, 290], { size: 0.7 }),
        kc_bloom: thing('plant', [146, 452], { size: 0.84 }),
        kc_rabbit: thing('bunny', [236, 452], { tap: [turns, says('一起来玩吧！')] }),
        kc_lamb: thing('lamb', [334, 452], { tap: [turns, says('今天有婚礼哦！')] }),
        kc_party: thing('cupcake', [410, 452]),
        kc_tulip: thing('tulip', [470, 452]),
        kc_ring: thing('ringWithGem', [530, 452]),
        kc_seat: thing('mushroom', [616, 452], { lockedByAd: '蘑菇凳' }),
        kc_butterfly: thing('butterfly', [520, 186]),
      },
    },
  ],
  ways: [
    [
      tap('kc_fridge'),
      drag('kc_carrot', 'kc_bunny'),
      tap('key21'),
      drag('kc_soap', 'kc_piglet'),
      tap('key22'),
      tap('kc_egg1'),
      tap('kc_egg2'),
      tap('kc_egg3'),
      tap('key23'),
    ],
    [
      tap('kc_chest'),
      drag('kc_thread', 'kc_sewing'),
      tap('key31'),
      drag('kc_hat', 'kc_fox'),
      tap('key32'),
      tap('kc_music'),
      tap('kc_bird'),
      tap('key33'),
    ],
  ],
});
