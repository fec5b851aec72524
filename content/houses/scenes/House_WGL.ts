/** The house of the water clock: a hall of clocks, a nursery, and a terrace under the stars. */
import { asks, atLast, opens, puff, reveals, says, sound, turns, wobble } from '../deeds';
import { house } from '../house';
import { castleHall, night } from '../places';
import { materialAt, prizesAt } from '../prizesAt';
import { brings, dreamer, inOrder, keyTo, sleeper, whenCounted } from '../riddles';
import { drag, inside, tap, thing, toy, uses } from '../scene';
import { terrace, windowed } from '../scenery';

/**
 * Each storey is a table of things, and things refer to one another by their names, so a renamed
 * entry must also change in inside(), takes, reveals, dreamer, sleeper and the ways. The two lists
 * of ways play through the first and the second storey in turn, each ending once three keys are
 * collected. The clocks share the counter 'hours', and key23 waits for it to reach 3. Their ranks
 * 0, 1 and 2 belong to x 486, 150 and 282, so the right order is not left to right. The can goes
 * to the water three times before key22, and wgl_mobile must be tapped before the unseen star can
 * be dragged.
 */
export default house({
  theme: 'moon',
  hasEvents: true,
  storeys: [
    {
      paper: castleHall('moon'),
      things: {
        ...prizesAt({
          wgl_fountain: [390, 364],
          s_xin1_1: [[488, 452], { size: 0.7 }],
          s_xin1_2: [[296, 452], { size: 0.85 }],
          wgl_mirror: [[628, 362], { size: 0.86 }],
        }),
        // One o'clock, two o'clock, three o'clock.
        wgl_two: thing('clockOfTwo', [150, 14], inOrder('hours', 1)),
        wgl_three: thing('clockOfThree', [282, 14], inOrder('hours', 2)),
        wgl_one: thing('clockOfOne', [486, 14], inOrder('hours', 0)),
        wgl_lantern: thing('lantern', [620, 14]),
        wgl_chime: thing('weddingBells', [384, 14], { size: 0.78 }),
        wgl_shelf: thing('shelf', [620, 214], { size: 0.55 }),
        wgl_snack: thing('moonCake', inside('wgl_shelf', 'top', -20), { size: 0.8 }),
        wgl_candle: thing('candle', inside('wgl_shelf', 'top', 22), { size: 0.8 }),
        // The can fills it up, step by step.
        wgl_water: thing('waterClock', [190, 364], {
          size: 0.94,
          offers: '210',
          tipAt: [-50, -50],
          tap: [sound('toy_splash'), wobble],
          takes: { wgl_can: uses(opens, sound('toy_splash'), atLast(brings('key22')), puff) },
        }),
        wgl_case: thing('longcaseClock', [534, 362]),
        wgl_can: thing('wateringCan', [144, 452], { size: 0.85 }),
        wgl_glass: thing('hourglass', [218, 452], { size: 0.85, lockedByAd: '星砂沙漏' }),
        wgl_globe: thing('starGlobe', [388, 452], { size: 0.85, lockedByAd: '星座球' }),
        wgl_mouse: thing('mouse', [564, 452], { size: 0.8, tap: [turns, says('现在几点啦？', 'left')] }),
        wgl_seat: thing('stool', [630, 452]),
        key21: keyTo('2lock1', inside('wgl_case', 'inside')),
        key22: keyTo('2lock2', [214, 330]),
        key23: keyTo('2lock3', [384, 200], whenCounted('hours', 3)),
      },
    },
    {
      paper: windowed('moon', night, 'arches'),
      things: {
        ...prizesAt({
          wgl_present: [606, 360],
          wgl_piano: [[602, 364], { size: 0.76 }],
          wgl_chair: [[342, 364], { size: 0.8, tipAt: [-28, -16] }],
          horse: [[186, 452], { size: 0.9, isToy: true }],
          s_xin2_1: [[470, 362], { size: 0.7 }],
          s_xin2_2: [[590, 196], { size: 0.9 }],
        }),
        wgl_bed: thing('bed', [192, 362], { size: 0.78, offers: '211', tipAt: [40, -4] }),
        wgl_teddy: thing('teddy', inside('wgl_bed', 'pillow', -34), { size: 0.8 }),
        wgl_book: thing('blueBook', [258, 452]),
        wgl_mobile: thing('starMobile', [196, 14], { tap: [sound('toy_bell'), reveals('wgl_star'), wobble] }),
        wgl_star: thing('glowingStar', [292, 452], { isUnseen: true }),
        wgl_lights: thing('chandelier', [400, 14], { lockedByAd: '月光吊灯' }),
        wgl_unicorn: {
          ...dreamer('unicornWantsStar', [384, 454], 'wgl_star', 'key31', true),
          tap: [asks('摘一颗星星给我吧')],
        },
        wgl_koala: { ...sleeper('sleepyKoala', [486, 452], 'wgl_bell', 'key32'), tap: [asks('再睡五分钟……', 'left')] },
        wgl_bell: thing('bell', [560, 452]),
        wgl_moon: materialAt('moonlight', [542, 272]),
        wgl_dolls: thing('dollsHouse', [620, 454], { size: 0.6 }),
        key31: keyTo('3lock1', [436, 400]),
        key32: keyTo('3lock2', [486, 340]),
        key33: keyTo('3lock3', inside('wgl_dolls', 'downstairs')),
      },
    },
    {
      paper: terrace('moon', night),
      things: {
        ...prizesAt({
          glasses: [552, 452],
          s_xin3_1: [574, 362],
        }),
        wgl_swing: toy('moonSwing', [196, 36], { lockedByAd: '月亮秋千' }),
        wgl_light1: thing('lantern', [330, 36]),
        wgl_light2: thing('lantern', [424, 36], { theme: 'candy' }),
        wgl_light3: thing('lantern', [518, 36], { theme: 'sea' }),
        wgl_table: thing('table', [380, 360]),
        wgl_cake1: thing('moonCake', inside('wgl_table', 'top', -54)),
        wgl_tea: thing('teapot', inside('wgl_table', 'top', 8)),
        wgl_cup: thing('juice', inside('wgl_table', 'top', 64)),
        wgl_stool: thing('stool', [268, 366]),
        wgl_rocket: thing('rocket', [146, 452], { offers: '212', drags: false }),
        wgl_panda: thing('panda', [244, 452], { tap: [turns, says('月饼真好吃！')] }),
        wgl_owl: thing('owl', [350, 452], { tap: [turns, says('今晚的星星真亮')] }),
        wgl_guitar: thing('guitar', [450, 452]),
        wgl_fire: thing('campfire', [628, 452], { tap: [sound('toy_sizzle'), puff] }),
      },
    },
  ],
  ways: [
    [
      tap('wgl_case'),
      tap('key21'),
      drag('wgl_can', 'wgl_water'),
      drag('wgl_can', 'wgl_water'),
      drag('wgl_can', 'wgl_water'),
      tap('key22'),
      tap('wgl_one'),
      tap('wgl_two'),
      tap('wgl_three'),
      tap('key23'),
    ],
    [
      tap('wgl_mobile'),
      drag('wgl_star', 'wgl_unicorn'),
      tap('key31'),
      drag('wgl_bell', 'wgl_koala'),
      tap('key32'),
      tap('wgl_dolls'),
      tap('key33'),
    ],
  ],
});
