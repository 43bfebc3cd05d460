import { z } from 'zod';

import { LONGEST_NAME } from '~/domain/texts/longest-texts';
import type { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';

import type { AnswerTo } from '../answers.ts';
import { members, type Member } from '../kept/members.ts';
import { found } from '../refusals.ts';
import { createService, readBody } from '../request.ts';

/** The member's name, email address and other personal data. */
export const memberDirectory = createService();

memberDirectory.get(
  '/public/members/me',
  (c): AnswerTo<typeof memberDirectoryEndpoints, 'getMemberByUsername'> => c.json(recordOf(c.var.member)),
);

/**
 * Matches line breaks and marks that reverse the direction of text. Names appear within other texts, which
 * these would garble.
 */
const INVISIBLE_CHARACTERS = /[\p{Cc}\u202A-\u202E\u2066-\u2069]/gu;
const name = z
  .string()
  .overwrite((text) => text.replace(INVISIBLE_CHARACTERS, ''))
  .min(1)
  .max(LONGEST_NAME);

memberDirectory.post(
  '/public/members/me/first_name',
  async (c): Promise<AnswerTo<typeof memberDirectoryEndpoints, 'updateMemberFirstName'>> => {
    const update = await readBody(c, z.object({ first_name: name, updated_by: z.string() }));
    const { database, member } = c.var;
    const updated = members(database).update(member.id, { firstName: update.first_name });
    return c.json(recordOf(found(updated, 'member')));
  },
);

function recordOf(member: Member) {
  return {
    details: {
      username: member.id,
      name: { first_name: member.firstName, last_name: member.lastName },
      email_address: member.email,
      sex: member.sex,
      date_of_birth: member.dateOfBirth,
      created_at: member.createdAt,
    },
  };
}
