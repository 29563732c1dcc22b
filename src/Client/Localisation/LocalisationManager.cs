using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.EntrySequence.Platform.Configurations;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tech.Localisation;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Localisation;

/// <summary>Manages the language of the user interface with its texts, and the variety of English that is taught.</summary>
/// <remarks>When the language changes, <see cref="LanguageSet"/> is raised before the new texts have loaded.</remarks>
public static class LocalisationManager
{
    internal const string EditorLanguageDevicePrefsKey = "editor_language";

    /// <summary>Stands for a language or teaching culture that has not been chosen.</summary>
    public const int NoChoice = -1;

    private const string LastLanguageDevicePrefsKey = "LastUserLanguageSelection";
    private const string UserTeachingCultureDevicePrefsKey = "teaching_culture";
    private const string HasUserSetTeachingCultureDevicePrefsKey = "user_set_teaching_culture";
    private const string DeviceLanguageKey = "DeviceLanguageKey";

    private static Action<Language>? _languageSet;
    private static Dictionary<string, string> _translations = [];
    private static bool _hasSetLanguage;

    /// <summary>Raised when the language is set. A handler that is added after the first time is called once immediately, and never again.</summary>
    public static event Action<Language>? LanguageSet
    {
        add
        {
            if (_hasSetLanguage)
                value?.Invoke(Language);
            else
                _languageSet += value;
        }
        remove => _languageSet -= value;
    }

    public static event Action<TeachingCulture>? TeachingCultureSet;

    /// <summary>Raised when the language has changed and its texts have loaded.</summary>
    public static event Action? LanguageChangedAndLoaded;

    public static Language Language { get; private set; } = Language.English;

    public static TeachingCulture TeachingCulture { get; private set; }

    /// <summary>The languages that users can choose, in display order.</summary>
    public static Language[] ActiveLanguages { get; } =
    [
        Language.English, Language.EnglishUs, Language.Chinese, Language.Japanese, Language.Korean,
        Language.Russian, Language.Spanish, Language.Ukrainian, Language.Vietnamese, Language.Thai,
    ];

    public static Language DefaultLanguage => Language.English;

    public static Language DefaultEditorLanguage => Language.English;

    public static Language SystemLanguage => ParseSystemLanguage(Application.SystemLanguage);

    public static bool ShouldAllowLanguageChange => true;

    /// <summary>All texts of the current language.</summary>
    public static IReadOnlyCollection<string> AllValues => _translations.Values;

    /// <summary>The <see cref="TeachingCulture"/> that is stored on this device, as a number, or <see cref="NoChoice"/>.</summary>
    public static int DevicePrefsTeachingCulture
    {
        get => DevicePrefs.GetInt(UserTeachingCultureDevicePrefsKey, NoChoice);
        set => DevicePrefs.SetInt(UserTeachingCultureDevicePrefsKey, value);
    }

    /// <summary>Returns the text for a key in the current language. The key must exist.</summary>
    public static string GetLocalisation(string key)
    {
        Assert.True(HasLocalisation(key), "Localisation for {0} wasn't found!", key);
        var text = _translations[key];
        if (Language.GetFontStyle() != FontStyle.Bold)
            text = text.Replace("<b>", "").Replace("</b>", "");
        return Language == Language.Thai ? ThaiStringFormatter.Format(text) ?? "" : text;
    }

    public static bool HasLocalisation(string? key) => !string.IsNullOrEmpty(key) && _translations.ContainsKey(key);

    /// <summary>Sets the language at start-up: the desired one, or else the user's last choice, or else the system language.</summary>
    /// <param name="desiredLanguage">The number of a <see cref="Language"/>; any other number if there is no desired language.</param>
    public static void DetermineLanguage(int desiredLanguage)
    {
        var stored = Application.IsEditor
            ? DevicePrefs.GetInt(EditorLanguageDevicePrefsKey, (int)DefaultEditorLanguage)
            : GetLastUserLanguage();
        if (Enum.IsDefined((Language)desiredLanguage))
            stored = desiredLanguage;
        RaiseLanguage(stored == NoChoice ? GetSystemLanguage() : (Language)stored);
    }

    /// <summary>Returns the language of the operating system, or English if the program does not support it.</summary>
    public static Language GetSystemLanguage()
    {
        if (WrenfoldApp.Platform is not IOSPlatformConfiguration)
            return SystemLanguage;

        // On iOS the native part of the app leaves a code such as "en-US".
        var code = DevicePrefs.GetString(DeviceLanguageKey, "")!;
        var language = LanguageExtensions.GetLanguageEnumerator().Cast<Language?>()
            .FirstOrDefault(language => code.StartsWith(language!.Value.GetMiniLanguageCode(), StringComparison.Ordinal));
        return language ?? DefaultLanguage;
    }

    /// <param name="systemLanguage">An English language name, such as "Chinese" or "ChineseTraditional".</param>
    public static Language ParseSystemLanguage(string systemLanguage)
    {
        foreach (var language in Enum.GetValues<Language>())
        {
            if (systemLanguage.Contains(language.ToString(), StringComparison.Ordinal))
                return language;
        }

        return DefaultLanguage;
    }

    /// <summary>Returns the language that was last chosen on this device, as a number, or <see cref="NoChoice"/>.</summary>
    public static int GetLastUserLanguage() => DevicePrefs.GetInt(LastLanguageDevicePrefsKey, NoChoice);

    public static void SetLastUserLanguage(Language language) => DevicePrefs.SetInt(LastLanguageDevicePrefsKey, (int)language);

    /// <summary>Deletes the stored language and teaching culture, so that the next start determines them again. Not used at present.</summary>
    public static void ClearUserPrefs()
    {
        DevicePrefs.DeleteKey(LastLanguageDevicePrefsKey);
        DevicePrefs.DeleteKey(UserTeachingCultureDevicePrefsKey);
    }

    /// <summary>Changes the language and remembers it on this device, without loading its texts.</summary>
    /// <param name="setByUser">Whether to store the language in the user's account, too.</param>
    public static void SetLanguage(Language language, bool setByUser)
    {
        if (setByUser && language != Language)
            Pellora.BaseService!.FlagStore.Set(InGameFlags.UiLanguage, (int)language);
        RaiseLanguage(language);
        SetLastUserLanguage(language);
    }

    /// <summary>A routine that changes the language, remembers it on this device, and loads its texts.</summary>
    /// <remarks>Does nothing if the language is already set.</remarks>
    /// <param name="setByUser">Whether to store the language in the user's account, too.</param>
    public static IEnumerator SetLanguageAndLoad(Language language, bool setByUser)
    {
        if (language == Language)
            yield break;
        SetLanguage(language, setByUser);
        yield return EngineLoad();
        AssetMappings.Initialize();
        LanguageChangedAndLoaded?.Invoke();
    }

    /// <summary>A routine that loads the texts of the current language.</summary>
    public static IEnumerator EngineLoad() => EngineLoad(Language);

    /// <summary>A routine that loads the texts of a language.</summary>
    public static IEnumerator EngineLoad(Language language)
    {
        var table = Asset.LoadAsync<TextAsset>(GetAssetKey(language));
        yield return table;
        Load(table.Value.Text);
    }

    /// <summary>Replaces all texts with those of a CSV table. They are kept if the table is invalid.</summary>
    public static void Load(string text) => _translations = CsvRow.Parse(text)
        .Where(static row => row.Key != null)
        .ToDictionary(static row => row.Key!, static row => row.Localisation?.Replace("\\n", "\n") ?? "");

    public static Assets.Localisation GetAssetKey(Language language) =>
        Enum.Parse<Assets.Localisation>(AssetHelper.SanitizeMemberName(language.GetLanguageCode()));

    /// <summary>Not used at present.</summary>
    public static string GetEditorCsvPath(Language language) => $"Assets/Resources/Localisation/{language.GetLanguageCode()}.csv";

    /// <summary>Returns the teaching culture that is stored on this device, or British English.</summary>
    public static TeachingCulture DetermineTeachingCulture() =>
        DevicePrefsTeachingCulture == NoChoice ? TeachingCulture.EnglishUk : (TeachingCulture)DevicePrefsTeachingCulture;

    /// <summary>Sets the variety of English that is taught.</summary>
    /// <param name="refresh">Whether to reload the asset mappings immediately.</param>
    /// <param name="setByUser">
    /// Whether to store the choice in the user's account, too. The device then also remembers that the user has chosen, which nothing reads at present.
    /// </param>
    /// <param name="setDevicePrefs">Whether to store the choice on this device.</param>
    public static void SetTeachingCulture(TeachingCulture teachingCulture, bool refresh, bool setByUser, bool setDevicePrefs)
    {
        TeachingCulture = teachingCulture;
        AssetMappings.TeachingCultureString = teachingCulture == TeachingCulture.EnglishUk ? "en-UK" : "en-US";
        if (refresh)
            AssetMappings.Initialize();
        if (setDevicePrefs)
            DevicePrefsTeachingCulture = (int)teachingCulture;
        if (setByUser)
        {
            Pellora.BaseService!.FlagStore.Set(InGameFlags.CurriculumLanguage, (int)teachingCulture);
            DevicePrefs.SetBool(HasUserSetTeachingCultureDevicePrefsKey, true);
        }

        TeachingCultureSet?.Invoke(teachingCulture);
    }

    private static void RaiseLanguage(Language language)
    {
        Language = language;
        _hasSetLanguage = true;
        _languageSet?.Invoke(language);
    }
}
