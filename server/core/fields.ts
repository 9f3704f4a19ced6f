import { BasicError } from '@/constants/apiErrors';
import { safelyConvertToNumber } from '@/utils/prices';
import { refuse } from './refusal';

export type Range = [from: number | undefined, to: number | undefined];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The fields of a request's query or body. Each method that reads a field refuses a value of the wrong type, and marks
 * the field as read.
 */
export class Fields {
  readonly #values: Record<string, unknown>;
  readonly #read = new Set<string>();

  constructor(
    /** The complete query or body. Handlers only need it for a body that is a list. */
    readonly all: unknown,
    private readonly errorCode: string = BasicError.RequestBodyInvalid,
  ) {
    this.#values = isRecord(all) ? all : {};
  }

  static fromQuery(query: URLSearchParams) {
    const getParameter = (name: string) => (query.getAll(name).length > 1 ? query.getAll(name) : query.get(name));
    const values = Object.fromEntries([...new Set(query.keys())].map((name) => [name, getParameter(name)]));
    return new Fields(values, BasicError.QueryParamInvalid);
  }

  has = (name: string) => Object.hasOwn(this.#values, name);
  names = () => Object.keys(this.#values);
  /** Returns the names of the fields that weren't read, such as filters that have no effect. */
  unread = () => this.names().filter((name) => !this.#read.has(name));

  /** Marks fields as read that this server doesn't need, so that they aren't reported as unread. */
  ignore(...names: string[]) {
    for (const name of names) this.#read.add(name);
  }

  #get(name: string) {
    this.#read.add(name);
    const value = Object.hasOwn(this.#values, name) ? this.#values[name] : undefined;
    return value === null || value === '' ? undefined : value;
  }

  #wrong(name: string, expected: string) {
    return refuse(this.errorCode, `"${name}" must be ${expected}, not ${JSON.stringify(this.#values[name])}`);
  }

  /** Returns the field as text, or an empty string if it is missing. */
  text(name: string): string {
    const value = this.#get(name) ?? '';
    return typeof value === 'string' || typeof value === 'number' ? String(value) : this.#wrong(name, 'a string');
  }

  /** Returns the field as a number. Accepts a comma or a period as the decimal separator. */
  number(name: string): number | undefined {
    const value = this.#get(name);
    if (value === undefined) return undefined;
    const number = typeof value === 'string' ? safelyConvertToNumber(value) : value;
    return typeof number === 'number' && Number.isFinite(number) ? number : this.#wrong(name, 'a number');
  }

  /** Returns the lower and upper bound of a range. A bound is `undefined` if it is missing or not a number. */
  range(name: string): Range {
    const [from, to] = this.list(name).map((text) => (text ? safelyConvertToNumber(text) : NaN));
    return [from, to].map((bound) => (Number.isFinite(bound) ? bound : undefined)) as Range;
  }

  flag(name: string): boolean {
    const value = this.#get(name) ?? false;
    if (value === true || value === 'true' || value === 1 || value === '1') return true;
    if (value === false || value === 'false' || value === 0 || value === '0') return false;
    return this.#wrong(name, 'true or false');
  }

  /** Returns the field as a list. A single value becomes a list with one item. */
  list(name: string): string[] {
    const value = this.#get(name) ?? [];
    const list: unknown[] = Array.isArray(value) ? value : [value];
    return list.map((item) =>
      item === null
        ? ''
        : typeof item === 'string' || typeof item === 'number'
          ? String(item)
          : this.#wrong(name, 'a list of strings'),
    );
  }

  /** Returns one of an enum's values, or `undefined` if the field is missing. */
  choice<Value extends string>(name: string, values: Record<string, Value>): Value | undefined {
    const text = this.text(name);
    if (!text) return undefined;
    const all = Object.values(values);
    return all.find((value) => value === text) ?? this.#wrong(name, `one of ${all.join(', ')}`);
  }

  /** Returns a list of records. Entries that aren't records are `undefined`. */
  records(name: string): (Fields | undefined)[] {
    const value = this.#get(name) ?? [];
    const list: unknown[] = Array.isArray(value) ? value : this.#wrong(name, 'a list');
    return list.map((item) => (isRecord(item) ? new Fields(item, this.errorCode) : undefined));
  }

  record(name: string): Fields {
    const value = this.#get(name) ?? {};
    return isRecord(value) ? new Fields(value, this.errorCode) : this.#wrong(name, 'an object');
  }
}
