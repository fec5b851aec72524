/** The music of the hub, the rooms and the pages that many features share. */
import type { Sounds } from '../catalogue';
import { ball } from '../pieces/ball';
import { bedroom } from '../pieces/bedroom';
import { contest } from '../pieces/contest';
import { contract } from '../pieces/contract';
import { cottage } from '../pieces/cottage';
import { makeupRoom } from '../pieces/makeupRoom';
import { runway } from '../pieces/runway';
import { suits } from '../pieces/suits';

export default {
  bj_ip_001: bedroom,
  bj_001: makeupRoom,
  // The makeup room when dolls compete.
  bj_002: contest,
  bj_003: ball,
  bj_ip_003: suits,
  bj_ip_002: contract,
  bj_004: cottage,
  drum: runway,
} satisfies Sounds;
