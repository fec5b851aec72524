/** The licences of everything in the published page: libraries, fonts and emoji. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

/** The content is drawn with these; no import mentions them. */
const IN_CONTENT = [
  '@expo-google-fonts/baloo-2',
  '@expo-google-fonts/noto-sans-sc',
  '@expo-google-fonts/zcool-kuaile',
  '@iconify-json/fluent-emoji-flat',
];
const PACKAGE = /.*node_modules\/((?:@[^/]+\/)?[^/]+)\//;

const MIT = `Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.`;

/** The licence file of the package. An icon set only names its licence and author. */
function licenceOf(name: string): string {
  const folder = `node_modules/${name}`;
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|notice|copying)/i.test(file));
  if (files.length > 0) return files.map((file) => readFileSync(`${folder}/${file}`, 'utf8').trim()).join('\n\n');
  const info = `${folder}/info.json`;
  const { author, license } = existsSync(info) ? JSON.parse(readFileSync(info, 'utf8')) : {};
  if (license?.spdx !== 'MIT') throw new Error(`${name} has no licence that could be published with the page`);
  return `MIT License\n\nCopyright (c) ${author.name}\n\n${MIT}`;
}

export const notices: Plugin = {
  name: 'notices',
  generateBundle(_, bundle) {
    const modules = Object.values(bundle).flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []));
    const imported = modules.flatMap((id) => PACKAGE.exec(id)?.[1] ?? []);
    const packages = [...new Set([...imported, ...IN_CONTENT])].sort();
    const source = packages.map((name) => `${name}\n\n${licenceOf(name)}\n`).join(`\n${'-'.repeat(80)}\n\n`);
    this.emitFile({ type: 'asset', fileName: 'licences.txt', source });
  },
};
