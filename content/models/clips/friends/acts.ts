/**
 * Which clips belong to which act, by the numbers of the game's cameras: first the friend on the left, then the one on
 * the right. A "?" stands for "nan" (a boy) or "nv" (a girl).
 */
export const PARTNER_ACTS = [
  ['npc_jizhang', 'role_jizhang'],
  ['npc_bixin', 'role_bixin'],
  ['npc_tiaowu', 'role_tiaowu'],
  ['?_cpcj_01', 'role_cpcj_01'],
  ['?_cpcj_02', 'role_cpcj_02'],
  ['npc_yingxiong', 'role_yingxiong'],
] as const;

export const PAIR_ACTS = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(
  (act) => [`nan_guanpei_0${act}`, `nv_guanpei_0${act}`] as const,
);

/** The middle of the string of firecrackers, in metres: so far behind the two and so high that nobody can reach it. */
export const FIRECRACKERS = { x: -1.2, y: 2.05, z: -2.4 };
