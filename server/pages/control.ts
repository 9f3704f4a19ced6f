import * as endpoints from '@/api/endpoints';
import { BasicError } from '@/constants/apiErrors';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { EVERY, FAULTS, type Controls, type Named } from '../core/controls';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { sportOf, SPORTS } from '../world/gameweeks';
import { escape, pageOf } from './html';

export const CONTROL = '/control';

const NAMES = [EVERY, ...Object.keys(endpoints)] as Named[];
const endpointOf = (fields: Fields): Named => {
  const name = fields.text('endpoint');
  return NAMES.find((one) => one === name) ?? refuse(BasicError.NotFound, `There is no endpoint "${name}"`);
};
const needed = (value: number | undefined, name: string) =>
  value ?? refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);
const instantOf = (text: string) => (Number.isNaN(Date.parse(text)) ? undefined : Date.parse(text));

/** The world has no calendar far from its own year. */
const YEARS = { first: 2020, last: 2040 };
const reasonable = (instant: number) => {
  const year = new Date(instant).getUTCFullYear();
  if (year >= YEARS.first && year <= YEARS.last) return instant;
  return refuse(BasicError.ForbiddenValues, `The clock goes from ${YEARS.first} to ${YEARS.last}`);
};

/** What `POST /control/NAME` does, with the fields of its form or its JSON body. */
const COMMANDS: Record<string, (controls: Controls, fields: Fields, now: number) => void> = {
  delay: (controls, fields) => controls.delay(endpointOf(fields), needed(fields.number('ms'), 'ms')),
  fault: (controls, fields) => {
    const kind =
      FAULTS.find((one) => one === fields.text('kind')) ?? refuse(BasicError.ForbiddenValues, 'Which fault?');
    const errorCode = fields.text('errorCode') || undefined;
    controls.fault(endpointOf(fields), kind, { times: fields.number('times'), errorCode });
  },
  clock: (controls, fields) => controls.clock(reasonable(needed(instantOf(fields.text('instant')), 'instant'))),
  advance: (controls, fields, now) =>
    controls.clock(reasonable(now + needed(fields.number('minutes'), 'minutes') * ONE_MINUTE_AS_MS)),
  restartGame: (controls, fields) => controls.restartGame(sportOf(fields.text('sport'))),
  tokenLife: (controls, fields) => controls.tokenLife(needed(fields.number('seconds'), 'seconds')),
  reset: (controls) => controls.reset(),
};

export const runCommand = (controls: Controls, name: string, fields: Fields, now: number) => {
  const command = Object.hasOwn(COMMANDS, name) ? COMMANDS[name] : undefined;
  if (!command) refuse(BasicError.NotFound, `There is no command "${name}"`);
  command?.(controls, fields, now);
};

const options = (values: readonly string[]) => values.map((value) => `<option>${escape(value)}</option>`).join('');
const form = (name: string, text: string, fields: string) =>
  `<form method="post" action="${CONTROL}/${name}"><p>${fields} <button>${text}</button></form>`;
const ENDPOINT = '<input name="endpoint" list="endpoints" placeholder="endpoint" size="40" required>';
const number = (name: string, value: number) => `<input name="${name}" type="number" value="${value}" size="6">`;

export const controlPage = (controls: Controls, now: number) => {
  const rows = controls
    .requests()
    .toReversed()
    .map(({ method, path, endpoints: names }) => {
      return `<tr><td>${method}<td>${escape(path)}<td>${names.join(' or ')}`;
    });
  const unserved = controls.unserved().map((line) => `<li>${escape(line)}`);
  return pageOf(
    'Controls',
    `<datalist id="endpoints">${options(NAMES)}</datalist>
<h2>Answers</h2>
${form('delay', 'Answer later', `${ENDPOINT} ${number('ms', 2000)} ms`)}
${form(
  'fault',
  'Let it fail',
  `${ENDPOINT} <select name="kind">${options(FAULTS)}</select> ${number('times', 1)} times
<input name="errorCode" list="codes" placeholder="error code"><datalist id="codes">${options(Object.values(BasicError))}</datalist>`,
)}
<h2>Time</h2>
<p>It is ${new Date(now).toISOString()}. The app goes by the clock of its device.
${form('advance', 'Go on', `${number('minutes', 10)} minutes`)}
${form('clock', 'Set', `<input name="instant" value="${new Date(now).toISOString()}" size="26">`)}
${form('restartGame', 'Go to the next kick-off of the running game', `<select name="sport">${options(SPORTS)}</select>`)}
<h2>Sign-ins</h2>
${form('tokenLife', 'End after', `${number('seconds', 3600)} seconds`)}
<h2>Everything</h2>
${form('reset', 'Back to the beginning', 'Saved data, sign-ins, faults, delays and clock')}
<h2>Asked, and served by nobody</h2>
<ul>${unserved.join('') || '<li>nothing'}</ul>
<h2>Asked</h2>
<table>${rows.join('')}</table>`,
  );
};
