import { seek } from '../../lib/danger/danger';

/** The sore that alarms parents weeks after the vaccination at birth. */
export default `بعد تطعيم الدرن بأسابيع بتطلع حباية مكان الحقنة. ممكن تفتح وتنشع، وبعدها تسيب علامة، وده عادي (NHS). سيبيها مكشوفة، من غير عصر ولا كريم. ${seek('vaccine-bcg-lump-or-large-sore')}`;
