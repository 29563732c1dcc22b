using EngineWidgets;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>Base of the popups that show a message until their one button is pressed.</summary>
public abstract class MessagePopup(Scope scope) : Physical(scope)
{
    /// <param name="title">Not every design has a place for it.</param>
    /// <param name="text">The message.</param>
    public abstract void SetTexts(string title, string text);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        TraversableInput.ClearAnyFocus();
    }
}
