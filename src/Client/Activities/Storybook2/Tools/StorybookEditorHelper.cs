using GameEngine;

namespace Client.Activities.Storybook2.Tools;

/// <summary>Base of the components that mark what the author can move and resize over a spread.</summary>
public abstract class StorybookEditorHelper : ScriptComponent
{
    public StorybookEditorScript StorybookEditor { get; set; } = null!;

    public UiRect Rect => Get<UiRect>()!;

    /// <summary>Copies the new position into the spread's record; to be called when the author has finished moving or resizing the object.</summary>
    public void Done() => StorybookEditor.SaveAll();
}
