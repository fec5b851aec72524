/** Everybody who plays in stories. */
import type { Voice } from './voices';

export interface Actor {
  /** The name that the talk box shows. */
  readonly name: string;
  /** The id of a figure of content/skeletons. */
  readonly figure: string;
  readonly voice: Voice;
  /**
   * The player chooses who plays this part. The story can only set this actor up in its first step, so afterwards the
   * actor keeps the last motion.
   */
  readonly isChosen?: true;
}

export const cast = {
  detective: { name: '小侦探', figure: 'zt_common', voice: 'doll', isChosen: true },
  che: { name: '澈王子', figure: 'q_chewangzi', voice: 'gentleman' },
  dairong: { name: '黛溶', figure: 'q_daironghei', voice: 'lady' },
  ningheng: { name: '宁蘅', figure: 'q_ningheng', voice: 'fairy' },
  kecen: { name: '柯岑', figure: 'q_kecen', voice: 'girl' },
  peizheng: { name: '裴筝', figure: 'q_peizheng', voice: 'girl' },
  ruiqiao: { name: '芮荞', figure: 'q_ruiqiao', voice: 'fairy' },
  tang: { name: '棠公主', figure: 'q_tanggongzhu86', voice: 'doll' },
  wanjun: { name: '蒲婉筠', figure: 'q_puwanjun', voice: 'girl' },
  yao: { name: '瑶公主', figure: 'q_yaogongzhu', voice: 'doll' },
  zhuoyun: { name: '卓芸', figure: 'q_zhuoyunbs', voice: 'girl' },
} satisfies Record<string, Actor>;
export type ActorName = keyof typeof cast;
