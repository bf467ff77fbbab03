const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// `npm run bench` builds the application a second time with nothing in its frame: the measure for the first.
if (process.env.BARE_FRAME)
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/shell/App' ? './scripts/bench/App' : name, platform);

module.exports = config;
