using Client.Account;

namespace Client.Screens.SetupFlow;

/// <summary>Debug settings of the setup wizard, stored on this computer.</summary>
/// <remarks>The program only reads them. Nothing changes them at present.</remarks>
public static class SetupFlowDebug
{
    private const string All = "SetupFlow_AlwaysShowAll";
    private const string Language = "SetupFlow_AlwaysShowLanguageSelect";
    private const string Region = "SetupFlow_AlwaysShowRegionSelect";
    private const string CurriculumLanguage = "SetupFlow_AlwaysShowCurriculumLanguage";
    private const string NoPrompt = "ForcePCBehaviour";
    private const string NoInternet = "SetupFlow_ForceInternetConnectivityFail";

    /// <summary>Whether to ask for the language, the region and, unless the region fixes it, the variety of English even if they are stored.</summary>
    public static bool AlwaysShowAll
    {
        get => DevicePrefs.GetBool(All);
        set => DevicePrefs.SetBool(All, value);
    }

    public static bool AlwaysShowLanguageSelect
    {
        get => DevicePrefs.GetBool(Language);
        set => DevicePrefs.SetBool(Language, value);
    }

    public static bool AlwaysShowRegionSelect
    {
        get => DevicePrefs.GetBool(Region);
        set => DevicePrefs.SetBool(Region, value);
    }

    public static bool AlwaysShowCurriculumLanguage
    {
        get => DevicePrefs.GetBool(CurriculumLanguage);
        set => DevicePrefs.SetBool(CurriculumLanguage, value);
    }

    /// <summary>Whether the sign-in panel signs in without asking.</summary>
    public static bool ForceHiddenAuthPromptLogin
    {
        get => DevicePrefs.GetBool(NoPrompt);
        set => DevicePrefs.SetBool(NoPrompt, value);
    }

    /// <summary>Whether each sign-in fails as if there were no network. Only builds that allow cheats use this setting.</summary>
    public static bool ForceInternetConnectivityFail
    {
        get => DevicePrefs.GetBool(NoInternet);
        set => DevicePrefs.SetBool(NoInternet, value);
    }

    /// <summary>Resets all settings except <see cref="ForceInternetConnectivityFail"/>, and lets the wizard ask for an email address again.</summary>
    public static void Clear()
    {
        foreach (var key in new[] { NoPrompt, All, CurriculumLanguage, Language, Region })
            DevicePrefs.DeleteKey(key);
        DevicePrefKeys.IsPotentialB2B = false;
    }
}
