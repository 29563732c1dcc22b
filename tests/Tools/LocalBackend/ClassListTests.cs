using System.IO;
using System.Linq;
using Backend;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.LocalBackend;

/// <summary>Tests of the text file in which a teacher names the classes and pupils of a personal backend.</summary>
public sealed class ClassListTests
{
    private readonly Account _teacher = new AccountBook(folder: null, "Accounts")["teacher"];

    [Fact]
    public void ClassListKeepsCourseAndStudentIdsWhenItChanges()
    {
        var classes = (JArray)_teacher.Data["classroom"]!["School"]!["Classes"]!;
        var pupils = _teacher.List("classroom", "Enrollment");
        ClassList.Apply("# A comment\r\n[Owls]\r\n Mia \r\nMia\r\n\r\n[Empty]", _teacher);
        classes[0]["CourseId"] = "chosen";
        var ids = pupils.Select(static pupil => (string)pupil["Student"]!["Id"]!).ToArray();
        Assert.Equal(2, ids.Distinct().Count());

        // Meanwhile the list lacks the class. Its course and pupils must come back with it.
        ClassList.Apply("Ben", _teacher);
        Assert.Equal("My class", (string?)Assert.Single(classes)["Name"]);

        // Its name is now written differently.
        ClassList.Apply("[ow ls]\nAda\nMia\nMia", _teacher);
        Assert.Equal("chosen", (string?)Assert.Single(classes)["CourseId"]);
        Assert.Equal("ow ls", (string?)classes[0]["Name"]);
        Assert.Equal(ids, pupils.Skip(1).Select(static pupil => (string)pupil["Student"]!["Id"]!));
    }

    [Fact]
    public void ClassListKeepsTheKnownClassesIfItsFileCannotBeRead()
    {
        ClassList.Apply("[Owls]", _teacher);
        // A folder can't be read like a file.
        ClassList.ApplyFile(Path.GetTempPath(), _teacher);
        Assert.Equal("Owls", (string?)Assert.Single((JArray)_teacher.Data["classroom"]!["School"]!["Classes"]!)["Name"]);
    }

    [Theory]
    [InlineData("[Owls]", "Owls")]
    [InlineData("[]", "My class")]
    [InlineData("Class 2B", "Class 2B")]
    [InlineData("Year 3:", "Year 3")]
    [InlineData("2b", "2b")]
    [InlineData("Grace 2", "My class")]
    [InlineData("Grade", "My class")]
    public void ClassListTellsClassesFromPupils(string line, string expected)
    {
        ClassList.Apply(line + "\nAda", _teacher);
        var found = Assert.Single((JArray)_teacher.Data["classroom"]!["School"]!["Classes"]!);
        Assert.Equal(expected, (string?)found["Name"]);
    }
}
