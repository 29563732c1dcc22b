using System;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Tutorials;

/// <summary>Notifies a tutorial step when a first screen covers the world, and when the last one has been closed.</summary>
/// <remarks>It hears nothing of a screen that leaves by <see cref="ScreenManager.Remove(Screen)"/>.</remarks>
internal sealed class ScreenCoverWatcher : Transient
{
    public ScreenCoverWatcher(Action covered, Action uncovered) : base(nameof(ScreenCoverWatcher))
    {
        ScreenManager.OnScreenPushed += BeforePush;
        ScreenManager.OnScreenPopped += AfterPop;
        Deleted += _ =>
        {
            ScreenManager.OnScreenPushed -= BeforePush;
            ScreenManager.OnScreenPopped -= AfterPop;
        };

        void BeforePush()
        {
            if (!IsCovered)
                covered();
        }

        void AfterPop()
        {
            if (!IsCovered)
                uncovered();
        }
    }

    /// <summary>Whether any screen is above the runtime screen.</summary>
    public static bool IsCovered => ScreenManager.Count > 1;
}
