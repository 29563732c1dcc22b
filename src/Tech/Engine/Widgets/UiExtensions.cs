using GameEngine;

/// <summary>Extension methods for UI elements.</summary>
public static class UiExtensions
{
    /// <summary>Sets a button's first UI text or, if it has none, its first world text.</summary>
    public static void SetText(this UiButton button, string text)
    {
        var label = (RichText?)button.GetBelow<UiText>().Find(static _ => true) ?? button.GetBelow<WorldText>().Find(static _ => true);
        if (label != null)
            label.Text = text;
    }
}
