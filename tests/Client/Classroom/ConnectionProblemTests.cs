using Client.Localisation;
using Xunit;

namespace Tests.Classroom;

/// <summary>Tests of the messages that a teacher sees when the backend fails after the sign-in.</summary>
public sealed class ConnectionProblemTests : SignedInClassroomTestBase
{
    private const string Robins = "classroom/api/classes/b0000000-0000-4000-8000-000000000001";

    [Fact]
    public void LessonThatTheBackendRefusesShowsAnError()
    {
        SignIn();
        ChooseClass("Robins");
        Backend.Faults.Add($"POST {Robins}/History", "400");
        Play(Lessons[0].DigitalActivities[0]);
        Open("END");
        Open("ReturnButton");
        Assert.False(Shows(Strings.Connection.Error.LessonNotSaved));

        Open("TabButtons/MyClasses");
        Open("NextLessonBox/StartButton");
        Open("Button1");
        UntilActivityIsOn();
        Open("RightArrow");
        Open("END");
        Tap("ReturnButton");
        UntilAnswered(static () => Shows(Strings.Connection.Error.LessonNotSaved));
        TakeErrors();
        Wait(1);
        Shot("lesson-not-saved");
        Assert.True(Shows(Strings.Connection.Error.LessonNotSaved));
    }

    [Fact]
    public void ClassThatCouldNotBeLoadedShowsAnError()
    {
        SignIn();
        Backend.Faults.Add($"GET {Robins}/Enrollment", "500");
        TapText("Robins");
        UntilAnswered(static () => Shows(Strings.Connection.Error.ClassNotLoaded));
        TakeErrors();
        Shot("class-not-loaded");
    }
}
