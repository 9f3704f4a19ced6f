import * as endpoints from '@/api/endpoints';
import { BasicError } from '@/constants/apiErrors';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { ENDPOINT_WILDCARD, FAULT_KINDS, type ServerControls, type EndpointOrWildcard } from '../core/controls';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { parseSport, SPORTS } from '../world/gameweeks';
import { escapeHtml, renderPage } from './html';

export const CONTROL_PATH = '/control';

const ENDPOINT_NAMES = [ENDPOINT_WILDCARD, ...Object.keys(endpoints)] as EndpointOrWildcard[];
const readEndpoint = (fields: Fields): EndpointOrWildcard => {
  const name = fields.text('endpoint');
  return (
    ENDPOINT_NAMES.find((candidate) => candidate === name) ??
    refuse(
      BasicError.NotFound,
      `Unknown endpoint "${name}". Use "${ENDPOINT_WILDCARD}" or a constant from src/api/endpoints.ts`,
    )
  );
};
const requireValue = (value: number | undefined, name: string) =>
  value ?? refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);
const parseTime = (text: string) =>
  Number.isNaN(Date.parse(text))
    ? refuse(BasicError.RequestBodyInvalid, `"instant" must be a time such as "2026-12-31T18:00Z", not "${text}"`)
    : Date.parse(text);

/** First and last year to which the clock can be set. */
const ALLOWED_CLOCK_YEARS = { first: 2020, last: 2040 };
const requireAllowedClockTime = (instant: number) => {
  const year = new Date(instant).getUTCFullYear();
  if (year >= ALLOWED_CLOCK_YEARS.first && year <= ALLOWED_CLOCK_YEARS.last) return instant;
  return refuse(
    BasicError.ForbiddenValues,
    `The year must be from ${ALLOWED_CLOCK_YEARS.first} to ${ALLOWED_CLOCK_YEARS.last}, not ${year}`,
  );
};

/** Commands by name, for `POST /control/<name>`. They receive the fields of the submitted form or JSON body. */
const CONTROL_COMMANDS: Record<string, (controls: ServerControls, fields: Fields, now: number) => void> = {
  delay: (controls, fields) => controls.delay(readEndpoint(fields), requireValue(fields.number('ms'), 'ms')),
  fault: (controls, fields) => {
    const kind =
      FAULT_KINDS.find((candidate) => candidate === fields.text('kind')) ??
      refuse(BasicError.ForbiddenValues, `Unknown failure "${fields.text('kind')}". Use ${FAULT_KINDS.join(', ')}`);
    const errorCode = fields.text('errorCode') || undefined;
    controls.fault(readEndpoint(fields), kind, { times: fields.number('times'), errorCode });
  },
  clock: (controls, fields) => controls.clock(requireAllowedClockTime(parseTime(fields.text('instant')))),
  advance: (controls, fields, now) =>
    controls.clock(requireAllowedClockTime(now + requireValue(fields.number('minutes'), 'minutes') * ONE_MINUTE_AS_MS)),
  restartGame: (controls, fields) => controls.restartGame(parseSport(fields.text('sport'))),
  tokenLife: (controls, fields) => controls.tokenLife(requireValue(fields.number('seconds'), 'seconds')),
  reset: (controls) => controls.reset(),
};

export const runControlCommand = (controls: ServerControls, name: string, fields: Fields, now: number) => {
  const command = Object.hasOwn(CONTROL_COMMANDS, name) ? CONTROL_COMMANDS[name] : undefined;
  if (!command)
    refuse(BasicError.NotFound, `Unknown command "${name}". Use ${Object.keys(CONTROL_COMMANDS).join(', ')}`);
  command?.(controls, fields, now);
};

const renderOptions = (values: readonly string[]) =>
  values.map((value) => `<option>${escapeHtml(value)}</option>`).join('');
const renderForm = (name: string, button: string, fields = '') =>
  `<form method="post" action="${CONTROL_PATH}/${name}">${fields}<button>${button}</button></form>`;
const renderField = (label: string, input: string) => `<label>${label} ${input}</label>`;
const renderNumberField = (label: string, name: string, value: number) =>
  renderField(label, `<input name="${name}" type="number" value="${value}">`);
const ENDPOINT_FIELD = renderField('Endpoint', '<input name="endpoint" list="endpoints" size="30" required>');

export const renderControlPage = (controls: ServerControls, now: number) => {
  const time = new Date(now).toISOString();
  const requestRows = controls
    .requests()
    .toReversed()
    .map(({ method, path, endpoints: names }) => {
      return `<tr><td>${method}<td>${escapeHtml(path)}<td>${names.join(' or ')}`;
    });
  const unservedRequestItems = controls.unserved().map((line) => `<li>${escapeHtml(line)}`);
  return renderPage(
    'API controls',
    `<datalist id="endpoints">${renderOptions(ENDPOINT_NAMES)}</datalist>
<datalist id="codes">${renderOptions(Object.values(BasicError))}</datalist>
<p>Changes last until you reset the local API or it restarts.
<h2>Responses</h2>
<p>The endpoint <code>${ENDPOINT_WILDCARD}</code> stands for all endpoints. To end a delay, set it to 0.
${renderForm('delay', 'Delay responses', ENDPOINT_FIELD + renderNumberField('Milliseconds', 'ms', 2000))}
${renderForm(
  'fault',
  'Make responses fail',
  `${ENDPOINT_FIELD}${renderField('Failure', `<select name="kind">${renderOptions(FAULT_KINDS)}</select>`)}
${renderNumberField('Responses', 'times', 1)}
${renderField('Error code', '<input name="errorCode" list="codes" placeholder="for errorBody" size="14">')}`,
)}
<h2>Clock</h2>
<p>The API's time is ${time}. The app itself uses its device's clock.
${renderForm('advance', 'Advance the clock', renderNumberField('Minutes', 'minutes', 10))}
${renderForm('clock', 'Set the clock', renderField('Time', `<input name="instant" value="${time}" size="26">`))}
${renderForm('restartGame', 'Go to the next kick-off of the live game', renderField('Sport', `<select name="sport">${renderOptions(SPORTS)}</select>`))}
<h2>Access tokens</h2>
<p>Set a short lifetime to test how the app renews its token.
${renderForm('tokenLife', 'Set the lifetime', renderNumberField('Seconds', 'seconds', 3600))}
<h2>Reset</h2>
<p>Restores the initial accounts, saved data and time, and removes all delays and failures.
${renderForm('reset', 'Reset the API')}
<h2>Unhandled requests and fields</h2>
<ul>${unservedRequestItems.join('') || '<li>None'}</ul>
<h2>Latest requests</h2>
<table>${requestRows.join('') || '<tr><td>None'}</table>`,
  );
};
