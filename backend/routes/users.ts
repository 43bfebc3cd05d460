import type { Member } from '../data/members.ts';
import { createService } from '../request.ts';

/** The Classic member's profile. */
export const usersService = createService();

usersService.get('/me', (c) => c.json(profileOf(c.var.member)));

const USER_TYPES = { ANON: 'free_user', FREE: 'free_user', PREMIUM: 'product', STAFF: 'product' };

function profileOf(member: Member) {
  const { study } = member;
  return {
    username: member.id,
    first_name: member.firstName,
    last_name: member.lastName,
    email: member.email,
    user_type: USER_TYPES[member.role],
    sex: member.sex,
    date_of_birth: member.dateOfBirth,
    app_access_status: member.hasAccess ? 'Allow' : 'Deny',
    plans: [],
    studies: study
      ? [
          {
            study: study.type,
            cohort: study.cohort,
            country: study.country,
            start_at: study.startAt,
            blood_tests: study.bloodTests.map((type) => ({ blood_test_type: type })),
            set_meal_type: study.setMealType,
            cgm_sensor_type: study.sensor,
            barcode: study.barcode,
          },
        ]
      : [],
  };
}
