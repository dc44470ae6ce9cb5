import type { RequiredPictures } from '../../art/required';

/** Fails when two pictures share a name or a picture that the game needs is missing. `drawn` holds the names by bundle. */
export function checkNames(drawn: Map<string, string[]>, required: RequiredPictures[]): void {
  const faults: string[] = [];
  const owners = new Map<string, string>();
  for (const [bundle, names] of drawn) {
    for (const name of names) {
      const owner = owners.get(name);
      if (owner) faults.push(`Picture "${name}" exists twice: in bundle "${owner}" and in bundle "${bundle}"`);
      owners.set(name, bundle);
    }
  }
  for (const { bundle, names } of required) {
    const missing = names.filter((name) => owners.get(name) !== bundle);
    if (missing.length > 0) {
      faults.push(`Bundle "${bundle}" lacks pictures that the game needs: ${missing.join(', ')}`);
    }
  }
  if (faults.length > 0) throw new Error(faults.join('\n'));
}
