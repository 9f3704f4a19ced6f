import { startPhone } from './startPhone';

const ROW_COUNT = 60;
const PASS_COUNT = 6;

export type PhoneTimes = Awaited<ReturnType<typeof measurePhone>>;
interface Navigation {
  navigate: (...to: unknown[]) => void;
}

/**
 * Measures the CPU time that an Android build takes to start, to open a page with a long list, and to scroll that list
 * by one row.
 */
export const measurePhone = async (buildFolder: string, apiUrl: string, page: [name: string, params?: object]) => {
  const phone = await startPhone({ system: 'android', buildFolder, apiUrl });
  /** Runs `begin` and returns the CPU time that the phone uses until no task is due within 100 ms. */
  const measureWork = async (begin = () => {}) => {
    const { total } = phone.scriptTime;
    const deadline = phone.now() + 10_000;
    begin();
    while (phone.now() < deadline && (await phone.runNext(phone.now() + 100)));
    return phone.scriptTime.total - total;
  };
  const measureScrolling = async () => {
    let total = 0;
    for (let row = 0; row < ROW_COUNT; row += 3) total += await measureWork(() => phone.scrollTo(row));
    for (let row = ROW_COUNT; row > 0; row -= 3) total += await measureWork(() => phone.scrollTo(row));
    return total / ROW_COUNT / 2;
  };

  await measureWork();
  const startupTime = phone.scriptTime.total;
  const pageTime = await measureWork(() => (phone.findProp('ref', 'getRootState') as Navigation).navigate(...page));
  await measureScrolling(); // ignores the first pass, because it also loads the rows
  const rowTimes: number[] = [];
  for (let pass = 0; pass < PASS_COUNT; pass++) rowTimes.push(await measureScrolling());
  process.off('unhandledRejection', phone.recordError);
  if (phone.errors.length) throw new Error(phone.errors[0]);
  return { start: startupTime, page: pageTime, row: rowTimes.toSorted((a, b) => a - b)[PASS_COUNT / 2]! };
};
