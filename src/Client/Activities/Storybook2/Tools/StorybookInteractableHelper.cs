namespace Client.Activities.Storybook2.Tools;

/// <summary>Marks a tappable region in the authoring tool.</summary>
public sealed class StorybookInteractableHelper : StorybookEditorHelper;
