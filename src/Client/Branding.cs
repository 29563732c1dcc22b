using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities;
using Client.Assets.Screens.TeacherPlatform;
using Client.Assets.Screens.TeacherPlatform.CurriculumSelection_;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client;

/// <summary>The product name and logos on the screens: the standard ones, or those of the partner through whom the account was created.</summary>
/// <remarks>The standard logos begin to load with the first use of any member.</remarks>
public static class Branding
{
    private const string StandardName = "Wrenfold";

    /// <summary>The longest time for which the start waits for a partner's logos. Later ones replace the standard logos when they arrive.</summary>
    private const int PartnerLogosMs = 5000;

    private const string FlashcardPage = "/Flashcards/Wrenfold/index.html";

    // Each logo has a standard picture, and an account flag that may hold the address of a partner's picture.
    private static readonly (object Key, string Flag)[] Logos =
    [
        (Common.WrenfoldHorizontalPurpleStd, "StandardWhiteBg"),
        (Common.WrenfoldLogoHorizontal, "StandardBlackBg"),
        (Images.SecondaryLogo02Purpal, "VerticalWhiteBg"),
        (Common.LogoWhite, "VerticalBlackBg"),
        (Common.PlatformWnfd, "SmallIconWhiteBg"),
    ];

    private static readonly Dictionary<object, Sprite> StandardLogos = [];

    /// <summary>The logos in use, by the key of the standard one.</summary>
    private static readonly Dictionary<object, Sprite> CurrentLogos = [];

    private static string _brandName = StandardName;
    private static string _flashcardPortalUrl = "";
    private static Coroutine? _standardBranding;
    private static Coroutine? _customBranding;
    private static Action? _brandingInitialized;
    private static bool _initialized;

    /// <summary>Raised when the standard logos have loaded, and again for a partner's name and for each of its logos.</summary>
    /// <remarks>A handler that is added later is called at once.</remarks>
    public static event Action BrandingInitialized
    {
        add
        {
            LoadStandardBranding();
            _brandingInitialized += value;
            if (_initialized)
                value();
        }
        remove => _brandingInitialized -= value;
    }

    public static string BrandName
    {
        get
        {
            LoadStandardBranding();
            return _brandName;
        }
    }

    /// <summary>The address of the printable flashcards; empty if the deployment has none. Not used at present.</summary>
    public static string FlashcardPortalUrl
    {
        get
        {
            LoadStandardBranding();
            return _flashcardPortalUrl;
        }
    }

    /// <summary>The wide logo for white backgrounds. Like the other logos, it is null until it has loaded. Not used at present.</summary>
    public static Sprite? StandardWhiteBg => Logo(Common.WrenfoldHorizontalPurpleStd);

    public static Sprite? StandardBlackBg => Logo(Common.WrenfoldLogoHorizontal);

    public static Sprite? VerticalWhiteBg => Logo(Images.SecondaryLogo02Purpal);

    public static Sprite? VerticalBlackBg => Logo(Common.LogoWhite);

    public static Sprite? IconWhiteBg => Logo(Common.PlatformWnfd);

    /// <summary>Applies the branding of the current account, which must have loaded.</summary>
    public static IEnumerator Initialise()
    {
        _customBranding?.Delete();
        LoadStandardBranding();
        ShowStandardBranding();
        if (!Pellora.BaseService!.ProductFlags.HasFlag("BrandingName"))
            yield break;
        // Otherwise a standard logo that loads slowly would replace the partner's.
        yield return _standardBranding;
        _customBranding = new Coroutine(InitialiseCustomBranding);
        var limit = new Timer(PartnerLogosMs);
        yield return new WaitUntil(() => _customBranding.IsDeleted || limit.IsDeleted);
        limit.Delete();
    }

    private static Sprite? Logo(object key)
    {
        LoadStandardBranding();
        return CurrentLogos.GetValueOrDefault(key);
    }

    private static void LoadStandardBranding() => _standardBranding ??= new Coroutine(InitialiseStandardBranding);

    private static IEnumerator InitialiseStandardBranding()
    {
        ShowStandardBranding();
        foreach (var (key, _) in Logos)
        {
            var logo = Asset.LoadAsync<Sprite>(key);
            yield return logo;
            StandardLogos[key] = logo.Value;
            CurrentLogos[key] = logo.Value;
        }

        ReportChange();
    }

    private static void ShowStandardBranding()
    {
        _brandName = StandardName;
        _flashcardPortalUrl = DeploymentSettings.Current.FlashcardPortal is { } site ? new Uri(site, FlashcardPage).AbsoluteUri : "";
        foreach (var (key, logo) in StandardLogos)
            CurrentLogos[key] = logo;
    }

    private static IEnumerator InitialiseCustomBranding()
    {
        var flags = Pellora.BaseService!.ProductFlags;
        if (flags.GetValue("BrandingName") is { Length: > 0 } name)
            _brandName = name;
        if (WebAddress(flags.GetValue("FlashcardUrl")) is { } portal)
            _flashcardPortalUrl = portal;
        ReportChange();
        foreach (var (key, flag) in Logos)
        {
            if (WebAddress(flags.GetValue(flag)) is not { } address)
                continue;
            var logo = RemoteAssetsLoader.LoadSprite(null, address, retry: true);
            yield return logo;
            if (logo.Value == null)
                continue;
            CurrentLogos[key] = logo.Value;
            ReportChange();
        }
    }

    /// <summary>Returns the address only if it begins with http or https, because account flags come from outside.</summary>
    private static string? WebAddress(string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is ("http" or "https") ? address.AbsoluteUri : null;

    private static void ReportChange()
    {
        _initialized = true;
        _brandingInitialized?.Invoke();
    }
}
