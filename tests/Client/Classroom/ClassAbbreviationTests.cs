/*
 * Checks the short label by which a class is told apart from the others in a list that includes
 * its own name.
 */
using Client.TeacherPlatform.Utility.ClassSelection;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class ClassAbbreviationTests : FlowTestBase
{
    /// <summary>
    /// Shared words are dropped and whole words compared, so "Class 2B" beside "Class 2A" gives
    /// "2B" and not "B". A longer word is cut to its capital initial, as "foxes" to "F". "Class"
    /// has no word of its own beside "Class 2" and falls back to "C".
    /// </summary>
    [Theory]
    [InlineData("Robins", "R", "Ducklings", "Robins")]
    [InlineData(" Robins", "R", "Ducklings", " Robins")]
    [InlineData("Class 2B", "2B", "Class 2A", "Class 2B")]
    [InlineData("Class 2", "2", "Class 1", "Class 2")]
    [InlineData("Class", "C", "Class", "Class 2")]
    [InlineData("Red foxes", "F", "Red foxes", "Red ducks")]
    [InlineData("", "", "")]
    public void ClassAbbreviationShowsWhatDiffers(string name, string expected, params string[] names) =>
        Assert.Equal(expected, ClassAbbreviation.Of(name, names));
}
