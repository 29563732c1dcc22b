using System.Collections;
using GameEngine;

namespace Client.Localisation;

/// <summary>Preloads the fonts for language names in their own scripts, so that the program does not freeze when it first shows them.</summary>
internal static class NativeNameFonts
{
    /// <summary>A routine that loads the fonts in the background.</summary>
    public static IEnumerator Load()
    {
        var opening = Font.OpenFallbacks();
        // The number of steps must not depend on the speed of other threads.
        if (Clock.IsStepped)
            opening.Wait();
        while (!opening.IsCompleted)
            yield return null;
    }
}
