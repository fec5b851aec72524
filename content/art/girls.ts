/** The clients who are girls, each with the set of clothes that she likes best. */
interface Girl {
  readonly set: string;
  readonly mood: 'joy' | 'laugh' | 'amazed' | 'calm';
  /** Whether she wears the set's headdress. */
  readonly hat?: boolean;
}

export const girls: Readonly<Record<string, Girl>> = {
  main: { set: '001', mood: 'calm', hat: false },
  r1: { set: '020', mood: 'laugh' },
  r3: { set: '036', mood: 'calm', hat: false },
  r4: { set: '003', mood: 'laugh', hat: false },
  r5: { set: '052', mood: 'joy' },
  r7: { set: '018', mood: 'calm' },
  r8: { set: '009', mood: 'amazed' },
  r10: { set: '008', mood: 'joy' },
  r12: { set: '047', mood: 'laugh' },
  r13: { set: '021', mood: 'amazed' },
  r15: { set: '057', mood: 'calm' },
  r18: { set: '015', mood: 'joy' },
  r20: { set: '045', mood: 'calm' },
};

export const headFile = (role: string) => `content/taken/heads/${role}.png`;
