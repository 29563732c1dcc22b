using Client.Account;

namespace Client.Screens.SetupFlow;

/// <summary>Switches for developers, kept on this machine.</summary>
public static class SetupFlowDebug
{
    private const string All = "SetupFlow_AlwaysShowAll";
    private const string Language = "SetupFlow_AlwaysShowLanguageSelect";
    private const string Region = "SetupFlow_AlwaysShowRegionSelect";
    private const string CurriculumLanguage = "SetupFlow_AlwaysShowCurriculumLanguage";
    private const string AuthPrompt = "SetupFlow_AlwaysAlwaysShowAuthPrompt";
    private const string NoPrompt = "ForcePCBehaviour";
    private const string NoInternet = "SetupFlow_ForceInternetConnectivityFail";

    /// <summary>The panels of language, region and kind of English come although the answers are known.</summary>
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

    public static bool AlwaysShowAuthPrompt
    {
        get => DevicePrefs.GetBool(AuthPrompt);
        set => DevicePrefs.SetBool(AuthPrompt, value);
    }

    /// <summary>The sign-in panel signs in without asking.</summary>
    public static bool ForceHiddenAuthPromptLogin
    {
        get => DevicePrefs.GetBool(NoPrompt);
        set => DevicePrefs.SetBool(NoPrompt, value);
    }

    /// <summary>A sign-in ends as if there were no network. Only builds that allow cheats look at it.</summary>
    public static bool ForceInternetConnectivityFail
    {
        get => DevicePrefs.GetBool(NoInternet);
        set => DevicePrefs.SetBool(NoInternet, value);
    }

    /// <summary>Switches all off but the missing network.</summary>
    public static void Clear()
    {
        foreach (var key in new[] { NoPrompt, All, AuthPrompt, CurriculumLanguage, Language, Region })
            DevicePrefs.DeleteKey(key);
        DevicePrefKeys.IsPotentialB2B = false;
    }
}
