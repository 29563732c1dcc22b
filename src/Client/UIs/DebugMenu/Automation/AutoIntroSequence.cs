/*
 * Waits until the top screen has loaded and the intro reports that it can be skipped, then skips
 * it.
 */
using System.Collections;
using Client.Screens;
using Tech.Engine;

namespace Client.UIs.DebugMenu;

/// <summary>Skips the intro as soon as that is safe.</summary>
public sealed class AutoIntroSequence : AutoUI<IntroSequence, Physical, object>
{
    private const float AfterSkipSeconds = 0.1f;

    /// <summary>
    /// Missing parameters also fail this pattern, so the intro then plays normally.
    /// </summary>
    protected override bool CustomCancelCheck() => _automationParameters is not { SkipIntroSequence: true };

    protected override IEnumerator AutomationRoutine(object? val)
    {
        yield return base.AutomationRoutine(val);
        if (ScreenManager.Current is not IntroSequence intro)
            yield break;
        while (!intro.SafeToSkip && !intro.IsDeleted)
            yield return null;
        intro.Skip();
        // Keeps the routine alive briefly, so DoAutomation cannot start a second skip meanwhile.
        yield return AfterSkipSeconds;
    }
}
