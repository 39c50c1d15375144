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
  return walk(schema, value, '', onBad) as Static<Schema>;
}

/** The good entries of a list. Anything but a list gives an empty one. */
export function readList<Schema extends TSchema>(schema: Schema, values: unknown, onBad: Report): Static<Schema>[] {
  if (values !== undefined && values !== null && !Array.isArray(values))
    onBad(`expected a list, got ${kindOf(values)}`);
  return Array.isArray(values) ? (goodEntries(schema, values, '', onBad) as Static<Schema>[]) : [];
}

/** The first fault of data that must be right as a whole, as the server's own content; unknown kinds count. */
export function findFault(schema: TSchema, value: unknown): string | undefined {
  try {
    walk(schema, value, '', null);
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

// Returns the value itself as long as nothing was left out, so that reading costs no copies. No report: strict.
function walk(rules: Rules, value: unknown, path: string, report: Report | null): unknown {
  if (rules.anyOf) return walkUnion(rules.anyOf, value, path, report);
  if ('const' in rules) return value === rules.const ? value : fail(path, `expected ${JSON.stringify(rules.const)}`);
  const kind = kindOf(value);
  const isRight = !rules.type || kind === rules.type || (rules.type === 'integer' && Number.isSafeInteger(value));
  if (!isRight) fail(path, `expected ${rules.type}, got ${kind}`);
  if (typeof value === 'string') {
    const isShort = value.length < (rules.minLength ?? 0);
    if (isShort || value.length > (rules.maxLength ?? Infinity)) fail(path, `is too ${isShort ? 'short' : 'long'}`);
    if (rules.pattern && !new RegExp(rules.pattern).test(value)) fail(path, `must match ${rules.pattern}`);
  }
  if (typeof value === 'number' && (value < (rules.minimum ?? -Infinity) || value > (rules.maximum ?? Infinity)))
    fail(path, 'is out of range');
  if (rules.items && Array.isArray(value)) return walkList(rules, rules.items, value, path, report);
  return isRecord(value) ? walkRecord(rules, value, path, report) : value;
}

function walkList(rules: Rules, items: Rules, values: unknown[], path: string, report: Report | null) {
  const good = goodEntries(items, values, path, report);
  if (good.length < (rules.minItems ?? 0)) fail(path, 'has too few entries');
  if (good.length > (rules.maxItems ?? Infinity)) fail(path, 'has too many entries');
  return good;
}

function goodEntries(rules: Rules, values: unknown[], path: string, report: Report | null): unknown[] {
  let isChanged = false;
  const good: unknown[] = [];
  values.forEach((value, index) => {
    try {
      const entry = walk(rules, value, `${path}[${index}]`, report);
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

function walkRecord(rules: Rules, value: Record<string, unknown>, path: string, report: Report | null) {
  const missing = rules.required?.find((key) => value[key] === undefined);
  if (missing) fail(`${path}.${missing}`, 'is missing');
  let result = value;
  for (const key of Object.keys(rules.additionalProperties ? value : (rules.properties ?? {}))) {
    const field = rules.additionalProperties ?? rules.properties?.[key];
    if (!field || value[key] === undefined) continue;
    let entry: unknown;
    try {
      entry = walk(field, value[key], `${path}.${key}`, report);
    } catch (error) {
      if (!report || rules.required?.includes(key) || !(error instanceof ContractError)) throw error;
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

function walkUnion(members: Rules[], value: unknown, path: string, report: Report | null): unknown {
  const tagged = members.filter((member) => member.properties?.type && 'const' in member.properties.type);
  if (isRecord(value) && tagged.length > 0) {
    const match = tagged.find((member) => member.properties?.type?.const === value.type);
    if (match) return walk(match, value, path, report);
    if (report && typeof value.type === 'string') return value;
    fail(`${path}.type`, 'is no known kind');
  }
  let fault: unknown;
  for (const member of members) {
    try {
      return walk(member, value, path, report);
    } catch (error) {
      // A record with a fault is told by that fault, not by "null doesn't fit either".
      fault ??= error;
    }
  }
  throw fault;
}

const isRecord = (value: unknown): value is Record<string, unknown> => kindOf(value) === 'object';

function kindOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'array' : typeof value;
}

function fail(path: string, fault: string): never {
  throw new ContractError(`${path.replace(/^\./, '') || 'value'} ${fault}`);
}

const ignore = () => {};
