using System.Collections.Generic;
using Client;
using Client.Account;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Screens.SetupFlow;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Tests.Setup;

public sealed class SetupFlowTests : SetupTest
{
    /// <summary>"&gt;" continues and "&lt;" goes back. Nobody is asked for an account, since there is no backend.</summary>
    [Theory]
    [InlineData(null, null, -1, ">>", "Language Region", "GB", TeachingCulture.EnglishUk)]
    [InlineData(null, null, -1, "><>>", "Language Region Language Region", "GB", TeachingCulture.EnglishUk)]
    [InlineData(0, "US", -1, "", "", "US", TeachingCulture.EnglishUs)]
    [InlineData(0, "TH", -1, ">", "English", "TH", TeachingCulture.EnglishUk)]
    [InlineData(0, "GB", 2, "", "", "GB", TeachingCulture.EnglishUs)]
    public void ItAsksOnlyWhatNobodyKnows(
        int? language, string? region, int culture, string moves, string panels, string regionAfterwards, TeachingCulture cultureAfterwards)
    {
        if (language != null)
            LocalisationManager.SetLastUserLanguage((Language)language);
        UserRegion.RegionSetByUser = region;
        LocalisationManager.DevicePrefsTeachingCulture = culture;

        var setup = ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        var seen = new List<string>();
        foreach (var move in moves)
        {
            Until(static () => IsReady("ContinueButton"));
            seen.Add(Panel());
            Click(move == '<' ? "BackButton" : "ContinueButton");
        }

        Until(() => setup.IsDeleted);
        Assert.Equal(panels, string.Join(' ', seen));
        Assert.Equal(regionAfterwards, UserRegion.RegionSetByUser);
        Assert.Equal((int)cultureAfterwards, LocalisationManager.DevicePrefsTeachingCulture);
        Assert.NotEqual(-1, LocalisationManager.GetLastUserLanguage());
        Assert.True(SetupFlow.FirstTimeSetupCompleted);
        Assert.True(Pellora.BaseService is { IsOffline: true, Initialized: true });
        Assert.Equal(0, LoadingIcon.LoadCount);
    }

    [Theory]
    [InlineData("an@example.org", true)]
    [InlineData("a@example.org", false)]
    [InlineData("ann@example", false)]
    [InlineData("ann@example.o", false)]
    [InlineData("ann@home@example.org", false)]
    [InlineData("ann lee@example.org", false)]
    [InlineData(" ", false)]
    public void AnEmailAddressLooksLikeOne(string address, bool isValid) => Assert.Equal(isValid, EmailOfferPanel.ValidateEmail(address));

    [Fact]
    public void ReturnSendsTheEmailAddress()
    {
        _ = new SceneObject("EventSystem").Add<UiDispatcher>();
        WrenfoldApp.BuildManifest = new BuildManifest { Product = BuildProduct.WrenfoldWorld, Platform = BuildPlatform.Mac, ServerAddress = "backend.invalid" };
        LocalisationManager.SetLastUserLanguage(0);
        UserRegion.RegionSetByUser = "TH";
        LocalisationManager.DevicePrefsTeachingCulture = (int)TeachingCulture.EnglishUk;
        WrenfoldApp.Product = ProductConfigurationFactory.Create(WrenfoldApp.BuildManifest);
        ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        Until(static () => IsReady("NoButton"));
        Click("NoButton");
        Until(static () => Visible<UiInputField>("InputField (Gly)") is { Interactable: true } && IsReady("ContinueButton"));

        var field = Visible<UiInputField>("InputField (Gly)")!;
        field.Text = "nobody";
        field.Get<TraversableInput>()!.Focus();
        Frames(3);
        InputFeed.Key(Key.Return);
        Frames(3);
        Assert.Equal(Strings.Common.Error.EmailInvalid, Visible<TeacherDashboardText>("ErrorText")!.Text);
    }

    private static bool IsReady(string button) => Visible<UiButton>(button) is { Interactable: true };

    private static string Panel()
    {
        var names = new Dictionary<string, string>
        {
            [Strings.SetupFlow.Language.Prompt] = "Language",
            [Strings.SetupFlow.Region.Header] = "Region",
            [Strings.SetupFlow.CurriculumLanguage.Header] = "English",
        };
        return names[Visible<TeacherDashboardText>("PanelHeader")!.Text];
    }
}
