/** Writes the chats that come before levels. */
import type { TalkRow } from '../../src/tables/levels';

/** The client's voice, then the lines: the client starts, and the player answers in turn. */
export type Talk = readonly [voice: string, ...lines: string[]];

export function talkRow(id: string, client: string, [voice, ...lines]: Talk): TalkRow {
  const spoken = lines.map((text, turn) => `${turn % 2 ? 'main' : client};${text}`);
  return { id, cmds: ['sound', voice, ...spoken] };
}
