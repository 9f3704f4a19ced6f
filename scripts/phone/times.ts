import { startPhone } from './startPhone';

const ROWS = 60;
const PASSES = 6;

export type PhoneTimes = Awaited<ReturnType<typeof timesOf>>;
interface Navigation {
  navigate: (...to: unknown[]) => void;
}

/** How long the code of an Android build works for its start, a page with a long list, and a new row of it. */
export const timesOf = async (builds: string, apiUrl: string, page: [name: string, params?: object]) => {
  const phone = await startPhone({ system: 'android', builds, apiUrl });
  /** The work until nothing has been due for a while. */
  const workOf = async (begin = () => {}) => {
    const { total } = phone.scriptTime;
    const latest = phone.now() + 10_000;
    begin();
    while (phone.now() < latest && (await phone.runNext(phone.now() + 100)));
    return phone.scriptTime.total - total;
  };
  const scroll = async () => {
    let work = 0;
    for (let row = 0; row < ROWS; row += 3) work += await workOf(() => phone.scrollTo(row));
    for (let row = ROWS; row > 0; row -= 3) work += await workOf(() => phone.scrollTo(row));
    return work / ROWS / 2;
  };

  await workOf();
  const start = phone.scriptTime.total;
  const opened = await workOf(() => (phone.given('ref', 'getRootState') as Navigation).navigate(...page));
  await scroll(); // its rows are asked for
  const rows: number[] = [];
  for (let pass = 0; pass < PASSES; pass++) rows.push(await scroll());
  process.off('unhandledRejection', phone.tell);
  if (phone.errors.length) throw new Error(phone.errors[0]);
  return { start, page: opened, row: rows.toSorted((a, b) => a - b)[PASSES / 2]! };
};
