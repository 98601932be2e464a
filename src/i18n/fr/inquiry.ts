import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Envoyez-nous vos questions ou suggestions sur le service.',
  heroTitle: 'Contactez-nous à tout moment',
  title: 'Contact',
  description:
    'Partagez vos questions, signalements de bugs ou suggestions de fonctionnalités. Pour vous aider plus vite, vos informations de compte sont incluses automatiquement.',
  categoryLabel: 'Catégorie',
  submit: 'Envoyer',
  category: {
    inquiry: 'Demande',
    bug: 'Signalement de bug',
    report: 'Signaler un contenu inapproprié',
    featureRequest: 'Suggestion de fonctionnalité',
    billing: 'Achats et points',
    feedback: 'Avis',
    other: 'Autre',
  },
  email: {
    label: 'E-mail de réponse (facultatif)',
    placeholder: 'nom@example.com',
    hint: 'Uniquement si vous souhaitez une réponse',
  },
  message: {
    label: 'Message',
    placeholder: 'Décrivez les détails',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Message envoyé',
    description: 'Merci de nous avoir contactés. Votre message a été transmis à notre équipe.',
    close: 'Fermer',
    replyTitle: "Réponse de l'assistance KOVANI",
    ticket: 'Numéro de ticket',
    humanNote: 'Notre équipe vous recontactera par e-mail.',
  },
  error: {
    submit: "Échec de l'envoi. Réessayez plus tard.",
  },
  noSupport: {
    title: 'Personne ne lit les messages ici',
    message: 'Ce KOVANI a été installé sans équipe d’assistance : un message n’arriverait à personne.',
  },
};
