namespace Client.Activities.Storybook2.Tools;

/// <summary>Marks a speech bubble in the authoring tool.</summary>
public sealed class SpeechBubbleEditorHelper : StorybookEditorHelper;
