const { getDefaultConfig } = require('expo/metro-config');

const { joinFeatures } = require('./scripts/joinFeatures');

const config = getDefaultConfig(__dirname);
const { customSerializer } = config.serializer;

// `npm run bench` builds the application a second time with nothing in its frame: the measure for the first.
if (process.env.BARE_FRAME)
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === '@/shell/App' ? './scripts/bench/App' : name, platform);

config.transformer.minifierConfig.output.ascii_only = false; // Russian texts would take three times the space

config.serializer.customSerializer = (entry, preModules, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'web' && !dev) joinFeatures(entry, graph.dependencies);
  return customSerializer(entry, preModules, graph, options);
};

module.exports = config;
