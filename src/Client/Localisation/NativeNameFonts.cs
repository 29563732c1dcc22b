using System.Collections;
using GameEngine;

namespace Client.Localisation;

/// <summary>Opens the fonts that a list of languages in their own writing needs, so that the picture does not freeze when it appears.</summary>
internal static class NativeNameFonts
{
    /// <summary>A routine that ends when the fonts are open. With stepped time, the texts open them.</summary>
    public static IEnumerator Load()
    {
        if (Clock.IsStepped)
            yield break;
        var opening = Font.OpenFallbacks();
        while (!opening.IsCompleted)
            yield return null;
    }
}
