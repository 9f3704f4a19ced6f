/** Resolves images and fonts to their paths. */
exports.process = (_, file) => ({ code: `module.exports = ${JSON.stringify({ uri: file })}` });
