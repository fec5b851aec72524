/** The cues of the films in which a contract is made or ended, by the names of the films. */
import { named } from '../../../scripts/timeline/cues';

export const FILM_CUES = named({
  // Contracts.

  /** Character 16 and her reflection. */
  lanjiaowei: {
    figures: [
      { path: 'ty_shenti00', role: 16 },
      { path: 'ty_shenti00_jing', role: 9, face: 'ty_lian00_jing' },
    ],
    stops: [
      { window: [45, 105], jump: 106, finger: [100, 50] },
      { window: [322, 382], jump: 383, finger: [100, 100] },
      { window: [552, 553], jump: 554 },
    ],
    nodes: ['mirror', 'eff_mirror'],
  },
  /** Character 18. */
  tzzqiyue: {
    figures: [
      { path: 'zhujue/ty_shenti00', role: 18 },
      { path: 'jw/ty_shenti00_jw', role: 16, face: 'ty_lian00_jw' },
    ],
    stops: [
      { window: [0, 120], jump: 121, finger: [100, 50] },
      { window: [260, 320], jump: 321, finger: [100, -150] },
      { window: [520, 521], jump: 522 },
    ],
  },
  /** Character 20. The first figure is the character who was there before her. */
  ykfqy: {
    figures: [
      { path: 'Director/xuanzhuan/zhujue/ty_shenti00', role: 2, height: -1.01 },
      { path: 'Director/ykf/ty_shenti00_ykf', role: 20, face: 'ty_lian00_ykf' },
    ],
    stops: [
      { window: [70, 130], jump: 131, finger: [100, 50] },
      { window: [341, 401], jump: 402, finger: [100, -50] },
    ],
    nodes: ['xianshi', 'jingzhong'],
    jumps: [740],
  },
  /** Character 21. She starts as character 1. */
  wpxqiyue: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 1 }],
    stops: [
      { window: [20, 30], jump: 31, finger: [100, 50] },
      { window: [497, 557], jump: 558, finger: [100, -50] },
    ],
  },
  /** Character 22. */
  cgzdjqy: {
    figures: [
      { path: 'Director/tgz/ty_shenti00', role: 21, face: 'ty_lian00_tgz' },
      { path: 'Director/cgz/ty_shenti00_cgz', role: 22 },
    ],
    stops: [
      { window: [65, 125], jump: 125, finger: [0, -100] },
      { window: [399, 459], jump: 459, finger: [140, 55] },
    ],
  },
  /** Character 23. She starts as character 14. */
  hskcdjqy: {
    figures: [
      { path: 'Director/kc/ty_shenti00', role: 14, face: 'ty_lian00_tgz' },
      { path: 'Director/cgz/ty_shenti00_cgz', role: 22 },
    ],
    stops: [
      { window: [120, 180], jump: 180, finger: [0, -100] },
      { window: [371, 431], jump: 431, finger: [140, 55] },
      { window: [638, 639], jump: 639 },
    ],
  },
  /** Character 24, and how she looked before. */
  duqiongqu: {
    figures: [
      { path: 'Director/dqqxin/ty_shenti00_dqq', role: 24, face: 'ty_lian00_ykf' },
      { path: 'Director/dqqlao/ty_shenti_dqq_lao', role: 7, face: 'ty_lian00_ykf' },
    ],
    stops: [
      { window: [60, 166], jump: 166, finger: [100, 50] },
      { window: [520, 563], jump: 563, finger: [110, 100] },
    ],
  },
  /** Character 25. She starts as character 1. */
  zsyqy: {
    figures: [
      { path: 'zhujue/ty_shenti00', role: 1 },
      { path: 'changongzhu/ty_shenti00', role: 22 },
    ],
    stops: [
      { window: [140, 200], jump: 200, finger: [100, 50] },
      { window: [487, 547], jump: 547, finger: [110, 100] },
    ],
  },
  /** Character 26. She starts as character 14. */
  gongzhukecenqy: {
    figures: [
      { path: 'Director/gongzhukecen/zhujue/ty_shenti00_ygz', role: 14 },
      { path: 'Director/qiyuewawa/wawa/ty_shenti00', role: 3 },
    ],
    stops: [
      { window: [115, 175], jump: 175, finger: [100, 50] },
      { window: [421, 481], jump: 481, finger: [110, 100] },
    ],
  },
  /** Character 27. */
  jgzdjqy: {
    figures: [{ path: 'Director/jgzdjqy/ty_shenti00_dqq', role: 27, face: 'ty_lian00_ykf' }],
    stops: [{ window: [324, 325], jump: 326, finger: [100, 50] }],
  },
  /** Character 28. She starts as character 0. */
  pwj_djqy: {
    figures: [{ path: 'Director/zhujue/ty_shenti00', role: 0, face: 'ty_lian00' }],
    stops: [
      { window: [0, 60], jump: 61, finger: [180, 20] },
      { window: [213, 273], jump: 274, finger: [100, 200] },
    ],
  },
  /** Character 29. */
  tongmouzhili: {
    figures: [{ path: 'Director/kc/ty_shenti00', role: 29 }],
    stops: [{ window: [260, 290], jump: 326, finger: [100, 50] }],
  },
  /** Character 31. */
  shengshaogongzhuqy: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 31 }],
    stops: [{ window: [232, 320], jump: 321, finger: [100, 100] }],
  },
  /** Character 32. */
  kuangyidjqy: {
    figures: [{ path: 'Director/kuangyi/ty_shenti00', role: 32 }],
    stops: [
      { window: [60, 115], jump: 116, finger: [100, 0] },
      { window: [220, 280], jump: 281, finger: [100, 100] },
    ],
  },
  /** Character 33. Her wings are painted in the film. */
  xinzhuoyundjqy: {
    figures: [{ path: 'Director/zhuoyun/ty_shenti00', role: 33, face: 'ty_lian00_xzy' }],
    stops: [
      { window: [60, 115], jump: 116, finger: [100, 0] },
      { window: [227, 287], jump: 288, finger: [100, 100] },
    ],
  },
  /** Character 34. */
  smtpwj_djqy: {
    figures: [{ path: 'Director/zhujue/ty_shenti00', role: 34, face: 'ty_lian00' }],
    stops: [
      { window: [90, 180], jump: 181, finger: [100, 0] },
      { window: [290, 350], jump: 351, finger: [100, 50] },
    ],
  },
  /** Character 35. */
  tzz_gangqin_qiyue: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 35, face: 'ty_lian00' }],
    stops: [
      { window: [60, 120], jump: 121, finger: [100, 0] },
      { window: [293, 353], jump: 354, finger: [80, 200] },
    ],
  },
  /** Character 36. */
  dcgz_djqy: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 36, face: 'ty_lian00' }],
    stops: [
      { window: [30, 90], jump: 91, finger: [100, 100] },
      { window: [245, 305], jump: 306, finger: [80, 100] },
    ],
  },
  /** Character 37. */
  da_djqy: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 37, face: 'ty_lian00' }],
    stops: [{ window: [146, 206], jump: 207, finger: [100, -100] }],
  },

  // Farewells.

  ykfjcqy: {
    figures: [{ path: 'Director/ykf/ty_shenti00_ykf', role: 20, face: 'ty_lian00_ykf' }],
    stops: [],
    nodes: ['yry_ps'],
  },
  cgzjcqy: { figures: [{ path: 'Director/cgz/ty_shenti00_ykf', role: 22, face: 'ty_lian00_ykf' }], stops: [] },
  hskcjcqy: { figures: [{ path: 'Director/kc/ty_shenti00', role: 23 }], stops: [] },
  dqqjcqy: { figures: [{ path: 'Director/duqiongqu/ty_shenti00_ykf', role: 24, face: 'ty_lian00_ykf' }], stops: [] },
  jgzjcqy: { figures: [{ path: 'Director/jgz/ty_shenti00_jgz', role: 27, face: 'ty_lian00_jgz' }], stops: [] },
  kuangyijcqy: { figures: [{ path: 'Director/kuangyi/ty_shenti00', role: 32, face: 'ty_lian00' }], stops: [] },
  xinzhuoyunjcqy: { figures: [{ path: 'Director/kuangyi/ty_shenti00', role: 33, face: 'ty_lian00' }], stops: [] },
  smtpwj_jcqy: { figures: [{ path: 'Director/zhujue/ty_shenti00', role: 34, face: 'ty_lian00' }], stops: [] },
});
