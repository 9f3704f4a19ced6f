/**
 * Replaces `stacktrace-js`, which Expo uses to find the file that loads a native module. The original removes
 * parentheses from paths such as "quillbit (1)".
 */
exports.getSync = () =>
  new Error().stack.split('\n').map((line) => ({ fileName: line.replace(/^ +at ([^/\\]* \()?|:\d+:\d+\)?$/g, '') }));
