/** Runs in the thread in which Node loads modules, and names each of them to the main one. */
let port;
export function initialize(data) {
  port = data.port;
}
export function load(url, context, next) {
  port.postMessage(url);
  return next(url, context);
}
