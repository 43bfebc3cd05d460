export const createAccount = {
  'create-account-screen': {
    'discard-alert': {
      title: 'Are you sure?',
      message: 'Your current progress will be lost.',
      confirm: 'Yes',
      cancel: 'No',
    },
  },
};
