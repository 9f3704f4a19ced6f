import { BasicError } from '@/constants/apiErrors';
import { safelyConvertToNumber } from '@/utils/prices';
import { refuse } from './refusal';

export type Range = [from: number | undefined, to: number | undefined];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * What a request brings, in its query or its body. Each reader refuses a value of the wrong type, and remembers that
 * its field was read.
 */
export class Fields {
  readonly #values: Record<string, unknown>;
  readonly #read = new Set<string>();

  constructor(
    /** The whole, for a body that is a list. */
    readonly all: unknown,
    private readonly errorCode: string = BasicError.RequestBodyInvalid,
  ) {
    this.#values = isRecord(all) ? all : {};
  }

  static ofQuery(query: URLSearchParams) {
    const valueOf = (name: string) => (query.getAll(name).length > 1 ? query.getAll(name) : query.get(name));
    const values = Object.fromEntries([...new Set(query.keys())].map((name) => [name, valueOf(name)]));
    return new Fields(values, BasicError.QueryParamInvalid);
  }

  has = (name: string) => Object.hasOwn(this.#values, name);
  names = () => Object.keys(this.#values);
  /** The fields that nobody asked for: filters without effect. */
  unread = () => this.names().filter((name) => !this.#read.has(name));

  /** For fields that make no difference here. */
  ignore(...names: string[]) {
    for (const name of names) this.#read.add(name);
  }

  #get(name: string) {
    this.#read.add(name);
    const value = Object.hasOwn(this.#values, name) ? this.#values[name] : undefined;
    return value === null || value === '' ? undefined : value;
  }

  #wrong(name: string, wanted: string) {
    return refuse(this.errorCode, `"${name}" is not ${wanted}`);
  }

  /** Empty when the field is missing. */
  text(name: string): string {
    const value = this.#get(name) ?? '';
    return typeof value === 'string' || typeof value === 'number' ? String(value) : this.#wrong(name, 'a text');
  }

  /** "1,5" and "1.5" are the same number. */
  number(name: string): number | undefined {
    const value = this.#get(name);
    if (value === undefined) return undefined;
    const number = typeof value === 'string' ? safelyConvertToNumber(value) : value;
    return typeof number === 'number' && Number.isFinite(number) ? number : this.#wrong(name, 'a number');
  }

  /** Two bounds; an empty list, and a bound that is no number, leave it open. */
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

  /** One value counts as a list of one. */
  list(name: string): string[] {
    const value = this.#get(name) ?? [];
    const list: unknown[] = Array.isArray(value) ? value : [value];
    return list.map((item) =>
      item === null
        ? ''
        : typeof item === 'string' || typeof item === 'number'
          ? String(item)
          : this.#wrong(name, 'a list of texts'),
    );
  }

  /** One of an enumeration's values. */
  choice<Value extends string>(name: string, values: Record<string, Value>): Value | undefined {
    const text = this.text(name);
    if (!text) return undefined;
    const all = Object.values(values);
    return all.find((value) => value === text) ?? this.#wrong(name, `one of ${all.join(', ')}`);
  }

  /** A list of records, with nothing for an empty place. */
  records(name: string): (Fields | undefined)[] {
    const value = this.#get(name) ?? [];
    const list: unknown[] = Array.isArray(value) ? value : this.#wrong(name, 'a list');
    return list.map((item) => (isRecord(item) ? new Fields(item, this.errorCode) : undefined));
  }

  record(name: string): Fields {
    const value = this.#get(name) ?? {};
    return isRecord(value) ? new Fields(value, this.errorCode) : this.#wrong(name, 'a record');
  }
}
