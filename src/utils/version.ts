import { compareVersions, validate } from 'compare-versions';

/** Compares version names by their numbers: "1.10.0" is higher than "1.9.0". */
export function isHigherVersion(version: string, than: string): boolean {
  return validate(version) && validate(than) && compareVersions(version, than) > 0;
}
