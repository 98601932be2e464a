import { environment, onWindows, root, start } from './setup.mjs';

/** No tool of a check or measurement needs longer, on a busy machine either. */
const MINUTES = 60;

const colours = process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' };
const running = new Set();

/** A tool may have started others, and a test can hang: the whole group goes. */
function end(tool) {
  try {
    if (onWindows) tool.kill();
    else process.kill(-tool.pid, 'SIGKILL');
  } catch {
    // It has just ended by itself.
  }
}
process.on('exit', () => running.forEach(end));
process.on('SIGINT', () => process.exit(130));
process.on('SIGTERM', () => process.exit(143));

/** Runs a command to its end and gives what it said; when it fails, as the error. */
export function run(command, args, env, folder = root) {
  return new Promise((resolve, reject) => {
    const tool = start(command, args, {
      cwd: folder,
      // Checks and measurements don't depend on the settings that somebody has in .env.
      env: { ...environment, ...colours, EXPO_NO_DOTENV: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
      detached: !onWindows,
    });
    tool.on('spawn', () => running.add(tool));
    let output = '';
    const keep = (text) => (output += text);
    tool.stdout.on('data', keep);
    tool.stderr.on('data', keep);
    const limit = setTimeout(() => {
      keep(`\nStopped after ${MINUTES} minutes.`);
      end(tool);
    }, MINUTES * 60_000);
    tool.on('error', reject);
    tool.on('close', (code) => {
      clearTimeout(limit);
      running.delete(tool);
      if (code === 0) resolve(output);
      else reject(new Error(`${output}\n${command} failed.`));
    });
  });
}
