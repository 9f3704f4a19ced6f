/** Nothing where the answer takes longer than so many milliseconds. */
export const within = <Answer>(ms: number, answer: Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<undefined>((end) => (timer = setTimeout(() => end(undefined), ms)));
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
};
