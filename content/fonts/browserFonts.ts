/** The fonts for the browser, with only the characters in use. Their names are those of the theme's text styles. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { parseJson } from '../../src/core/tools/json';
import { filesBelow } from '../pipeline/filesBelow';
import type { Output } from '../pipeline/output';
import { SIGNS, withCrossForStar } from './counts';

const google = (path: string) => `node_modules/@expo-google-fonts/${path}.ttf`;
const files = {
  GameTitle: google('zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular'),
  GameDigits: google('baloo-2/800ExtraBold/Baloo2_800ExtraBold'),
  GameText: google('noto-sans-sc/600SemiBold/NotoSansSC_600SemiBold'),
};

const ASCII = String.fromCharCode(...SIGNS);
/** Letters, digits and punctuation, which may occur in texts made at run time. */
const ALWAYS = `${ASCII}，。！？、：；（）《》“”‘’…—～·×`;

/** Tests, and words for comparison, are never shown. */
const UNSEEN = /\.test\.ts$|^src\/sdk\/settings\/cities\.ts$|^content\/cfg\/badword_db\.ts$/;

/** The texts of the publisher, with plain characters even if the settings contain codes for them. */
const publishersTexts = () => JSON.stringify(parseJson(process.env.SETTINGS_OF_BUILD ?? '')) ?? '';

/** All other texts of the game are in its sources and in those of its content. */
export function signsInUse(): string {
  const signs = new Set(ALWAYS + publishersTexts());
  for (const file of ['src', 'content'].flatMap(filesBelow)) {
    if (UNSEEN.test(file) || !/\.(ts|json|txt)$/.test(file)) continue;
    for (const sign of readFileSync(file, 'utf8')) signs.add(sign);
  }
  return [...signs].sort().join('');
}

export async function makeBrowserFonts(output: Output): Promise<void> {
  const signs = signsInUse();
  for (const [name, file] of Object.entries(files)) {
    const isDigits = name === 'GameDigits';
    const wanted = isDigits ? ASCII : signs;
    const source = () => (isDigits ? withCrossForStar(readFileSync(file)) : readFileSync(file));
    const font = await output.cached(`${file} ${isDigits} ${wanted}`, () =>
      subsetFont(source(), wanted, { targetFormat: 'woff2' }),
    );
    output.write(`res/font/${name}.woff2`, font);
  }
}
