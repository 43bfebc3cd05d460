import { applicationId, appVersion } from '~/platform/app-info';
import { getUpdateManifest } from '~/platform/app-info/update-manifest';
import { settings } from '~/platform/settings';

import { newDateWithArgs } from './dates';

type BuildKind = 'alpha' | 'stage' | 'qa' | 'debug';

const manifest = getUpdateManifest();

export const otaCreatedAt = manifest.createdAt ? newDateWithArgs(manifest.createdAt) : null;
export const commitTime = manifest.commitTime ? newDateWithArgs(manifest.commitTime) : null;
export const currentBuildDate = otaCreatedAt ?? commitTime;

export const revisionId = manifest.metadata?.updateGroup?.split('-')[0];
export const ManifestRevisionId = revisionId ? `${appVersion}-${revisionId}` : appVersion;

export const buildDate = manifest.createdAt ?? settings.buildDate;

export function buildIsOfType(...kinds: BuildKind[]): boolean {
  return kinds.some((kind) => applicationId?.includes(`.${kind}`));
}

export const isAlphaBuild = () => buildIsOfType('alpha');
export const isNotProdBuild = () => buildIsOfType('stage', 'qa', 'debug', 'alpha');

export const BuildName = isAlphaBuild() ? 'alpha' : isNotProdBuild() ? 'beta' : 'production';
