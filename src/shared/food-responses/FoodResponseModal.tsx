export const FoodResponseModal = (_: { selectedTab: string }) => null;
