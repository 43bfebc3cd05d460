import type { Currency } from '~/services/rewards/types';

import type { ContentAccess, ContentProgress, ContentSchema, UserContent } from './types';

export interface ServerAccess {
  method: string;
  unlocked_in?: number | null;
  purchasable_in?: number | null;
  price?: number;
  currency?: Currency;
}

interface ServerSchema {
  type: string;
  title: string;
  description?: string;
  image?: { src: string; alt?: string | null } | null;
  form_id?: string;
}

export interface ServerContent {
  id: string;
  version_id: string;
  ordinal: number;
  version: number | string;
  access: ServerAccess;
  progress: ContentProgress;
  schema: ServerSchema;
  analytics: Record<string, unknown>;
}

export interface ServerContents {
  contents: ServerContent[];
}

function transformAccess(access: ServerAccess): ContentAccess | undefined {
  const unlockedIn = access.unlocked_in ?? undefined;
  if (access.method === 'FREE') return { method: 'FREE', unlockedIn };
  if (access.method !== 'PURCHASE') return undefined;
  const { purchasable_in, price = 0, currency = 'AVOCADO' } = access;
  return { method: 'PURCHASE', unlockedIn, purchasableIn: purchasable_in ?? undefined, price, currency };
}

function transformSchema({ form_id: formId = '', ...schema }: ServerSchema): ContentSchema | undefined {
  const image = schema.image ? { src: schema.image.src, alt: schema.image.alt ?? undefined } : undefined;
  if (schema.type === 'COLLECTION') return { ...schema, type: 'COLLECTION', image };
  if (schema.type === 'QUIZ') return { ...schema, type: 'QUIZ', image, formId };
  return undefined;
}

export const transformContentResponse = ({ contents }: ServerContents): UserContent[] =>
  contents
    .map(({ version_id: versionId, access, schema, ...content }) => ({
      ...content,
      versionId,
      access: transformAccess(access),
      schema: transformSchema(schema),
    }))
    .sort((one, other) => one.ordinal - other.ordinal);
