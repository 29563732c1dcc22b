using Client.UIs.DebugMenu;
using GameEngine;
using Tech.General;

namespace Client.UIs;

/// <summary>Carries the debug menu and the automatic players, and holds the debug switches that the rest of the program reads.</summary>
public sealed class DebugMenuController : ScriptComponent
{
    private static DebugCheats? _cheats;

    /// <summary>Whether the menu may be drawn.</summary>
    public new static bool Enabled { get; set; }

    /// <summary>The text that stands in for the child's speech while <see cref="UseDebugSpeechText"/> is on.</summary>
    public static string CurrentSpeechText { get; set; } = "";

    /// <summary>Whether world automation is on.</summary>
    public static bool _worldAutomate { get; set; }

    /// <summary>Asks the storybook to cut its page animation short; the storybook clears it.</summary>
    public static bool SkipStorybookAnims { get; set; }

    /// <summary>The parameters read at start; null if there are none.</summary>
    public static AutomationParameters? AutomationParameters { get; internal set; }

    /// <summary>Whether the pointer is over the menu.</summary>
    public static bool HasInput { get; set; }

    /// <summary>Always false in a build without the controller.</summary>
    public static bool UseDebugSpeechText
    {
        get => _cheats?[DebugCheat.UseDebugMic] ?? false;
        set => _cheats?[DebugCheat.UseDebugMic] = value;
    }

    static DebugMenuController() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        _cheats = null;
        Enabled = false;
        CurrentSpeechText = "";
        _worldAutomate = false;
        SkipStorybookAnims = false;
        AutomationParameters = null;
        HasInput = false;
    }

    protected override void Begin()
    {
        _cheats = SceneObject.Add<DebugCheats>();
        CurrentSpeechText = "apple";
        AutomationParameters = AutomationParameters.ReadParameters();
    }
}
