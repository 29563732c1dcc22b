/*
 * Shows a message until the OK button deletes the popup. PostInstantiate creates the layout, so
 * SetTexts must not be called before it has run.
 */
using Client.Assets.Screens.TeacherPlatform.Common_;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.GenericPopup;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The message popup of the classroom.</summary>
public sealed class GenericPopupTeacherPlatform(Scope scope) : MessagePopup(scope)
{
    private GenericPopupLayout _layout = null!;

    public override object PrefabKey => Prefabs.GenericPopup;

    /// <summary>
    /// The title is dropped, so a caller must put everything that matters into the message.
    /// </summary>
    public override void SetTexts(string title, string text) => _layout.MessageText.Text = text;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new GenericPopupLayout(SceneObject);
        _layout.OkButton.OnClick += Delete;
        PopupStyles.EnlargeInWorld(_layout.MessageText, _layout.ButtonText);
    }
}
