/*
 * Checks the offsets that the scrolling service writes into a material frame by frame. They grow
 * by minus the speed, times the seconds, times 10, start again at the end of a full length, and
 * return to zero on Suspend.
 */
using Client;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ScrollingUVsServiceTests : HostTestBase
{
    [Fact]
    public void ScrollingUVsServiceWrapsItsOffset()
    {
        var material = new Material(Shader.Find("ScrollingUVs")!);
        _ = new ScrollingUVsService(material, -3, horizontal: true, vertical: false);
        Frames(1, 0.02f);
        Assert.Equal(0.6f, material.GetFloat("_UMod"), 1e-5f);
        Frames(1, 0.02f);
        // A second step of 0.6 would make 1.2. The offset starts again at exactly 0 and does not
        // carry over the 0.2.
        Assert.Equal(0, material.GetFloat("_UMod"));
    }

    [Fact]
    public void ScrollingUVsServiceResetsItsOffsetsWhenSuspended()
    {
        var material = new Material(Shader.Find("ScrollingUVs")!);
        var scroll = new ScrollingUVsService(material, -0.02f, horizontal: true, vertical: true);
        Frames(1, 0.02f);
        Assert.Equal(0.004f, material.GetFloat("_UMod"), 1e-6f);
        Assert.Equal(0.004f, material.GetFloat("_VMod"), 1e-6f);
        scroll.Suspend();
        Assert.Equal(0, material.GetFloat("_UMod"));
        Assert.Equal(0, material.GetFloat("_VMod"));
    }
}
