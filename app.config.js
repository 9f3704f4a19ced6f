/** What `app.json` says, with what a build is given by its environment: see `src/platform/config.ts`. */
module.exports = ({ config }) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE || undefined;
  return { ...config, android: { ...config.android, googleServicesFile } };
};
