using EngineWidgets;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>The base class of the popups that show a message until their only button is clicked.</summary>
public abstract class MessagePopup(Scope scope) : Physical(scope)
{
    /// <param name="title">The title, which some designs do not show.</param>
    /// <param name="text">The message.</param>
    public abstract void SetTexts(string title, string text);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        TraversableInput.ClearAnyFocus();
    }
}
