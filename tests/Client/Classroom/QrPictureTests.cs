/*
 * Checks the orientation of a QR picture by looking for the black edges of its corner frames.
 */
using System.Linq;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class QrPictureTests : FlowTestBase
{
    private const int ModulePixels = 5;
    private const int FrameModules = 7;

    [Fact]
    public void QrCodeIsNotMirrored()
    {
        var code = QrPicture.Of("https://example.org/connect?u=mia&p=key", Color.Black);

        // A QR code has a square frame in every corner but the lower right one.
        const int MarginPixels = 4 * ModulePixels;
        // The left or bottom edge of the far frames: the width less a margin of 20 pixels and a
        // frame of 35.
        var far = code.Width - MarginPixels - FrameModules * ModulePixels;
        Assert.True(HasFrame(MarginPixels, MarginPixels));
        Assert.True(HasFrame(MarginPixels, far));
        Assert.True(HasFrame(far, far));
        Assert.False(HasFrame(far, MarginPixels));

        // Tests only the frame's lowest row and leftmost column. Heights count from the bottom, so
        // (far, margin) is the lower right corner.
        bool HasFrame(int left, int bottom) => Enumerable.Range(0, FrameModules * ModulePixels)
            .All(i => code.GetPixel(left + i, bottom) == Color.Black && code.GetPixel(left, bottom + i) == Color.Black);
    }
}
