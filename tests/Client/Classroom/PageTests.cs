/*
 * Walks a signed-in teacher through the classroom pages in one long tour, run once for each of
 * three languages, and checks the texts on the way. OpenAndCheckTexts taps its way to a page,
 * takes a picture and checks legibility. The steps depend on each other: each starts from the page
 * or popup that the previous one left open, so moving or removing a step changes what the later
 * taps find.
 */
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Xunit;

namespace Tests.Classroom;

public sealed class PageTests : SignedInClassroomTestBase
{
    /// <summary>
    /// Set first by the test, as OpenAndCheckTexts puts it into the picture names to keep the
    /// languages apart.
    /// </summary>
    private Language _language;

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Thai)]
    [InlineData(Language.Russian)]
    public void EveryClassroomPageShowsItsTextsInFull(Language language)
    {
        _language = language;
        LocalisationManager.SetLastUserLanguage(language);
        SignIn();
        OpenAndCheckTexts("classes");
        ChooseClass("Robins");
        OpenAndCheckTexts("courses");
        OpenAndCheckTexts("terms", "LevelIcon");
        OpenAndCheckTexts("levels", "LevelIcon");
        OpenAndCheckTexts("lessons", "LevelIcon");
        OpenAndCheckTexts("plan", "PreviewButton");
        OpenAndCheckTexts("plan-open", "ExpandButton", "StartExpand");
        OpenAndCheckTexts("plan-more", "StartExpand", "ReadMoreButton");
        OpenAndCheckTexts("materials", "CloseButton", "StartButton");
        // Opened without a check, because the lesson needs time to bring up its first activity.
        Open("Button1");
        UntilActivityIsOn();
        OpenAndCheckTexts("lesson");
        OpenAndCheckTexts("instructions", "LessonContainer/Surprise bag", "InfoButton");
        OpenAndCheckTexts("end", "CloseButton", "RightArrow", "END");
        Tap("ReturnButton");
        UntilAnswered(static () => Player == null);
        OpenAndCheckTexts("class", "TabButtons/MyClasses");
        OpenAndCheckTexts("students", "StudentsTab");
        Open("ConnectButton");
        UntilAnswered(static () => BasePopup.CurrentlyDisplayed != null);
        OpenAndCheckTexts("connect", "CopyToClipboardButton");
        OpenAndCheckTexts("history", "ButtonOne", "CloseButton", "HistoryTab");
        Open("HistoryRow");
        UntilAnswered(static () => BasePopup.CurrentlyDisplayed != null);
        OpenAndCheckTexts("taught");
        OpenAndCheckTexts("report", "CloseButton", "ReportsTab");
        OpenAndCheckTexts("warning", "TabButtons/MyLessons");
        OpenAndCheckTexts("own-lessons", "ButtonOne");
        OpenAndCheckTexts("library", "TabButtons/Library");
        OpenAndCheckTexts("shelves", "LibraryCategory");
        OpenAndCheckTexts("shelf", "LibraryCategory");
        OpenAndCheckTexts("shelf-info", "PreviewButton");
        // The preview has to go before the tab can be tapped. The tab then leads back to the top
        // categories, among which the last one is counted.
        Open("CloseButton");
        Open("TabButtons/Library");
        // The last category contains links to web pages.
        Open("LibraryCategory", All("LibraryCategory").Count - 1);
        OpenAndCheckTexts("resources");
        OpenAndCheckTexts("profile", "ProfileButton");
        OpenAndCheckTexts("exit", "ExitButton");
    }

    /// <summary>Taps the objects with these paths, and fails if a text on the page is cut off or too small to read.</summary>
    private void OpenAndCheckTexts(string name, params string[] taps)
    {
        // Without paths, the page that is already open is checked.
        foreach (var path in taps)
            Open(path);
        // The picture comes before the check, so that it exists for a page that fails.
        Shot($"{_language}-{name}");
        AssertTextsAreLegible(name);
    }
}
