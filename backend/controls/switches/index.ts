export { flagSwitch } from './flags.ts';
export { foodCandidateSwitch } from './food-candidates.ts';
export { incidentSwitch } from './incidents.ts';
export { membershipSwitch } from './membership.ts';
export { recognitionSwitch } from './recognition.ts';
export { rewardSwitch } from './rewards.ts';
export { studySwitch } from './study.ts';
export { versionSwitch } from './versions.ts';
