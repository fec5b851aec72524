/** The clients who are girls, each with her favourite set of clothes. */
import type { Posture } from './poses';

interface Girl {
  readonly set: string;
  readonly mood: Posture['mood'];
  /** Whether the girl leaves out the set's headdress. */
  readonly isBareheaded?: true;
}

export const girls: Readonly<Record<string, Girl>> = {
  r1: { set: '020', mood: 'laugh' },
  r3: { set: '036', mood: 'calm', isBareheaded: true },
  r4: { set: '003', mood: 'laugh', isBareheaded: true },
  r5: { set: '052', mood: 'joy' },
  r7: { set: '018', mood: 'calm' },
  r8: { set: '009', mood: 'amazed' },
  r10: { set: '008', mood: 'joy' },
  r12: { set: '047', mood: 'laugh' },
  r13: { set: '021', mood: 'amazed' },
  r15: { set: '057', mood: 'calm' },
  r18: { set: '015', mood: 'joy' },
  r20: { set: '045', mood: 'calm' },
  r71: { set: '005', mood: 'joy' },
  r72: { set: '011', mood: 'calm' },
  r73: { set: '024', mood: 'laugh' },
  r74: { set: '025', mood: 'joy' },
  r75: { set: '033', mood: 'laugh' },
  r76: { set: '035', mood: 'amazed' },
  r77: { set: '043', mood: 'amazed' },
  r78: { set: '046', mood: 'joy' },
  r79: { set: '064', mood: 'calm' },
  r80: { set: '081', mood: 'laugh' },
  r81: { set: '082', mood: 'joy' },
  r82: { set: '063', mood: 'calm' },
};

export const headFile = (role: string) => `content/taken/heads/${role}.png`;
