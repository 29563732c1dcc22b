using System;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Tutorials;

/// <summary>Notifies a tutorial step when a screen or yes/no question covers the world, and when the world is visible again.</summary>
internal sealed class ScreenCoverWatcher : Service
{
    private readonly Action _covered;
    private readonly Action _uncovered;
    private bool _hasReportedCover;

    public ScreenCoverWatcher(Action covered, Action uncovered) : base(nameof(ScreenCoverWatcher))
    {
        _covered = covered;
        _uncovered = uncovered;
        ScreenManager.OnScreenPushed += BeforePush;
        ScreenManager.OnScreenPopped += AfterPop;
        Deleted += _ =>
        {
            ScreenManager.OnScreenPushed -= BeforePush;
            ScreenManager.OnScreenPopped -= AfterPop;
        };
    }

    /// <summary>Whether any screen is above the runtime screen, or a yes/no question is open.</summary>
    public static bool IsCovered => ScreenManager.Count > 1 || IsAsking;

    private static bool IsAsking => YesNoPrompt.Current is { IsDeleted: false };

    protected override void Step()
    {
        // A screen that leaves by Remove, such as that of a transition, raises no event.
        if (_hasReportedCover)
            AfterPop();
        else if (IsAsking)
            ReportCover();
    }

    private void BeforePush()
    {
        if (!IsCovered)
            ReportCover();
    }

    private void ReportCover()
    {
        _hasReportedCover = true;
        _covered();
    }

    private void AfterPop()
    {
        if (IsCovered)
            return;
        _hasReportedCover = false;
        _uncovered();
    }
}
