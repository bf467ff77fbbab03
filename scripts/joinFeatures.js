const { join, relative } = require('node:path');

const root = join(__dirname, '..');
const everyScreen = join(root, 'src/shell/everyScreen.ts');
const gallery = join(root, 'src/screens/Development/Development.tsx');

/**
 * In the browser, what the code loads by `import()` comes in files of its own: one for each module, and one more for
 * whatever any two of them share. We want one for each feature, and one for all that features share. The bundler never
 * parts modules that need each other, so we say that these do.
 */
exports.joinFeatures = function joinFeatures(entry, modules) {
  // The development server leaves out what nobody has asked for yet.
  const getNeeds = (path) =>
    [...modules.get(path).dependencies.values()].filter((need) => modules.has(need.absolutePath));
  const isLoadedLater = ({ data }) => Boolean(data.data.asyncType);

  function findNeeded(paths) {
    const found = new Set(paths);
    for (const path of found)
      for (const need of getNeeds(path)) if (!isLoadedLater(need)) found.add(need.absolutePath);
    return found;
  }

  const addNeed = (path, absolutePath) =>
    modules
      .get(path)
      .dependencies.set(absolutePath, { absolutePath, data: { name: absolutePath, data: {} } });
  const joinAll = (paths) => paths.forEach((path, place) => addNeed(path, paths.at(place - 1)));

  const start = findNeeded([entry]);
  const features = {};
  for (const { absolutePath } of [...modules.keys()].flatMap(getNeeds).filter(isLoadedLater)) {
    const [feature] = /^src.(screens.)?\w+/.exec(relative(root, absolutePath)) ?? [];
    if (feature && !start.has(absolutePath) && absolutePath !== everyScreen && absolutePath !== gallery)
      (features[feature] ??= new Set()).add(absolutePath);
  }

  const known = new Set(start);
  const shared = new Set();
  for (const screens of Object.values(features)) {
    const needed = [...findNeeded(screens)].filter((path) => !start.has(path));
    for (const path of needed) (known.has(path) ? shared : known).add(path);
  }

  joinAll([...shared]);
  for (const screens of Object.values(features)) {
    joinAll([...screens]);
    if (modules.has(everyScreen)) addNeed(everyScreen, [...screens][0]);
  }
  if (modules.has(gallery)) addNeed(gallery, everyScreen);
};
