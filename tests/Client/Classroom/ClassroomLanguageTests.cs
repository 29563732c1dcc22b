/*
 * Checks that a guest who picks another teaching culture of the same language keeps the running
 * platform, while one who picks another language gets a restarted program.
 */
using Client;
using Client.EntrySequence;
using Client.Localisation;
using Client.TeacherPlatform;
using Tech.Localisation;
using Xunit;

namespace Tests.Classroom;

public sealed class ClassroomLanguageTests : ClassroomTestBase
{
    public ClassroomLanguageTests() => EnterAsGuest();

    [Fact]
    public void ClassroomRestartsForAnotherLanguageButNotForAnotherTeachingCulture()
    {
        OpenFirstLevel();
        // Platform reads a static instance, so the old object must be held here to see whether the
        // change of culture deletes it.
        var before = Platform;
        Open("CultureDisplayButton");
        TapText("English (US)");
        Open("ConfirmButton");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
        Assert.False(before.IsDeleted);
        Assert.Equal(TeachingCulture.EnglishUs, LocalisationManager.TeachingCulture);

        Open("CultureDisplayButton");
        TapText("русский");
        Open("ConfirmButton");
        Tap("Confirm");
        GoOnUntil(() => before.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
        UntilWelcomed();
        Assert.Equal("Курсы", Trail);
    }
}
