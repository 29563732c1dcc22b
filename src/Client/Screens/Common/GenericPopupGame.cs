/*
 * Provides the world's message popup, whose OK button only closes it. GenericPopup calls SetTexts
 * once the screen is instantiated, because the layout is null until PostInstantiate has run.
 */
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.GenericPopup;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The message popup of the world.</summary>
public sealed class GenericPopupGame(Scope scope) : MessagePopup(scope)
{
    public override object PrefabKey => Popups.GenericPopup;

    /// <summary>Not used at present.</summary>
    public string OkText
    {
        get => Layout.OKButtonText.Text;
        set => Layout.OKButtonText.Text = value;
    }

    internal GenericPopupLayout Layout { get; private set; } = null!;

    public override void SetTexts(string title, string text)
    {
        // An empty title hides the whole header rather than leaving an empty bar; a later call
        // with a title shows it again.
        Layout.HeaderSceneObject.Active = title != "";
        Layout.TitleText.Text = title;
        Layout.MessageText.Text = text;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new GenericPopupLayout(SceneObject);
        Layout.OKButton.Clicked += Delete;
    }
}
