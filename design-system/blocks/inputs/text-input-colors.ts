import type { ColorRole } from '../tokens/colors';

// An empty field has neutral colours. But while it has the focus, its border still shows errors and success.

export function getBorderColor(
  success: boolean,
  error: boolean,
  focused: boolean,
  text: string | undefined,
): ColorRole {
  if (!text && !focused) return 'borderTertiary';
  if (error) return 'borderFailure';
  return success ? 'borderSuccess' : 'borderQuaternary';
}

export function getTextColor(success: boolean, error: boolean, text: string | undefined): ColorRole {
  if (!text) return 'textSecondary';
  if (error) return 'textFailure';
  return success ? 'textSuccess' : 'textPrimary';
}
