/** The amber palace by the sea: a terrace on the beach, a hall, and a tower with the merging machine. */
import { GUEST } from '../build/cast';
import { asks, atLast, counts, opens, opensMerging, puff, sound, turns, wobble } from '../deeds';
import { house } from '../house';
import { beach, castleHall, heaven } from '../places';
import { materialAt, prizesAt } from '../prizesAt';
import { brings, dreamer, inOrder, keyTo, sleeper, whenCounted } from '../riddles';
import { ANYWHERE, drag, inside, keeps, type Manners, type Spot, tap, thing, uses } from '../scene';
import { terrace, windowed } from '../scenery';

/** When all lanterns are lit, they show where a key hangs. */
const lantern = (at: Spot) => thing('lantern', at, { theme: 'sun', tap: [sound('toy_click'), counts('lamps'), turns] });

/**
 * The friend named by GUEST is kept wherever it is put down, while the '*' entry answers for
 * everything else with a uses() that has no deeds in it. The brackets make GUEST a computed key,
 * so the entry follows that constant rather than the word itself. Both whp_roller_back and
 * whp_roller_back_levelup use these manners, so a change here reaches the two of them alike.
 */
const forFriends: Manners = { takes: { [GUEST]: keeps(ANYWHERE), '*': uses() } };

/**
 * Two puzzles here hang on a shared counter name: key22 waits for 'tune' to reach 3 and key31 for
 * 'lamps' to reach 3, so the number must fit the three chimes and the three lanterns. The chimes
 * hang at x 322, 392 and 464 with ranks 0, 2 and 1, so the right tune is first, third, second from
 * the left. The ways give moves for the first two storeys. In them the bucket goes to the sand
 * twice before key21 is tapped, and whp_chest is tapped before the wool is dragged out of it to
 * the kitten.
 */
export default house({
  theme: 'sea',
  hasEvents: true,
  gate: 'amberGate',
  // Friends sit in the cup, not on its front half, where they would hide each other.
  guest: { ignores: ['whp_roller_front', 'whp_roller_front_levelup'] },
  storeys: [
    {
      paper: terrace('sea', beach),
      things: {
        ...prizesAt({
          whp_slide: [[206, 372], { offers: '207' }],
          whp_slide_levelup: [222, 372],
          whp_crab: [[428, 392], { size: 0.85 }],
          whp_ball: [[330, 392], { size: 0.8 }],
          whp_tortoise: [[252, 392], { size: 0.7 }],
        }),
        // They must ring from the smallest to the largest.
        whp_small: thing('smallChime', [322, 34], inOrder('tune', 0)),
        whp_large: thing('largeChime', [392, 34], inOrder('tune', 2)),
        whp_middle: thing('middleChime', [464, 34], inOrder('tune', 1)),
        whp_boat: thing('boat', [346, 208], { drags: false, size: 0.6, tap: [sound('toy_splash'), wobble] }),
        whp_parasol: thing('parasol', [582, 336], { theme: 'sun' }),
        whp_lounger: thing('lounger', [570, 362], { lockedByAd: '海边躺椅' }),
        whp_table: thing('table', [392, 374]),
        whp_melon: thing('melon', inside('whp_table', 'top', -50)),
        whp_fish: thing('fish', inside('whp_table', 'top', 12)),
        whp_bucket: thing('bucket', [304, 452]),
        whp_sand: thing('sandHeap', [400, 452], {
          tap: [sound('toy_rustle'), wobble],
          takes: { whp_bucket: uses(opens, sound('toy_rustle'), atLast(brings('key21')), puff) },
        }),
        whp_penguin: {
          ...dreamer('penguinWantsFish', [152, 454], 'whp_fish', 'key23'),
          tap: [asks('好想吃小鱼呀！')],
        },
        whp_shell: materialAt('shell', [238, 452]),
        whp_wood: materialAt('driftwood', inside('whp_table', 'top', 64)),
        whp_clam: thing('giantClam', [506, 452], { theme: 'peach', size: 0.7 }),
        whp_pearl: materialAt('pearl', inside('whp_clam', 'inside')),
        key21: keyTo('2lock1', [400, 440]),
        key22: keyTo('2lock2', [392, 268], whenCounted('tune', 3)),
        key23: keyTo('2lock3', [232, 420]),
      },
    },
    {
      paper: castleHall('sea'),
      things: {
        ...prizesAt({
          // Small things would disappear behind the front half.
          whp_roller_back: [[236, 366], forFriends],
          whp_roller_back_levelup: [[236, 366], forFriends],
          whp_roller_front: [[236, 368], { offers: '208' }],
          whp_conch: [484, 452],
          whp_inkfish: [[290, 452], { size: 0.8 }],
          whp_head2: inside('whp_ledge', 'top', -30),
        }),
        whp_chandelier: thing('chandelier', [384, 14], { theme: 'sun' }),
        whp_lamp1: lantern([150, 14]),
        whp_lamp2: lantern([250, 14]),
        whp_lamp3: lantern([520, 14]),
        whp_porthole: thing('porthole', [608, 190]),
        whp_ledge: thing('shelf', [214, 200]),
        whp_grapes: thing('grapes', inside('whp_ledge', 'top', 36)),
        whp_throne: thing('throne', [400, 362]),
        whp_bath: thing('bath', [570, 370], { size: 0.9, lockedByAd: '泡泡浴缸' }),
        whp_trumpet: thing('trumpet', [224, 452]),
        whp_kitten: {
          ...dreamer('kittenWantsWool', [152, 454], 'whp_wool', 'key32', true),
          tap: [asks('我的毛线球不见了')],
        },
        whp_chest: thing('chest', [606, 452], { theme: 'sun' }),
        whp_wool: thing('wool', inside('whp_chest', 'inside', -24)),
        whp_ribbon: materialAt('ribbon', inside('whp_chest', 'inside', 26)),
        whp_owl: { ...sleeper('sleepyOwl', [376, 452], 'whp_trumpet', 'key33'), tap: [asks('呼噜……呼噜……')] },
        key31: keyTo('3lock1', [450, 170], whenCounted('lamps', 3)),
        key32: keyTo('3lock2', [210, 440]),
        key33: keyTo('3lock3', [440, 452]),
      },
    },
    {
      paper: windowed('sea', heaven, 'dome'),
      things: {
        ...prizesAt({
          whp_bed: [[222, 364], { offers: '209', tipAt: [44, 16] }],
          whp_head4: [352, 452],
          whp_head3: [430, 452],
        }),
        // Whatever is found for it flies here.
        shc_beach: thing('mergingMachine', [570, 372], { tap: [sound('toy_magic'), puff, opensMerging] }),
        whp_jelly1: thing('jellyLamp', [228, 14]),
        whp_jelly2: thing('jellyLamp', [540, 14], { theme: 'peach' }),
        whp_helm: thing('helm', [408, 362], { lockedByAd: '船长的舵' }),
        whp_hats: thing('coralStand', [176, 452], { lockedByAd: '珊瑚帽架', tipAt: [0, 14] }),
        whp_tiara: thing('tiara', inside('whp_hats', 'left')),
        whp_straw: thing('strawHat', inside('whp_hats', 'right')),
        whp_teddy: thing('teddy', [274, 452], { theme: 'sun' }),
        whp_shelf: thing('shelf', [384, 198]),
        whp_sandGlass: materialAt('starSand', inside('whp_shelf', 'top', -36)),
        whp_cake: thing('cupcake', inside('whp_shelf', 'top', 34)),
        whp_drum: thing('drum', [624, 452], { theme: 'sun' }),
      },
    },
  ],
  ways: [
    [
      drag('whp_bucket', 'whp_sand'),
      drag('whp_bucket', 'whp_sand'),
      tap('key21'),
      tap('whp_small'),
      tap('whp_middle'),
      tap('whp_large'),
      tap('key22'),
      drag('whp_fish', 'whp_penguin'),
      tap('key23'),
    ],
    [
      tap('whp_lamp1'),
      tap('whp_lamp2'),
      tap('whp_lamp3'),
      tap('key31'),
      tap('whp_chest'),
      drag('whp_wool', 'whp_kitten'),
      tap('key32'),
      drag('whp_trumpet', 'whp_owl'),
      tap('key33'),
    ],
  ],
});
