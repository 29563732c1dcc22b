using System.Collections;
using GameEngine;

namespace Client.Localisation;

/// <summary>Preloads the fonts for language names in their own scripts, so that the program does not freeze when it first shows them.</summary>
internal static class NativeNameFonts
{
    /// <summary>A routine that loads the fonts in the background. When time is stepped it does nothing, and the fonts load on first use.</summary>
    public static IEnumerator Load()
    {
        if (Clock.IsStepped)
            yield break;
        var opening = Font.OpenFallbacks();
        while (!opening.IsCompleted)
            yield return null;
    }
}
