/** Checks that every part says something on its page, and that no two say the same. */
import { lineOf } from '../cfg/item_db/partLines';
import { wardrobe } from '../models/wardrobe/wardrobe';

/** Longer texts do not fit on the narrowest card. */
const LONGEST = 28;

export function checkPartLines(): string[] {
  const seen = new Set<string>();
  return wardrobe.flatMap((wear) => {
    const { id, name, more } = wear;
    const line = lineOf(wear);
    const place = `content/cfg/item_db/partLines.ts: ${name} (${id})`;
    if (!line) return [`${place} has no line`];
    if (line.length > LONGEST) return [`${place} has a line of more than ${LONGEST} signs`];
    // The parts that stand for wearing nothing share their text.
    if (seen.has(line) && more.quality) return [`${place} has the line of another part`];
    seen.add(line);
    return [];
  });
}
