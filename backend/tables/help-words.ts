/** Words that the help search ignores, because they can be part of any question. */
export const COMMON_WORDS =
  'a about am an and any are at be can cant did do does dont during eat eating for from get had has have how i if im in is it its me much my need no not of on or should so take that the there this to too us use used want was we what when where which who while why will with would you your';

/**
 * Groups of words with a similar meaning, one per line. A search for one of them also finds articles with the
 * others.
 */
export const SYNONYMS: readonly string[] = [
  'alcohol beer wine spirits',
  'allergic allergy intolerant react reaction hives rash swelling swollen itchy tingling',
  'bin waste rubbish garbage trash',
  'breastfeeding nursing',
  'coach nutritionist dietitian',
  'cookie biscuit',
  'crash bug error',
  'curve chart graph spike',
  'data information privacy',
  'delete remove erase',
  'disorder anorexia bulimia binge afraid anxious guilty',
  'drink thirsty juice squash soda coke',
  'faint passed dizzy shaky lightheaded trembling sweaty weak',
  'fat cholesterol',
  'fibre fiber',
  'health healthy healthier',
  'ill illness sick unwell disease condition vomited throwing cold fever flu covid infection diarrhoea diarrhea constipated ache stomach headache migraine cancer epilepsy pacemaker surgery',
  'kit parcel package delivery',
  'lesson course',
  'medicine medication drug tablet pill painkiller paracetamol ibuprofen antibiotic antidepressant statin steroid metformin insulin chemotherapy vitamin supplement',
  'membership subscription',
  'milk dairy lactose',
  'move postpone reschedule',
  'new replacement',
  'notification reminder alert',
  'password login',
  'payment pay paid charge bill cost price money refund',
  'photo picture',
  'poo poop stool',
  'post send mail ship',
  'pregnant pregnancy baby birth miscarriage',
  'report block',
  'sensor patch monitor',
  'shopping groceries',
  'sleep bed bedtime',
  'sport exercise gym workout running',
  'sugar glucose',
  'vegetable veg',
  'wheat gluten coeliac celiac',
];
