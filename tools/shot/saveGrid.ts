import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

/** Where a sheet of this name is saved. The name may end in ".png", as files in the commands of other tools do. */
export function pathOfSheet(name: string): string {
  mkdirSync('shots', { recursive: true });
  return `shots/${name.replace(/\.png$/, '')}.png`;
}

/** Saves pictures of one size as one sheet in `shots`, in this many columns. A missing one leaves its place white. */
export async function saveGrid(name: string, pictures: readonly (Buffer | null)[], columns: number) {
  const first = pictures.find((picture) => picture !== null);
  if (!first) return;
  const { width, height } = await sharp(first).metadata();
  const sheet = {
    width: width * Math.min(columns, pictures.length),
    height: height * Math.ceil(pictures.length / columns),
    channels: 3,
    background: '#fff',
  } as const;
  const places = pictures.flatMap((input, i) =>
    input ? [{ input, left: (i % columns) * width, top: Math.floor(i / columns) * height }] : [],
  );
  const path = pathOfSheet(name);
  await sharp({ create: sheet }).composite(places).png().toFile(path);
  console.log(`The sheet is ${path}`);
}

/** The same for rows, some of which may be shorter. Several may share a line. */
export function saveRows(name: string, rows: readonly (readonly Buffer[])[], rowsInLine = 1) {
  const length = Math.max(...rows.map((row) => row.length));
  const pictures = rows.flatMap((row) => Array.from({ length }, (_, i) => row[i] ?? null));
  return saveGrid(name, pictures, length * Math.min(rowsInLine, rows.length));
}
