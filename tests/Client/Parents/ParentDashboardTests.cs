/*
 * Tests the dashboard that parents open from the welcome screen: word progress, reports, settings
 * and language. Each test starts the program up to the welcome screen and then taps its way
 * through the pages. Answers are registered directly with AdaptiveLearning, and changed settings
 * are read back from the student data and FreePlaySettings. Changing the language restarts the
 * program, so that test passes the welcome screen twice.
 */
using System.Linq;
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.Localisation;
using Client.ParentDashboard;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Core;
using Tech.Engine;
using Tech.Localisation;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class ParentDashboardTests : ParentTestBase
{
    [Fact]
    public void ParentDashboardShowsTheProgressOfEachWord()
    {
        StartToWelcome();
        // Reading and listening each count for up to three right answers. So 3 + 3 gives 100%,
        // seven times reading is capped at 3 of 6 and gives 50%, and a single answer gives 1 of 6,
        // rounded to 17%.
        Answer(FirstWords[0], 3, 3);
        Answer(FirstWords[1], 7, 0);
        Answer(FirstWords[2], 1, 0);
        ShotAfter("welcome", seconds: 1);
        Tap("ParentDashButton");
        var listing = Find("LearningElementListings");
        ShotAfter("progress", seconds: 0.5f);
        Assert.Equal(
            [FirstWords[0].Text!, "100%", FirstWords[1].Text!, "50%", FirstWords[2].Text!, "17%", FirstWords[3].Text!, "0%"], TextsBelow(listing)[..8]);
        // One word is mastered, and each word has two texts.
        Assert.Equal(2f / TextsBelow(listing).Length, Find("SelectedLevelProgress/ProgressMask").Get<UiImage>()!.FillAmount);
    }

    [Fact]
    public void ParentDashboardListsAllWordsOfTheChosenLevel()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        // Found once and used for both levels, as choosing a level refills the same listing.
        var listing = Find("LearningElementListings");
        var level = GameWorldProgression.GetInstance().Progression.Levels[3];
        TapText(LearningProgressionLevelButton.ShortName(level));
        // Each word is followed by its progress.
        Assert.Equal(level.GetReportedWords().Select(static word => word.Text), TextsBelow(listing).Where(static (_, index) => index % 2 == 0));

        var lastWord = listing.GetBelow<RichText>()[^1];
        // The last word has to start outside the window, or its being visible later would not
        // prove any scrolling.
        Assert.NotInRange(PlaceOf(lastWord.SceneObject).Y, 0, Window.Height);
        // The wheel acts on what is under the pointer, so the pointer goes to the listing first.
        InputFeed.Move(PlaceOf(listing.GetBelow<RichText>()[0].SceneObject));
        InputModule.Current.Add(new InputEvent(InputKind.Wheel, new(0, -200)));
        ShotAfter("progress-end", seconds: 1);
        Assert.InRange(PlaceOf(lastWord.SceneObject).Y, 0, Window.Height);
    }

    [Fact]
    public void ParentWithoutAnAccountIsToldThatThereAreNoReports()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("ReportButton");
        Assert.True(Shows("There are no reports yet."));
        Assert.Empty(All("ViewButton"));
    }

    [Fact]
    public void MessageInTheParentDashboardHasItsDesign()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        // The popup takes its design from the screen that is current, so the dashboard has to be
        // there before the message.
        Until(ScreenManager.CurrentIs<GenericScreen<ParentDashboardScreen>>);
        var message = GenericPopup.Show("", "Everything is saved.");
        ShotAfter("message", seconds: 0.5f);
        Assert.IsType<GenericScreen<GenericPopupParentDashboard>>(message);
    }

    [Fact]
    public void ParentDashboardLeadsBackToTheWorld()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("BackButton");
        Tap("EnterGWButton_Unlocked");
        // Waits until the welcome screen has been given up, so that going on does not act on it.
        Until(static () => !ScreenManager.Owns<GenericScreen<WelcomeScreen>>());
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    /// <summary>
    /// Names keep only their letters, get a capital and end after 12 of them, and an empty one
    /// becomes "Student". Cancelling or a wrong answer leaves the name and the 15 minutes as they
    /// were.
    /// </summary>
    [Theory]
    [InlineData("an-n 4a", 0, "OKButton", "Anna", 30)]
    [InlineData("abcdefghijklmno", 0, "OKButton", "Abcdefghijkl", 30)]
    [InlineData("", 0, "OKButton", "Student", 30)]
    [InlineData("anna", 0, "CancelButton", "Student", 15)]
    [InlineData("anna", 1, null, "Student", 15)]
    public void ParentSettingsAreSavedOnlyAfterTheParentalGateAndAConfirmation(string typed, int mistake, string? reply, string name, int minutes)
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("SettingsButton");
        Type("NameField/InputField", typed);
        // The next choice for the time of free play.
        Tap("NextButton");
        // With a mistake of 1 the gate stays closed, so there is no confirmation and the reply is
        // null.
        AnswerParentalGate(mistake);
        if (reply != null)
            Tap(reply);

        Wait(0.5f);
        Assert.Equal(reply == null, All("IncorrectAnswerMessage").Any());
        Assert.Equal(name, Pellora.WorldService!.Avatar.StudentData.Name);
        Assert.Equal(minutes, FreePlaySettings.FreePlayDuration);
        // A wrong answer is cleared for the next try, while a right one stays in the field.
        Assert.Equal(mistake != 0, Find("AnswerField").Get<UiInputField>()!.Text == "");
    }

    [Fact]
    public void ParentSettingsRestartTheProgramInAnotherLanguage()
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("SettingsButton");
        Tap("CultureDisplayButton");
        TapText(Language.Thai.GetCultureName());
        Tap("ConfirmButton");
        Tap("OKButton");
        // Without this wait, the welcome screen could be looked for before the restart has begun.
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Assert.Equal(Language.Thai, LocalisationManager.Language);
        // The text is fetched after the restart, so this compares with the Thai version.
        Assert.True(Shows(Strings.WelcomeScreen.IAmAParent));
    }

    [Theory]
    [InlineData(Language.Thai)]
    [InlineData(Language.Russian)]
    [InlineData(Language.Japanese)]
    public void EveryParentPageShowsItsTextsInFull(Language language)
    {
        // Set before the start, because the program takes up the last language of the user while
        // starting.
        LocalisationManager.SetLastUserLanguage(language);
        StartToWelcome();
        ShotAfter($"{language}-welcome", seconds: 0.5f);
        AssertTextsAreLegible("welcome");
        Tap("ParentDashButton");
        // The names serve both to find the tab buttons and to label the pictures and failures.
        foreach (var page in new[] { "LearningProgress", "Report", "Library", "Settings" })
        {
            Tap(page + "Button");
            ShotAfter($"{language}-{page}", seconds: 0.3f);
            AssertTextsAreLegible(page);
        }
    }
}
