using System;
using Client.Layouts.Activities.LiveStorybooks.DirectoryEntryPopup;
using Client.Screens.Common;
using Tech.Engine;

namespace Client.Activities.LiveStorybook;

/// <summary>A popup that asks for the folder from which live storybooks are read. Not used at present.</summary>
public sealed class DirectoryEntryPhysical(Scope scope) : Physical(scope)
{
    /// <summary>Raised with the folder that the user has entered.</summary>
    public event Action<string>? OnDirectorySet;

    /// <summary>Raised when the user prefers the usual folder.</summary>
    public event Action? OnCancelDirectory;

    public override object PrefabKey => Assets.Activities.LiveStorybooks.DirectoryEntryPopup;

    public override bool CanvasObject => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        PopupStyles.MoveToHighlights(this);
        var layout = new DirectoryEntryPopupLayout(SceneObject);
        layout.OkButton.OnClick += () =>
        {
            OnDirectorySet?.Invoke(layout.InputField.Text);
            Delete();
        };
        layout.UseDefaultButton.OnClick += () =>
        {
            OnCancelDirectory?.Invoke();
            Delete();
        };
    }
}
