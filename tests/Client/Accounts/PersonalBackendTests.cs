using System.Linq;
using Backend;
using Client.Account;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of the backend that ./play starts for one person.</summary>
public sealed class PersonalBackendTests() : AccountTestBase(Secret)
{
    private const string Secret = "only the owner knows this";

    [Theory]
    [InlineData(Secret, true)]
    [InlineData("a guess", false)]
    [InlineData(null, false)]
    public void PersonalBackendSignsInOnlyWithItsSecret(string? presented, bool isSignedIn)
    {
        Backend.PresentedSecret = presented;
        Connect("child");
        Assert.Equal(isSignedIn, Pellora.Initialized);
        TakeErrors();
    }

    [Fact]
    public void ClassListKeepsCourseAndStudentIdsWhenItChanges()
    {
        var teacher = Backend.Accounts["teacher"];
        var classes = (JArray)teacher.Data["classroom"]!["School"]!["Classes"]!;
        var pupils = teacher.List("classroom", "Enrollment");
        ClassList.Apply("# A comment\r\n[Owls]\r\n Mia \r\nMia\r\n\r\n[Empty]", teacher);
        classes[0]["CourseId"] = "chosen";
        var ids = pupils.Select(static pupil => (string)pupil["Student"]!["Id"]!).ToArray();
        Assert.Equal(2, ids.Distinct().Count());

        ClassList.Apply("Ben", teacher);
        Assert.Equal("My class", (string?)Assert.Single(classes)["Name"]);

        ClassList.Apply("[Owls]\nAda\nMia\nMia", teacher);
        Assert.Equal("chosen", (string?)Assert.Single(classes)["CourseId"]);
        Assert.Equal(ids, pupils.Skip(1).Select(static pupil => (string)pupil["Student"]!["Id"]!));
    }

    [Theory]
    [InlineData("[Owls]", "Owls")]
    [InlineData("Class 2B", "Class 2B")]
    [InlineData("Year 3:", "Year 3")]
    [InlineData("2b", "2b")]
    [InlineData("Grace 2", "My class")]
    [InlineData("Grade", "My class")]
    public void ClassListRecognisesClassesWithoutBrackets(string line, string expected)
    {
        var teacher = Backend.Accounts["teacher"];
        ClassList.Apply(line + "\nAda", teacher);
        var found = Assert.Single((JArray)teacher.Data["classroom"]!["School"]!["Classes"]!);
        Assert.Equal(expected, (string?)found["Name"]);
    }
}
