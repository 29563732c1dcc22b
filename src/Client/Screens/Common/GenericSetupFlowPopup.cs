/*
 * Shows a title and a message until the button deletes the popup. SetTexts writes straight into
 * the layout that PostInstantiate creates, so calling it before instantiation fails on a null
 * reference.
 */
using Client.Layouts.Screens.SetupFlow.SetupFlowPopup;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The message popup of the setup screens.</summary>
public sealed class GenericSetupFlowPopup(Scope scope) : MessagePopup(scope)
{
    private SetupFlowPopupLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.SetupFlow.SetupFlowPopup;

    public override void SetTexts(string title, string text)
    {
        _layout.Title.Text = title;
        _layout.Message.Text = text;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SetupFlowPopupLayout(SceneObject);
        _layout.Button.Clicked += Delete;
    }
}
