/** Plays the sounds of content/audio into "res/audio", on all cores: a piece of music takes some seconds. */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { effects, music, voices } from '../audio/catalogue';
import { type Bytes, hashOf, Output } from '../pipeline/output';
import { fault } from '../pipeline/sources';

const HOME = 'content/audio';
const output = new Output('audio');

/** Ids with all that their sound comes from. */
function sourcesOf(sounds: Record<string, unknown>, folder: string): [id: string, source: string][] {
  const code = hashOf(
    ...['instruments', 'sound', 'master', 'mp3', 'render.ts', folder].map((name) => `${HOME}/${name}`),
  );
  return Object.entries(sounds).map(([id, sound]) => [id, `${code} ${id} ${JSON.stringify(sound)}`]);
}

const ask = (renderer: ChildProcess, id: string) =>
  new Promise<Bytes>((done, fail) => {
    renderer.once('message', (answer: Bytes | string) => (typeof answer === 'string' ? fail(answer) : done(answer)));
    renderer.send(id);
  });

const waiting = [
  ...sourcesOf(music, 'music'),
  ...sourcesOf(effects, 'effects'),
  ...sourcesOf(voices, 'voice'),
].values();

/** Takes sound after sound; several at once share the work. */
async function work() {
  let renderer: ChildProcess | undefined;
  for (const [id, source] of waiting) {
    try {
      const file = await output.cached(source, () => {
        renderer ??= fork(`${HOME}/renderer.ts`, { serialization: 'advanced' });
        return ask(renderer, id);
      });
      output.write(`res/audio/${id}.mp3`, file);
    } catch (error) {
      fault(`${HOME}: ${id}: ${error}`);
    }
  }
  renderer?.disconnect();
}

await Promise.all(Array.from({ length: availableParallelism() }, work));
output.finish();
