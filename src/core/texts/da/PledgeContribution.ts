/**
 * Supplies Danish texts for stating an amount towards a pledge. The notice tells users that
 * nothing is charged and that the amount only signals interest; the submit and success wording
 * keeps to "interesse" for the same reason. Wording that suggests a payment would contradict the
 * notice.
 */
export const PledgeContribution = {
  title: 'Pledge',
  back: 'Gå tilbage',
  chooseContribution: 'Vælg dit bidrag',
  currency: 'dkk',
  otherAmount: 'Andet beløb',
  loading: 'Henter pledge…',
  loadError: 'Dette pledge kunne ikke indlæses.',
  notFound: 'Pledge ikke fundet',
  notice:
    'Du kommer ikke til at betale noget. Dit bidrag viser kun din interesse. Det hjælper kunstnere, pladeselskaber og arrangører med at se, hvor mange fans der er med på idéen, og hvor meget de ville betale, hvis den blev til noget.',
  submit: 'Vis interesse',
  enterAmountError: 'Indtast et beløb',
  submitError: 'Dit bidrag kunne ikke sendes. Prøv igen.',
  successTitle: 'Bidrag sendt',
  successMessage: 'Din interesse er registreret!',
  close: 'Luk',
};
