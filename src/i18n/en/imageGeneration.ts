export const imageGeneration = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Latest 2026 flagship model. Handles everything from anime to semi-realistic. Reads natural-language prompts well and is great at multi-character scenes.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Classic anime workhorse. Refined hands and eyes. Tag-based prompts make it beginner-friendly.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description: 'Retro-anime style loved in Japan. Simple prompts still produce striking results.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Entry-level DiT model with strong prompt adherence.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Fast variant of the Davurav family. Ideal for drafts.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Mature, natural look. Supports male characters and artist tags.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Model specialized for male characters. Also great at atmospheric backgrounds.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Vivid colors and strong visual impact.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Refined Korean-style aesthetic.',
    },
  },
  aspectRatios: {
    title: 'Aspect Ratio',
    '1:1': {
      label: '1:1 (Square)',
      description: 'For icons and thumbnails',
    },
    '9:16': {
      label: '9:16 (Portrait)',
      description: 'For chat and phone-portrait',
    },
  },
  negativePrompt: {
    title: 'Negative Prompt',
    description: "Specify keywords for elements you don't want. Default is applied when left empty.",
    placeholder: 'e.g. lowres, blur, bad hands, watermark',
    useDefault: 'Use default negative prompt',
    defaultDescription: 'Suppresses common quality issues (lowres, bad anatomy, blur, etc.)',
    custom: 'Custom input',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Image generated successfully',
  },
  error: {
    contentSafety: {
      message:
        'Your prompt was detected as inappropriate content. Please try generating an image with a different expression.',
    },
    prohibitedContent: {
      message: 'Unable to generate image due to content policy violation. Please use a different prompt.',
    },
    generationFailed: {
      message: 'Failed to generate the image. Please adjust your prompt or try again after a moment.',
    },
    adultsOnly: 'Pictures show adults only. Please change the text.',
    ageRule:
      'Pictures never show anybody under 18 undressed, in bed or in a romance. Please change the text.',
    insufficientPoints: {
      title: 'Insufficient Credits',
      message: "You don't have enough credits to generate this image.",
    },
    autoRecovered:
      'An error occurred but the conversation was automatically recovered. Please continue with image generation.',
    pointsRefunded: 'Consumed credits have been refunded.',
    serviceInitFailed: 'Service initialization error',
  },
  chat: {
    homeTitle: 'Image Generation Chat',
    startNewButton: 'Start New Chat',
    deleteAction: 'Delete',
    history: {
      title: 'Chat History',
    },
  },
  history: {
    loadError: 'Failed to load history',
    deleteError: 'Failed to delete',
  },
  report: {
    reportLink: 'Report inappropriate image',
    confirmTitle: 'Report Image',
    confirmMessage: 'Do you want to report this image as inappropriate content?',
    reportButton: 'Report',
    successTitle: 'Report Submitted',
    successMessage: 'Your report has been received. We will review and take appropriate action.',
    errorTitle: 'Report Error',
    errorMessage: 'Failed to submit report. Please wait a moment and try again.',
  },
  errors: {
    imageSelection: 'Failed to select image. Please try a different one.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Quality Enhancer',
      description: 'Popular common LoRA that boosts image quality and detail. Available across all models.',
    },
    '1873646398119674444': {
      name: 'Detail Enhancer',
      description: 'Popular common LoRA that boosts image quality and detail. Available across all models.',
    },
    '1866804233289872356': {
      name: 'Vidive Rezezo',
      description: 'Popular common LoRA that boosts image quality and detail. Available across all models.',
    },
    '1906631732595618786': {
      name: '3D Model',
      description: 'Popular common LoRA that boosts image quality and detail. Available across all models.',
    },
    '1991205934961235887': {
      name: 'Divizo v2 style (for Davurav.2)',
      description: 'Recommended LoRA for this PRAXEL IMAGE base model. Adjust the weight slider.',
    },
    '2031143192703756690': {
      name: 'Sunlight (DiT.2 XL)',
      description: 'Recommended LoRA for this PRAXEL IMAGE base model. Adjust the weight slider.',
    },
    '2030411866698038202': {
      name: 'Frost Veil (DiT.2 XL)',
      description: 'Recommended LoRA for this PRAXEL IMAGE base model. Adjust the weight slider.',
    },
    '2033042369004865964': {
      name: 'Custard Style (DiT.1/2)',
      description: 'Recommended LoRA for this PRAXEL IMAGE base model. Adjust the weight slider.',
    },
  },
  waitingTips: {
    title: 'Please wait',
    tips: [
      {
        category: 'Hint',
        title: 'Crafting your prompt',
        body: 'Being specific about hair color, hairstyle, clothing, and facial expression helps the AI produce an image closer to your vision.',
      },
      {
        category: 'Hint',
        title: 'Matching personality and looks',
        body: 'Pair a cheerful personality with a smile, or a cool one with a sharper expression — keeping inner and outer traits aligned makes your character feel consistent.',
      },
      {
        category: 'Hint',
        title: 'Voice and age pairing',
        body: "Choosing a voice that matches the character's imagined age makes conversations feel much more natural.",
      },
      {
        category: 'Hint',
        title: 'Using reference images',
        body: 'If you have a look in mind, attach a reference image to stabilize the composition and art style (i2i).',
      },
      {
        category: 'Hint',
        title: 'Sample styles',
        body: 'Combining samples as a base saves you from writing the prompt from scratch.',
      },
      {
        category: 'Hint',
        title: 'Keep prompts concise',
        body: 'Putting the most important elements first helps the AI grasp priorities. Overly long descriptions can backfire.',
      },
      {
        category: 'KOVANI',
        title: 'What points are for',
        body: 'Points are used for image generation, voice synthesis, and sending gifts. Run low? Daily gacha and reward ads can top you up.',
      },
      {
        category: 'KOVANI',
        title: 'What is VOICEVOX?',
        body: 'VOICEVOX is a free Japanese-focused voice synthesis engine. Anime-style character voices are available for 8pt per use.',
      },
      {
        category: 'KOVANI',
        title: 'What is VELTRIS?',
        body: 'VELTRIS is the realistic voice engine. Chat with your character in a more natural, human-like voice. Also 8pt per use, same as VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'About intimacy',
        body: "As you chat and exchange gifts, intimacy grows and your character's attitude gradually shifts.",
      },
      {
        category: 'KOVANI',
        title: 'Send a gift',
        body: "Gifts give a big intimacy boost. Don't miss the seasonal limited gifts either.",
      },
    ],
  },
};
