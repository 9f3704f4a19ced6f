/** Pictures and fonts are where they lie. */
exports.process = (_, file) => ({ code: `module.exports = ${JSON.stringify({ uri: file })}` });
