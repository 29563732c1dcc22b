/*
 * Fades in over the activity once instantiated, and offers three buttons that all end in
 * CloseMenu. That method starts the fade-out and leaves the rest to the end of the fade: deleting
 * the menu, setting the common UI and, if asked, resuming the activity. The flag _isClosing lets
 * only the first request through.
 */
using Client.Activities;
using Client.Layouts.Screens.Common.InGameMenu;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The pause menu of an activity, which continues, restarts or quits it.</summary>
public sealed class InGameMenu(Scope scope) : Physical(scope)
{
    /// <summary>The fade-in time in milliseconds.</summary>
    public const int FadeInTime = 1000;

    /// <summary>The fade-out time in milliseconds.</summary>
    public const int FadeOutTime = 0;

    private InGameMenuLayout _layout = null!;
    private Color _fadeInColour;
    private Transient? _fade;
    private bool _isClosing;

    public override object PrefabKey => Assets.Screens.Common.InGameMenu;

    /// <summary>Closes the menu and continues the activity.</summary>
    public void QuitMenu() => CloseMenu(hideUI: false, resumeActivity: true);

    public void RestartActivity()
    {
        // CloseMenu has the same check, but without this one a second click while closing would
        // restart the activity again.
        if (_isClosing)
            return;
        ActivityManager.Instance?.Current?.Restart();
        CloseMenu(hideUI: true, resumeActivity: false);
    }

    public void QuitActivity()
    {
        if (_isClosing)
            return;
        ActivityManager.Instance?.Current?.Quit();
        CloseMenu(hideUI: true, resumeActivity: false);
    }

    public void CloseMenu(bool hideUI, bool resumeActivity)
    {
        if (_isClosing)
            return;
        _isClosing = true;
        Fade(fadeIn: false).Deleted += _ =>
        {
            Delete();
            CommonUI.SetVisible(hideUI ? CommonUI.DisplayMode.HIDDEN : CommonUI.DisplayMode.InGame);
            // An activity that is not suspended is left alone.
            if (resumeActivity && ActivityManager.Instance?.Current is { IsSuspended: true } activity)
                activity.Resume();
        };
    }

    public Transient Fade(bool fadeIn)
    {
        // Stops an unfinished fade, so that two animations don't set the same colour.
        _fade?.Delete();
        // With a stored alpha of 0.8 and a progress of 0.25, fading in gives 0.2 and fading out
        // 0.6.
        _fade = AnimateFor(
            (fadeIn ? FadeInTime : FadeOutTime) / 1000f,
            progress => _layout.FadeImage.Color = _fadeInColour.WithAlpha(_fadeInColour.A * (fadeIn ? progress : 1 - progress)));
        return _fade;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new InGameMenuLayout(SceneObject);
        _layout.CloseMenuButton.Clicked += QuitMenu;
        _layout.QuitActivityButton.Clicked += QuitActivity;
        _layout.RestartActivityButton.Clicked += RestartActivity;
        // Must be read before the first fade overwrites the image's alpha, which is the target of
        // fading in.
        _fadeInColour = _layout.FadeImage.Color;
        Fade(fadeIn: true);
    }
}
