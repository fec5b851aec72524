import { hashOfModule } from '../../pipeline/imports';
import type { Output } from '../../pipeline/output';
import { type Drawing, picture } from './pictures';

const PAINTER = hashOfModule('content/models/file/pictures.ts');

/** Writes the picture for a 3D material. It is painted only if it or the code of the painter has changed. */
export async function paint(output: Output, path: string, drawing: Drawing): Promise<void> {
  await output.make(path, PAINTER + JSON.stringify(drawing), () => picture(drawing));
}
