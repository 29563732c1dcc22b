using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.GenericPopup;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The message popup of the world.</summary>
public sealed class GenericPopupGame(Scope scope) : MessagePopup(scope)
{
    private GenericPopupLayout _layout = null!;

    public override object PrefabKey => Popups.GenericPopup;

    public string OkText
    {
        get => _layout.OKButtonText.Text;
        set => _layout.OKButtonText.Text = value;
    }

    public override void SetTexts(string title, string text)
    {
        _layout.HeaderSceneObject.Active = !string.IsNullOrEmpty(title);
        _layout.TitleText.Text = title ?? "";
        _layout.MessageText.Text = text;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new GenericPopupLayout(SceneObject);
        _layout.OKButton.Clicked += Delete;
    }
}
