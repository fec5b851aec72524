/** Finds parts of one design in one colour: a child who has the first would buy the same thing again. */
import { wardrobe } from '../models/wardrobe/wardrobe';

export function findTwins(): string[] {
  const ids = new Map<string, string>();
  return wardrobe.flatMap(({ id, look }) => {
    if (!look) return [];
    const name = `${look.piece}: '${look.color}'`;
    const twin = ids.get(name);
    ids.set(name, id);
    return twin ? [`content/models/wardrobe: the parts ${twin} and ${id} are both ${name}`] : [];
  });
}
