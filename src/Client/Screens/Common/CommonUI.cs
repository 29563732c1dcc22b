using System;
using System.Collections.Generic;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Screens.Common.CommonUI;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Screens.Common;

/// <summary>The controls in front of the world and of activities, in one of four display modes.</summary>
public abstract class CommonUI(Scope scope) : Physical(scope)
{
    private static Timer? _pendingChange;

    private readonly List<Screen> _coveringScreens = [];

    private CommonUILayout? _layout;
    private GenericScreen<InGameMenu>? _inGameMenu;

    /// <summary>The sets of controls that can be visible.</summary>
    public enum DisplayMode
    {
        Main,
        MainWithoutBottom,
        InGame,
        HIDDEN,
    }

    /// <summary>The numbers that the controls can show. Only the coins are used at present.</summary>
    public enum IntValue
    {
        Level,
        Xp,
        Coins,
    }

    public static CommonUI? Instance { get; set; }

    /// <summary>Objects that are active exactly while the mode is <see cref="DisplayMode.Main"/>. Not used at present.</summary>
    public static List<SceneObject> VisibilityDependents { get; set; } = [];

    public static DisplayMode CurrentDisplayMode { get; set; }

    public static bool IsInGameMenuOpen => Instance?._inGameMenu is { IsDeleted: false };

    /// <summary>The button that opens the screen for decorating the bedroom, or null in the classroom.</summary>
    public CommonUIBedroom? UIBedroom { get; protected set; }

    /// <summary>The crowns on the crest, or null in the classroom.</summary>
    public CommonUICrowns? UICrowns { get; protected set; }

    /// <summary>The sticker book icon, or null in the classroom.</summary>
    public CommonUIStickers? UIStickers { get; protected set; }

    public bool SettingButtonEnabled
    {
        get => Layout.SettingsButton.Enabled;
        set => Layout.SettingsButton.Enabled = value;
    }

    public SceneObject QuestArrowParent => Layout.QuestArrowsSceneObject;

    public override object PrefabKey => Assets.Screens.Common.CommonUI;

    public override bool CanvasObject => true;

    public override bool CanvasMainContainer => false;

    protected CommonUILayout Layout => _layout!;

    protected bool MuteSounds { get; private set; }

    /// <summary>Whether the buttons that open screens are blocked, as they are during a change of area.</summary>
    protected bool DenyInput { get; set; }

    /// <summary>Changes the display mode. The main controls do not return while the intro runs or a screen covers the world.</summary>
    /// <param name="force">Whether to show the main controls even while the intro runs.</param>
    public static void SetVisible(DisplayMode mode, bool updateStats = true, bool muteSound = false, bool force = false)
    {
        if (Instance == null || (mode == DisplayMode.Main && !Instance.CanShowMainControls(force)))
            return;

        CurrentDisplayMode = mode;
        CancelPendingChange();
        Instance.SetModeVisible(mode);
        if (updateStats)
            Instance.UpdateStats(muteSound);
        VisibilityDependents.RemoveAll(static dependent => !dependent.Exists());
        foreach (var dependent in VisibilityDependents)
            dependent.Active = mode == DisplayMode.Main;
    }

    /// <summary>Changes the mode after a delay, unless it is changed in the meantime.</summary>
    /// <param name="delay">The delay in seconds.</param>
    public static void SetVisibleDelay(DisplayMode mode, bool updateStats, float delay)
    {
        CancelPendingChange();
        _pendingChange = Instance?.NewScheduleOncef(delay, () => SetVisible(mode, updateStats));
    }

    /// <summary>Prevents the main controls from returning while a screen covers the world, because they would cover its own buttons.</summary>
    /// <remarks>Whoever opens the screen also hides the controls before, and shows them again when it has closed.</remarks>
    public static void BlockMainControlsDuring(Screen screen)
    {
        if (Instance is not { } controls)
            return;
        controls._coveringScreens.Add(screen);
        screen.Deleted += _ => controls._coveringScreens.Remove(screen);
    }

    public static void InstantiateMaster() => Instance!.Instantiate();

    /// <summary>Shows the objects of a mode without changing <see cref="CurrentDisplayMode"/>.</summary>
    public void SetModeVisible(DisplayMode mode)
    {
        if (_layout == null)
            return;
        _layout.MainDisplaySceneObject.Active = mode is DisplayMode.Main or DisplayMode.MainWithoutBottom;
        _layout.MainBottomDisplaySceneObject.Active = mode == DisplayMode.Main;
        _layout.InGameDisplaySceneObject.Active = mode == DisplayMode.InGame;
    }

    public void SetInGameMenuButtonInteractable(bool interactable) => Layout.InGameButton.Interactable = interactable;

    /// <summary>Not used at present.</summary>
    public void SetInGameMenuButtonEnabled(bool enabled) => Layout.InGameButton.SceneObject.Active = enabled;

    /// <summary>Whether a button that opens a screen must be ignored now.</summary>
    public bool SomethingInItsWayOR(bool screenIsAlreadyPresent) =>
        screenIsAlreadyPresent || DenyInput || ScreenManager.Count > 1 || GameWorldRuntime.PlayerOrNull is not { Controller.HasInteractionTweenStarted: false };

    public void OpenMainMenu() => OpenScreen(static () => new GenericScreen<MainMenuScreen>(shouldShowLoadingIcon: false));

    public void OpenInGameMenu()
    {
        var activity = ActivityManager.Instance?.Current;
        Assert.NotNull(activity, "Cannot suspend Activity as there is none!");

        // Closing the menu would resume an activity that something else has suspended, such as the tutor.
        if (activity.IsSuspended)
            return;
        SetVisible(DisplayMode.HIDDEN);
        _inGameMenu = ScreenManager.Overlay(new GenericScreen<InGameMenu>(isCommonUIScreen: true, shouldShowLoadingIcon: false));
        activity.Suspend();
    }

    public void CloseInGameMenuIfOpen()
    {
        if (_inGameMenu is not { IsDeleted: false } menu)
            return;
        if (menu.Physical is { IsInstatiated: true } shown)
            shown.QuitMenu();
        else
            menu.Instantiated += CloseInGameMenuIfOpen;
    }

    /// <summary>Updates the displayed numbers.</summary>
    public virtual void UpdateStats()
    {
    }

    /// <summary>Opens a screen over the world, unless something is in the way. The controls are hidden until it closes.</summary>
    /// <returns>Whether the screen was opened.</returns>
    internal bool OpenScreen<T>(Func<T> create) where T : Screen
    {
        if (SomethingInItsWayOR(ScreenManager.Owns<T>()))
            return false;
        CommonUIGameWorld.PrepareForOverlayScreen();
        var screen = ScreenManager.Overlay(create());
        BlockMainControlsDuring(screen);
        screen.Deleted += static _ => SetVisible(DisplayMode.Main);
        return true;
    }

    protected static void Install(CommonUI ui)
    {
        Instance = ui;
        VisibilityDependents = [];
    }

    protected sealed override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CommonUILayout(SceneObject);
        _layout.SettingsButton.Clicked += OpenMainMenu;
        _layout.InGameButton.Clicked += OpenInGameMenu;
        ActivityManager.Instance!.ActivityPreStarted += static _ => SetVisible(DisplayMode.HIDDEN);
        ActivityManager.Instance.ActivityFinished += ReturnFrom;
        SetUpControls();
        SetVisible(DisplayMode.HIDDEN, muteSound: true);
    }

    /// <summary>Prepares the controls for the edition, once they have been created.</summary>
    protected abstract void SetUpControls();

    protected virtual void ShowAfterActivity() => SetVisible(DisplayMode.Main);

    protected override void Destroy()
    {
        if (Instance == this)
            Instance = null;
        base.Destroy();
    }

    private static void CancelPendingChange()
    {
        _pendingChange?.Delete();
        _pendingChange = null;
    }

    private bool CanShowMainControls(bool duringIntro) =>
        _coveringScreens.Count == 0 && (duringIntro || !ScreenManager.Owns<IntroSequence>());

    private void ReturnFrom(ActivitySequence activity)
    {
        ShowAfterActivity();
        GameWorldRuntime.PlayerOrNull?.PlayAnimation(ActorAnimations.Default);
    }

    private void UpdateStats(bool muteSound)
    {
        if (_layout == null)
            return;
        MuteSounds = muteSound;
        UpdateStats();
        MuteSounds = false;
    }
}
