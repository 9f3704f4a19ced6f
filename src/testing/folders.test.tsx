import { runInThisContext } from 'node:vm';

test('finds the calling file even if its path contains parentheses', () => {
  // Jest replaces `stacktrace-js` with `scripts/jest/callers.js`, which is tested here.
  const { getSync } = jest.requireActual('stacktrace-js');
  const filenames = ['/me/quillbit (1)/src/a.ts', 'C:\\Program Files (x86)\\quillbit\\a.ts'];
  for (const filename of filenames)
    expect(runInThisContext('(ask) => ask()', { filename })(getSync)).toContainEqual(
      expect.objectContaining({ fileName: filename }),
    );
});
