/*
 * Stores a language choice in the device preferences, where a missing key stands for automatic
 * selection. Each draw reads the saved value to mark the active toggle, and Choose writes or
 * deletes it and asks for a restart.
 */
using System;
using Client.Account;
using Client.Localisation;
using Client.Screens.Common;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that overrides the interface language. Start-up reads the choice only inside an editor.</summary>
/// <remarks>Without a choice, an editor uses English.</remarks>
public static class DebugMenuLanguageItems
{
    private const string LanguageKey = LocalisationManager.EditorLanguageDevicePrefsKey;

    private static Language? SavedLanguage => DevicePrefs.HasKey(LanguageKey) ? (Language)DevicePrefs.GetInt(LanguageKey) : null;

    public static void DrawLanguageDebugMenu()
    {
        var saved = SavedLanguage;
        // The new toggle value is ignored, since each entry acts as one option of a group.
        // Pressing the active one reaches Choose with the saved value and changes nothing.
        DrawToggle("auto language\nselect", saved == null, _ => Choose(null));
        foreach (var language in Enum.GetValues<Language>())
            DrawToggle($"always\n{language}", saved == language, _ => Choose(language));
    }

    private static void Choose(Language? language)
    {
        // Keeps the restart message from appearing when nothing changed.
        if (language == SavedLanguage)
            return;
        if (language == null)
            DevicePrefs.DeleteKey(LanguageKey);
        else
            DevicePrefs.SetInt(LanguageKey, (int)language);
        GenericPopup.Show("", "please restart game");
    }
}
