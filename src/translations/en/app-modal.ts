export const appModal = { 'app-modal': { close: 'Close' } };
