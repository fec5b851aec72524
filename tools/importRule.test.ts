import { expect, test } from 'vitest';
import { findCircles } from './importCircles';
import { checkImports } from './importRule';

test.each([
  ['core/a.ts', "import { stage } from '../platform';", null],
  ['core/a.ts', "import type { mgrAlert } from '../hub/mgrAlert';", null],
  ['core/a.ts', "import { mgrAlert } from '../hub/mgrAlert';", 'is in a higher folder'],
  ['core/a.ts', "import {\n  b,\n  type C,\n} from '../ui/b';", 'is in a higher folder'],
  ['core/a.ts', "export * from '../ui/b';", 'is in a higher folder'],
  ['core/a.ts', "import type { B } from './b';\nimport { b } from './b';", 'is imported twice'],
  ['core/a.ts', "import '../ui/b';", 'is in a higher folder'],
  ['core/a.ts', "const b = await import('../ui/b');", 'is in a higher folder'],
  ['core/a.ts', "import { Container } from 'pixi.js';", 'is a package'],
  ['core/a.ts', "import { gl } from '../platform/gl';", 'inside of the platform layer'],
  ['core/a.ts', 'const now = Date.now();', 'ask host.now()'],
  ['core/a.ts', 'const day = new Date(host.now());', null],
  ['platform/gl.ts', "import { WebGLRenderer } from 'three';", null],
  ['features/cards/a.ts', "import { b } from '../cards/b';", null],
  ['features/cards/a.ts', "import { b } from '../classroom/b';", 'is another feature'],
  ['hub/main/a.ts', "import { alertText } from '../alerts/dialogs';", 'inside of mgrAlert'],
  ['hub/mgrAlert.ts', "import * as dialogs from './alerts/dialogs';", null],
  ['somewhere/a.ts', '', 'no place'],
])('src/%s: %s', (path, text, problem) => {
  const found = checkImports([{ path: `src/${path}`, text }]);
  expect(found).toEqual(problem ? [expect.stringContaining(problem)] : []);
});

test.each([
  ['room/a.ts', 'registry.mgrAlert.alertText(text);', 'mgrAlert is in a lower folder'],
  ['features/cards/a.ts', 'const { mgrPet, mgrAlert } = registry;', 'mgrAlert is in a lower folder'],
  ['room/a.test.ts', 'registry.mgrAlert.alertText(text);', null],
  ['ui/a.ts', 'registry.mgrAlert.alertText(text);', null],
  ['room/a.ts', 'registry.mgrPet.hide();', null],
  ['hub/a.ts', 'registry.mgrAlert.alertText(text);', 'mgrAlert is in the same folder'],
  ['hub/alerts/a.ts', 'registry.mgrAlert.alertText(text);', null],
])('the registry in src/%s: %s', (path, text, problem) => {
  const found = checkImports([
    { path: 'src/hub/mgrAlert.ts', text: "import { a } from './alerts/a';\nregistry.mgrAlert = mgrAlert;" },
    { path: `src/${path}`, text },
  ]);
  expect(found).toEqual(problem ? [expect.stringContaining(problem)] : []);
});

test('files that import each other are found, but not those that only share a third', () => {
  const sources = [
    { path: 'src/core/a.ts', text: "import { b } from './b';\nimport { d } from './d';" },
    { path: 'src/core/b.ts', text: "import { c } from './c';\nimport { d } from './d';" },
    { path: 'src/core/c.ts', text: "import { a } from './a';" },
    { path: 'src/core/d.ts', text: "import type { a } from './a';" },
  ];
  expect(findCircles(sources)).toEqual([
    expect.stringContaining('a.ts → src/core/b.ts → src/core/c.ts → src/core/a.ts'),
  ]);
});
