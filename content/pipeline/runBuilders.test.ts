import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, onTestFinished, test } from 'vitest';

const urlOf = (path: string) => JSON.stringify(pathToFileURL(resolve(path)).href);

/** A builder that writes all files of a folder as one. */
const builder = (name: string) => `
import { readdirSync, readFileSync } from 'node:fs';
import { Output } from ${urlOf('content/pipeline/output.ts')};
const output = new Output('${name}');
const texts = readdirSync('content/${name}').map((file) => readFileSync(\`content/${name}/\${file}\`, 'utf8'));
if (texts.includes('broken')) process.exitCode = 1;
output.write('res/${name}.txt', texts.join());
output.finish();
`;

const BUILD = `
import { runBuilders } from ${urlOf('content/pipeline/runBuilders.ts')};
await runBuilders([], () => console.log('playable'));
`;

class Project {
  readonly home = mkdtempSync(join(tmpdir(), 'project-'));

  constructor() {
    onTestFinished(() => rmSync(this.home, { recursive: true }));
    this.write('content/builders/fruit.ts', builder('fruit'));
    this.write('content/builders/trees.ts', builder('trees'));
    this.write('content/fruit/a.txt', 'apple');
    this.write('content/trees/a.txt', 'ash');
    this.write('package.json', '{ "type": "module" }');
    this.write('build.ts', BUILD);
  }
  write(path: string, text: string) {
    const file = join(this.home, path);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
  }
  /** Builds, and gives the builders that ran: "✓ fruit" or "✗ fruit". */
  build(): string[] {
    const tsx = pathToFileURL(resolve('node_modules/tsx/dist/loader.mjs')).href;
    let log: string;
    try {
      log = execFileSync(process.execPath, ['--import', tsx, 'build.ts'], { cwd: this.home, encoding: 'utf8' });
    } catch (error) {
      log = (error as { stdout: string }).stdout;
    }
    expect(log).toContain('playable');
    expect(existsSync(join(this.home, '.cache/content/lock'))).toBe(false);
    return (log.match(/[✓✗] (fruit|trees)/g) ?? []).sort();
  }
  made = (path: string) => readFileSync(join(this.home, 'public/res', path), 'utf8');
}

test('builders run when something has changed, and again after a fault', () => {
  const project = new Project();
  expect(project.build()).toEqual(['✓ fruit', '✓ trees']);
  expect(project.build()).toEqual([]);

  project.write('content/fruit/a.txt', 'broken');
  expect(project.build()).toContain('✗ fruit');
  expect(project.build()).toContain('✗ fruit');

  project.write('content/fruit/a.txt', 'apple');
  project.write('public/res/trees.txt', 'by hand');
  project.build();
  expect([project.made('fruit.txt'), project.made('trees.txt')]).toEqual(['apple', 'ash']);
  expect(project.build()).toEqual([]);
});
