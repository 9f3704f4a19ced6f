/** In place of `stacktrace-js`, by which Expo finds who asks for a native part: that loses the brackets of a folder "quillbit (1)". */
exports.getSync = () =>
  new Error().stack.split('\n').map((line) => ({ fileName: line.replace(/^ +at ([^/\\]* \()?|:\d+:\d+\)?$/g, '') }));
