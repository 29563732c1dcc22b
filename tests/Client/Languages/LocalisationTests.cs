/*
 * Drives LocalisationManager through loading tables, switching language, choosing a language at
 * start and storing the choice. The constructor maps each language to a table path and puts
 * British, Korean and Thai tables into the content pack, so a test that needs another table adds
 * its own. Loads are coroutines, which Run starts and then carries forward by a few frames before
 * the assertions read the texts. The chosen language, its texts and the event handlers are reached
 * through static members, so the order of calls within a test matters.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Client;
using Client.Account;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Tech.Pellora;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Languages;

/// <summary>Tests of the choice of language and of its texts.</summary>
public sealed class LocalisationTests : HostTestBase
{
    /// <summary>
    /// Lies outside the enum, so it stands for a command line value that must be passed over.
    /// </summary>
    private const int UnknownLanguage = 10;

    /// <summary>
    /// The table holds a backslash and an n, not a line break, so the reader has to turn them into
    /// one. The second row has no comma at all, and the third names a language in the words of the
    /// current one.
    /// </summary>
    private const string British = "Common/Back,\"<b>Back</b>\\nnow\",\nCommon/Empty\nOptions/ChangeLanguage/ChineseSimplified,Chinese\n";

    public LocalisationTests()
    {
        // ToDictionary throws on a repeated key, so each language needs an asset key of its own.
        Asset.SetAssetMappings(
            Enum.GetValues<Language>().ToDictionary(
                static language => (object)LocalisationManager.GetAssetKey(language),
                static language => new[] { $"Localisation/{language.GetLanguageCode()}.csv" }),
            "en-UK");
        ContentPack.Put<TextAsset>("Localisation/en-GB", British);
        ContentPack.Put<TextAsset>("Localisation/ko", "Common/Back,<b>뒤로</b>\n");
        ContentPack.Put<TextAsset>("Localisation/th-TH", "Common/Back,\u0E01\u0E48\n");
        // Serialises what SetAssetMappings has just stored, so it has to come after that call. The
        // asset name ends in the same en-UK that was passed there.
        ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappingsen-UK", ObjectSerialize.Serialize(new Dictionary<object, string[]>(Asset.Mappings)));
    }

    [Fact]
    public void LocalisationManagerReadsQuotedAndEmptyTexts()
    {
        Run(LocalisationManager.EngineLoad());
        Assert.Equal("<b>Back</b>\nnow", Strings.Common.Back);
        // A row without a second column counts as an empty text, not as a missing key, which would
        // throw.
        Assert.Equal("", LocalisationManager.GetLocalisation("Common/Empty"));
    }

    [Fact]
    public void LanguageHasANameInTheCurrentLanguage()
    {
        Run(LocalisationManager.EngineLoad());
        Assert.Equal("Chinese", Language.Chinese.GetUserFriendlyString());
    }

    [Fact]
    public void LocalisationManagerChangesTheTextsWithTheLanguage()
    {
        Run(LocalisationManager.EngineLoad());
        var trace = new List<string>();
        // The length tells which texts are loaded: "Back", a line break and "now" make 8
        // characters without tags, and would make 15 with them.
        LocalisationManager.LanguageSet += language => trace.Add($"{language} {Strings.Common.Back.Length}");
        LocalisationManager.LanguageChangedAndLoaded += () => trace.Add(Strings.Common.Back);
        Run(LocalisationManager.SetLanguageAndLoad(Language.Korean, setByUser: false));
        // Setting the current language again must raise neither event, so the trace keeps two
        // entries. It has no entry for English either: EngineLoad alone does not call a
        // LanguageSet handler that is added later.
        Run(LocalisationManager.SetLanguageAndLoad(Language.Korean, setByUser: false));
        // At the first event the texts are still the old ones, without the tags that only British English shows.
        Assert.Equal(["Korean 8", "뒤로"], trace);
    }

    [Fact]
    public void LocalisationManagerRemembersTheLastLanguage()
    {
        // The language is stored even with setByUser false; that argument decides about the
        // account, as AccountStoresOnlyLanguagesChosenByItsUser shows.
        LocalisationManager.SetLanguage(Language.Korean, setByUser: false);
        Assert.Equal((int)Language.Korean, LocalisationManager.GetLastUserLanguage());
    }

    [Fact]
    public void LocalisationManagerPlacesTheMarksOfThaiTexts()
    {
        Run(LocalisationManager.SetLanguageAndLoad(Language.Thai, setByUser: false));
        // The loaded text has passed through the Thai formatting: the mark U+0E48 after U+0E01 has
        // become U+F70A.
        Assert.Equal("\u0E01\uF70A", Strings.Common.Back);
    }

    [Fact]
    public void LocalisationManagerDistinguishesUpperAndLowerCaseInKeys()
    {
        Run(LocalisationManager.EngineLoad());
        Assert.False(LocalisationManager.HasLocalisation("common/Back"));
        var missing = Assert.ThrowsAny<Exception>(static () => LocalisationManager.GetLocalisation("common/Back"));
        Assert.Equal("Localisation for common/Back wasn't found!", missing.Message);
    }

    [Fact]
    public void LocalisationManagerKeepsItsTextsWhenATableIsInvalid()
    {
        Run(LocalisationManager.EngineLoad());
        // The repeated key makes the Russian table fail as a whole. The error is reported and does
        // not leave Run, and the British texts stay in use rather than half of a new table.
        ContentPack.Put<TextAsset>("Localisation/ru", "Common/Back,a\nCommon/Back,b\n");
        Run(LocalisationManager.EngineLoad(Language.Russian));
        ClaimErrors("^ArgumentException: An item with the same key");
        Assert.Equal("<b>Back</b>\nnow", Strings.Common.Back);
    }

    [Fact]
    public void LocalisationManagerDoesNotStoreTheSystemLanguageAsTheUsersChoice()
    {
        // With neither a desired nor a stored language, the system language is used but not
        // stored, so the stored value still says that no choice was made.
        LocalisationManager.DetermineLanguage(desiredLanguage: LocalisationManager.NoChoice);
        Assert.Equal(LocalisationManager.SystemLanguage, LocalisationManager.Language);
        Assert.Equal(LocalisationManager.NoChoice, LocalisationManager.GetLastUserLanguage());
    }

    /// <summary>
    /// A defined desired language wins, here Thai over the stored Korean. NoChoice and the
    /// undefined 10 both fall back to Korean. In each case the stored language stays as it was.
    /// </summary>
    [Theory]
    [InlineData(LocalisationManager.NoChoice, Language.Korean)]
    [InlineData((int)Language.Thai, Language.Thai)]
    [InlineData(UnknownLanguage, Language.Korean)]
    public void LocalisationManagerPrefersTheCommandLineToTheUsersLastLanguage(int desired, Language expected)
    {
        LocalisationManager.SetLastUserLanguage(Language.Korean);
        LocalisationManager.DetermineLanguage(desired);
        Assert.Equal(expected, LocalisationManager.Language);
        Assert.Equal((int)Language.Korean, LocalisationManager.GetLastUserLanguage());
    }

    [Fact]
    public void LanguageHandlerIsCalledOnlyOnceIfItIsAddedAfterTheLanguageWasSet()
    {
        var early = new List<Language>();
        LocalisationManager.LanguageSet += early.Add;
        LocalisationManager.SetLanguage(Language.Korean, setByUser: false);
        var late = new List<Language>();
        // Adding a handler once a language has been set calls it at once with that language,
        // Korean, and never again. The early handler stays registered and also gets Spanish.
        LocalisationManager.LanguageSet += late.Add;
        LocalisationManager.SetLanguage(Language.Spanish, setByUser: false);
        Assert.Equal([Language.Korean, Language.Spanish], early);
        Assert.Equal([Language.Korean], late);
    }

    /// <summary>
    /// Both a system language without a counterpart and an unknown name end in English, while
    /// traditional Chinese shares the one Chinese entry.
    /// </summary>
    [Theory]
    [InlineData("ChineseTraditional", Language.Chinese)]
    [InlineData("English", Language.English)]
    [InlineData("Portuguese", Language.English)]
    [InlineData("Unknown", Language.English)]
    public void LocalisationManagerMapsTheSystemLanguageToASupportedOne(string name, Language expected) =>
        Assert.Equal(expected, LocalisationManager.ParseSystemLanguage(name));

    [Fact]
    public void LocalisationManagerRemembersTheTeachingCulture()
    {
        Assert.Equal(TeachingCulture.EnglishUk, LocalisationManager.DetermineTeachingCulture());
        TeachingCulture? announced = null;
        LocalisationManager.TeachingCultureSet += culture => announced = culture;
        // With setDevicePrefs true the culture outlives the call: DetermineTeachingCulture returns
        // it until ClearUserPrefs brings back the default, EnglishUk.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: false, setByUser: false, setDevicePrefs: true);
        Assert.Equal("en-US", AssetMappings.TeachingCultureString);
        Assert.Equal(TeachingCulture.EnglishUs, announced);
        Assert.Equal(TeachingCulture.EnglishUs, LocalisationManager.DetermineTeachingCulture());
        LocalisationManager.ClearUserPrefs();
        Assert.Equal(TeachingCulture.EnglishUk, LocalisationManager.DetermineTeachingCulture());
    }

    [Fact]
    public async Task AccountStoresOnlyLanguagesChosenByItsUser()
    {
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldWorld };
        SmallCatalogue.Install();
        await Pellora.Initialise(Endpoint.VelmontWorld);
        Run(Pellora.ContinueOffline());
        // The flag store belongs to the service that exists after initialising and going offline.
        // The -1 passed to GetValue is the default, so reading -1 means that no flag was stored.
        var flags = Pellora.BaseService!.FlagStore;
        LocalisationManager.SetLanguage(Language.Korean, setByUser: false);
        Assert.Equal(-1, flags.GetValue(InGameFlags.UiLanguage, -1));
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: false, setByUser: false, setDevicePrefs: false);
        Assert.Equal(-1, flags.GetValue(InGameFlags.CurriculumLanguage, -1));
        LocalisationManager.SetLanguage(Language.Thai, setByUser: true);
        // EnglishUs is already the culture here, yet a choice by the user must still reach the
        // account.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: false, setByUser: true, setDevicePrefs: false);
        Assert.Equal((int)Language.Thai, flags.GetValue(InGameFlags.UiLanguage, -1));
        Assert.Equal((int)TeachingCulture.EnglishUs, flags.GetValue(InGameFlags.CurriculumLanguage, -1));
    }

    /// <summary>
    /// Nothing waits for the routine to end: one that needs more than these four frames would still
    /// be running when the caller asserts.
    /// </summary>
    private void Run(IEnumerator routine)
    {
        _ = new Coroutine(() => routine);
        Frames(4);
    }
}
