export const unsavedChanges = {
  'unsaved-changed-alert': {
    'discard-alert-title': 'Discard your changes?',
    'discard-alert-message': "What you've entered here will be lost.",
    'discard-alert-confirm': 'Discard',
    'discard-alert-cancel': 'Keep editing',
  },
};
