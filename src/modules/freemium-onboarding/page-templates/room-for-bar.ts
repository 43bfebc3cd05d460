/** What stands at the top of a page keeps clear of the bar that lies over it. */
export const ROOM_FOR_BAR = 120;
