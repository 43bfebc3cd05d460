export const membership = {
  membership: {
    duration: {
      monthly: 'Monthly membership charge',
      three_month: '3 month membership',
      four_month: '4 month membership',
      twelve_month: '12 month membership',
    },
    payment_purpose: {
      test_kit: 'Test kit',
      test_kit_installment: 'Test kit (instalment {{count}} out of 6)',
      retest: 'Gut Health Retest',
    },
  },
};
