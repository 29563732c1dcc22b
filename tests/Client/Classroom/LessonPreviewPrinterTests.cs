/*
 * Checks how cards of given heights are spread over printed pages, by the height of each page.
 */
using System.Linq;
using Client.TeacherPlatform.Sections.LessonPreview;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class LessonPreviewPrinterTests : FlowTestBase
{
    /// <summary>
    /// The header counts on the first page and each card adds 5, as in 20 + 35 + 40 = 95. That last
    /// 5 may overhang: 55 + 5 + 40 fits, and gives 105.
    /// </summary>
    [Theory]
    [InlineData(new[] { 30f, 35 }, new[] { 95f })]
    [InlineData(new[] { 30f, 55, 40, 60 }, new[] { 55f, 105, 65 })]
    [InlineData(new[] { 230f, 40 }, new[] { 20f, 100, 100, 80 })]
    public void LessonPreviewPrinterBreaksPagesBetweenCardsOrWithinOversizedOnes(float[] cardHeights, float[] expected)
    {
        const float HeaderHeight = 20;
        Assert.Equal(expected, LessonPreviewPrinter.BreakIntoPages(cardHeights, spacing: 5, HeaderHeight, pageHeight: 100).Select(static page => page.Height));
    }
}
