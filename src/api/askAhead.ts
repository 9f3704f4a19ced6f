import { QBApi, type ApiResultRecord } from './QBApi';
import { currentSession } from './session';

interface Asked {
  session: number;
  time: number;
  answer: Promise<ApiResultRecord<object>>;
}
const asked = new Map<string, Asked>();
/** What has waited longer for its question is out of date. */
const LONGEST_WAIT = 10_000;

/** For the start: asks already what `askedAhead` will want, so that the answer is on its way while the app is made. */
export const askAhead = (endpoint: string) => {
  const answer = QBApi<object>({ endpoint, retry: false });
  asked.set(endpoint, { session: currentSession(), time: Date.now(), answer });
};

/** Gives what was asked ahead, once, or else asks now. */
export const askedAhead = async <Data extends object>(endpoint: string): Promise<ApiResultRecord<Data>> => {
  const { session, time, answer } = asked.get(endpoint) ?? {};
  asked.delete(endpoint);
  if (answer && session === currentSession() && Date.now() - (time ?? 0) < LONGEST_WAIT) {
    const result = (await answer) as ApiResultRecord<Data>;
    if (result.status !== 401) return result; // asked again, it renews the sign-in
  }
  return QBApi<Data>({ endpoint });
};
