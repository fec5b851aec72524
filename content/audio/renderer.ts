/** A process that renders the sounds whose ids it is sent: it answers with the file, or with a text when that fails. */
import { renderFile } from './render';

process.on('message', (id: string) => {
  renderFile(id).then(
    (file) => process.send?.(file),
    (error) => process.send?.(String(error)),
  );
});
