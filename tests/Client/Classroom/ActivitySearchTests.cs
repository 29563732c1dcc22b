/*
 * Searches three activities and compares the names of the matches in order, which covers upper and
 * lower case, a search in names alone and an empty pattern that matches everything.
 */
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class ActivitySearchTests : FlowTestBase
{
    [Theory]
    [InlineData("BALL", true, "Balloon pop,Roll the ball")]
    [InlineData("ball", false, "Statues,Roll the ball,Balloon pop")]
    [InlineData("", true, "Balloon pop,Roll the ball,Statues")]
    public void ActivitySearchReturnsMatchesInOrderOfRank(string pattern, bool onlyUseKey, string expected)
    {
        // "Ball" occurs in two names, but in Statues just in the procedure, so Statues appears for
        // it only when onlyUseKey is false.
        ClassroomActivity[] all =
        [
            new() { Name = "Balloon pop", Instructions = "Pop a balloon" },
            new() { Name = "Roll the ball" },
            new() { Name = "Statues", Procedure = "Hold a ball" },
        ];
        // Join calls ToString on the activities, so the expected text relies on that giving the
        // name.
        Assert.Equal(expected, string.Join(',', Search.ByString(all, pattern, onlyUseKey)));
    }
}
