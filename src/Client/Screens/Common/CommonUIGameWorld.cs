using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Animations.Screens.Common.Internals.Animations.Coin.Coin;
using Client.Areas;
using Client.Areas.Triggers;
using Client.Dialogue;
using Client.EntrySequence;
using Client.Physicals;
using Client.Screens.MiniReport;
using Client.Screens.WorldMap;
using Client.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Velmont.Wrenfold.API.Models.Shared;
using Sounds = Client.FMOD.Banks.UI.sfx.World;

namespace Client.Screens.Common;

/// <summary>The controls of the World edition: coins, crowns, and the buttons that open the map, sticker book, report and settings.</summary>
public sealed class CommonUIGameWorld : CommonUI
{
    /// <summary>The greatest number of steps in which <see cref="RunValue"/> counts.</summary>
    public const int RunValueStep = 10;

    /// <summary>The time between two steps of <see cref="RunValue"/>, in milliseconds.</summary>
    public const int RunValueStepInterval = 50;

    private const float AfterDialogueSeconds = 0.05f;
    private const Assets.Sequences.GrowthMindset.Effects StarBurst = Assets.Sequences.GrowthMindset.Effects.StarBurst;

    private readonly Dictionary<IntValue, int> _values = [];
    private readonly MiniReportButtonSprites _miniReportSprites;

    private CommonUIGameWorld(Scope scope) : base(scope)
    {
        Effect.Initialize(scope, StarBurst);
        UICrowns = new CommonUICrowns(this);
        _miniReportSprites = new MiniReportButtonSprites(scope);
    }

    /// <summary>The coin icon, on which stars burst when a coin is collected.</summary>
    public UiRect CoinDisplayPosiiton => Layout.CoinsIconRectTransform;

    public int this[IntValue kind]
    {
        get => _values.GetValueOrDefault(kind);
        set
        {
            if (kind == IntValue.Coins)
                ShowCoinsWithSound(this[kind], value);
            _values[kind] = value;
        }
    }

    public static void Initialize(Scope scope) => Install(new CommonUIGameWorld(scope));

    /// <summary>Animates a label from one number to another. If it does not show the old number, it gets the new one immediately.</summary>
    public static void RunValue(Scope scope, int oldVal, int newVal, UiText label)
    {
        if (oldVal == newVal || label.Text != Digits(oldVal))
        {
            label.Text = Digits(newVal);
            return;
        }

        var value = oldVal;
        var stepsLeft = RunValueStep;
        // Rounded up, so the label can pass the new number before it ends there.
        var step = (int)MathF.Ceiling((newVal - oldVal) / (float)RunValueStep);
        var timer = scope.NewTimer(RunValueStepInterval, ongoing: true);
        timer.Elapsed += () =>
        {
            if (!IsUnchanged())
            {
                timer.Delete();
                return;
            }

            value += step;
            label.Text = Digits(value);
            stepsLeft--;
            if (stepsLeft == 0 || value == newVal)
                timer.Delete();
        };
        timer.Deleted += _ =>
        {
            if (IsUnchanged())
                label.Text = Digits(newVal);
        };

        // Another caller may have set a newer number in the meantime, which must not be overwritten.
        bool IsUnchanged() => label.Exists() && label.Text == Digits(value);
    }

    /// <summary>Stops the player and hides the controls before a screen covers the world.</summary>
    public static void PrepareForOverlayScreen()
    {
        GameWorldRuntime.Player.Controller.StopMoving();
        // The avatar may still be posing in new clothes, with an animator controller that lacks the screen's animations.
        GameWorldRuntime.Player.Controller.ClearAnimatorControllerImmediately();
        SetVisible(DisplayMode.HIDDEN);
    }

    public override void UpdateStats() => UpdateCoins();

    public void UpdateCoins() => this[IntValue.Coins] = Pellora.WorldService!.FlagStore.GetValue(InGameFlags.Coins, 0);

    public void PlayCollectCoinAnimation()
    {
        AnimationUtility.Play(Layout.CoinsAnimator, CoinAnimations.CoinCollect);
        var stars = Effect.Spawn(Scope, StarBurst, CoinDisplayPosiiton.Transform.Position, Quaternion.Identity, deleteWhenFinished: true);
        stars.SetParentAndReset(CoinDisplayPosiiton.Transform);
    }

    public void OpenWorldMap()
    {
        if (OpenScreen(static () => new WorldMapScreen()))
            FMODEvent.PlayOneShot(FMODIndependentScope.Instance, Sounds.sfx_WorldMapOpen);
    }

    public void OpenStickerBook() => OpenScreen(static () => new StickerBookScreen());

    public void OpenMiniReport()
    {
        if (SomethingInItsWayOR(ScreenManager.Owns<MiniReportScreen>()))
            return;
        PrepareForOverlayScreen();
        ShowMiniReport(static () => SetVisible(DisplayMode.Main));
    }

    /// <summary>Opens the report. If the user goes on to the parents' dashboard from there, the program restarts.</summary>
    /// <param name="closed">Called if the report is closed and play continues.</param>
    internal static void ShowMiniReport(Action closed)
    {
        var report = ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false));
        BlockMainControlsDuring(report);
        report.Deleted += _ =>
        {
            if (report.Result == MiniReportScreen.MiniReportScreenResult.ToParentDashboard)
                new RestartApplication().Perform(logout: false);
            else
                closed();
        };
    }

    protected override IEnumerator LoadInternal()
    {
        yield return _miniReportSprites.Initialise();
        yield return base.LoadInternal();
    }

    protected override void SetUpControls()
    {
        UICrowns!.InstantiateCrowns(Layout);
        UIStickers = new CommonUIStickers(this, Layout);
        UIBedroom = new CommonUIBedroom(this, Layout);
        UIBedroom.Initialise();
        Layout.StoryBookButton.Clicked += OpenStickerBook;
        Layout.MiniReportButton.Clicked += OpenMiniReport;
        Layout.MiniReportSceneObject.Active = WrenfoldApp.Product.MiniReportEnabledInCommonUI;
        _miniReportSprites.UpdateIcon(Layout.MiniReportButton);
        // No need to unsubscribe, because each world gets a new manager.
        ActivityManager.Instance!.ActivityFinished += _ => _miniReportSprites.UpdateIcon(Layout.MiniReportButton);
        Layout.WorldMapButton.Clicked += OpenWorldMap;
        var flags = Pellora.WorldService!.FlagStore;
        flags.Updated += UpdateCoins;
        Deleted += _ => flags.Updated -= UpdateCoins;
        HideDuringDialogues(DialogueManager.Instance!);
        DenyInputDuringAreaChanges(AreaManager.Instance!);
    }

    protected override void ShowAfterActivity()
    {
        if (GameManager.Mode != GameMode.LearningJourney && WrenfoldApp.State == ApplicationState.Running)
            base.ShowAfterActivity();
    }

    private static void HideDuringDialogues(DialogueManager dialogues)
    {
        dialogues.OnDialogueStart += static _ => SetVisible(DisplayMode.HIDDEN);
        dialogues.OnDialogueFinished += static _ =>
        {
            if (ActivityManager.Instance!.Current != null)
                SetVisible(DisplayMode.HIDDEN);
            else
                SetVisibleDelay(DisplayMode.Main, updateStats: true, AfterDialogueSeconds);
        };
    }

    private static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);

    private void DenyInputDuringAreaChanges(AreaManager areas)
    {
        DoorwayTrigger.OnInteractWithDoor += Deny;
        Deleted += _ => DoorwayTrigger.OnInteractWithDoor -= Deny;
        areas.OnTransitionStarted += Deny;
        areas.OnTransitionCompleted += _ => DenyInput = false;

        void Deny() => DenyInput = true;
    }

    private void ShowCoinsWithSound(int before, int now)
    {
        RunValue(Scope, before, now, Layout.CoinsText);
        if (before != now && !MuteSounds)
            FMODEvent.PlayOneShot(Scope, Sounds.Coins);
    }
}
