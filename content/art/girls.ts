/** The clients who are girls, each with her favourite set of clothes. */
import type { Posture } from './poses';

interface Girl {
  readonly set: number;
  readonly mood: Posture['mood'];
  /** Whether the girl leaves out the set's headdress. */
  readonly isBareheaded?: true;
  /** Parts of other sets, which she wears instead of those of her own. */
  readonly others?: readonly string[];
}

export const girls: Readonly<Record<string, Girl>> = {
  r1: { set: 20, mood: 'laugh' },
  r3: { set: 36, mood: 'calm', isBareheaded: true },
  r4: { set: 3, mood: 'laugh', isBareheaded: true },
  r5: { set: 52, mood: 'joy' },
  r7: { set: 18, mood: 'calm' },
  r8: { set: 9, mood: 'amazed' },
  r10: { set: 8, mood: 'joy' },
  r12: { set: 47, mood: 'laugh' },
  r13: { set: 21, mood: 'amazed' },
  r15: { set: 57, mood: 'calm' },
  r18: { set: 15, mood: 'joy' },
  r20: { set: 45, mood: 'calm' },
  r71: { set: 5, mood: 'joy' },
  r72: { set: 11, mood: 'calm' },
  r73: { set: 24, mood: 'laugh' },
  r74: { set: 25, mood: 'joy' },
  r75: { set: 33, mood: 'laugh' },
  r76: { set: 35, mood: 'amazed' },
  r77: { set: 43, mood: 'amazed' },
  r78: { set: 46, mood: 'joy' },
  r79: { set: 64, mood: 'calm' },
  r80: { set: 81, mood: 'laugh' },
  r81: { set: 82, mood: 'joy' },
  r82: { set: 63, mood: 'calm' },
  r119: { set: 10, mood: 'amazed' },
  r120: { set: 41, mood: 'joy', others: ['12020', '14020'] },
  r121: { set: 2, mood: 'laugh', isBareheaded: true, others: ['12003'] },
  r122: { set: 49, mood: 'calm', others: ['14024'] },
  r131: { set: 38, mood: 'amazed', isBareheaded: true, others: ['12048'] },
  r143: { set: 34, mood: 'joy', others: ['11042'] },
  r144: { set: 60, mood: 'amazed', isBareheaded: true, others: ['11056', '12047', '15047'] },
  r145: { set: 58, mood: 'calm', others: ['12034', '14084'] },
  r146: { set: 80, mood: 'laugh', isBareheaded: true, others: ['11083'] },
  r147: { set: 24, mood: 'laugh', isBareheaded: true, others: ['11067'] },
  r148: { set: 44, mood: 'joy' },
  r149: { set: 54, mood: 'calm', others: ['12085'] },
};

export const headFile = (role: string) => `content/taken/heads/${role}.png`;
