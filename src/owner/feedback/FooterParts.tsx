import { Fragment } from 'preact';
import { useIntimatePath } from '../../kit/pageName';
import { ExtraContentFooterLink } from '../extra/ExtraContentFooterLink';
import { PageUsefulVote } from '../PageUsefulVote';
import { OpinionWidget } from './OpinionWidget';
import { RateSiteButton, RatingPrompt } from './RateSite';
import { ReportMistakeWidget } from './ReportMistakeWidget';
import '../site.css';

/** What visitors tell the site, below every page. What they tell of an intimate one shows there alone. */
export function FooterForms() {
  const intimate = useIntimatePath();
  return (
    <>
      <ExtraContentFooterLink />
      <Fragment key={intimate}>
        <ReportMistakeWidget intimate={intimate} />
        <PageUsefulVote intimate={intimate} />
        <OpinionWidget intimate={intimate} />
      </Fragment>
    </>
  );
}

export const FooterRating = () => (
  <>
    <RateSiteButton />
    <RatingPrompt />
  </>
);
