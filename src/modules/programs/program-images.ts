import challengeComplete from 'assets/images/programs/challenge-complete.png';
import challengeEmpty from 'assets/images/programs/challenge-empty.png';
import completeDays from 'assets/images/programs/complete-days.png';
import completeLevels from 'assets/images/programs/complete-levels.png';
import completeTasks from 'assets/images/programs/complete-tasks.png';
import learnComplete from 'assets/images/programs/learn-complete.png';
import levelCompleteBadge from 'assets/images/programs/level-complete-badge.png';
import levelComplete from 'assets/images/programs/level-complete.png';
import reflectCompleted from 'assets/images/programs/reflect-complete.png';

export const programImages = {
  challengeComplete,
  challengeEmpty,
  learnComplete,
  levelComplete,
  levelCompleteBadge,
  reflectCompleted,
  completeLevels,
  completeTasks,
  completeDays,
};
