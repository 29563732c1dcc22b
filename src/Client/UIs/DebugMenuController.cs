using System;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.Engine;

namespace Client.UIs;

/// <summary>Carries the debug menu and the automatic players, and holds the debug switches that the rest of the program reads.</summary>
/// <remarks>Only debug builds create it. In other builds every switch keeps its initial value.</remarks>
public sealed partial class DebugMenuController : ScriptComponent
{
    private const float FastClosingTimeScale = 10;

    private static bool _skipOnRepaint;

    private readonly AutoWelcomeScreen _autoWelcomeScreen = new();
    private readonly AutoIntroSequence _autoIntroSequence = new();

    /// <summary>The automation component; null until a controller has started.</summary>
    public static Automation? auto { get; private set; }

    /// <summary>The menu drawer; null until a controller has started.</summary>
    public static MenuDrawer? menu { get; private set; }

    /// <summary>Whether the menu may be drawn.</summary>
    public static new bool Enabled { get; set; }

    /// <summary>Whether the menu's pages are open.</summary>
    public static bool DebugMenuEnabled { get; set; }

    /// <summary>Whether world automation is on. This is the only switch that an <see cref="Automatable"/> looks at.</summary>
    public static bool _worldAutomate { get; set; }

    /// <summary>Whether the automatic players run even while the menu is disabled or closed. The automation parameters set this.</summary>
    public static bool _forceAutomation { get; private set; }

    /// <summary>
    /// The text that stands in for the child's speech in debug builds, while <see cref="UseDebugSpeechText"/> is on or if there is no microphone.
    /// </summary>
    public static string CurrentSpeechText { get; set; } = "";

    /// <summary>Asks the storybook to skip the reading of the open spread. The storybook then clears the request.</summary>
    public static bool SkipStorybookAnims { get; set; }

    /// <summary>A switch in the menu, which has no effect.</summary>
    public static bool ForceEnableStorybookLeftPageTurn { get; set; }

    /// <summary>A switch in the menu, which has no effect.</summary>
    public static bool _UseAmazonExceptions { get; set; }

    /// <summary>A switch in the menu, which has no effect.</summary>
    public static bool _debugEffectiveEffort { get; set; }

    /// <summary>A switch in the menu, which has no effect.</summary>
    public static bool _useDebugGMInput { get; set; }

    /// <summary>The parameters read at start; null if there are none.</summary>
    public static AutomationParameters? AutomationParameters { get; internal set; }

    public static DebugCheats cheats => auto!.Cheats;

    public static Screen? CurrentScreen => ScreenManager.Current;

    /// <summary>Whether the pointer was over the menu when it was last drawn.</summary>
    public static bool HasInput
    {
        get => menu is { HasInput: true };
        set => menu?.HasInput = value;
    }

    /// <summary>Whether <see cref="CurrentSpeechText"/> replaces the child's speech; always false without a controller.</summary>
    public static bool UseDebugSpeechText
    {
        get => auto != null && cheats[DebugCheat.UseDebugMic];
        set => auto?.Cheats[DebugCheat.UseDebugMic] = value;
    }

    private static MenuState _state
    {
        set => menu!.State = value;
    }

    private static Action? _callback
    {
        get => menu!._callback;
        set => menu!._callback = value;
    }

    private static int timeScale
    {
        get => menu!.timeScale;
        set => menu!.timeScale = value;
    }

    /// <summary>Sets the time scale from the menu's speed step. Called in every pass, so it overrides the game's own slow motion.</summary>
    public static void ApplyCheats()
    {
        var skipsClosing = auto!.myAI is { _previouslyInGM: true } && cheats[DebugCheat.FastGM];
        Clock.Scale = skipsClosing ? FastClosingTimeScale : MathF.Pow(2, timeScale);
    }

    /// <summary>Runs the action of the button that was pressed in this pass, once even if it throws.</summary>
    public static void DoCallback()
    {
        if (_callback is not { } action)
            return;
        _skipOnRepaint = true;
        _callback = null;
        action();
    }

    /// <summary>Switches world automation on or off, together with the cheats that it overrides.</summary>
    internal static void SetWorldAutomation(bool isOn)
    {
        _worldAutomate = isOn;
        cheats.SetAutomation(isOn);
        auto!.ResetActivityTracking();
    }

    protected override void Begin()
    {
        var automationObject = new SceneObject("Automation");
        automationObject.Transform.SetParent(Transform);
        auto = automationObject.Add<Automation>();
        auto.Setup();
        menu = SceneObject.Add<MenuDrawer>();
        menu.Setup();
        UseDebugSpeechText = false;
        CurrentSpeechText = "apple";

        AutomationParameters = AutomationParameters.ReadParameters();
        if (AutomationParameters != null)
            Apply(AutomationParameters);
    }

    protected override void PaintGui()
    {
        DebugMenuItems.DrawAssetBundleStatusText(ref menu!._guiStyleAssetBundleText);
        if (RunScreenPlayers() || !(Enabled || _forceAutomation))
            return;
        if (_skipOnRepaint && Gui.Event.Type == GuiEventType.Repaint)
        {
            _skipOnRepaint = false;
            return;
        }

        HasInput = false;
        menu.Draw();
        if (_forceAutomation || (_worldAutomate && DebugMenuEnabled))
            auto!.DoAutomation();
        ApplyCheats();
        DoCallback();
    }

    private static void Apply(AutomationParameters parameters)
    {
        _forceAutomation = parameters.AutomateGameWorld;
        // The step 1 stands for normal speed here, so it must not double the speed.
        if (WrenfoldApp.IsWorld && Clock.Scale != parameters.GameSpeed)
            timeScale = parameters.GameSpeed;
        SetWorldAutomation(parameters.AutomateGameWorld);
    }

    /// <returns>Whether one of the screen players is busy.</returns>
    private bool RunScreenPlayers() => AutomationParameters is { } parameters
        && ((parameters.AutoLogin && _autoWelcomeScreen.DoAutomation()) || (parameters.SkipIntroSequence && _autoIntroSequence.DoAutomation()));
}
