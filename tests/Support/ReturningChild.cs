using Client.Account;
using Client.Areas.Tutorials;
using Client.Screens;
using Client.Screens.GenderSelect;
using Tech.Engine;
using WrenfoldTools.Bench;

namespace Tests.Support;

/// <summary>Simulates a returning player by skipping the intro and marking the world's tutorials as seen.</summary>
internal static class ReturningChild
{
    /// <summary>Skips the screens of the intro, and marks the tutorials as seen. Call this in every frame of the start-up.</summary>
    public static void SkipIntroAndTutorials()
    {
        MonkeyInstructions.IsDue = false;
        if (ScreenManager.Current is GenderSelectScreen { InLoadingPhase: false } choice)
            choice.SaveInfo();
        else if (ScreenManager.Current is IntroSequence { IsRunning: true } intro)
            intro.Skip();
        if (Pellora.WorldService?.FlagStore is not { } flags)
            return;
        foreach (var flag in FirstStart.Tutorials)
        {
            if (!flags.GetFlag(flag, false))
                flags.Set(flag, true);
        }
    }
}
