/*
 * Runs a shell command with extra environment variables and gathers stdout and stderr in one text,
 * in the order of arrival. A failing command doesn't reject: callers must look at `ok`.
 */
import { spawn } from 'node:child_process';

export type Outcome = { ok: boolean; output: string };

/** Runs a command to its end and keeps what it printed. */
export function run(command: string, env: Record<string, string> = {}): Promise<Outcome> {
  const child = spawn(command, {
    shell: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...env },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text: string) => (output += text));
  }
  // Unlike 'exit', 'close' waits for both streams to end, so no output is lost.
  return new Promise((resolve) => child.on('close', (code) => resolve({ ok: code === 0, output })));
}
