/** The address for a prize, and what the form accepts. */

/** The server gets this as JSON, with the fields in this order. */
export interface Shipping {
  readonly phoneNumber: number | '';
  readonly address: string;
  readonly userName: string;
}

/** For an exchange that needs no address. */
export const NO_SHIPPING: Shipping = { phoneNumber: '', address: '', userName: '' };

const MOBILE_NUMBER = /^1\d{10}$/;
const SHORTEST_ADDRESS = 5;
const SHORTEST_NAME = 2;

/** Reads the form, or returns what is wrong with it. Phone numbers may be written in groups: "138-0013-8000". */
export function readShipping(phone: string, address: string, userName: string): Shipping | string {
  const digits = phone.replace(/[\s-]/g, '');
  if (!MOBILE_NUMBER.test(digits)) return '请输入正确的电话号码！';
  if (address.trim().length < SHORTEST_ADDRESS) return '请输入正确的配送地址！';
  if (userName.trim().length < SHORTEST_NAME) return '请输入正确的用户名！';
  return { phoneNumber: Number(digits), address: address.trim(), userName: userName.trim() };
}
