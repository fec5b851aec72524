/** The coral nest: a lagoon, a kitchen under the sea, and a grotto. */
import { adds, asks, atLast, either, opens, opensMerging, puff, sound, turns, wobble } from '../deeds';
import { house } from '../house';
import { beach, seabed } from '../places';
import { materialAt, prizesAt } from '../prizesAt';
import { brings, dreamer, keyTo, whenCounted } from '../riddles';
import { drag, inside, tap, tastes, thing } from '../scene';
import { grotto, windowed } from '../scenery';

/** After three things have been thrown into the pot, there is soup. */
const ingredient = tastes(sound('toy_sizzle'), adds('soup'), puff);

/**
 * The soup links three places: each of the carrot, corn and fish has its id in the pot's takes,
 * each adds to 'soup' through ingredient, and key31 waits for 3. A fourth ingredient would need
 * its own entry in takes, and the number decides whether it is required. The whale has 4 steps, so
 * three openings lead from the first to the last, where key22 comes; the first way therefore taps
 * it three times. Clams are opened before their contents are used: shc_clam2 holds key21 and
 * shc_clam1 the strawberry. The tiara in shc_clam3 serves no riddle here.
 */
export default house({
  theme: 'peach',
  hasEvents: true,
  gate: 'shellGate',
  storeys: [
    {
      paper: beach,
      things: {
        ...prizesAt({
          shc_tree: [[196, 364], { offers: '216', tipAt: [0, -50] }],
          shc_circle2: [[536, 452], { size: 0.8 }],
        }),
        // Whatever is found for the merging machine flies here, from anywhere in the nest.
        shc_beach: thing('chest', [606, 362], { theme: 'sea', tap: [sound('toy_creak'), puff, opensMerging] }),
        shc_hammock: thing('hammock', [424, 360], { size: 0.88, rocks: 4, lockedByAd: '椰风吊床' }),
        shc_sun: thing('sun', [332, 106], { drags: false, tap: [sound('toy_giggle'), puff] }),
        shc_kite: thing('kite', [530, 150]),
        // It spouts, and the third time something comes out with the water.
        shc_whale: thing('whale', [610, 254], {
          drags: false,
          size: 0.7,
          steps: 4,
          tap: [sound('toy_splash'), either([opens, atLast(brings('key22'))], []), puff],
        }),
        shc_squirrel: {
          ...dreamer('squirrelWantsStrawberry', [152, 454], 'shc_berry', 'key23'),
          tap: [asks('草莓藏在哪里呢？')],
        },
        shc_clam1: thing('giantClam', [246, 452], { theme: 'candy', size: 0.66 }),
        shc_clam2: thing('giantClam', [332, 452], { theme: 'sea', size: 0.66 }),
        shc_clam3: thing('giantClam', [416, 452], { theme: 'moon', size: 0.66 }),
        shc_berry: thing('strawberry', inside('shc_clam1', 'inside')),
        shc_pearl: thing('tiara', inside('shc_clam3', 'inside')),
        key21: keyTo('2lock1', inside('shc_clam2', 'inside')),
        key22: keyTo('2lock2', [610, 240]),
        key23: keyTo('2lock3', [226, 420]),
      },
    },
    {
      paper: windowed('peach', seabed, 'rounds'),
      things: {
        ...prizesAt({
          shc_chair: [[176, 364], { offers: '217', tipAt: [50, -44] }],
          shc_stairs: [304, 362],
        }),
        shc_jelly1: thing('jellyLamp', [146, 14], { theme: 'sea' }),
        shc_jelly2: thing('jellyLamp', [622, 14], { theme: 'candy' }),
        // Fish, an octopus, and at last a whale that has found something.
        shc_window: thing('porthole', [384, 183], {
          tap: [sound('toy_bubbles'), atLast(brings('key33')), turns, wobble],
        }),
        shc_pot: thing('cooker', [430, 362], {
          theme: 'sea',
          takes: { shc_carrot: ingredient, shc_corn: ingredient, shc_fish: ingredient },
        }),
        shc_table: thing('table', [592, 362], { size: 0.84 }),
        shc_carrot: thing('carrot', inside('shc_table', 'top', -48)),
        shc_corn: thing('corn', inside('shc_table', 'top', 4)),
        shc_fish: thing('fish', inside('shc_table', 'top', 46)),
        shc_fishes: thing('aquarium', [184, 452], { size: 0.8, theme: 'sea', lockedByAd: '小鱼水族箱' }),
        shc_frog: {
          ...dreamer('frogWantsLeaf', [312, 454], 'shc_leaf', 'key32', true),
          tap: [asks('呱！我想要荷叶帽')],
        },
        shc_leaf: thing('lotusLeaf', [410, 452]),
        shc_bath: thing('bath', [568, 452], { size: 0.8, theme: 'sea', lockedByAd: '贝壳浴缸' }),
        key31: keyTo('3lock1', [430, 200], whenCounted('soup', 3)),
        key32: keyTo('3lock2', [366, 440]),
        key33: keyTo('3lock3', [384, 230]),
      },
    },
    {
      paper: grotto,
      things: {
        ...prizesAt({ b_xin3_1: [534, 368] }),
        shc_chime1: thing('smallChime', [218, 14]),
        shc_chime2: thing('middleChime', [540, 14]),
        shc_chime3: thing('largeChime', [452, 14]),
        shc_weed1: thing('seaweed', [144, 360]),
        shc_weed2: thing('seaweed', [624, 352]),
        shc_helm: thing('helm', [270, 364], { theme: 'sea', offers: '218' }),
        shc_throne: thing('throne', [400, 362], { size: 0.92 }),
        shc_piano: thing('piano', [184, 452], { size: 0.8, lockedByAd: '珊瑚钢琴' }),
        shc_hats: thing('coralStand', [324, 452], { size: 0.9 }),
        shc_straw: thing('strawHat', inside('shc_hats', 'left')),
        shc_bow: thing('ribbon', inside('shc_hats', 'right')),
        shc_turtle: thing('turtle', [424, 452]),
        shc_cloud: materialAt('cloudWool', [512, 452]),
        shc_drum: thing('drum', [616, 452], { theme: 'sea' }),
      },
    },
  ],
  ways: [
    [
      tap('shc_clam2'),
      tap('key21'),
      tap('shc_whale'),
      tap('shc_whale'),
      tap('shc_whale'),
      tap('key22'),
      tap('shc_clam1'),
      drag('shc_berry', 'shc_squirrel'),
      tap('key23'),
    ],
    [
      drag('shc_carrot', 'shc_pot'),
      drag('shc_corn', 'shc_pot'),
      drag('shc_fish', 'shc_pot'),
      tap('key31'),
      drag('shc_leaf', 'shc_frog'),
      tap('key32'),
      tap('shc_window'),
      tap('shc_window'),
      tap('key33'),
    ],
  ],
});
