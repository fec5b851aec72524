/** The candy palace, the first house: a kitchen, a bedroom, and a terrace above the clouds. */
import { also, appears, becomes, sound, sparks, wobble } from '../deeds';
import { house } from '../house';
import { castleHall, heaven, tiled } from '../places';
import { prizesAt } from '../prizesAt';
import { dreamer, hides, keyTo, worksWith } from '../riddles';
import { drag, inside, tap, thing, toy, uses } from '../scene';
import { terrace } from '../scenery';

/** Whatever the player puts into the oven becomes something new to eat. */
const bakes = (food: string) =>
  uses(sound('toy_sizzle'), becomes(1), also(food, appears, sparks(30, 1)), sound('toy_ding'), wobble);

/**
 * The oven takes two foods by id: the strawberry brings out tgz_doughnut and the honey tgz_cookie,
 * which both start unseen, so a new recipe needs an entry in takes and an unseen thing to reveal.
 * Baking is play and is in neither way. Places can nest: key23 is inside tgz_chest, which itself
 * stands on tgz_shelf, so moving the shelf concerns both. A holder is named by its id and may be
 * declared later, as the prize paint does with tgz_wall. The fridge is tapped before its carrot is
 * dragged, and tgz_dresses twice before key32.
 */
export default house({
  theme: 'candy',
  storeys: [
    {
      paper: tiled('candy'),
      things: {
        ...prizesAt({
          lianhuatai: [[592, 352], { size: 0.95, offers: '201', tipAt: [34, 0] }],
          bc_02: [[584, 354], { size: 0.8 }],
          bc_03: [[424, 356], { size: 0.8 }],
          syringe: [[566, 458], { size: 0.6 }],
        }),
        tgz_fridge: thing('fridge', [158, 354], { size: 0.95, theme: 'moon' }),
        tgz_strawberry: thing('strawberry', inside('tgz_fridge', 'upper', -18), { size: 0.8 }),
        tgz_juice: thing('juice', inside('tgz_fridge', 'upper', 22), { size: 0.8 }),
        tgz_carrot: thing('carrot', inside('tgz_fridge', 'lower'), { size: 0.8 }),
        tgz_oven: thing('oven', [288, 354], {
          size: 0.9,
          takes: { tgz_strawberry: bakes('tgz_doughnut'), tgz_honey: bakes('tgz_cookie') },
        }),
        // Above the strip of friends, so that the guide can point at it.
        dangao: thing('cake', inside('tgz_oven', 'top', -14), { size: 0.8 }),
        tgz_bird: thing('birdcage', [236, 14], { size: 0.9, lockedByAd: '会唱歌的小鸟' }),
        tgz_clock: thing('clockOfThree', [502, 14], { size: 0.9 }),
        tgz_shelf: thing('shelf', [590, 172]),
        tgz_chest: thing('chest', inside('tgz_shelf', 'top', -42), { size: 0.5, theme: 'sea' }),
        tgz_honey: thing('honey', inside('tgz_shelf', 'top', 8), { size: 0.75 }),
        tgz_can: thing('wateringCan', inside('tgz_shelf', 'top', 50), { size: 0.65, theme: 'sea' }),
        tgz_plant: thing('plant', [144, 452], { size: 0.78, ...worksWith('tgz_can', 'key22', 'toy_splash') }),
        tgz_stool: thing('stool', [224, 452], { theme: 'sea' }),
        tgz_table: thing('table', [350, 452], { size: 0.95, theme: 'moon' }),
        tgz_teapot: thing('teapot', inside('tgz_table', 'top', -52), { size: 0.85, theme: 'sea' }),
        tgz_cupcake: thing('cupcake', inside('tgz_table', 'top', -6), { size: 0.9 }),
        tgz_doughnut: thing('doughnut', inside('tgz_table', 'top', 26), { size: 0.7, isUnseen: true }),
        tgz_cookie: thing('cookie', [390, 456], { size: 0.7, isUnseen: true }),
        tgz_party_hat: thing('partyHat', inside('tgz_table', 'top', 62), { size: 0.75 }),
        tgz_bunny: dreamer('bunnyWantsCarrot', [496, 452], 'tgz_carrot', 'key21'),
        key21: keyTo('2lock1', [548, 440]),
        key22: keyTo('2lock2', [190, 420]),
        key23: keyTo('2lock3', inside('tgz_chest', 'inside')),
      },
    },
    {
      paper: castleHall('candy'),
      things: {
        ...prizesAt({
          dashu: [[168, 354], { size: 0.85, offers: '202', tipAt: [40, -56] }],
          bc_01: [[176, 354], { size: 0.7 }],
          lianzi: [[284, 250], { size: 0.8 }],
          bc_01_01: [[290, 110], { size: 0.95 }],
          bc_04: [[276, 356], { size: 0.55 }],
          paint: [inside('tgz_wall', 'top', 2), { size: 0.55 }],
          tgz_present: [350, 452],
          tgz_piano: [[278, 452], { size: 0.72, theme: 'moon' }],
          tgz_bath: [[424, 456], { size: 0.7, theme: 'sea' }],
          tgz_bear: [[538, 456], { size: 0.85, tipAt: [0, 22] }],
        }),
        tgz_bed: thing('bed', [422, 354], { size: 0.85, theme: 'moon' }),
        tgz_wall: thing('shelf', [422, 196]),
        tgz_soap: thing('soap', inside('tgz_wall', 'top', -50), { size: 0.85 }),
        tgz_wool: thing('wool', inside('tgz_wall', 'top', 50), { size: 0.85 }),
        tgz_basin: thing('washstand', [582, 354], { size: 0.82, ...worksWith('tgz_soap', 'key31', 'toy_bubbles') }),
        tgz_lantern: thing('lantern', [632, 14], { size: 0.85, theme: 'moon' }),
        tgz_kitten: dreamer('kittenWantsWool', [152, 452], 'tgz_wool', 'key33', true),
        tgz_dresses: thing('dressForm', [624, 452], { size: 0.74, ...hides('key32', 'toy_magic') }),
        // In front of the bath that comes later.
        tgz_balloon: thing('balloon', [484, 458], { size: 0.8 }),
        tgz_glasses: thing('glasses', [250, 456], { size: 0.8 }),
        key31: keyTo('3lock1', [582, 252]),
        key32: keyTo('3lock2', [568, 440]),
        key33: keyTo('3lock3', [212, 440]),
      },
    },
    {
      paper: terrace('candy', heaven),
      things: {
        ...prizesAt({
          scarf: [[476, 456], { size: 0.8 }],
          bc_05: [[588, 346], { size: 0.9, isToy: true }],
        }),
        tgz_wardrobe: thing('cupboard', [166, 354], { size: 0.92, theme: 'moon', offers: '203', tipAt: [48, -72] }),
        tgz_tiara: thing('tiara', inside('tgz_wardrobe', 'upper'), { size: 0.85 }),
        tgz_ribbon: thing('ribbon', inside('tgz_wardrobe', 'lower'), { size: 0.85 }),
        tgz_mirror: thing('mirror', [284, 354], { size: 0.95 }),
        tgz_throne: thing('throne', [402, 354], { size: 0.92 }),
        tgz_mobile: thing('starMobile', [282, 14]),
        tgz_lamp: thing('lantern', [540, 14], { theme: 'sea' }),
        tgz_xylophone: thing('xylophone', [158, 454], { size: 0.8, theme: 'moon' }),
        tgz_horse: toy('rockingHorse', [284, 452], { size: 0.85 }),
        tgz_small_house: thing('dollsHouse', [408, 452], { size: 0.62, theme: 'sea' }),
        tgz_unicorn: thing('unicorn', [540, 452], { size: 0.9 }),
        tgz_ice: thing('iceCream', [604, 454], { size: 0.8 }),
        tgz_straw_hat: thing('strawHat', [636, 456], { size: 0.7 }),
      },
    },
  ],
  ways: [
    [
      tap('tgz_fridge'),
      drag('tgz_carrot', 'tgz_bunny'),
      tap('key21'),
      drag('tgz_can', 'tgz_plant'),
      tap('key22'),
      tap('tgz_chest'),
      tap('key23'),
    ],
    [
      drag('tgz_soap', 'tgz_basin'),
      tap('key31'),
      tap('tgz_dresses'),
      tap('tgz_dresses'),
      tap('key32'),
      drag('tgz_wool', 'tgz_kitten'),
      tap('key33'),
    ],
  ],
});
