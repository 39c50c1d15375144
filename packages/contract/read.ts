import type { Static, TSchema } from './schema.ts';

/** Says which field breaks the contract, and how. It never quotes the value, which may be private. */
export class ContractError extends Error {
  override name = 'ContractError';
}

type Report = (fault: string) => void;

/**
 * Reads data that came from outside. Returns it typed, or throws a ContractError.
 * Whatever can be spared, however deep, is reported and left out when it is bad: entries of lists and optional
 * fields. A kind of slide or quiz that this version doesn't know passes: whoever draws the list skips it.
 */
export function read<Schema extends TSchema>(schema: Schema, value: unknown, onBad: Report = ignore): Static<Schema> {
  return walk(schema, value, undefined, onBad) as Static<Schema>;
}

/** The good entries of a list. Anything but a list gives an empty one. */
export function readList<Schema extends TSchema>(schema: Schema, values: unknown, onBad: Report): Static<Schema>[] {
  if (values !== undefined && values !== null && !Array.isArray(values))
    onBad(`expected a list, got ${kindOf(values)}`);
  return Array.isArray(values) ? (goodEntries(schema, values, undefined, onBad) as Static<Schema>[]) : [];
}

/** The first fault of data that must be right as a whole, as the server's own content; unknown kinds count. */
export function findFault(schema: TSchema, value: unknown): string | undefined {
  try {
    walk(schema, value, undefined, null);
  } catch (error) {
    if (error instanceof ContractError) return error.message;
    throw error;
  }
}

/** The JSON Schema keywords that `Type` writes. */
type Rules = {
  type?: string;
  const?: unknown;
  anyOf?: Rules[];
  items?: Rules;
  properties?: Record<string, Rules>;
  required?: string[];
  additionalProperties?: Rules;
  minLength?: number;
  maxLength?: number;
  pattern?: string;
  minimum?: number;
  maximum?: number;
  minItems?: number;
  maxItems?: number;
};

/** Where a value stands. Only a fault spells it out: a reply has tens of thousands of values. */
type Place = { above: Place | undefined; key: string | number };

// Returns the value itself as long as nothing was left out, so that reading costs no copies. No report: strict.
function walk(rules: Rules, value: unknown, place: Place | undefined, report: Report | null): unknown {
  if (rules.anyOf) return walkUnion(rules.anyOf, value, place, report);
  if ('const' in rules) return value === rules.const ? value : fail(place, `expected ${JSON.stringify(rules.const)}`);
  const kind = kindOf(value);
  const isRight = !rules.type || kind === rules.type || (rules.type === 'integer' && Number.isSafeInteger(value));
  if (!isRight) fail(place, `expected ${rules.type}, got ${kind}`);
  if (typeof value === 'string') {
    const isShort = value.length < (rules.minLength ?? 0);
    if (isShort || value.length > (rules.maxLength ?? Infinity)) fail(place, `is too ${isShort ? 'short' : 'long'}`);
    if (rules.pattern && !new RegExp(rules.pattern).test(value)) fail(place, `must match ${rules.pattern}`);
  }
  if (typeof value === 'number' && (value < (rules.minimum ?? -Infinity) || value > (rules.maximum ?? Infinity)))
    fail(place, 'is out of range');
  if (rules.items && Array.isArray(value)) return walkList(rules, rules.items, value, place, report);
  return isRecord(value) ? walkRecord(rules, value, place, report) : value;
}

function walkList(rules: Rules, items: Rules, values: unknown[], place: Place | undefined, report: Report | null) {
  const good = goodEntries(items, values, place, report);
  if (good.length < (rules.minItems ?? 0)) fail(place, 'has too few entries');
  if (good.length > (rules.maxItems ?? Infinity)) fail(place, 'has too many entries');
  return good;
}

function goodEntries(rules: Rules, values: unknown[], place: Place | undefined, report: Report | null): unknown[] {
  let isChanged = false;
  const good: unknown[] = [];
  values.forEach((value, index) => {
    try {
      const entry = walk(rules, value, { above: place, key: index }, report);
      isChanged ||= entry !== value;
      good.push(entry);
    } catch (error) {
      if (!report || !(error instanceof ContractError)) throw error;
      isChanged = true;
      report(error.message);
    }
  });
  return isChanged ? good : values;
}

function walkRecord(rules: Rules, value: Record<string, unknown>, place: Place | undefined, report: Report | null) {
  const missing = rules.required?.find((key) => value[key] === undefined);
  if (missing) fail({ above: place, key: missing }, 'is missing');
  let result = value;
  for (const { key, field, isRequired } of listFields(rules, value)) {
    if (value[key] === undefined) continue;
    let entry: unknown;
    try {
      entry = walk(field, value[key], { above: place, key }, report);
    } catch (error) {
      if (!report || isRequired || !(error instanceof ContractError)) throw error;
      // A field that may be absent may also be wrong. Null is how many servers write "absent".
      if (value[key] !== null) report(error.message);
    }
    if (entry === value[key]) continue;
    if (result === value) result = { ...value };
    if (entry === undefined) delete result[key];
    else result[key] = entry;
  }
  return result;
}

type Field = { key: string; field: Rules; isRequired: boolean };

const knownFields = new WeakMap<Rules, Field[]>();

function listFields(rules: Rules, value: Record<string, unknown>): Field[] {
  const { additionalProperties: field, properties = {}, required = [] } = rules;
  if (field) return Object.keys(value).map((key) => ({ key, field, isRequired: false }));
  const known = knownFields.get(rules);
  if (known) return known;
  const fields = Object.keys(properties).map((key) => ({
    key,
    field: properties[key],
    isRequired: required.includes(key),
  }));
  knownFields.set(rules, fields);
  return fields;
}

function walkUnion(members: Rules[], value: unknown, place: Place | undefined, report: Report | null): unknown {
  const isTagged = members.some(getTag);
  if (isTagged && isRecord(value)) {
    const match = members.find((member) => getTag(member)?.const === value.type);
    if (match) return walk(match, value, place, report);
    if (report && typeof value.type === 'string') return value;
    fail({ above: place, key: 'type' }, 'is no known kind');
  }
  let fault: unknown;
  for (const member of members) {
    try {
      return walk(member, value, place, report);
    } catch (error) {
      // A record with a fault is told by that fault, not by "null doesn't fit either".
      fault ??= error;
    }
  }
  throw fault;
}

/** Kinds of slides and quizzes tell themselves apart by their `type`. */
const getTag = ({ properties }: Rules) =>
  properties?.type && 'const' in properties.type ? properties.type : undefined;

const isRecord = (value: unknown): value is Record<string, unknown> => kindOf(value) === 'object';

function kindOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}

function fail(place: Place | undefined, fault: string): never {
  let path = '';
  for (let at = place; at; at = at.above) path = (typeof at.key === 'number' ? `[${at.key}]` : `.${at.key}`) + path;
  throw new ContractError(`${path.replace(/^\./, '') || 'value'} ${fault}`);
}

const ignore = () => {};
