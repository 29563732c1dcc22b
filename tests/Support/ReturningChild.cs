using Client.Account;
using Client.Areas.Tutorials;
using Client.Screens;
using Client.Screens.GenderSelect;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tests.Support;

/// <summary>Simulates a returning player by skipping the intro and marking the world's tutorials as seen.</summary>
internal static class ReturningChild
{
    private static readonly InGameFlags[] Learnt =
    [
        InGameFlags.WorldTutorial_DidTapToWalk, InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel,
        InGameFlags.BedroomTutorial_DidOpenWardrobe, InGameFlags.BedroomTutorial_DidExitBedroom, InGameFlags.MonkeyInstructions_MonkeyDidWelcome,
    ];

    /// <summary>Skips the screens of the intro, and marks the tutorials as seen. Call this in every frame of the start-up.</summary>
    public static void SkipIntro()
    {
        MonkeyInstructions.IsDue = false;
        if (ScreenManager.Current is GenderSelectScreen { InLoadingPhase: false } choice)
            choice.SaveInfo();
        else if (ScreenManager.Current is IntroSequence { IsRunning: true } intro)
            intro.Skip();
        if (Pellora.WorldService?.FlagStore is not { } flags)
            return;
        foreach (var flag in Learnt)
        {
            if (!flags.GetFlag(flag, false))
                flags.Set(flag, true);
        }
    }
}
