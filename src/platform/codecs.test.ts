import { expect, test } from 'vitest';
import { fromBase64, fromJpeg, fromUtf8, gzip, md5, sha256, toBase64, toJpeg, toUtf8, unzip, zlib } from './codecs';

const saved = toUtf8(JSON.stringify({ 名字: '小美', coins: 120 }).repeat(5000));

test('packed bytes come back, whatever format they were packed in', () => {
  for (const pack of [gzip, zlib]) expect(fromUtf8(unzip(pack(saved))!)).toBe(fromUtf8(saved));
  expect([...gzip(saved).subarray(0, 4)]).toEqual([31, 139, 8, 0]);
});

test('broken bytes give null', () => {
  expect(unzip(saved)).toBeNull();
  expect(unzip(gzip(saved).subarray(0, 40))).toBeNull();
  expect(unzip(new Uint8Array())).toBeNull();
  expect(fromBase64('*')).toBeNull();
  expect(fromJpeg(saved)).toBeNull();
});

test('Base64 has a variant for urls, and both are read', () => {
  const bytes = Uint8Array.of(251, 255, 254, 1);
  expect(toBase64(bytes)).toBe('+//+AQ==');
  expect(toBase64(bytes, true)).toBe('-__-AQ');
  expect(fromBase64('+//+AQ==')).toEqual(bytes);
  expect(fromBase64('-__-AQ')).toEqual(bytes);
  expect(fromUtf8(fromBase64(toBase64(saved))!)).toBe(fromUtf8(saved));
});

test('digests of Chinese texts are those of their UTF-8 bytes', () => {
  expect(md5('你好')).toBe('7eca689f0d3389d9dea66ae112e5cfd7');
  expect(sha256('你好')).toBe('670d9743542cae3ea7ebe36af56bd53648b0a1126162e78d81a32934a711302e');
});

test('a picture survives as JPEG, even without Buffer', () => {
  const data = new Uint8Array(16 * 16 * 4).map((_, index) => [200, 100, 50, 255][index % 4] ?? 0);
  const { Buffer } = globalThis;
  Reflect.deleteProperty(globalThis, 'Buffer');
  const bytes = toJpeg({ width: 16, height: 16, data }, 90);
  const picture = fromJpeg(bytes);
  globalThis.Buffer = Buffer;
  expect(picture?.width).toBe(16);
  for (const [index, value] of [200, 100, 50, 255].entries()) {
    expect(Math.abs((picture?.data[index] ?? 0) - value)).toBeLessThan(4);
  }
});
