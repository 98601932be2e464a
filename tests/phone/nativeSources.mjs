import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { environment, root } from '../../scripts/setup.mjs';

const SOURCE = { android: /\.kt$/, ios: /\.swift$/ };

function* sourcesIn(folder, ending) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (!entry.isDirectory()) {
      if (ending.test(entry.name)) yield path;
    } else if (!/^(test|androidTest|Tests|Pods)$/.test(entry.name)) yield* sourcesIn(path, ending);
  }
}

/** Both languages write it in the same way: `AsyncFunction("name")`, `Class(Type.self)`, `Property("name")` … */
const PART =
  /\b(Name|Class|View|Function|AsyncFunction|StaticFunction|StaticAsyncFunction|Constant|Property|Prop|Events)\s*(?:<[^(]*>)?\(\s*((?:"[^"]*"|[\w.:]+)(?:\s*,\s*"[^"]*")*)/g;
const nameOf = (value) => value.replace(/^"|"$|(\.self|::class)$/g, '').replace(/^.*\./, '');

/** What a module offers to the app, by the definition in its native source. */
function readDefinition(source) {
  const text = source.slice(source.indexOf('ModuleDefinition {'));
  // Some put together at run time what they tell of themselves.
  const isOpen = /\bConstants\s*[({]/.test(text);
  const definition = { functions: {}, properties: [], classes: {}, views: {}, isOpen };
  let part = definition;
  for (const [, kind, value] of text.matchAll(PART)) {
    const name = nameOf(value);
    if (kind === 'Name') definition.name ??= new RegExp(`\\b${name} = "(\\w+)"`).exec(source)?.[1] ?? name;
    else if (kind === 'Class')
      part = definition.classes[name] = { functions: {}, properties: [], statics: {} };
    else if (kind === 'View') part = definition.views[name] = { props: [], events: [], functions: {} };
    else if (kind === 'Prop') part.props?.push(name);
    else if (kind === 'Events')
      part.events?.push(...[...value.matchAll(/"([^"]*)"/g)].map(([, event]) => event));
    else if (/^Static/.test(kind)) part.statics[name] = kind.includes('Async') ? 'async' : 'sync';
    else if (/Function$/.test(kind)) part.functions[name] = kind.includes('Async') ? 'async' : 'sync';
    else part.properties?.push(name);
  }
  return definition;
}

/** The Expo modules that a build for this system links, by name. */
export function readExpoModules(system) {
  const linked = JSON.parse(
    execFileSync('expo-modules-autolinking', ['resolve', '--platform', system, '--json'], {
      cwd: root,
      env: environment,
      maxBuffer: 1e8,
    }),
  );
  const modules = {};
  for (const { projects = [], pods = [], modules: inPods = [] } of linked.modules) {
    const folders = [
      ...projects.map(({ sourceDir }) => sourceDir),
      ...pods.map(({ podspecDir }) => podspecDir),
    ];
    const classes = new Set(
      [...inPods, ...projects.flatMap((project) => project.modules)].map((module) =>
        (module.class ?? module.classifier).replace(/^.*\./, ''),
      ),
    );
    for (const file of folders.flatMap((folder) => [...sourcesIn(folder, SOURCE[system])])) {
      const name = basename(file).replace(SOURCE[system], '');
      if (!classes.has(name)) continue;
      const definition = readDefinition(readFileSync(file, 'utf8'));
      modules[definition.name ?? name] = definition;
    }
  }
  return modules;
}

/** A method of a TypeScript or Flow interface, up to the next one. */
const METHOD =
  /^ {2}(?:\+|readonly )?(\w+)\??(?::|\()([\s\S]*?)(?=^ {2}(?:\+|readonly )?\w+\??(?::|\()|^})/gm;

/** What the other libraries' modules offer, by the specifications from which their native side is generated. */
export function readTurboModules() {
  const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const modules = {};
  for (const library of Object.keys(dependencies)) {
    const folder = join(root, 'node_modules', library);
    const { codegenConfig: { libraries: [config] = [], ...own } = {} } = JSON.parse(
      readFileSync(join(folder, 'package.json'), 'utf8'),
    );
    const { jsSrcsDir } = config ?? own;
    if (!jsSrcsDir) continue;
    for (const file of sourcesIn(join(folder, jsSrcsDir), /^Native\w+\.(js|ts)$/)) {
      const source = readFileSync(file, 'utf8');
      const name = /TurboModuleRegistry\.get(?:Enforcing)?<\w+>\(\s*['"](\w+)/.exec(source)?.[1];
      const methods = /^(?:export )?interface Spec extends TurboModule \{([\s\S]*?^}|})/m.exec(source)?.[1];
      if (!name || !methods) continue;
      // The two systems may each have a specification of their own for it.
      modules[name] ??= {};
      for (const [, method, type] of methods.matchAll(METHOD)) {
        modules[name][method] = type.includes('Promise<') ? 'async' : 'sync';
      }
    }
  }
  return modules;
}
