export const inquiry = {
  heroDescription: 'Send us your questions or suggestions about the service.',
  heroTitle: 'Get in touch anytime',
  title: 'Contact Us',
  description:
    'Share your questions, bug reports, or feature requests. To help us assist you faster, your account info is included automatically.',
  categoryLabel: 'Category',
  submit: 'Send',
  category: {
    inquiry: 'Inquiry',
    bug: 'Bug Report',
    report: 'Report Inappropriate Content',
    featureRequest: 'Feature Request',
    billing: 'Billing & Points',
    feedback: 'Feedback',
    other: 'Other',
  },
  email: {
    label: 'Reply-to Email (optional)',
    placeholder: 'name@example.com',
    hint: "Only needed if you'd like a reply",
  },
  message: {
    label: 'Message',
    placeholder: 'Please describe the details',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Message Sent',
    description: 'Thank you for reaching out. Your message has been sent to our team.',
    close: 'Close',
    replyTitle: 'Reply from KOVANI Support',
    ticket: 'Ticket ID',
    humanNote: 'Our team will follow up with you by email.',
  },
  error: {
    submit: 'Failed to send. Please try again later.',
  },
  noSupport: {
    title: 'Nobody reads messages here',
    message: 'This KOVANI was set up without a support team, so a message would reach nobody.',
  },
};
