/** The 2D figures of the friends who visit the houses, numbered from 1. The guide invites the fifth. */
export const friends = [
  'q_lulu',
  'q_xiongxiong',
  'q_langlang',
  'q_tiantian',
  'q_tutu',
  'q_mimi',
  'q_huhu',
  'q_xingxing',
  'q_ruiqiao',
  'q_chewangzi',
  'q_laojiaowei',
  'q_kecenhunsha',
] as const;
