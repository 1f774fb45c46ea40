// Compiles the phones' bundles by the engine that a release brings along: some code only it refuses.
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { devNull } from 'node:os';
import { join } from 'node:path';

const folder = { darwin: 'osx', linux: 'linux64', win32: 'win64' }[process.platform];
const compiler = join('node_modules/hermes-compiler/hermesc', `${folder}-bin`, 'hermesc');

for (const system of ['android', 'ios']) {
  const bundles = join('dist/phones/_expo/static/js', system);
  const [name] = readdirSync(bundles);
  // Unoptimised: it reads the same code in a third of the time.
  const options = ['-O0', '-w', '-emit-binary', '-out', devNull];
  execFileSync(compiler, [...options, join(bundles, name)], { stdio: 'inherit' });
}
