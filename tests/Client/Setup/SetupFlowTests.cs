/*
 * Runs the setup flow from different stored settings and checks which questions it asks and what
 * it stores at the end. Each row gives the known settings and the moves to click; Panel turns the
 * header of the open panel into a short name, and the names are collected in order. The flow is
 * over when its screen is deleted.
 */
using System.Collections.Generic;
using Client;
using Client.Account;
using Client.Localisation;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Tests.Setup;

public sealed class SetupFlowTests : SetupTestBase
{
    /// <summary>In the moves, "&gt;" continues and "&lt;" goes back. The setup does not ask for an account, because there is no backend.</summary>
    [Theory]
    [InlineData(null, null, null, ">>", "Language Region", "GB", TeachingCulture.EnglishUk)]
    [InlineData(null, null, null, "><>>", "Language Region Language Region", "GB", TeachingCulture.EnglishUk)]
    [InlineData(Language.English, "US", null, "", "", "US", TeachingCulture.EnglishUs)]
    [InlineData(Language.English, "TH", null, ">", "English", "TH", TeachingCulture.EnglishUk)]
    [InlineData(Language.English, "GB", TeachingCulture.EnglishUs, "", "", "GB", TeachingCulture.EnglishUs)]
    public void SetupFlowAsksOnlyForUnknownSettings(
        Language? language,
        string? region,
        TeachingCulture? culture,
        string moves,
        string panels,
        string regionAfterwards,
        TeachingCulture cultureAfterwards)
    {
        if (language is { } known)
            LocalisationManager.SetLastUserLanguage(known);
        UserRegion.RegionSetByUser = region;
        // A culture of null is stored as NoChoice, which leaves it to the flow. The rows show the
        // outcome: US gives EnglishUs and GB gives EnglishUk without a question, while TH brings
        // up the English panel.
        LocalisationManager.DevicePrefsTeachingCulture = (int?)culture ?? LocalisationManager.NoChoice;

        var setup = ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        var seen = new List<string>();
        // "><>>" sees Language, goes on to Region, back to Language and on to Region again, hence
        // four names. With no moves the flow has to finish without a click.
        foreach (var move in moves)
        {
            UntilInRealTime(static () => IsReady("ContinueButton"));
            // Read before the click, which may replace the panel.
            seen.Add(Panel());
            Click(move == '<' ? "BackButton" : "ContinueButton");
        }

        UntilInRealTime(() => setup.IsDeleted);
        Assert.Equal(panels, string.Join(' ', seen));
        Assert.Equal(regionAfterwards, UserRegion.RegionSetByUser);
        Assert.Equal((int)cultureAfterwards, LocalisationManager.DevicePrefsTeachingCulture);
        // The language must be stored even in the rows that began without one.
        Assert.NotEqual(LocalisationManager.NoChoice, LocalisationManager.GetLastUserLanguage());
        Assert.True(SetupFlow.FirstTimeSetupCompleted);
        Assert.True(Pellora.BaseService is { IsOffline: true, Initialized: true });
        Assert.Equal(0, LoadingIcon.LoadCount);
        Assert.False(Host.HasFailed);
    }

    [Fact]
    public void FirstQuestionIsNotCoveredByTheIndicatorOfTheLaterSignIn()
    {
        // Gives the flow a server to sign in to, which the manifest of the base class does not.
        WrenfoldApp.BuildManifest.ServerAddress = "http://127.0.0.1";
        ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        UntilInRealTime(static () => IsReady("ContinueButton"));
        Assert.Null(Visible<UiRect>("ConnectionIndicator(Clone)"));
    }

    private static string Panel()
    {
        // The keys are the texts on the screen, looked up at each call in the present language. An
        // unexpected header is not in the table and throws, which fails the test.
        var names = new Dictionary<string, string>
        {
            [Strings.SetupFlow.Language.Prompt] = "Language",
            [Strings.SetupFlow.Region.Header] = "Region",
            [Strings.SetupFlow.CurriculumLanguage.Header] = "English",
        };
        return names[Visible<TeacherDashboardText>("PanelHeader")!.Text];
    }
}
