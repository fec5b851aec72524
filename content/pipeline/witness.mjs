/**
 * Runs inside each builder from its start. When a builder has ended without faults, this writes down what the builder
 * has read and made, so that the next build runs it only if something there has changed. Builders need no code for it.
 */
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import module, { syncBuiltinESMExports } from 'node:module';
import { dirname, parse, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import { MessageChannel, receiveMessageOnPort } from 'node:worker_threads';

const READS = /^(access|createReadStream|exists|lstat|open|opendir|read|readdir|readFile|realpath|stat)(Sync)?$/;
/** These folders contain what is made for the game, and what its editors compare with. */
const MADE = /^(public|\.cache\/made)\//;

/** Files and folders, including those that were looked for and not found. */
const read = new Set();
/** The hash of what the builder last saw or wrote in a file; null for one that it removed. */
const made = {};
const variables = new Set();

const pathOf = (file) => relative('.', file instanceof URL ? fileURLToPath(file) : file).split(sep).join('/');

function noteRead(file) {
  if (typeof file === 'string' || file instanceof URL) read.add(pathOf(file));
}
function noteContent(file, data) {
  const isMade = typeof file === 'string' && MADE.test(pathOf(file));
  if (isMade && data !== undefined) made[pathOf(file)] = createHash('sha256').update(data).digest('hex');
}

/** Calls `note` with the result and the arguments of each call. */
function watch(functions, name, note) {
  const original = functions[name];
  const watched = (...values) => {
    let result;
    try {
      result = original(...values);
      return result;
    } finally {
      note(result, ...values);
    }
  };
  functions[name] = Object.assign(watched, original);
}

function watchFiles() {
  for (const functions of [fs, fs.promises]) {
    for (const name of Object.keys(functions)) {
      if (READS.test(name)) watch(functions, name, (_, file) => noteRead(file));
    }
  }
  watch(fs, 'readFileSync', (data, file) => noteContent(file, data));
  watch(fs, 'writeFileSync', (_, file, data) => noteContent(file, data));
  watch(fs, 'renameSync', (_, from, to) => {
    // On Windows the same file may have to be renamed again and again.
    if (!(pathOf(from) in made)) return;
    made[pathOf(to)] = made[pathOf(from)];
    delete made[pathOf(from)];
  });
  watch(fs, 'rmSync', (_, file) => {
    if (MADE.test(pathOf(file))) made[pathOf(file)] = null;
  });
  syncBuiltinESMExports();
}

function watchVariables() {
  process.env = new Proxy(process.env, {
    get(values, name) {
      if (typeof name === 'string') variables.add(name);
      return values[name];
    },
  });
}

/** Returns a function that lists the URLs of all modules that were loaded since then. */
function watchImports() {
  const urls = [];
  if (module.registerHooks) {
    // Node 22.15 cannot load some modules if there is a hook for loading them.
    const resolve = (name, context, next) => {
      const found = next(name, context);
      urls.push(found.url);
      return found;
    };
    module.registerHooks({ resolve });
    return () => urls;
  }
  // Node 20 only has a function that later versions warn about.
  const { port1, port2 } = new MessageChannel();
  module.register('./noteImports.mjs', { parentURL: import.meta.url, data: { port: port2 }, transferList: [port2] });
  port1.unref();
  return () => {
    for (let next = receiveMessageOnPort(port1); next; next = receiveMessageOnPort(port1)) urls.push(next.message);
    return urls;
  };
}

/** Workers also load this module, but only builders have a parent that accepts orders. */
if (process.env.CONTENT_HAS_WORKERS) {
  const { writeFileSync } = fs;
  const builder = pathOf(process.argv[1]);
  const importedUrls = watchImports();
  watchFiles();
  watchVariables();
  process.once('exit', (code) => {
    for (const url of importedUrls()) {
      if (!url.startsWith('file:')) continue;
      // A new file in one of the folders around a module may replace it.
      for (let path = pathOf(new URL(url)); path !== '.'; path = dirname(path)) read.add(path);
    }
    if (code !== 0 || !read.has(builder)) return;
    const account = JSON.stringify({ read: [...read], variables: [...variables], made });
    writeFileSync(`.cache/content/${parse(builder).name}.account.json`, account);
  });
}
