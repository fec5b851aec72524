/**
 * The save record contains the address for a player's prizes. These messages carry the record, so no log shows their
 * contents.
 */
const RECORD_CARRIERS: readonly string[] = ['/c/setUserCloudStorage', '/c/getUserCloudStorageResult'];

/** The data of a message, in a form that may be logged. */
export const dataForLog = (command: string, data: unknown) => (RECORD_CARRIERS.includes(command) ? '…' : data);

/** The JSON of a message, in a form that may be logged. */
export function textForLog(text: string) {
  const carrier = RECORD_CARRIERS.find((command) => text.includes(`"${command}"`));
  return carrier ? JSON.stringify({ cmd: carrier }) : text;
}
