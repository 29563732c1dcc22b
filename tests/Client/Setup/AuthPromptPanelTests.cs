using System;
using System.Collections;
using System.Collections.Generic;
using Client;
using Client.Account;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Screens.SetupFlow;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Setup;

/// <summary>Tests of the setup's sign-in with a local backend.</summary>
public sealed class AuthPromptPanelTests : SetupTestBase
{
    /// <summary>More questions, popups and pages than any case leads to.</summary>
    private const int MostSeen = 20;

    private readonly BackendDriver _backend;
    private readonly List<string> _seen = [];
    private readonly Queue<string> _answersInBrowser = [];

    public AuthPromptPanelTests()
    {
        _backend = Own(new BackendDriver(this));
        _backend.PageOpened += AnswerNextPage;
        DeviceInfo.Initialize();
        LocalisationManager.SetLastUserLanguage(Language.English);
        UserRegion.RegionSetByUser = "GB";
    }

    /// <summary>Answers the questions and the pages in their order, and compares what the user sees until the edition starts.</summary>
    /// <param name="product">The edition.</param>
    /// <param name="platform">Builds for Windows never ask whether to sign in.</param>
    /// <param name="state">A stored or refused earlier sign-in, a guest on a machine with one, a provider that is down, or a request that fails once.</param>
    /// <param name="answers">The answers to the question whether to sign in.</param>
    /// <param name="pages">
    /// The account that the user chooses on each page that opens in the browser, or "nobody" to cancel.
    /// "sign-out" stands for the page that signs out a wrong account; it needs no answer.
    /// </param>
    /// <param name="seen">The questions, popups and browser pages, and the account in the end.</param>
    [Theory]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "", "no", "", "question; guest")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "", "yes", "child", "question; browser; child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "", "yes no", "nobody", "question; browser; question SignInError; guest")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "stored", "", "", "child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "refused", "yes", "nobody new", "browser; question; browser; new")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "refused", "", "new", "browser; new")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "guest", "yes", "", "question; child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "guest", "no", "", "question; guest")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "down", "yes no", "", "question; question AuthDown; guest")]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, "", "", "teacher", "browser; teacher")]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, "", "", "nobody wrong sign-out teacher",
        "browser; popup SignInError; browser; browser; popup MustBeTeacher; browser; teacher")]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, "", "", "child sign-out teacher",
        "browser; browser; popup SignInError; browser; teacher")]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, "GET classroom/api/classroomuser", "", "teacher", "browser; popup AuthDown; teacher")]
    [InlineData(Product.WrenfoldTeacherPlatform, BuildPlatform.Windows, "GET classroom/api/school", "", "teacher", "browser; popup AuthDown; teacher")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Mac, "GET world/api/worlduser", "yes yes", "child", "question; browser; question AuthDown; child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Windows, "", "", "nobody child", "browser; popup SignInError; browser; child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Windows, "stored", "", "", "child")]
    [InlineData(Product.WrenfoldWorld, BuildPlatform.Windows, "GET world/api/worlduser", "", "child", "browser; popup AuthDown; child")]
    public void SetupFlowLeadsToAnAccountOrToGuestPlay(Product product, BuildPlatform platform, string state, string answers, string pages, string seen)
    {
        WrenfoldApp.BuildManifest = new BuildManifest
        {
            Product = product,
            Platform = platform,
            ServerAddress = DeploymentSettings.Current.Backend,
        };
        WrenfoldApp.Product = ProductConfigurationFactory.Create(WrenfoldApp.BuildManifest);
        if (state is "stored" or "refused" or "guest")
            StoreSignIn();
        if (state == "guest")
            RunInRealTime(PlayAsGuest);
        _backend.Faults.RefusesRefresh = state == "refused";
        _backend.Faults.ProviderIsDown = state == "down";
        if (state.StartsWith("GET", StringComparison.Ordinal))
            _backend.Faults.Add(state, "500", times: 1);
        foreach (var answer in pages.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            _answersInBrowser.Enqueue(answer);

        var remainingAnswers = new Queue<string>(answers.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var setup = ScreenManager.Overlay(new SetupFlow(product));
        while (!setup.IsDeleted)
        {
            Assert.True(_seen.Count < MostSeen, string.Join("; ", _seen));
            UntilInRealTime(() => setup.IsDeleted || IsReady("YesButton") || IsReady("Button"));
            if (IsReady("YesButton"))
            {
                _seen.Add($"question {KeyOf("ErrorText")}".TrimEnd());
                Click(remainingAnswers.Dequeue() == "yes" ? "YesButton" : "NoButton");
            }
            else if (IsReady("Button"))
            {
                _seen.Add($"popup {KeyOf("Message")}");
                Click("Button");
            }
        }

        _seen.Add(Pellora.BaseService!.IsOffline ? "guest" : Pellora.BaseService.HttpClient.GetUserName()!);
        Assert.Equal(seen, string.Join("; ", _seen));
        AllowErrors("^(Http|Token) Error");
    }

    /// <summary>The key of a label's text, or the text itself if it is not a known error.</summary>
    private static string KeyOf(string label)
    {
        var text = Visible<TeacherDashboardText>(label)!.Text;
        if (text == Strings.Connection.Error.AuthDown)
            return "AuthDown";
        if (text == Strings.Restriction.TeacherPlatform.Error.MustBeTeacher)
            return "MustBeTeacher";
        if (text == string.Format(Strings.SetupFlow.Auth.SignInError, WrenfoldApp.BuildManifest.ProductShortName))
            return "SignInError";
        return text;
    }

    private void StoreSignIn()
    {
        _answersInBrowser.Enqueue("child");
        RunInRealTime(Connect);
        ProgramStatics.Restore(typeof(Pellora));
        _seen.Clear();
    }

    private static IEnumerator Connect()
    {
        yield return new PelloraAuthSequence().Initialise(Product.WrenfoldWorld);
        yield return Pellora.Connect(false, null);
    }

    private static IEnumerator PlayAsGuest()
    {
        yield return new PelloraAuthSequence().Initialise(Product.WrenfoldWorld);
        yield return Pellora.ContinueOffline();
    }

    private void RunInRealTime(Func<IEnumerator> routine)
    {
        var run = new Coroutine(routine);
        UntilInRealTime(() => run.IsDeleted);
    }

    private void AnswerNextPage(string page)
    {
        _seen.Add("browser");
        var account = _answersInBrowser.Dequeue();
        _backend.Person = account == "nobody" ? "" : account;
    }
}
