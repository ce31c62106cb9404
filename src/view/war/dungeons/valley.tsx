import { HighBackdrop } from '../../../kit/scenery/backdrop';

/** The road through all dungeons. Its gates stand behind the rows of their list, also in a high window. */
export const Valley = () => <HighBackdrop picture="scene/dungeons" ground="#e7efd2" />;
