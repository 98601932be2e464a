export const satisfactionSurvey = {
  title: 'Thank you for using our app.',
  description:
    'Your positive ratings, feedback, and suggestions help us accelerate new feature development.\nAre you satisfied with our app?',
  no: 'No',
  yes: 'Yes',
  feedbackTitle: 'What aspects were unsatisfactory?',
  feedbackSubtitle: 'Please share your feedback with us.',
  feedbackButton: 'Report Issues',
};
