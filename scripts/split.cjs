// How the web app is split into scripts. Left to itself, the bundler makes one of every screen, and puts whatever two of
// them share among the first ones, for which each start waits.
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');
const naming = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { dirname } = require('node:path');

/** What a first visit needs at once. */
const FIRST = /\/src\/components\/introduction\/Introduction/;
/** What every other one does: the router with its first screen, fonts, and who lives in the app. */
const EARLY = /expo-router\/build\/qualified-entry|\/src\/(assets\/fonts|backend\/seed)\//;
const ROUTE = /\/src\/routes\//;
/** The back end opens with these, long before the screens that need them too. */
const SIGNS = /\/src\/rules\/safety\//;
/** Less is not worth a script of its own, in characters. */
const LEAST = 20_000;

/** Who waits for whom. Two shared scripts may need each other, which the bundler's own list of them can't bear. */
const awaited = new WeakMap();
const awaitedBy = (chunk) => awaited.get(chunk) ?? awaited.set(chunk, new Set()).get(chunk);

/** The modules that these import, now or later. */
const importsOf = (modules, { dependencies }, isLater) =>
  modules.flatMap((module) =>
    [...module.dependencies.values()]
      .filter(({ data }) => !!data.data.asyncType === isLater)
      .flatMap(({ absolutePath }) => dependencies.get(absolutePath) ?? []),
  );

/** A script for each part that is imported later, and one for all screens of a folder, which share most. */
function findLater({ deps, graph, options }) {
  const modules = [...graph.dependencies.values()];
  const screens = importsOf(
    modules.filter(({ path }) => ROUTE.test(path)),
    graph,
    true,
  );
  const later = new Map();
  for (const part of importsOf(modules, graph, true)) {
    if (deps.has(part)) continue;
    const name = screens.includes(part) ? `${dirname(part.path)}.js` : part.path;
    if (!later.has(name)) later.set(name, new Chunk(name, new Set(), graph, options, true));
    later.get(name).entries.add(part);
  }
  return [...later.values()];
}

/** Puts each module into one script: that of its only user, the first ones, or one that its users wait for. */
function shareOut(chunks) {
  const first = [...chunks].find(({ isEntry, sealed }) => isEntry && !sealed);
  const common = [...chunks].find(({ name }) => name === '/__common.js');
  const { graph, options } = first;
  const later = findLater(first);

  const usersOf = new Map();
  for (const chunk of later) {
    const needed = new Set(chunk.entries);
    for (const module of needed) importsOf([module], graph, false).forEach((next) => needed.add(next));
    for (const module of needed) usersOf.set(module, [...(usersOf.get(module) ?? []), chunk]);
  }
  common.deps.clear();
  /** By who needs them. */
  const groups = new Map();
  for (const [module, users] of usersOf) {
    if (first.deps.has(module)) continue;
    if (users.length === 1) users[0].deps.add(module);
    else if (users.some(({ name }) => FIRST.test(name))) common.deps.add(module);
    else {
      const sign = [SIGNS, EARLY].find((pattern) => users.some(({ name }) => pattern.test(name)));
      const key = sign ?? users.map(({ name }) => name).join();
      const known = groups.get(key);
      groups.set(key, {
        users: new Set([...(known?.users ?? []), ...users]),
        modules: [...(known?.modules ?? []), module],
      });
    }
  }

  const newShared = () => new Chunk('/shared.js', new Set(), graph, options, true);
  const rest = newShared();
  const shared = [rest];
  for (const { users, modules } of groups.values()) {
    const size = modules.reduce((sum, { output }) => sum + output[0].data.code.length, 0);
    const chunk = size < LEAST ? rest : newShared();
    if (chunk !== rest) shared.push(chunk);
    for (const module of modules) chunk.deps.add(module);
    for (const user of users) awaitedBy(user).add(chunk);
  }
  // What is shared can itself be asked for.
  for (const chunk of shared) {
    const needed = new Set(importsOf([...chunk.deps], graph, false));
    for (const other of shared) {
      if (other !== chunk && [...other.deps].some((module) => needed.has(module))) {
        awaitedBy(chunk).add(other);
      }
    }
  }

  for (const chunk of chunks) if (chunk.isAsync && !chunk.sealed) chunks.delete(chunk);
  for (const chunk of [...later, ...shared]) if (chunk.deps.size) chunks.add(chunk);
}

const { precomputeChunkFilenames } = naming;
naming.precomputeChunkFilenames = (given) => {
  const { chunks, chunksByPath } = given;
  // Phones get everything in one.
  if (chunks.size > 1) {
    shareOut(chunks);
    chunksByPath.clear();
    for (const chunk of chunks) for (const { path } of chunk.deps) chunksByPath.set(path, chunk);
  }
  return precomputeChunkFilenames(given);
};

/** A script, and those that it waits for. */
function withShared(chunk) {
  const needed = new Set([chunk]);
  for (const one of needed) awaitedBy(one).forEach((next) => needed.add(next));
  return [...needed];
}

// A script's name changes with the names that stand in it.
const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies, serializeToAssetsAsync } =
  Chunk.prototype;
Chunk.prototype.getAsyncChunkTargets = function (chunksByPath) {
  return new Set([...getAsyncChunkTargets.call(this, chunksByPath)].flatMap(withShared));
};
Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, names) {
  const paths = getComputedPathsForAsyncDependencies.call(this, chunksByPath, names);
  for (const [module, path] of Object.entries(paths ?? {})) {
    const target = chunksByPath.get(module);
    const folder = path.slice(0, -names.get(target).length);
    paths[module] = withShared(target).map((chunk) => folder + names.get(chunk));
  }
  return paths;
};

/**
 * Has browsers read the functions of the first scripts while these are still arriving. Otherwise the app would stop for
 * each of them when it is first called.
 */
const READ_AHEAD = '//# allFunctionsCalledOnLoad\n';
Chunk.prototype.serializeToAssetsAsync = async function (...settings) {
  const assets = await serializeToAssetsAsync.apply(this, settings);
  const isFirst = this.getPlatform() === 'web' && !this.options.dev && !this.isAsync && !this.sealed;
  if (!isFirst) return assets;
  const [script, map] = assets;
  script.source = READ_AHEAD + script.source;
  if (map) {
    const lines = JSON.parse(map.source);
    map.source = JSON.stringify({ ...lines, mappings: `;${lines.mappings}` });
  }
  return assets;
};
