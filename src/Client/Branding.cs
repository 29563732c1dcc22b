using System;
using System.Collections;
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
/// <remarks>The standard logos begin to load with the first subscriber to <see cref="BrandingInitialized"/>, at the latest with the account.</remarks>
public static class Branding
{
    private const string StandardName = "Wrenfold";
    private const string FlashcardPage = "/Flashcards/Wrenfold/index.html";

    // Each logo has a standard picture, and an account flag that may hold the address of a partner's picture.
    private static readonly (object Key, string Flag, Action<Sprite> Show)[] Logos =
    [
        (Common.WrenfoldHorizontalPurpleStd, "StandardWhiteBg", static logo => StandardWhiteBg = logo),
        (Common.WrenfoldLogoHorizontal, "StandardBlackBg", static logo => StandardBlackBg = logo),
        (Images.SecondaryLogo02Purpal, "VerticalWhiteBg", static logo => VerticalWhiteBg = logo),
        (Common.LogoWhite, "VerticalBlackBg", static logo => VerticalBlackBg = logo),
        (Common.PlatformWnfd, "SmallIconWhiteBg", static logo => IconWhiteBg = logo),
    ];

    private static readonly Sprite?[] StandardLogos = new Sprite?[Logos.Length];
    private static Coroutine? _standardBranding;
    private static Action? _brandingInitialized;
    private static bool _initialized;

    /// <summary>Raised when the standard logos have loaded, and again when a partner's have. A handler that is added later is called at once.</summary>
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

    public static string BrandName { get; private set; } = StandardName;

    /// <summary>The address of the printable flashcards; empty if the deployment has none.</summary>
    public static string FlashcardPortalUrl { get; private set; } = "";

    /// <summary>The wide logo for white backgrounds. Like the other logos, it is null until it has loaded.</summary>
    public static Sprite? StandardWhiteBg { get; private set; }

    public static Sprite? StandardBlackBg { get; private set; }

    public static Sprite? VerticalWhiteBg { get; private set; }

    public static Sprite? VerticalBlackBg { get; private set; }

    public static Sprite? IconWhiteBg { get; private set; }

    /// <summary>Applies the branding of the current account, which must have loaded.</summary>
    public static IEnumerator Initialise()
    {
        LoadStandardBranding();
        ShowStandardBranding();
        if (!Pellora.BaseService!.ProductFlags.HasFlag("BrandingName"))
            yield break;
        // Otherwise a standard logo that loads slowly would replace the partner's.
        yield return _standardBranding;
        yield return InitialiseCustomBranding();
    }

    private static void LoadStandardBranding() => _standardBranding ??= new Coroutine(InitialiseStandardBranding);

    private static IEnumerator InitialiseStandardBranding()
    {
        ShowStandardBranding();
        for (var i = 0; i < Logos.Length; i++)
        {
            var logo = Asset.LoadAsync<Sprite>(Logos[i].Key);
            yield return logo;
            StandardLogos[i] = logo.Value;
            Logos[i].Show(logo.Value);
        }

        Finish();
    }

    private static void ShowStandardBranding()
    {
        BrandName = StandardName;
        FlashcardPortalUrl = DeploymentSettings.Current.FlashcardPortal is { } site ? new Uri(site, FlashcardPage).AbsoluteUri : "";
        for (var i = 0; i < Logos.Length; i++)
        {
            if (StandardLogos[i] is { } logo)
                Logos[i].Show(logo);
        }
    }

    private static IEnumerator InitialiseCustomBranding()
    {
        var flags = Pellora.BaseService!.ProductFlags;
        if (flags.GetValue("BrandingName") is { Length: > 0 } name)
            BrandName = name;
        if (WebAddress(flags.GetValue("FlashcardUrl")) is { } portal)
            FlashcardPortalUrl = portal;
        foreach (var (_, flag, show) in Logos)
        {
            if (WebAddress(flags.GetValue(flag)) is not { } address)
                continue;
            var logo = RemoteAssetsLoader.LoadSprite(null, address, retry: true);
            yield return logo;
            if (logo.Value != null)
                show(logo.Value);
        }

        Finish();
    }

    /// <summary>Returns the address only if it is that of a web page: account flags come from outside.</summary>
    private static string? WebAddress(string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is ("http" or "https") ? address.AbsoluteUri : null;

    private static void Finish()
    {
        _initialized = true;
        _brandingInitialized?.Invoke();
    }
}
