using System;
using System.Collections.Generic;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Screens.Common.CommonUI;
using Client.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Screens.Common;

/// <summary>The controls that lie over the world and over activities, in one of four display modes.</summary>
public abstract class CommonUI(Scope scope) : Physical(scope)
{
    private static Timer? _pendingChange;

    private CommonUILayout? _layout;
    private GenericScreen<InGameMenu>? _inGameMenu;

    public enum DisplayMode
    {
        Main,
        MainWithoutBottom,
        InGame,
        HIDDEN,
    }

    public enum IntValue
    {
        Level,
        Xp,
        Coins,
    }

    public static CommonUI? Instance { get; set; }

    /// <summary>Objects that are active exactly while the mode is <see cref="DisplayMode.Main"/>.</summary>
    public static List<SceneObject> VisibilityDependents { get; set; } = [];

    public static DisplayMode CurrentDisplayMode { get; set; }

    public static bool IsInGameMenuOpen => Instance?._inGameMenu is { IsDeleted: false };

    /// <summary>None in the classroom.</summary>
    public CommonUIBedroom? UIBedroom { get; protected set; }

    /// <summary>None in the classroom.</summary>
    public CommonUICrowns? UICrowns { get; protected set; }

    /// <summary>None in the classroom.</summary>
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

    /// <summary>Holds while the child is on the way to another area.</summary>
    protected bool DenyInput { get; set; }

    /// <param name="force">Shows the main controls even while the intro runs.</param>
    public static void SetVisible(DisplayMode mode, bool updateStats = true, bool muteSound = false, bool force = false)
    {
        if (Instance == null || (mode == DisplayMode.Main && !force && ScreenManager.Owns<IntroSequence>()))
            return;
        // The main controls would cover the book's close button. They come back when it closes.
        if (mode == DisplayMode.Main && ScreenManager.Current is StickerBookScreen { IsDeleted: false })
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

    /// <summary>Changes the mode later, unless somebody sets one before.</summary>
    /// <param name="delay">In seconds.</param>
    public static void SetVisibleDelay(DisplayMode mode, bool updateStats, float delay)
    {
        CancelPendingChange();
        _pendingChange = Instance?.NewScheduleOncef(delay, () => SetVisible(mode, updateStats));
    }

    public static void InstantiateMaster() => Instance!.Instantiate();

    /// <summary>Switches the objects alone: <see cref="CurrentDisplayMode"/> stays.</summary>
    public void SetModeVisible(DisplayMode mode)
    {
        if (_layout == null)
            return;
        _layout.MainDisplaySceneObject.Active = mode is DisplayMode.Main or DisplayMode.MainWithoutBottom;
        _layout.MainBottomDisplaySceneObject.Active = mode == DisplayMode.Main;
        _layout.InGameDisplaySceneObject.Active = mode == DisplayMode.InGame;
    }

    public void SetInGameMenuButtonInteractable(bool interactable) => Layout.InGameButton.Interactable = interactable;

    public void SetInGameMenuButtonEnabled(bool enabled) => Layout.InGameButton.SceneObject.Active = enabled;

    /// <summary>Whether a button that opens a screen has to do nothing just now.</summary>
    public bool SomethingInItsWayOR(bool screenIsAlreadyPresent) =>
        screenIsAlreadyPresent || DenyInput || ScreenManager.Count > 1 || GameWorldRuntime.Player is not { Controller.HasInteractionTweenStarted: false };

    public void OpenMainMenu() => OpenScreen(static () => new GenericScreen<MainMenuScreen>(shouldShowLoadingIcon: false));

    public void OpenInGameMenu()
    {
        var activity = ActivityManager.Instance?.Current;
        Assert.NotNull(activity, "Cannot suspend Activity as there is none!");

        // Who has stopped the activity, such as the tutor, also lets it go on.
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

    /// <summary>Shows the numbers as they are now.</summary>
    public virtual void UpdateStats()
    {
    }

    /// <summary>Lays a screen over the world unless something is in the way; the controls are away for as long as it stays.</summary>
    /// <returns>Whether it opened.</returns>
    internal bool OpenScreen<T>(Func<T> create) where T : Screen
    {
        if (SomethingInItsWayOR(ScreenManager.Owns<T>()))
            return false;
        CommonUIGameWorld.PrepareForOverlayScreen();
        ScreenManager.Overlay(create()).Deleted += static _ => SetVisible(DisplayMode.Main);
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
        Connect();
        SetVisible(DisplayMode.HIDDEN, muteSound: true);
    }

    /// <summary>Gives the edition's own buttons their work, and listens to what changes the mode.</summary>
    protected abstract void Connect();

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

    private void ReturnFrom(ActivitySequence activity)
    {
        ShowAfterActivity();
        GameWorldRuntime.Player?.PlayAnimation(ActorAnimations.Default);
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
