/*
 * Builds a single SVG file with the vector step and checks that it is refused if it refers to
 * another file or contains no picture.
 */
using System.Linq;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

public sealed class VectorStepTests : FlowTestBase
{
    private readonly ContentFolder _content;

    public VectorStepTests() => _content = Own(new ContentFolder());

    /// <summary>
    /// A url() that begins with "#", quoted or not, points into the same file and is allowed. In
    /// the second row only the filter counts, not the mask.
    /// </summary>
    [Theory]
    [InlineData("""<path style="fill:url('#shade')" d="M0 0h8v8z"/>""", 0)]
    [InlineData("""<path style="mask:url(#shade);filter:url(http://example.com/a.svg)" d="M0 0h8v8z"/>""", 1)]
    [InlineData("""<image href="photo.png" width="8" height="8"/>""", 1)]
    public void VectorStepRefusesReferencesToOtherFiles(string element, int problems)
    {
        _content.Write("assets/Wood.svg", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8">{element}</svg>""");
        Assert.Equal(problems, _content.Build(new VectorStep()).Problems.Count);
    }

    [Fact]
    public void VectorStepRefusesAFileWithoutAPicture()
    {
        // Well-formed XML, so only the missing svg element can be the reason.
        _content.Write("assets/Wood.svg", "<picture/>");
        Assert.Equal("content/assets/Wood.svg: there is no <svg> in the file", _content.Build(new VectorStep()).Problems.Single().ToString());
    }
}
