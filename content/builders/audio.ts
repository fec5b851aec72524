/** Plays the sounds of content/audio into "res/audio". */
import { SOUNDS_FOLDER, type SoundSource, type Sounds } from '../audio/catalogue';
import { hashOfModule } from '../pipeline/imports';
import { Output } from '../pipeline/output';
import { fault, sourcesIn } from '../pipeline/sources';
import play from './jobs/sound';

const output = new Output('audio');
const player = hashOfModule('content/audio/render.ts');

async function build(id: string, sound: SoundSource, file: string) {
  // Music and voices are data. An effect is code that its file contains or imports.
  const code = 'play' in sound ? hashOfModule(file) : '';
  const source = `${player} ${code} ${id} ${JSON.stringify(sound)}`;
  try {
    await output.make(`res/audio/${id}.mp3`, source, () => play(id));
  } catch (error) {
    fault(`${file}: ${id}: ${error}`);
  }
}

const files = Object.entries(await sourcesIn<Sounds>(SOUNDS_FOLDER));
await Promise.all(
  files.flatMap(([name, sounds]) =>
    Object.entries(sounds).map(([id, sound]) => build(id, sound, `${SOUNDS_FOLDER}/${name}.ts`)),
  ),
);
output.finish();
