import { useAppNavigation } from '~/utils/navigation';

export function useNavigateToProfile() {
  const navigation = useAppNavigation();
  return () => navigation.navigate('Profile');
}
