using GameEngine;

/// <summary>Small operations on interface elements.</summary>
public static class UiExtensions
{
    /// <summary>Writes on the first text of a button: one of the interface, or else one that stands in the world.</summary>
    public static void SetText(this UiButton button, string text)
    {
        var label = (RichText?)button.GetBelow<UiText>().Find(static _ => true) ?? button.GetBelow<WorldText>().Find(static _ => true);
        if (label != null)
            label.Text = text;
    }
}
