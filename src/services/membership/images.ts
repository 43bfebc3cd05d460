import FoodWithBarcode from 'assets/images/membership/food_with_barcode.png';
import KivScore50 from 'assets/images/membership/kiv_score_50.png';
import Membership12Months from 'assets/images/membership/membership_12_months.png';
import Membership1Month from 'assets/images/membership/membership_1_month.png';
import Membership3Months from 'assets/images/membership/membership_3_months.png';
import Membership4Months from 'assets/images/membership/membership_4_months.png';
import AppMembership from 'assets/images/membership/payments/app_membership.png';
import GutHealthRetest from 'assets/images/membership/payments/gut_health_retest.png';
import TestKit from 'assets/images/membership/payments/test_kit.png';

import { FOUR_MONTH, ONE_MONTH, THREE_MONTH, TWELVE_MONTH } from './formatters';

/** The picture of a plan, by its duration label. */
export const membershipImage = {
  [ONE_MONTH]: Membership1Month,
  [THREE_MONTH]: Membership3Months,
  [FOUR_MONTH]: Membership4Months,
  [TWELVE_MONTH]: Membership12Months,
};

export { AppMembership, FoodWithBarcode, GutHealthRetest, KivScore50, TestKit };
