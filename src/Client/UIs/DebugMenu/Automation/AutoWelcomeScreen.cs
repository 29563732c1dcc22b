/*
 * Once the top screen has loaded, wraps the welcome screen's scene object in a layout and presses
 * its enter button after a short delay.
 */
using System.Collections;
using Client.Layouts.Screens.ParentDashboard.WelcomeScreen;
using Client.Screens;
using Tech.Engine;

namespace Client.UIs.DebugMenu;

/// <summary>Enters the game world from the welcome screen.</summary>
public sealed class AutoWelcomeScreen : AutoUI<GenericScreen<WelcomeScreen>, WelcomeScreen, object>
{
    private const float PressDelaySeconds = 0.5f;

    protected override IEnumerator AutomationRoutine(object? val)
    {
        yield return base.AutomationRoutine(val);
        // The base routine waits on whichever screen is on top, so the welcome screen may have
        // been replaced by now.
        if (ScreenManager.Current is not GenericScreen<WelcomeScreen> screen)
            yield break;
        var layout = new WelcomeScreenLayout(screen.Physical.SceneObject);
        yield return PressDelaySeconds;
        layout.EnterGWUnlockedButton.Press();
    }
}
