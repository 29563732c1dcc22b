using System.Linq;
using GameEngine;

/// <summary>Extension methods for UI elements.</summary>
public static class UiExtensions
{
    /// <summary>Sets a button's first UI text or, if it has none, its first world text. Not used at present.</summary>
    public static void SetText(this UiButton button, string text)
    {
        var label = (RichText?)button.GetBelow<UiText>().FirstOrDefault() ?? button.GetBelow<WorldText>().FirstOrDefault();
        if (label != null)
            label.Text = text;
    }
}
