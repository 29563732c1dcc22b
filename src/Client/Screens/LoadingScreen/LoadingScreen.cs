using System;
using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Logos = Client.Assets.Screens.ParentDashboard;

namespace Client.Screens.LoadingScreen;

/// <summary>The screen that is visible while the program loads. It stays on the screen stack when the program restarts.</summary>
public sealed class LoadingScreen : Screen
{
    private LoadingScreenPhysical _physical = null!;
    private Sprite _logo = null!;

    public override bool ManagerCheck => false;

    public string TopText
    {
        get => _physical.TopText.Text;
        set => _physical.TopText.Text = value;
    }

    public string BottomText
    {
        get => _physical.BottomText.Text;
        set => _physical.BottomText.Text = value;
    }

    /// <summary>The upper text, for callers that also have to change its font.</summary>
    public TeacherDashboardText TopTeacherDashboardText => _physical.TopText;

    /// <summary>The lower text, for callers that also have to change its font.</summary>
    public TeacherDashboardText BottomTeacherDashboardText => _physical.BottomText;

    /// <inheritdoc cref="LoadingScreenPhysical.ShowLogo"/>
    public bool ShowLogo
    {
        get => _physical.ShowLogo;
        set => _physical.ShowLogo = value;
    }

    /// <summary>Brings the existing loading screen to the front, or creates one.</summary>
    /// <param name="showLogo">Whether a new loading screen shows the welcome of the first start. An existing one does not change.</param>
    public static Future<LoadingScreen> Overlay(bool showLogo)
    {
        var future = new Future<LoadingScreen>();
        if (ScreenManager.GetScreen<LoadingScreen>() is { } screen)
        {
            ScreenManager.BringToFront(screen);
            future.SetValue(screen);
        }
        else
        {
            _ = new Coroutine(() => CreateLoadingScreen(showLogo, future.SetValue));
        }

        return future;
    }

    /// <summary>A routine that loads a new loading screen and shows it in front.</summary>
    public static IEnumerator CreateLoadingScreen(bool showLogo, Action<LoadingScreen> overlayCompleteCallback)
    {
        var screen = new LoadingScreen();
        yield return screen.Loading;
        screen.ShowLogo = showLogo;
        ScreenManager.Overlay(screen);
        overlayCompleteCallback(screen);
    }

    public override void HandleInput()
    {
        base.HandleInput();
        // Only the top screen handles input, so this does not run while another screen covers the loading screen.
        Application.ReportLoading();
    }

    protected override void CreatePhysicals() => _physical = new LoadingScreenPhysical(this);

    protected override IEnumerator LoadAllContent()
    {
        var logo = Asset.LoadAsync<Sprite>(WrenfoldApp.IsWorld ? Logos.SpinningWorldWorldLogo : Logos.SpinningWorldClassroomLogo, this);
        yield return logo;
        _logo = logo.Value;
        yield return base.LoadAllContent();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _physical.Instantiate();
        _physical.Fill(_logo);
    }
}
