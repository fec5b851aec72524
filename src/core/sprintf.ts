const CONVERSION = /%(?:%|(-?)([+ ]?)(0?)(\d*)(?:\.(\d?))?([bcdfosxX]))/g;

type Write = (value: unknown, digits: number | undefined) => string;
const whole = (value: unknown) => Math.abs(Number.parseInt(String(value), 10));
const toRadix = (value: unknown, radix: number) => whole(value).toString(radix);

/** One function for each conversion letter. They write the value without its sign. */
const WRITERS: Readonly<Record<string, Write>> = {
  b: (value) => toRadix(value, 2),
  o: (value) => toRadix(value, 8),
  x: (value) => toRadix(value, 16),
  X: (value) => toRadix(value, 16).toUpperCase(),
  d: (value) => toRadix(value, 10),
  c: (value) => String.fromCharCode(whole(value)),
  s: (value, length) => String(value).slice(0, length),
  f: (value, decimals = 6) => {
    const factor = 10 ** decimals;
    return (Math.round(Math.abs(Number(value)) * factor) / factor).toFixed(decimals);
  },
};
const SIGNED = 'doxXf';

/** Inserts values into a text as in C: "%s" and "%05.2f" take the next one. Returns null if there are too few. */
export function sprintf(format: string, ...values: unknown[]): string | null {
  if (typeof format !== 'string') return null;
  let next = 0;
  const text = format.replace(CONVERSION, (found, left, plus, zero, width, precision, letter) => {
    if (found === '%%') return '%';
    const value = values[next];
    next += 1;
    const digits = precision ? Number(precision) : undefined;
    const body = WRITERS[letter]!(value, digits);
    const number = letter === 'f' ? Number(value) : Number.parseInt(String(value), 10);
    let sign = '';
    if (SIGNED.includes(letter)) sign = number < 0 ? '-' : plus;
    const fill = (zero && !left ? '0' : ' ').repeat(Math.max(0, Number(width) - body.length - sign.length));
    if (left) return sign + body + fill;
    return zero ? sign + fill + body : fill + sign + body;
  });
  return next > values.length ? null : text;
}
