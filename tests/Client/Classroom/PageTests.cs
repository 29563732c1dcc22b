using System.Linq;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Xunit;

namespace Tests.Classroom;

public sealed class PageTests : SchoolTest
{
    private Language _language;

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Thai)]
    [InlineData(Language.Russian)]
    public void EveryPageIsReachedByTapsAndHoldsItsTexts(Language language)
    {
        LocalisationManager.SetLastUserLanguage(_language = language);
        SignIn();
        Look("classes");
        ChooseClass("Robins");
        Look("courses");
        Look("terms", "LevelIcon");
        Look("levels", "LevelIcon");
        Look("lessons", "LevelIcon");
        Look("plan", "PreviewButton");
        Look("plan-open", "ExpandButton", "StartExpand");
        Look("plan-more", "StartExpand", "ReadMoreButton");
        Look("materials", "CloseButton", "StartButton");
        Open("Button1");
        UntilActivityIsOn();
        Look("lesson");
        Look("instructions", "LessonContainer/Surprise bag", "InfoButton");
        Look("end", "CloseButton", "RightArrow", "END");
        Tap("ReturnButton");
        UntilAnswered(static () => Player == null);
        Look("class", "TabButtons/MyClasses");
        Look("students", "StudentsTab");
        Open("ConnectButton");
        UntilAnswered(static () => BasePopup.CurrentlyDisplayed != null);
        Look("connect", "CopyToClipboardButton");
        Look("history", "ButtonOne", "CloseButton", "HistoryTab");
        Open("HistoryRow");
        UntilAnswered(static () => BasePopup.CurrentlyDisplayed != null);
        Look("taught");
        Look("report", "CloseButton", "ReportsTab");
        Look("warning", "TabButtons/MyLessons");
        Look("own-lessons", "ButtonOne");
        Look("library", "TabButtons/Library");
        Look("shelves", "LibraryCategory");
        Look("shelf", "LibraryCategory");
        Look("shelf-info", "PreviewButton");
        Open("CloseButton");
        Open("TabButtons/Library");
        // The last category has pages of the web.
        Open("LibraryCategory", All("LibraryCategory").Count - 1);
        Look("resources");
        Look("profile", "ProfileButton");
        Look("exit", "ExitButton");
    }

    private void Look(string name, params string[] taps)
    {
        foreach (var path in taps)
            Open(path);
        Shot($"{_language}-{name}");
        Assert.Empty(All<TeacherDashboardText>().Where(static text => text.Text != "" && (text.RenderedHeight > text.UiRect.Size.Y + 4 || text.FontSize < 13))
            .Select(text => $"{name}: \"{text.Text}\" needs {text.RenderedHeight} of {text.UiRect.Size.Y} at size {text.FontSize}"));
    }
}
