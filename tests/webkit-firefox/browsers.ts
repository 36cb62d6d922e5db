import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { type AddressInfo, connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished, vi } from 'vitest';

/** The commands of WebDriver that the tests use, and their addresses. */
const COMMANDS = {
  Navigate: 'url',
  FindElement: 'element',
  ElementClick: 'element/:id/click',
  ExecuteScript: 'execute/sync',
  Back: 'back',
} as const;

export interface Browser {
  send(command: keyof typeof COMMANDS, parameters?: Readonly<Record<string, unknown>>): Promise<unknown>;
  /** Presses the browser's Back button, which skips the pages on which nobody has pressed anything. */
  pressBack(): Promise<unknown>;
}

/** In milliseconds. On a busy machine a browser needs long to start. */
const START = { timeout: 120_000 };

/** Makes the command FindElement wait until the element appears, in milliseconds. */
const timeouts = { implicit: 60_000 };

/** Opens WebKit, the browser engine of Apple's devices. */
export async function openWebKit(): Promise<Browser> {
  const port = await freePort();
  // in the locale C.UTF-8 the browser would have no valid language
  await startWithScreen('WebKitWebDriver', [`--port=${port}`], { LC_ALL: 'C' });

  const post = async (path: string, body: object = {}) => {
    const request = { method: 'POST', body: JSON.stringify(body) };
    const { value } = await (await fetch(`http://127.0.0.1:${port}/session${path}`, request)).json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  const capabilities = { alwaysMatch: { timeouts } };
  const { sessionId } = await vi.waitFor(() => post('', { capabilities }), START);
  const send: Browser['send'] = (command, { id, ...body } = {}) =>
    post(`/${sessionId}/${COMMANDS[command].replace(':id', String(id))}`, body);
  return { send, pressBack: () => send('Back') };
}

export async function openFirefox(): Promise<Browser> {
  const profile = await mkdtemp(join(tmpdir(), 'firefox-'));
  onTestFinished(() => rm(profile, { recursive: true, maxRetries: 5 }));
  await writeFile(join(profile, 'user.js'), 'user_pref("marionette.port", 0);'); // any free port
  const access = ['--marionette', '--remote-allow-system-access'];
  await startWithScreen('firefox-esr', [...access, '--profile', profile], { HOME: profile });

  const portFile = join(profile, 'MarionetteActivePort');
  const port = await vi.waitUntil(() => readFile(portFile, 'utf8').catch(() => ''), START);
  const socket = connect(Number(port), '127.0.0.1');
  const messages = readMessages(socket);
  await messages.next(); // the greeting

  const send = async (command: string, parameters: object = {}) => {
    const message = JSON.stringify([0, 0, command, parameters]);
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const { value: answer } = await messages.next();
    const [, , error, result] = answer;
    if (error) throw new Error(`${error.error}: ${error.message}`);
    return result.value;
  };
  await send('WebDriver:NewSession', { timeouts });
  return {
    send: (command, parameters) => send(`WebDriver:${command}`, parameters),
    pressBack: async () => {
      await send('Marionette:SetContext', { value: 'chrome' }); // the browser's own window
      await send('WebDriver:ExecuteScript', {
        script: 'document.getElementById("Browser:Back").doCommand()',
      });
      await send('Marionette:SetContext', { value: 'content' });
    },
  };
}

/** Reads Firefox's messages. Each begins with its length in bytes. */
async function* readMessages(socket: AsyncIterable<Buffer>) {
  let received = Buffer.alloc(0);
  for await (const part of socket) {
    received = Buffer.concat([received, part]);
    const start = received.indexOf(':') + 1;
    const end = start + Number.parseInt(received.toString(), 10);
    if (start === 0 || received.length < end) continue;
    yield JSON.parse(received.toString('utf8', start, end));
    received = received.subarray(end);
  }
  throw new Error('Firefox has ended');
}

/** Starts a browser on a screen of its own, which nobody sees. */
async function startWithScreen(command: string, args: readonly string[], env: NodeJS.ProcessEnv) {
  const screen = start('Xvfb', ['-displayfd', '3', '-screen', '0', '1400x1000x24', '-nolisten', 'tcp']);
  const [number] = await once(screen.stdio[3]!, 'data');
  start(command, args, { DISPLAY: `:${String(number).trim()}`, ...env });
}

/** Starts a program that ends with the current test. What it writes to the file 3 can be read. */
function start(command: string, args: readonly string[], env: NodeJS.ProcessEnv = {}): ChildProcess {
  const program = spawn(command, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  const ended = once(program, 'exit');
  onTestFinished(async () => {
    program.kill();
    await ended;
  });
  return program;
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}
