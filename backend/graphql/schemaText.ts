import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Each subject has its part of the schema in its own folder. */
export function readSchemaText(): string {
  const folder = join(__dirname, '..');
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('schema.graphql'))
    .sort()
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n');
}
