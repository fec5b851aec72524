import type { SoundId } from '../../contracts/rows';

/** The music that several screens share. */
export const MUSIC = {
  bedroom: 'bj_ip_001',
  makeupRoom: 'bj_001',
  contract: 'bj_ip_002',
  suits: 'bj_ip_003',
  cottage: 'bj_004',
} as const satisfies Record<string, SoundId>;
