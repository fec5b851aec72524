/** The honours for students: a title, an armband with the sign of their rank, and a certificate. */
import { type ToneName, tones } from '../kit/theme/color';

export interface Honour {
  /** The level in class that earns the honour. */
  readonly level: number;
  readonly title: string;
  /** Red bars on the sign. A student without bars wears a star. */
  readonly bars: number;
  readonly tone: ToneName;
}
export const honours: readonly Honour[] = [
  { level: 1, title: '三好学生', bars: 0, tone: 'mint' },
  { level: 2, title: '小队长', bars: 1, tone: 'sky' },
  { level: 3, title: '中队长', bars: 2, tone: 'lilac' },
  { level: 4, title: '大队长', bars: 3, tone: 'pink' },
];
export const toneOf = ({ tone }: Honour) => tones[tone];

export const armbandPicture = ({ level }: Honour) => `res/ui/pnl_class_room/armband_${level}.png`;
export const certificatePicture = ({ level }: Honour) => `res/ui/pnl_class_reward/award_${level}.png`;

/** The doll wears one armband on her bare arm, and a wider one over sleeves. */
export const armbandModel = ({ level }: Honour, over: 'arm' | 'sleeve') => `armband_${over}_${level}`;
export const certificateModel = ({ level }: Honour) => `certificate_${level}`;
