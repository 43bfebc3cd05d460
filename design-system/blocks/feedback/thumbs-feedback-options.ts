export enum ThumbsFeedbackOptions {
  positive,
  negative,
}
