/** The candy palace, the first house. Its riddles are a wish, a thirsty flower and a chest. */
import { house } from '../house';
import { heaven, tiled } from '../places';
import { dreamsOf, hides, keyTo, worksWith } from '../riddles';
import { drag, inside, tap, thing, toy } from '../scene';
import { terrace } from '../scenery';

const kitchen = {
  fridge: thing('fridge', [158, 354], { size: 0.95 }),
  strawberry: thing('strawberry', inside('fridge', 'upper', -18), { size: 0.8 }),
  juice: thing('juice', inside('fridge', 'upper', 22), { size: 0.8 }),
  carrot: thing('carrot', inside('fridge', 'lower'), { size: 0.8 }),
  oven: thing('oven', [286, 354], { size: 0.9 }),
  pot: thing('teapot', inside('oven', 'top', -18), { size: 0.85 }),
  board: thing('shelf', [424, 190]),
  cupcake: thing('cupcake', inside('board', 'top', -44)),
  honey: thing('honey', inside('board', 'top', 6), { size: 0.85 }),
  can: thing('wateringCan', inside('board', 'top', 50), { size: 0.75 }),
  lianhuatai: thing('lotusPedestal', [586, 352], { size: 0.95, offers: '201' }),
  bc_02: thing('lotusThrone', [586, 354], { size: 0.8, comesLater: true }),
  bc_03: thing('cottonCandy', [430, 356], { size: 0.8, comesLater: true }),
  tgz_bird: thing('birdcage', [250, 16], { size: 0.9, lockedByAd: '会唱歌的小鸟' }),
  bell_clock: thing('clockOfThree', [590, 16], { size: 0.9 }),
  bunny: thing('bunnyWantsCarrot', [160, 452], { size: 0.85, ...dreamsOf('carrot', 'key21') }),
  key21: keyTo('2lock1', [238, 446]),
  left_stool: thing('stool', [290, 450]),
  table: thing('table', [404, 450], { size: 0.95 }),
  dangao: thing('cake', inside('table', 'top', -36), { size: 0.8 }),
  party_hat: thing('partyHat', inside('table', 'top', 48), { size: 0.8 }),
  right_stool: thing('stool', [518, 450]),
  plant: thing('plant', [624, 452], { size: 0.85, ...worksWith('can', 'key22', 'toy_splash') }),
  key22: keyTo('2lock2', [572, 446]),
  candy_chest: thing('chest', [500, 356], { size: 0.7 }),
  key23: keyTo('2lock3', inside('candy_chest', 'inside')),
  syringe: thing('syringe', [220, 452], { size: 0.7, comesLater: true }),
} as const;

const bathroom = {
  dashu: thing('tree', [168, 354], { size: 0.92, offers: '202' }),
  bc_01: thing('candyTree', [172, 356], { size: 0.8, comesLater: true }),
  lianzi: thing('beadCurtain', [290, 250], { size: 0.9 }),
  bc_01_01: thing('fairyLights', [330, 110], { size: 0.95, comesLater: true }),
  bed: thing('bed', [398, 356], { size: 0.9 }),
  washstand: thing('washstand', [574, 354], { size: 0.85, ...worksWith('soap', 'key31', 'toy_bubbles') }),
  key31: keyTo('3lock1', [574, 252]),
  wall_shelf: thing('shelf', [432, 168]),
  soap: thing('soap', inside('wall_shelf', 'top', -44), { size: 0.85 }),
  glasses2: thing('glasses', inside('wall_shelf', 'top', 28), { size: 0.85 }),
  dresses: thing('dressForm', [634, 444], { size: 0.8, ...hides('key32', 'toy_magic') }),
  key32: keyTo('3lock2', [566, 448]),
  kitten: thing('kittenWantsWool', [152, 452], { size: 0.85, ...dreamsOf('wool', 'key33') }),
  key33: keyTo('3lock3', [226, 446]),
  lamp: thing('lamp', [662, 352], { size: 0.8 }),
  cushion: thing('stool', [470, 450]),
  wool: thing('wool', inside('cushion', 'seat'), { size: 0.85 }),
  tgz_present: thing('present', [330, 450]),
  tgz_piano: thing('piano', [290, 450], { size: 0.75, comesLater: true, lockedByAd: '糖果钢琴' }),
  tgz_bath: thing('bath', [440, 456], { size: 0.72, comesLater: true, lockedByAd: '泡泡浴缸' }),
  tgz_bear: thing('teddy', [550, 456], { size: 0.9, comesLater: true, lockedByAd: '抱抱熊' }),
  bc_04: thing('bubbleMachine', [240, 354], { size: 0.6, comesLater: true }),
  paint: thing('rainbowPaint', [380, 452], { size: 0.6, comesLater: true }),
} as const;

const clouds = {
  cupboard: thing('cupboard', [176, 354], { size: 0.95, offers: '203' }),
  tiara: thing('tiara', inside('cupboard', 'upper'), { size: 0.85 }),
  ribbon: thing('ribbon', inside('cupboard', 'lower'), { size: 0.85 }),
  mirror: thing('mirror', [292, 354]),
  throne: thing('throne', [410, 356], { size: 0.95 }),
  bc_05: toy('hotAirBalloon', [574, 350], { size: 0.95, comesLater: true }),
  dolls_house: thing('dollsHouse', [574, 356], { size: 0.85 }),
  stars: thing('starMobile', [292, 16]),
  moon_lamp: thing('lantern', [500, 16]),
  rocking_horse: toy('rockingHorse', [180, 452]),
  xylophone: thing('xylophone', [320, 450], { size: 0.85 }),
  ice_cream: thing('iceCream', [410, 452], { size: 0.8 }),
  straw_hat: thing('strawHat', [490, 452], { size: 0.85 }),
  balloon: thing('balloon', [556, 452], { size: 0.9 }),
  unicorn: thing('unicorn', [628, 452], { size: 0.95 }),
  scarf: thing('starScarf', [250, 452], { size: 0.85, comesLater: true }),
} as const;

export default house({
  theme: 'candy',
  storeys: [
    { paper: tiled('candy'), things: kitchen },
    { paper: 'hearts', things: bathroom },
    { paper: terrace('candy', heaven), things: clouds },
  ],
  ways: [
    [
      tap('fridge'),
      drag('carrot', 'bunny'),
      tap('key21'),
      drag('can', 'plant'),
      tap('key22'),
      tap('candy_chest'),
      tap('key23'),
    ],
    [
      drag('soap', 'washstand'),
      tap('key31'),
      tap('dresses'),
      tap('dresses'),
      tap('key32'),
      drag('wool', 'kitten'),
      tap('key33'),
    ],
  ],
});
