using System.Linq;
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.Localisation;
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
    public void ParentDashboardShowsTheProgressOfEachWordAndLeadsToTheWorld()
    {
        StartToWelcome();
        Answer(FirstWords[0], 3, 3);
        Answer(FirstWords[1], 7, 0);
        Answer(FirstWords[2], 1, 0);
        Wait(1);
        Shot("welcome");
        Tap("ParentDashButton");
        var listing = Find("LearningElementListings");
        Wait(0.5f);
        Shot("progress");
        Assert.Equal(
            [FirstWords[0].Text!, "100%", FirstWords[1].Text!, "50%", FirstWords[2].Text!, "17%", FirstWords[3].Text!, "0%"], TextsBelow(listing)[..8]);
        Assert.Equal(2f / TextsBelow(listing).Length, Find("SelectedLevelProgress/ProgressMask").Get<UiImage>()!.FillAmount);

        TapText("C");
        Assert.Equal(GameWorldProgression.GetInstance().Progression.Levels[3].AllCurriculumWords[0].Text, TextsBelow(listing)[0]);
        InputModule.Current.Add(new InputEvent(InputKind.Wheel, new(0, -200)));
        Wait(1);
        Shot("progress-end");
        Tap("ReportButton");
        Assert.True(Shows("There are no reports yet."));
        Assert.Empty(All("ViewButton"));

        var message = GenericPopup.Show("", "Everything is saved.");
        Wait(0.5f);
        Shot("message");
        Assert.IsType<GenericScreen<GenericPopupParentDashboard>>(message);
        message.Delete();
        Tap("BackButton");
        Tap("EnterGWButton_Unlocked");
        Until(static () => !ScreenManager.Owns<GenericScreen<WelcomeScreen>>());
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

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
        Tap("NextButton");
        AnswerParentalGate(mistake);
        if (reply != null)
            Tap(reply);

        Wait(0.5f);
        Assert.Equal(reply == null, All("IncorrectAnswerMessage").Any());
        Assert.Equal(name, Pellora.WorldService!.Avatar.StudentData.Name);
        Assert.Equal(minutes, FreePlaySettings.FreePlayDuration);
        Assert.Equal("", Find("AnswerField").Get<UiInputField>()!.Text);
    }

    [Theory]
    [InlineData(Language.Thai)]
    [InlineData(Language.Russian)]
    [InlineData(Language.Japanese)]
    public void ParentSettingsRestartTheProgramInAnotherLanguage(Language language)
    {
        StartToWelcome();
        Tap("ParentDashButton");
        Tap("SettingsButton");
        Tap("CultureDisplayButton");
        TapText(language.GetCultureName());
        Tap("ConfirmButton");
        Tap("OKButton");
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Assert.Equal(language, LocalisationManager.Language);

        Wait(0.5f);
        Assert.True(Shows(Strings.WelcomeScreen.IAmAParent));
        Shot($"{language}-welcome");
        Tap("ParentDashButton");
        foreach (var page in new[] { "LearningProgress", "Report", "Library", "Settings" })
        {
            Tap(page + "Button");
            Wait(0.3f);
            Shot($"{language}-{page}");
        }
    }

    [Fact]
    public void QuitButtonClosesTheProgramOnlyWhenConfirmed()
    {
        StartToWelcome();
        Tap("QuitButton");
        Tap("CancelButton");
        Assert.False(Host.IsQuitting);
        Assert.Empty(All("Blackout"));
        Tap("QuitButton");
        Find("OKButton").Get<UiButton>()!.RunHandlers();
        Assert.True(Host.IsQuitting);
    }
}
