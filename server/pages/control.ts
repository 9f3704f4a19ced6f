import * as endpoints from '@/api/endpoints';
import { BasicError } from '@/constants/apiErrors';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { ALL_ENDPOINTS, FAULT_KINDS, type Controls, type EndpointOrAll } from '../core/controls';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { parseSport, SPORTS } from '../world/gameweeks';
import { escapeHtml, renderPage } from './html';

export const CONTROL_PATH = '/control';

const ENDPOINT_NAMES = [ALL_ENDPOINTS, ...Object.keys(endpoints)] as EndpointOrAll[];
const readEndpoint = (fields: Fields): EndpointOrAll => {
  const name = fields.text('endpoint');
  return (
    ENDPOINT_NAMES.find((candidate) => candidate === name) ??
    refuse(BasicError.NotFound, `There is no endpoint "${name}"`)
  );
};
const requireValue = (value: number | undefined, name: string) =>
  value ?? refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);
const parseDate = (text: string) => (Number.isNaN(Date.parse(text)) ? undefined : Date.parse(text));

/** Years for which the simulated world has a calendar. */
const CALENDAR_YEARS = { first: 2020, last: 2040 };
const requireCalendarYear = (instant: number) => {
  const year = new Date(instant).getUTCFullYear();
  if (year >= CALENDAR_YEARS.first && year <= CALENDAR_YEARS.last) return instant;
  return refuse(BasicError.ForbiddenValues, `The clock goes from ${CALENDAR_YEARS.first} to ${CALENDAR_YEARS.last}`);
};

/** Commands by the NAME in `POST /control/NAME`. They receive the fields of the submitted form or JSON body. */
const COMMANDS: Record<string, (controls: Controls, fields: Fields, now: number) => void> = {
  delay: (controls, fields) => controls.delay(readEndpoint(fields), requireValue(fields.number('ms'), 'ms')),
  fault: (controls, fields) => {
    const kind =
      FAULT_KINDS.find((candidate) => candidate === fields.text('kind')) ??
      refuse(BasicError.ForbiddenValues, 'Which fault?');
    const errorCode = fields.text('errorCode') || undefined;
    controls.fault(readEndpoint(fields), kind, { times: fields.number('times'), errorCode });
  },
  clock: (controls, fields) =>
    controls.clock(requireCalendarYear(requireValue(parseDate(fields.text('instant')), 'instant'))),
  advance: (controls, fields, now) =>
    controls.clock(requireCalendarYear(now + requireValue(fields.number('minutes'), 'minutes') * ONE_MINUTE_AS_MS)),
  restartGame: (controls, fields) => controls.restartGame(parseSport(fields.text('sport'))),
  tokenLife: (controls, fields) => controls.tokenLife(requireValue(fields.number('seconds'), 'seconds')),
  reset: (controls) => controls.reset(),
};

export const runCommand = (controls: Controls, name: string, fields: Fields, now: number) => {
  const command = Object.hasOwn(COMMANDS, name) ? COMMANDS[name] : undefined;
  if (!command) refuse(BasicError.NotFound, `There is no command "${name}"`);
  command?.(controls, fields, now);
};

const renderOptions = (values: readonly string[]) =>
  values.map((value) => `<option>${escapeHtml(value)}</option>`).join('');
const renderForm = (name: string, text: string, fields: string) =>
  `<form method="post" action="${CONTROL_PATH}/${name}"><p>${fields} <button>${text}</button></form>`;
const ENDPOINT_INPUT = '<input name="endpoint" list="endpoints" placeholder="endpoint" size="40" required>';
const renderNumberInput = (name: string, value: number) =>
  `<input name="${name}" type="number" value="${value}" size="6">`;

export const renderControlPage = (controls: Controls, now: number) => {
  const requestRows = controls
    .requests()
    .toReversed()
    .map(({ method, path, endpoints: names }) => {
      return `<tr><td>${method}<td>${escapeHtml(path)}<td>${names.join(' or ')}`;
    });
  const unserved = controls.unserved().map((line) => `<li>${escapeHtml(line)}`);
  return renderPage(
    'Controls',
    `<datalist id="endpoints">${renderOptions(ENDPOINT_NAMES)}</datalist>
<h2>Answers</h2>
${renderForm('delay', 'Answer later', `${ENDPOINT_INPUT} ${renderNumberInput('ms', 2000)} ms`)}
${renderForm(
  'fault',
  'Let it fail',
  `${ENDPOINT_INPUT} <select name="kind">${renderOptions(FAULT_KINDS)}</select> ${renderNumberInput('times', 1)} times
<input name="errorCode" list="codes" placeholder="error code"><datalist id="codes">${renderOptions(Object.values(BasicError))}</datalist>`,
)}
<h2>Time</h2>
<p>It is ${new Date(now).toISOString()}. The app goes by the clock of its device.
${renderForm('advance', 'Go on', `${renderNumberInput('minutes', 10)} minutes`)}
${renderForm('clock', 'Set', `<input name="instant" value="${new Date(now).toISOString()}" size="26">`)}
${renderForm('restartGame', 'Go to the next kick-off of the running game', `<select name="sport">${renderOptions(SPORTS)}</select>`)}
<h2>Sign-ins</h2>
${renderForm('tokenLife', 'End after', `${renderNumberInput('seconds', 3600)} seconds`)}
<h2>Everything</h2>
${renderForm('reset', 'Back to the beginning', 'Saved data, sign-ins, faults, delays and clock')}
<h2>Asked, and served by nobody</h2>
<ul>${unserved.join('') || '<li>nothing'}</ul>
<h2>Asked</h2>
<table>${requestRows.join('')}</table>`,
  );
};
