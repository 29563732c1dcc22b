/*
 * Runs the setup flow by clicking through its panels, and checks which of them appear for what is
 * already known. The first test stores language, region and culture, plays a string of moves and
 * compares the panels seen and the values saved. The second has a sign-in fail, and the third
 * tries the email check alone. IsReady and Panel read the state of the screen, and Until waits
 * between clicks for it to change.
 */
using System.Collections.Generic;
using Client.Account;
using Client.Localisation;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Tests.Setup;

public sealed class SetupFlowTests : SetupTest
{
    /// <summary>"&gt;" continues, on the last panel without an account, and "&lt;" goes back.</summary>
    [Theory]
    [InlineData(null, null, -1, ">>>", "Language Region Account", "GB", TeachingCulture.EnglishUk)]
    [InlineData(null, null, -1, "><>>>", "Language Region Language Region Account", "GB", TeachingCulture.EnglishUk)]
    [InlineData(0, "US", -1, ">", "Account", "US", TeachingCulture.EnglishUs)]
    [InlineData(0, "TH", -1, ">>", "English Account", "TH", TeachingCulture.EnglishUk)]
    [InlineData(0, "GB", 2, ">", "Account", "GB", TeachingCulture.EnglishUs)]
    public void It_asks_only_what_nobody_knows(
        int? language, string? region, int culture, string moves, string panels, string regionAfterwards, TeachingCulture cultureAfterwards)
    {
        // Null leaves the language unset, so the flow has to ask for it.
        if (language != null)
            LocalisationManager.SetLastUserLanguage((Language)language);
        UserRegion.RegionSetByUser = region;
        LocalisationManager.DevicePrefsTeachingCulture = culture;

        var setup = ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        var seen = new List<string>();
        // One move for each panel: "><>>>" sees Language and Region, goes back to Language, and
        // then passes Region and Account.
        foreach (var move in moves)
        {
            Until(static () => IsReady("ContinueButton") || IsReady("NoButton"));
            // The panel is noted before the click, which may replace it.
            seen.Add(Panel());
            // NoButton comes before ContinueButton, so ">" on the account panel declines to sign
            // in.
            Click(move == '<' ? "BackButton" : IsReady("NoButton") ? "NoButton" : "ContinueButton");
        }

        Until(() => setup.IsDeleted);
        Assert.Equal(panels, string.Join(' ', seen));
        Assert.Equal((regionAfterwards, (int)cultureAfterwards), (UserRegion.RegionSetByUser, LocalisationManager.DevicePrefsTeachingCulture));
        Assert.NotEqual(-1, LocalisationManager.GetLastUserLanguage());
        Assert.True(SetupFlow.FirstTimeSetupCompleted);
        Assert.True(Pellora.BaseService is { IsOffline: true, Initialized: true });
        // Each loading icon that was shown must have been taken away again.
        Assert.Equal(0, LoadingIcon.LoadCount);
    }

    [Fact]
    public void A_sign_in_without_a_backend_leads_back_to_the_question()
    {
        LocalisationManager.SetLastUserLanguage(Language.English);
        UserRegion.RegionSetByUser = "GB";
        var setup = ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        Until(static () => IsReady("YesButton"));
        Click("YesButton");
        // The button has to go away first, or the wait below would end at once on the panel that
        // was just clicked.
        Assert.False(IsReady("YesButton"));
        Until(static () => IsReady("YesButton"));
        Assert.NotEqual("", Visible<TeacherDashboardText>("ErrorText")!.Text);
        Click("NoButton");
        Until(() => setup.IsDeleted);
    }

    /// <summary>
    /// The rows mark the limits: two letters before the @ pass and one fails, and an ending of one
    /// letter fails, as do a second @ and a space.
    /// </summary>
    [Theory]
    [InlineData("an@example.org", true)]
    [InlineData("a@example.org", false)]
    [InlineData("ann@example", false)]
    [InlineData("ann@example.o", false)]
    [InlineData("ann@home@example.org", false)]
    [InlineData("ann lee@example.org", false)]
    [InlineData(" ", false)]
    public void An_email_address_looks_like_one(string address, bool isValid) => Assert.Equal(isValid, EmailOfferPanel.ValidateEmail(address));

    /// <summary>
    /// A button that isn't visible gives null, which doesn't match, so it counts as not ready.
    /// </summary>
    private static bool IsReady(string button) => Visible<UiButton>(button) is { Interactable: true };

    private static string Panel()
    {
        // Built at each call from the header texts, so that it can follow a change of language.
        // Both account headers lead to one name, and an unknown header throws.
        var names = new Dictionary<string, string>
        {
            [Strings.SetupFlow.Language.Prompt] = "Language",
            [Strings.SetupFlow.Region.Header] = "Region",
            [Strings.SetupFlow.CurriculumLanguage.Header] = "English",
            [Strings.SetupFlow.Auth.DefaultHeader] = "Account",
            [Strings.SetupFlow.Auth.ThaiRegionHeader] = "Account",
        };
        return names[Visible<TeacherDashboardText>("PanelHeader")!.Text];
    }
}
