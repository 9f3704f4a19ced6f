import { runInThisContext } from 'node:vm';

test('tests of screens run in a folder whose name has brackets', () => {
  const { getSync } = jest.requireActual('stacktrace-js');
  const files = ['/me/quillbit (1)/src/a.ts', 'C:\\Program Files (x86)\\quillbit\\a.ts'];
  for (const filename of files)
    expect(runInThisContext('(ask) => ask()', { filename })(getSync)).toContainEqual(
      expect.objectContaining({ fileName: filename }),
    );
});
