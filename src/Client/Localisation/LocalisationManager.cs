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

/// <summary>Knows the language of the interface and the kind of English that is taught, and gives out all texts.</summary>
/// <remarks>A new language has its texts only once they are loaded; <see cref="LanguageSet"/> comes before that.</remarks>
public static class LocalisationManager
{
    private const string LastLanguageDevicePrefsKey = "LastUserLanguageSelection";
    private const string UserTeachingCultureDevicePrefsKey = "teaching_culture";
    private const string DeviceLanguageKey = "DeviceLanguageKey";
    private const int NoChoice = -1;

    private static Action<Language>? _languageSet;
    private static Dictionary<string, string> _translations = [];
    private static bool _hasSetLanguage;

    /// <summary>Raised when the language is chosen. Who comes later is called at once, but never again.</summary>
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

    /// <summary>Raised when the texts of a new language are there.</summary>
    public static event Action? LanguageChangedAndLoaded;

    public static Language Language { get; private set; } = Language.English;

    public static TeachingCulture TeachingCulture { get; private set; }

    /// <summary>The languages that users can choose, in the order in which they are offered.</summary>
    public static Language[] ActiveLanguages { get; } =
    [
        Language.English, Language.EnglishUs, Language.Chinese, Language.Japanese, Language.Korean,
        Language.Russian, Language.Spanish, Language.Ukrainian, Language.Vietnamese, Language.Thai,
    ];

    public static Language DefaultLanguage => Language.English;

    public static Language DefaultEditorLanguage => Language.English;

    public static Language SystemLanguage => ParseSystemLanguage(Application.SystemLanguage);

    public static bool ShouldAllowLanguageChange => true;

    /// <summary>All texts of the present language.</summary>
    public static IReadOnlyCollection<string> AllValues => _translations.Values;

    /// <summary>The stored number of the kind of English that is taught; -1 if nobody has chosen yet.</summary>
    public static int DevicePrefsTeachingCulture
    {
        get => DevicePrefs.GetInt(UserTeachingCultureDevicePrefsKey, NoChoice);
        set => DevicePrefs.SetInt(UserTeachingCultureDevicePrefsKey, value);
    }

    /// <summary>The text of a key in the present language, which must have it.</summary>
    public static string GetLocalisation(string key)
    {
        Assert.True(HasLocalisation(key), "Localisation for {0} wasn't found!", key);
        var text = _translations[key];
        if (Language.GetFontStyle() != FontStyle.Bold)
            text = text.Replace("<b>", "").Replace("</b>", "");
        return Language == Language.Thai ? ThaiStringFormatter.Format(text) ?? "" : text;
    }

    public static bool HasLocalisation(string? key) => !string.IsNullOrEmpty(key) && _translations.ContainsKey(key);

    /// <summary>Chooses the language at the start: the one asked for, else the user's, else the machine's.</summary>
    /// <param name="desiredLanguage">The number of a language for this run; any other number asks for none.</param>
    public static void DetermineLanguage(int desiredLanguage)
    {
        var stored = Application.IsEditor
            ? DevicePrefs.GetInt("editor_language", (int)DefaultEditorLanguage)
            : GetLastUserLanguage();
        if (Enum.IsDefined((Language)desiredLanguage))
            stored = desiredLanguage;
        RaiseLanguage(stored == NoChoice ? GetSystemLanguage() : (Language)stored);
    }

    /// <summary>The language of the machine, or English if there are no texts in it.</summary>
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

    /// <param name="systemLanguage">An English word, such as "Chinese" or "ChineseTraditional".</param>
    public static Language ParseSystemLanguage(string systemLanguage)
    {
        foreach (var language in Enum.GetValues<Language>())
        {
            if (systemLanguage.Contains(language.ToString(), StringComparison.Ordinal))
                return language;
        }

        return DefaultLanguage;
    }

    /// <summary>The number of the language that the user has chosen on this machine, or -1.</summary>
    public static int GetLastUserLanguage() => DevicePrefs.GetInt(LastLanguageDevicePrefsKey, NoChoice);

    public static void SetLastUserLanguage(Language language) => DevicePrefs.SetInt(LastLanguageDevicePrefsKey, (int)language);

    /// <summary>Forgets all choices, so that the next start asks again.</summary>
    public static void ClearUserPrefs()
    {
        DevicePrefs.DeleteKey(LastLanguageDevicePrefsKey);
        DevicePrefs.DeleteKey(UserTeachingCultureDevicePrefsKey);
    }

    /// <summary>Changes the language, but not yet the texts.</summary>
    /// <param name="setByUser">Whether the user's account shall remember it.</param>
    public static void SetLanguage(Language language, bool setByUser)
    {
        if (setByUser && language != Language)
            Pellora.BaseService!.FlagStore.Set(InGameFlags.UiLanguage, (int)language);
        RaiseLanguage(language);
        SetLastUserLanguage(language);
    }

    /// <summary>A routine that changes the language and all texts. With the present language nothing happens.</summary>
    /// <param name="setByUser">Whether the user's account shall remember it.</param>
    public static IEnumerator SetLanguageAndLoad(Language language, bool setByUser)
    {
        if (language == Language)
            yield break;
        SetLanguage(language, setByUser);
        yield return EngineLoad();
        AssetMappings.Initialize();
        LanguageChangedAndLoaded?.Invoke();
    }

    /// <summary>A routine that loads the texts of the present language.</summary>
    public static IEnumerator EngineLoad() => EngineLoad(Language);

    /// <summary>A routine that loads the texts of a language.</summary>
    public static IEnumerator EngineLoad(Language language)
    {
        var table = Asset.LoadAsync<TextAsset>(GetAssetKey(language));
        yield return table;
        Load(table.Value.Text);
    }

    /// <summary>Replaces all texts by those of a table; if that can't be read, they stay.</summary>
    public static void Load(string text) => _translations = CsvRow.Parse(text)
        .Where(static row => row.Key != null)
        .ToDictionary(static row => row.Key!, static row => row.Localisation?.Replace("\\n", "\n") ?? "");

    public static Assets.Localisation GetAssetKey(Language language) =>
        Enum.Parse<Assets.Localisation>(AssetHelper.SanitizeMemberName(language.GetLanguageCode()));

    public static string GetEditorCsvPath(Language language) => $"Assets/Resources/Localisation/{language.GetLanguageCode()}.csv";

    /// <summary>The kind of English that was chosen on this machine, or the British one.</summary>
    public static TeachingCulture DetermineTeachingCulture() =>
        DevicePrefsTeachingCulture == NoChoice ? TeachingCulture.EnglishUk : (TeachingCulture)DevicePrefsTeachingCulture;

    /// <param name="refresh">Whether the asset mappings follow at once.</param>
    /// <param name="setByUser">Whether the user's account shall remember it.</param>
    /// <param name="setDevicePrefs">Whether this machine shall remember it.</param>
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
            DevicePrefs.SetBool("user_set_teaching_culture", true);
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
