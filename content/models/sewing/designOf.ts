import { type DesignName, designs } from '../wardrobe/designs';
import type { Design } from './design';

/** The design of this name, from its own file. */
export async function designOf(name: DesignName): Promise<Design> {
  const file = (await import(`../designs/${designs[name].folder}/${name}.ts`)) as { default: Design };
  return file.default;
}
