/*
 * Checks that file names begin after the last slash, backslash or colon, and that the extension is
 * cut at the last full stop, even one in a folder name. Null stays null.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class PathHelperTests : FlowTestBase
{
    [Theory]
    [InlineData("a/b\\c.d.png", "c.d.png", "a/b\\c.d")]
    [InlineData("pack:dog", "dog", "pack:dog")]
    [InlineData("a.b/c", "c", "a")]
    [InlineData("a/", "", "a/")]
    [InlineData(null, null, null)]
    public void PathHelperSeparatesFileNamesAndExtensions(string? path, string? fileName, string? withoutExtension)
    {
        Assert.Equal(fileName, PathHelper.GetFileName(path));
        Assert.Equal(withoutExtension, PathHelper.GetFileNameAndPathWithoutExtension(path));
    }
}
