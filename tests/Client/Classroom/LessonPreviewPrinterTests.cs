using System.Linq;
using Client.TeacherPlatform.Sections.LessonPreview;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class LessonPreviewPrinterTests : FlowTestBase
{
    [Theory]
    [InlineData(new[] { 30f, 35 }, new[] { 85f })]
    [InlineData(new[] { 30f, 55, 45, 60 }, new[] { 50f, 100, 60 })]
    [InlineData(new[] { 230f, 40 }, new[] { 20f, 100, 100, 70 })]
    public void LessonPreviewPrinterBreaksPagesBetweenCardsOrWithinOversizedOnes(float[] cardHeights, float[] expected)
    {
        const float HeaderHeight = 20;
        Assert.Equal(expected, LessonPreviewPrinter.BreakIntoPages(cardHeights, spacing: 0, HeaderHeight, pageHeight: 100).Select(static page => page.Height));
    }
}
