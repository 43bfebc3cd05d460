export const freemiumList = {
  'freemium-list': {
    expand: { label: 'Expand content', hint: 'Press to show additional content' },
    hide: { label: 'Hide content', hint: 'Press to hide additional content' },
  },
};
