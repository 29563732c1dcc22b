using System;
using System.Collections.Generic;
using Client.Learning;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>The base of the debug menu's page classes, with the drawing shortcuts that they share.</summary>
public abstract class DebugMenuBase
{
    /// <summary>Not used at present.</summary>
    public const int ButtonsPerPage = MenuDrawer.ButtonsPerPage;

    public static MenuDrawer drawer => MenuDrawer.Instance!;

    public static DebugCheats cheats => DebugMenuController.cheats;

    /// <summary>Not used at present.</summary>
    public static int _buttonsDrawnThisFrame => drawer._buttonsDrawnThisFrame;

    public static MenuState _state
    {
        get => drawer.State;
        set => drawer.State = value;
    }

    public static void DrawButton(string text, Action action) => drawer.DrawButton(text, action);

    public static void DrawButton(string text, Action action, bool enabled) => drawer.DrawButton(text, action, enabled);

    public static void DrawToggle(string text, bool value, Action<bool> onSetValue) => drawer.DrawToggle(text, value, onSetValue);

    public static void DrawToggle(string text, DebugCheat cheat) => DrawToggle(text, cheats[cheat], value => cheats[cheat] = value);

    public static void DrawSlider(string text, int min, int max, ref int value) => drawer.DrawSlider(text, min, max, ref value);

    public static string DrawTextEntry(string text) => drawer.DrawTextEntry(text);

    public static void DrawFooterButton(int index, string text, Action action, Key? key = null) => drawer.DrawFooterButton(index, text, action, key);

    public static void DrawMenuOptions(List<MenuState> states) => states.ForEach(DrawMenuOption);

    /// <summary>Draws a button that opens a page and is labelled with its name.</summary>
    public static void DrawMenuOption(MenuState state) => DrawMenuOption(state.ToString(), state);

    public static void DrawMenuOption(string text, MenuState state) => DrawButton(text, () => _state = state);

    /// <summary>Draws the elements that replace the child's speech by typed text.</summary>
    public static void DrawSpeechSelect()
    {
        DrawToggle("Override Speech With Debug", DebugCheat.UseDebugMic);
        DrawToggle("Insert Answers", DebugCheat.MicAuto);
        if (cheats[DebugCheat.MicAuto])
            DebugMenuController.InsertSpeechAnswer();
        DebugMenuController.CurrentSpeechText = DrawTextEntry(DebugMenuController.CurrentSpeechText);
    }

    /// <summary>Steps from null through the activity types back to null. The last type is never offered.</summary>
    public static EngineActivityType? GetNextTargetActivity(EngineActivityType? type)
    {
        var types = Enum.GetValues<EngineActivityType>();
        var index = type is { } current ? Array.IndexOf(types, current) + 1 : 0;
        return index < types.Length - 1 ? types[index] : null;
    }

    /// <summary>Steps through the activity types and wraps around. The last type is never offered.</summary>
    public static EngineActivityType GetNextTargetActivity(EngineActivityType type) =>
        GetNextTargetActivity((EngineActivityType?)type) ?? GetNextTargetActivity(null)!.Value;

    /// <summary>Does nothing. It is the action of a button that only displays something.</summary>
    protected static void DoNothing()
    {
    }
}
